/*
 * Follows a VIP subscription from the offer window through payment, restarts and the register's
 * answers to its end. What the player has is held in SLS.Data, above all in VipUntilUnix, while
 * VipServerSync compares it with the register on the test server. Its checks run in the
 * background, so a test forces one and waits for StoreStatus, or lets the stage run for ten
 * seconds. Tests that start twice show that a repair or an added period is counted once and not
 * again at the next start.
 */
using System.Globalization;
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
        // The language is chosen at the start, so this test starts a game of its own and doesn't
        // use the one in the field.
        using var game = TestGame.Start(language);
        game.EnterMenu();
        VipOfferModal.Show("store");
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"vip_offer_{language}");
        // True means that there was something to close, so the offer can be left by going back.
        Assert.True(Overlays.GoBack());
        game.Stage.Run(1);
        SLS.Data.VipUntilUnix = GlobalTime.IntUnixEpochCurrentTime + 86400 * 30;
        UIManager.Instance!.RefreshVipStatus();
        game.Stage.Run(1);
        // The badge is found by way of the ticket display, as a neighbour under the same parent,
        // and tapping it must work in each language.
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
        Stage.UntilText("nothing to restore");
        Stage.Run(0.5f);
        Stage.Tap("OK");
        Stage.Run(1);
        // This tap is the check itself. It fails if the store's message, or anything left from it,
        // still covers the offer.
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
        // A subscriber is no longer asked to subscribe, and the offer becomes available again once
        // the time is over.
        Assert.False(VipOfferModal.IsEnabled());
        Stage.Run(1);
        Stage.Tap(World.Find("Store")!);
        Stage.UntilText("30 days left");
        Stage.Run(1);
        Stage.Tap("Extend");
        Stage.Run(1);
        // Extending must lead a subscriber on without the invitation meant for those who have no
        // subscription.
        Assert.DoesNotContain("Go VIP", Stage.Texts);
        Stage.Press(Key.Escape);

        // One day more than the 30 that were bought. The display has to notice the end while the
        // game is running, without a restart.
        Stage.Pass(TimeSpan.FromDays(31));
        Stage.Run(1);
        Assert.DoesNotContain(Stage.Texts, text => text.Contains("days left"));
        Assert.False(UIManager.Instance.ActiveVipInHud);
        Assert.True(VipOfferModal.IsEnabled());
    }

    /// <summary>A register knows of one computer. Only in Russia does it end a subscription, and only one of which nobody knows until when it is paid for.</summary>
    [Theory]
    [InlineData("PT", 1000, false, true)]
    [InlineData("RU", 1000, false, true)]
    [InlineData("RU", 0, false, false)]
    [InlineData("RU", 0, true, true)]
    public void The_register_ends_a_subscription_where_it_may(string country, int secondsLeft, bool isReportWaiting, bool isLeft)
    {
        _game.EnterMenu();
        // Set after the menu is entered and before the check is forced, so the answer is judged by
        // the rules of this country.
        GlobalTime.CountryCod = country;
        (SLS.Data.VIPSubscriptionState, SLS.Data.VipUntilUnix) = (true, secondsLeft > 0 ? GlobalTime.IntUnixEpochCurrentTime + secondsLeft : 0);
        // A payment that is still to be reported explains why the register doesn't know of it. In
        // Russia this keeps a subscription without a known end, which would otherwise be taken
        // away.
        if (isReportWaiting) VipServerSync.QueuePending("payment", Purchaser.MonthlyVip);
        VipServerSync.ForceRefresh(afterPayment: false);
        // ForceRefresh only starts the check. Without this wait the state could be read before the
        // answer has had its effect.
        Stage.Until(() => VipServerSync.StoreStatus == StoreCheck.Ready, what: "The register's answer");
        Assert.Equal(isLeft, ShopInfo.GetVIPSubscriptionState());
    }

    [Fact]
    public void Subscriptions_bought_in_one_sitting_run_one_after_the_other()
    {
        _game.EnterMenu();
        // The longer subscription is bought first, so the week must be added to its end and must
        // not replace it.
        foreach (var product in (string[])[Purchaser.AnnualVip, Purchaser.WeeklyVip])
        {
            ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID(product)!, PurchaseSourceEnum.ShopOrVIP);
            foreach (var answer in (string[])["Pay", "OK"])
            {
                Stage.UntilText(answer);
                Stage.Run(0.5f);
                Stage.Tap(answer);
            }
        }

        // The second round comes after a killed game. Both times 365 + 7 = 372 days must be left,
        // so neither the register nor the new start may add or lose a period.
        for (var start = 0; start < 2; start++)
        {
            Stage.Run(10);
            // The tolerance of 0.1 days, 2.4 hours, allows for the time that passes while the test
            // runs.
            Assert.Equal(365 + 7, (ShopInfo.GetVipUntilUnix() - GlobalTime.IntUnixEpochCurrentTime) / 86400d, 0.1);
            _game.Kill();
            _game.EnterMenu();
        }
    }

    /// <summary>Until lately a register could take away what only the history of purchases still knows.</summary>
    [Theory]
    [InlineData("RU")]
    [InlineData("PT")]
    public void What_an_older_version_has_lost_of_a_subscription_comes_back(string country)
    {
        // The country comes with the server's answer here, which has to be replaced before the
        // menu is entered.
        _game.Server.Faults["/json"] = new Fault.Instead($$"""{ "country": "{{country}}", "timezone": "UTC" }""");
        _game.EnterMenu();
        var bought = GlobalTime.CurrentLocalDateTime.AddDays(-3);
        // Two purchases of a month are entered, one with a transaction and one without, and both
        // must count. Bought three days ago, they leave 2 * 30 - 3 = 57 days.
        foreach (var id in (string?[])["payment", null])
            PurchaseJournalManager.PurchaseEntries.Add(new PurchaseEntry(Purchaser.GetItemDataByMarketID(Purchaser.MonthlyVip)!) { TransactionID = id, PurchaseDateTime = bought });
        (SLS.Data.VIPSubscriptionState, SLS.Data.VipUntilUnix) = (false, 0);
        // The first start restores the lost time from the history. The second one finds it already
        // restored and must not add it again.
        for (var start = 0; start < 2; start++)
        {
            // The changed data has to be in the save before the restart, or the next start would
            // not see the loss.
            Assert.True(SLS.Instance!.SaveNow());
            _game.Restart();
            _game.EnterMenu();
            Stage.Run(10);
            Assert.Equal(57, (ShopInfo.GetVipUntilUnix() - GlobalTime.IntUnixEpochCurrentTime) / 86400d, 0.1);
        }
    }

    /// <summary>Its register names no orders, and its saves know them by their end.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_an_older_version_has_sold_on_a_page_counts_once(bool isInSave)
    {
        _game.EnterMenu();
        // Computed once, because this exact second identifies the subscription: the register and
        // the save are matched by it.
        var until = GlobalTime.IntUnixEpochCurrentTime + 30L * GlobalTime.SecondsADay;
        // Writes the register's record for this device by hand, with an end and a payment but
        // without the length or the order of what was bought.
        File.WriteAllText(Path.Combine(_game.PlayersFolder, $"{VipServerSync.GetDeviceIdPublic()}.json"), $$"""{ "VipSubscription": { "Until": {{until}}, "Payments": ["old"] } }""");
        if (isInSave)
        {
            // In this case the save already knows the same month, with a receipt whose key is made
            // from its end. The register's record must not become a second one.
            SLS.Data.VipUntilUnix = until;
            (SLS.Data.Journal.Receipts[$"vip:{until}"] = new WalletEntry()).PayVip(30, until);
        }

        for (var start = 0; start < 2; start++)
        {
            Assert.True(SLS.Instance!.SaveNow());
            _game.Restart();
            _game.EnterMenu();
            Stage.Run(10);
            // The visible end and the end by the journal both stay at the written second, and a
            // single receipt carries days. Counting the month twice would show as a later end or a
            // second receipt.
            Assert.Equal((until, until, 1), (ShopInfo.GetVipUntilUnix(), SLS.Data.Journal.PaidVipUntil(), SLS.Data.Journal.Receipts.Values.Count(receipt => receipt.VipDays > 0)));
        }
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
        // Even under the Russian rule a subscription that was just paid for must stay while the
        // register doesn't know it.
        Assert.True(ShopInfo.GetVIPSubscriptionState());

        _game.Restart();
        _game.EnterMenu();
        // Time for the purchase to be reported, so the register can give it back below.
        Stage.Run(10);
        // The local knowledge is wiped, state and end alike, so that the subscription can come
        // back from the register.
        SLS.Data.VIPSubscriptionState = false;
        SLS.Data.VipUntilUnix = 0;
        GlobalTime.CountryCod = "RU";
        VipServerSync.ForceRefresh(afterPayment: true);
        Stage.Until(ShopInfo.GetVIPSubscriptionState, what: "The register's knowledge");

        // The register now answers with an error. That ends the check as Unavailable, and it must
        // not be read as an answer that there is no subscription.
        _game.Server.Faults["vip_status"] = new Fault.Status(500);
        VipServerSync.ForceRefresh(afterPayment: true);
        Stage.Until(() => VipServerSync.StoreStatus == StoreCheck.Unavailable, what: "The end of the check");
        Assert.True(ShopInfo.GetVIPSubscriptionState());
    }

    [Fact]
    public void Who_runs_short_is_asked_once_a_week_and_not_on_the_first_day()
    {
        _game.EnterMenu();
        // Nothing is asked in the first session, although the trigger is one that works later.
        Assert.False(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughHearts));
        World.TellQuit();
        _game.Restart();
        _game.EnterMenu();
        // Asked before the offer has been shown, so the refusal comes from the trigger and not
        // from the weekly pause: running short of puzzle coins doesn't lead to this offer.
        Assert.False(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughPuzzleCoins));
        Assert.True(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughHearts));
        Overlays.GoBack();
        Stage.Run(1);
        // The pause is shared among the triggers. Having been asked over hearts also silences the
        // question over tickets.
        Assert.False(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughTickets));
        Stage.Pass(TimeSpan.FromDays(7));
        Stage.UtcNow = Clock.UtcNow.AddDays(7);
        Assert.True(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughTickets));
        Overlays.GoBack();
        Stage.Run(1);

        // A clock that was a year ahead doesn't silence the question for a year.
        Preferences.SetText("vm_vipoffer_last_ticks", GlobalTime.UtcNow.AddYears(1).Ticks.ToString(CultureInfo.InvariantCulture));
        // Plain subtraction would give minus 365 days since the last question, which is less than
        // a week. A last time in the future therefore must not hold the question back.
        Assert.True(VipOfferModal.MaybeShowOnTrigger(TriggerEvent.NotEnoughTickets));
    }

    /// <summary>
    /// Runs after each test case and ends the game that the field started for it.
    /// </summary>
    public void Dispose() => _game.Dispose();
}
