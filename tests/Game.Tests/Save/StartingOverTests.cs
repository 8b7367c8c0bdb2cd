/*
 * Checks what is left after the two ways of starting over: ResetProgress, which may only make the
 * books unread, and WipeForAccountDeletion, after which the player must not come back from any
 * stored copy. Both tests begin with Play, which fills the save, the preferences and the language
 * with recognisable values and stores them. They then reload the game and judge what was loaded,
 * not the objects that were in memory.
 */
using Newtonsoft.Json.Linq;
using Velmora.Game.Shell.Boot;
using Velmora.Game.Store.Native;

namespace Velmora.Game.Tests.Save;

public sealed class StartingOverTests : IDisposable
{
    private const string Orders = "YookassaTransactions";

    private readonly TestGame _game = TestGame.Start();

    [Fact]
    public void A_reset_makes_the_books_unread_and_changes_nothing_else()
    {
        var saves = Play();
        // Taken as text before the reset, so changes that the reset makes to the same Data object
        // can't reach it.
        var before = JObject.Parse(SaveText.Write(saves.Data));
        saves.ResetProgress();

        var after = JObject.Parse(SaveText.Write(_game.Reload().Data));
        string[] isReading =
        [
            "Books", "Journal.Stories.Ended", "Journal.Stories.Present", "RecentBooks", "Stats.LastOpenedChapterN", "Stats.LastOpenedStoryID", "Stats.PlayerHasntStartedFirstStory",
            "Stats.ReadingTrakerList", "Stats.TotalChaptersCount",
        ];
        // Compares the full list of changed members, so a reset that clears too much fails just
        // like one that clears too little. The expected names have to stand in the order that
        // Order gives. The session journal is left out, so a change there doesn't count.
        Assert.Equal(isReading, Differences(before, after).Where(member => member != "Stats.SessionJournalList").Order());
        // These values live in preferences outside the save document, so the comparison above
        // can't see them.
        Assert.Equal(("one", 1, "harbor"), (Preferences.GetText(Orders), Preferences.GetInt(InitStart.ShowPolicyNewKey), Preferences.GetText("VM_FavBooks")));
        Assert.Equal(Language.Japanese, LocalizController.ChosenLanguage);
        Assert.True(ShopInfo.GetVIPSubscriptionState());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_brings_back_a_player_whose_account_is_gone(bool isDiskFull)
    {
        var played = Play();
        // With a full disk the wipe can't be written when it is made. The SaveNow after the disk
        // is free must then store the wiped state, and both cases have to end alike.
        _game.Stage.DiskRefuses = _ => isDiskFull;
        played.WipeForAccountDeletion();
        _game.Stage.DiskRefuses = _ => false;
        played.SaveNow();
        // A damaged save is mended from its backup, which must not remember the player either.
        Preferences.SetText("Data", "{");
        Preferences.Flush();

        var saves = _game.Reload();
        Assert.Empty(saves.Data.Books);
        // Play leaves 33 hearts and one payment receipt, so 10 and 0 show that neither the save
        // nor its backup brought the old values back.
        Assert.Equal((10, 0), (saves.Data.Currencies.Hearts, saves.Data.AppliedNativePayments.Count));
        Assert.Single(saves.Data.Stats.SessionJournalList);
        Assert.False(Preferences.Has(Orders));
        Assert.False(ShopInfo.GetVIPSubscriptionState());
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Sets members in nearly every section, so that a reset or wipe has something to lose. A
    /// member that is left at its default here would look the same whether it was kept or cleared.
    /// </summary>
    private SaveLoadSystem Play()
    {
        var saves = _game.LoadSave();
        saves.Data.Books.Add(new BookLoadData("harbor") { PlayerName = "Ада" });
        saves.Data.RecentBooks.Add("harbor");
        (saves.Data.Stats.LastOpenedStoryID, saves.Data.Stats.LastOpenedChapterN, saves.Data.Stats.TotalChaptersCount) = ("harbor", 2, 1);
        saves.Data.Stats.PlayerHasntStartedFirstStory = false;
        saves.Data.Stats.ReadingTrakerList.Add(("harbor", 1, DateTime.UnixEpoch));
        saves.Data.Stats.CalendarTrakerList.Add(new() { firstDate = DateTime.UnixEpoch, hasReceivedDailyBonus = true });
        saves.Data.Currencies.LastStartedTicketRecoveryTime = DateTime.UnixEpoch;
        saves.Data.Settings.SoundIsEnable = false;
        saves.Data.ReachedGoals = ["FirstChapter"];
        saves.Data.BonusPicturesList.Add(7);
        saves.Data.AppliedAdminBonuses.Add(new AdminBonusReceipt { Id = 3 });
        saves.Data.AppliedNativePayments.Add(new NativePaymentReceipt { InvoiceId = "8" });
        saves.Data.Stats.SessionJournalList.Add(new SessionData());
        EngagementController.ToAddNewSession(saves.Data.Stats.SessionJournalList);
        (saves.Data.VIPSubscriptionState, saves.Data.VipUntilUnix) = (true, int.MaxValue);
        saves.ResourcesR3.HeartsR3.Value = 33;
        Preferences.SetText(Orders, "one");
        Preferences.SetText("VM_FavBooks", "harbor");
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        LocalizController.SetLanguage(Language.Japanese);
        // The tests depend on this state being stored, so a refused save must stop them here and
        // not mislead their later checks.
        Assert.True(saves.SaveNow());
        return saves;
    }

    /// <summary>The members that are not the same in both, with those of sections by themselves.</summary>
    private static IEnumerable<string> Differences(JObject before, JObject after) =>
        from name in before.Properties().Concat(after.Properties()).Select(member => member.Name).Distinct()
        where !JToken.DeepEquals(before[name], after[name])
        from difference in before[name] is JObject one && after[name] is JObject other ? Differences(one, other).Select(inner => $"{name}.{inner}") : [name]
        select difference;
}
