using Velmora.Game.Store.Native;

namespace Velmora.Game.Tests.Save;

public sealed class StartingOverTests : IDisposable
{
    private const string Orders = "YookassaTransactions";

    private readonly TestGame _game = TestGame.Start();

    [Fact]
    public void A_reset_takes_the_stories_and_leaves_what_was_paid_for()
    {
        Play().ResetProgress();

        var saves = _game.Reload();
        Assert.Empty(saves.Data.Books);
        Assert.Equal((33, 7), (saves.Data.Currencies.Hearts, saves.Data.BonusPicturesList.Single()));
        Assert.Equal((3, "8"), (saves.Data.AppliedAdminBonuses.Single().Id, saves.Data.AppliedNativePayments.Single().InvoiceId));
        Assert.Equal(("one", 1, false), (Preferences.GetText(Orders), Preferences.GetInt("GDPRAccepted"), Preferences.Has("VM_FavBooks")));
        Assert.Equal(Language.Japanese, LocalizController.ChosenLanguage);
        Assert.True(ShopInfo.GetVIPSubscriptionState());
    }

    [Fact]
    public void Nothing_brings_back_a_player_whose_account_is_gone()
    {
        Play().WipeForAccountDeletion();
        // A damaged save is mended from its backup, which must not remember the player either.
        Preferences.SetText("Data", "{");
        Preferences.Flush();

        var saves = _game.Reload();
        Assert.Empty(saves.Data.Books);
        Assert.Equal((10, 0), (saves.Data.Currencies.Hearts, saves.Data.AppliedNativePayments.Count));
        Assert.Single(saves.Data.Stats.SessionJournalList);
        Assert.False(Preferences.Has(Orders));
        Assert.False(ShopInfo.GetVIPSubscriptionState());
    }

    public void Dispose() => _game.Dispose();

    private SaveLoadSystem Play()
    {
        var saves = _game.LoadSave();
        saves.Data.Books.Add(new BookLoadData("harbor") { PlayerName = "Ада" });
        saves.Data.BonusPicturesList.Add(7);
        saves.Data.AppliedAdminBonuses.Add(new AdminBonusReceipt { Id = 3 });
        saves.Data.AppliedNativePayments.Add(new NativePaymentReceipt { InvoiceId = "8" });
        saves.Data.Stats.SessionJournalList.Add(new SessionData());
        EngagementController.ToAddNewSession(saves.Data.Stats.SessionJournalList);
        (saves.Data.VIPSubscriptionState, saves.Data.VipUntilUnix) = (true, int.MaxValue);
        saves.ResourcesR3.HeartsR3.Value = 33;
        Preferences.SetText(Orders, "one");
        Preferences.SetText("VM_FavBooks", "harbor");
        Preferences.SetInt("GDPRAccepted", 1);
        LocalizController.SetLanguage(Language.Japanese);
        Assert.True(saves.SaveNow());
        return saves;
    }
}
