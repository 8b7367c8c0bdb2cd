namespace Velmora.Game.Engagement;

/// <summary>The player's collection of cards.</summary>
public sealed partial class CardsController : Component
{
    /// <summary>Gives the cards that earlier versions did not record, once for each save.</summary>
    public static void RestoreCards()
    {
    }

    /// <summary>Starts loading the cards' pictures.</summary>
    public static void LoadCards()
    {
    }
}
