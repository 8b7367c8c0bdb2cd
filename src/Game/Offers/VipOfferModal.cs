namespace Velmora.Game.Offers;

/// <summary>The dialog that offers the subscription.</summary>
public static partial class VipOfferModal
{
    /// <summary>The dialog can be shown to this player.</summary>
    public static bool IsEnabled() => false;

    /// <summary>The dialog is open.</summary>
    public static bool IsBusy => false;

    /// <param name="source">Where the player was.</param>
    public static void Show(string source)
    {
    }
}
