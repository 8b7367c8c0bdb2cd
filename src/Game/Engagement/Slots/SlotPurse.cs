namespace Velmora.Game.Engagement.Slots;

/// <summary>
/// The money of one game. What the reels will show is known when they begin to turn, so the win is written down together with
/// the payment: whatever happens to the page or the game meanwhile, it is paid out once.
/// </summary>
public static class SlotPurse
{
    private const string PlaceName = "SlotMachine";

    public static bool CanPay(SpeenPrice price) => SLS.ResourcesR3.GetCurrencyAmount(price.shopSection) >= price.value;

    public static void Pay(SpeenPrice price, SlotWin win)
    {
        PayOut();
        SLS.Instance!.UseCurrencies(Reward.Of(price.shopSection, -price.value), PlaceName, taken: () => SLS.Data.OpenSlotWin = win);
    }

    /// <summary>Pays the win that is still open, if there is one. The next start does so for a game that ended under the player.</summary>
    public static void PayOut()
    {
        if (SLS.Data.OpenSlotWin is { } win)
            SLS.Instance!.UseCurrencies(new Reward(win.Hearts, win.Tickets), PlaceName, earnedSource: "slot_machine", taken: () => SLS.Data.OpenSlotWin = null);
    }
}
