namespace Velmora.Game.Engagement.Slots;

/// <summary>
/// The money of one game. What the reels will show is known when they begin to turn, so the win is written down together with
/// the payment: whatever happens to the page or the game meanwhile, it is paid out once.
/// </summary>
public static class SlotPurse
{
    private const string PlaceName = "SlotMachine";
    private const string WinKey = "SlotsOpenWin";

    public static bool CanPay(SpeenPrice price) => SLS.ResourcesR3.GetCurrencyAmount(price.shopSection) >= price.value;

    public static void Pay(SpeenPrice price, (int Hearts, int Tickets) win)
    {
        PayOut();
        Preferences.SetText(WinKey, $"{win.Hearts} {win.Tickets}");
        SLS.Instance!.UseCurrencies(Reward.Of(price.shopSection, -price.value), PlaceName);
    }

    /// <summary>Pays the win that is still open, if there is one.</summary>
    public static void PayOut()
    {
        if (Preferences.GetText(WinKey).Split(' ') is not [var hearts, var tickets]) return;
        Preferences.Delete(WinKey);
        SLS.Instance!.UseCurrencies(new Reward(int.Parse(hearts), int.Parse(tickets)), PlaceName, earnedSource: "slot_machine");
    }
}
