namespace Velmora.Game.Store.Wallet;

/// <summary>Tickets that come back by themselves, also while the game is closed, and the menu's counter that tells when.</summary>
public static class RecoveryTicketsData
{
    private static bool _isCounting;

    /// <summary>Until the next ticket; 0 when none will come.</summary>
    public static int SecondsLeft { get; private set; }

    private static int Most => (Values?.maxAmountTicketToRecovery ?? 0) * (ShopInfo.GetVIPSubscriptionState() ? Math.Max(1, Values?.vipTicketsX ?? 1) : 1);

    private static ValuesBox? Values => ServerManager.JsonData?.valuesBox;

    /// <summary>Gives the tickets that have come back by now. While more are to come, it looks again every second.</summary>
    public static void Check()
    {
        if (SLS.Data?.Currencies is not { } saved) return;
        var recovery = TicketRecovery.At(
            GlobalTime.UtcNow, GlobalTime.ToUtc(saved.LastStartedTicketRecoveryTime), SLS.ResourcesR3.TicketsR3.Value, Most, Values?.oneTicketRecoveryTimeInSeconds ?? 0);
        if (saved.LastStartedTicketRecoveryTime != recovery.Start)
        {
            saved.LastStartedTicketRecoveryTime = recovery.Start;
            SLS.Save();
        }

        SecondsLeft = recovery.SecondsLeft;
        Count(SecondsLeft > 0);
        // Whoever shows the balances comes back here.
        if (recovery.Granted > 0) StoreHandler.UseCurrencies(EShopSection.Tickets, recovery.Granted, "ticket_recovery");
        else Show();
    }

    private static void Count(bool isCounting)
    {
        if (_isCounting == isCounting) return;
        _isCounting = isCounting;
        if (isCounting) TimeInvoker.Instance.OnUpdateUnscaledOneSecondEvent.Add(Check);
        else TimeInvoker.Instance.OnUpdateUnscaledOneSecondEvent.Remove(Check);
    }

    private static void Show()
    {
        if (!UIManager.IsExist) return;
        var countdown = SecondsLeft > 0 ? "  " + TimeSpan.FromSeconds(SecondsLeft).FormatedDateTime(":") : "";
        UIManager.Instance!.TicketsAmount.Text = $"{SLS.ResourcesR3.TicketsR3.Value}/{Most}{countdown}";
    }
}
