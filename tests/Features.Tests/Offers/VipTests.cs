using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Offers;

public sealed class VipTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void The_offer_and_the_badge_can_be_read_in_every_language(string language)
    {
        using var game = TestGame.Start(language);
        game.EnterMenu();
        VipOfferModal.Show("store");
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"vip_offer_{language}");
        Assert.True(Overlays.GoBack());
        game.Stage.Run(1);
        SLS.Data.VipUntilUnix = GlobalTime.IntUnixEpochCurrentTime + 86400 * 30;
        UIManager.Instance!.RefreshVipStatus();
        game.Stage.Run(1);
        game.Stage.Tap(UIManager.Instance.TicketsAmount.Owner.Parent!.Child("VipCaption"));
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"vip_badge_{language}");
    }

    [Fact]
    public void What_the_store_says_of_earlier_purchases_lies_behind_nothing()
    {
        _game.EnterMenu();
        VipOfferModal.Show("store");
        Stage.Run(1);
        Stage.Tap("Restore");
        Stage.Run(1);
        Stage.Tap("OK");
        Stage.Run(1);
        Stage.Tap("Month");
    }

    [Fact]
    public void A_month_is_bought_read_for_free_and_over()
    {
        _game.EnterMenu();
        VipOfferModal.Show("store");
        Stage.Run(1);
        Stage.Tap("Month");
        Stage.Run(1);
        Stage.Tap("Pay");
        Stage.Run(2);
        Stage.Tap("OK");
        Assert.True(UIManager.Instance!.ActiveVipInHud);
        Assert.False(VipOfferModal.IsEnabled());

        Stage.Pass(TimeSpan.FromDays(31));
        Stage.Run(1);
        Assert.False(UIManager.Instance.ActiveVipInHud);
        Assert.True(VipOfferModal.IsEnabled());
    }

    /// <summary>Only in Russia does the servers' register end what the save knows of, and never what it has not heard of yet.</summary>
    [Theory]
    [InlineData("PT", false, true)]
    [InlineData("RU", false, false)]
    [InlineData("RU", true, true)]
    public void The_register_ends_a_subscription_where_it_may(string country, bool isReportWaiting, bool isLeft)
    {
        _game.EnterMenu();
        GlobalTime.CountryCod = country;
        (SLS.Data.VIPSubscriptionState, SLS.Data.VipUntilUnix) = (true, GlobalTime.IntUnixEpochCurrentTime + 1000);
        if (isReportWaiting) VipServerSync.QueuePending("payment", Purchaser.MonthlyVip);
        VipServerSync.ForceRefresh(afterPayment: false);
        Stage.Until(() => VipServerSync.StoreStatus == StoreCheck.Ready, what: "The register's answer");
        Assert.Equal(isLeft, ShopInfo.GetVIPSubscriptionState());
    }

    [Fact]
    public void A_subscription_of_the_devices_store_is_registered_and_a_silent_register_takes_nothing()
    {
        _game.EnterMenu();
        ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID(Purchaser.WeeklyVip)!, PurchaseSourceEnum.ShopOrVIP);
        Stage.Run(1);
        Stage.Tap("Pay");
        Stage.Run(2);
        // The register has not heard of it yet.
        GlobalTime.CountryCod = "RU";
        VipServerSync.ForceRefresh(afterPayment: false);
        Stage.Until(() => VipServerSync.StoreStatus == StoreCheck.Ready, what: "The register's first answer");
        Assert.True(ShopInfo.GetVIPSubscriptionState());

        _game.Restart();
        _game.EnterMenu();
        Stage.Run(10);
        SLS.Data.VIPSubscriptionState = false;
        SLS.Data.VipUntilUnix = 0;
        GlobalTime.CountryCod = "RU";
        VipServerSync.ForceRefresh(afterPayment: true);
        Stage.Until(ShopInfo.GetVIPSubscriptionState, what: "The register's knowledge");

        _game.Server.Faults["vip_status"] = new Fault.Status(500);
        VipServerSync.ForceRefresh(afterPayment: true);
        Stage.Until(() => VipServerSync.StoreStatus == StoreCheck.Unavailable, what: "The end of the check");
        Assert.True(ShopInfo.GetVIPSubscriptionState());
    }

    [Fact]
    public void Who_runs_short_is_asked_once_a_week_and_not_on_the_first_day()
    {
        _game.EnterMenu();
        Assert.False(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughHearts));
        World.TellQuit();
        _game.Restart();
        _game.EnterMenu();
        Assert.False(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughPuzzleCoins));
        Assert.True(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughHearts));
        Overlays.GoBack();
        Stage.Run(1);
        Assert.False(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughTickets));
        Stage.Pass(TimeSpan.FromDays(7));
        Stage.UtcNow = Clock.UtcNow.AddDays(7);
        Assert.True(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughTickets));
    }

    public void Dispose() => _game.Dispose();
}
