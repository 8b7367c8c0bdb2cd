/*
 * Writes the wallet's balances and the VIP state into the menu's counters. FollowWallet subscribes
 * the heart and puzzle coin labels to the wallet, while UpdateCurrencyInfo is the pass run on
 * demand and ends in RefreshVipStatus, which passes a change of VIP state on to prices, calendar
 * badge and store.
 */
using System.Globalization;
using R3;

namespace Velmora.Game.Shell.Menu;

/// <summary>The counters above the menu.</summary>
public sealed partial class UIManager
{
    /// <summary>
    /// Null until the first refresh, so that one counts as a change even when VIP is inactive.
    /// </summary>
    private bool? displayedVip;
    private VipStatusButton? vipStatusButton;

    public required Label TicketsAmount { get; init; }
    public required Label HeartAmount { get; init; }
    public required Label PuzzleCoinsAmount { get; init; }

    public bool ActiveVipInHud => displayedVip == true;

    /// <summary>Shows the present balances.</summary>
    public void UpdateCurrencyInfo()
    {
        if (SLS.Data?.Currencies is null) TicketsAmount.Text = Number(SLS.ResourcesR3?.TicketsR3.Value ?? 0);
        RecoveryTicketsData.Check();
        RefreshVipStatus();
    }

    public void RefreshVipStatus()
    {
        if (SLS.Data?.Currencies is null) return;
        var active = ShopInfo.GetVIPSubscriptionState();
        vipStatusButton ??= VipStatusButton.Create(TicketsAmount);
        vipStatusButton.Display(active);
        if (displayedVip == active) return;

        var hasEnded = displayedVip == true;
        // Stored before the others are told, so a refresh they set off stops at the comparison
        // above.
        displayedVip = active;
        if (hasEnded) RecoveryTicketsData.Check();
        StoryPrices.Changed.Raise();
        CalendarMenuButton.Widget.RefreshBadge();
        UpdateStore();
    }

    private static string Number(int amount) => amount.ToString(CultureInfo.InvariantCulture);

    private void FollowWallet()
    {
        var wallet = SLS.ResourcesR3;
        Owner.Add(new Listener(wallet.HeartsR3.Subscribe(hearts => HeartAmount.Text = Number(hearts))));
        Owner.Add(new Listener(wallet.PuzzleCoinsR3.Subscribe(coins => PuzzleCoinsAmount.Text = Number(coins))));
    }
}
