using System.Globalization;
using R3;

namespace Velmora.Game.Shell.Menu;

/// <summary>The counters above the menu and the badges below it.</summary>
public sealed partial class UIManager
{
    private bool? displayedVip;
    private VipStatusButton? vipStatusButton;
    private IDisposable? _wallet;

    public required Label TicketsAmount { get; init; }
    public required Label HeartAmount { get; init; }
    public required Label PuzzleCoinsAmount { get; init; }

    public required Toggle _cardCollectionToggle { get; init; }

    /// <summary>The tab of the chat, which has nothing to count, or else of the bonus pictures.</summary>
    public required Toggle _bonusPicturesToggle { get; init; }

    /// <summary>What is shown of the subscription has changed; also raised when it is shown first.</summary>
    public Signal VipStatusChanged { get; } = new();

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
        displayedVip = active;
        if (hasEnded) RecoveryTicketsData.Check();
        VipStatusChanged.Raise();
    }

    public static void UpdateBonusPicturesNumber()
    {
        if (IsExist) ShowBadge(Instance!._bonusPicturesToggle, AIChatWebView.IsAvailable() ? 0 : SLS.Data?.BonusPicturesList?.Count ?? 0);
    }

    /// <summary>Shows how many cards the player can look at.</summary>
    public static void UpdateOpenedCardsNumber()
    {
        if (!IsExist || SLS.Data?.cardsCollection?.cardsState is not { } cards) return;
        var earned = cards.Where(card => card.Value).Select(card => card.Key);
        ShowBadge(Instance!._cardCollectionToggle, CardGalleryPreferences.Cards(earned, SLS.Data.CardGalleryVisibility, hidden: false).Count);
    }

    private static string Number(int amount) => amount.ToString(CultureInfo.InvariantCulture);

    private void FollowWallet()
    {
        var wallet = SLS.ResourcesR3;
        _wallet = Disposable.Combine(
            wallet.HeartsR3.Subscribe(hearts => HeartAmount.Text = Number(hearts)),
            wallet.PuzzleCoinsR3.Subscribe(coins => PuzzleCoinsAmount.Text = Number(coins)));
    }

    /// <summary>A tab's badge holds the first text below its toggle.</summary>
    private static void ShowBadge(Toggle tab, int count)
    {
        if (tab.Owner.GetBelow<Label>() is not { } text) return;
        text.Text = Number(count);
        text.Owner.Parent!.Active = count > 0;
    }
}
