namespace Velmora.Game.Engagement;

/// <summary>Tells the battle pass what the player has done.</summary>
public static partial class BattlePassManager
{
    /// <summary>A chapter has been read to its end.</summary>
    public static void TrackDateCompleted()
    {
    }
}
