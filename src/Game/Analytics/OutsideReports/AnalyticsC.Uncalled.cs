/*
 * Most entries turn their arguments into named values for the developers' log. Those that call
 * Note directly also write before Init, while NoteWhenActive drops everything until Active is set;
 * some entries check IsDebugState as well, and the two conditions are independent.
 * SendMCSPlayerContinuedBook also sets the MCS_ state that SendMCSPlayerEnterChapter reads later.
 * OpenSelectedStory reports to MobileAnalytics instead, and OnGameVisibilityChanged reports
 * nothing but sets Clock.Scale.
 */
using System.Text.RegularExpressions;
using Velmora.Game.Analytics.OutsideReports.Uncalled;

namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>
/// Entries that nothing calls yet: features that come later report here. All of them end in the developers' log, as their neighbours in
/// the journal do.
/// </summary>
public static partial class AnalyticsC
{
    /// <summary>
    /// Opens the wait that SendMCSPlayerEnterChapter closes. After ("harbor", 4), entering chapter
    /// 4 of "harbor" next is noted there. A second call replaces the book and chapter still being
    /// waited for.
    /// </summary>
    public static void SendMCSPlayerContinuedBook(string book, int nextChapter)
    {
        // Returns before the wait is set, so in the debug state an earlier expectation stays as it
        // was.
        if (IsDebugState()) return;
        (MCS_WaitForPlayerEnterChapter, MCS_BookID, MCS_ChapterN) = (true, book, nextChapter);
        Note(("BookID", book), ("NextChapterN", nextChapter));
    }

    /// <summary>
    /// Needs Active but doesn't look at the debug state, so marks given by testers are noted too.
    /// </summary>
    public static void SendAndroidRateEvent(int rate) => NoteWhenActive(("Mark", rate));

    public static void SendPrimaryAskRateEvent(string result, int chapterN) => NoteWhenActive(("Result", result), ("ChapterN", chapterN));

    /// <summary>
    /// Flags are written as 1 and 0 here and in the shop and VIP entries below.
    /// </summary>
    public static void SendMeasureNotificationsEvent(bool enabled, bool allowed, string windowType) =>
        NoteWhenActive(("WindowType", windowType), ("Enabled", enabled ? 1 : 0), ("Allowed", allowed ? 1 : 0));

    public static void SendReduceWaitingTryEvent(int countDuringDay) => NoteWhenActive(("DayCount", countDuringDay));

    public static void SendOpenShopPanelEvent(OpenShopUserStats stats) => NoteWhenActive(
        ("LastOpenedChapter", stats.LastOpenedChapter),
        ("LastOpenedStory", stats.LastOpenedStory),
        ("LastPhraseTechID", stats.LastPhraseTechID),
        ("OpenedFromMenu", stats.OpenedFromMenu),
        ("TotalChaptersCount", stats.TotalChaptersCount),
        ("TotalShopOpenings", stats.TotalShopOpenings),
        ("TicketsCount", stats.TicketsCount),
        ("HeartsCount", stats.HeartsCount));

    public static void SendClosedShopEvent(WhatUserDidInTheShop visit)
    {
        // Worked out here from the other members, so whatever the caller put into PlayerIdle is
        // overwritten. No scrolling, no advert, a null or empty item and an unopened VIP panel
        // give 1; scrolling alone is enough for 0.
        visit.PlayerIdle = !visit.PlayerScrolled && !visit.PlayerWatchedVideoAd && string.IsNullOrEmpty(visit.PlayerTriedToBuyItem) && !visit.PlayerOpenedVipPanel;
        NoteWhenActive(
            ("PlayerIdle", visit.PlayerIdle ? 1 : 0),
            ("PlayerScrolled", visit.PlayerScrolled ? 1 : 0),
            ("PlayerWatchedVideoAd", visit.PlayerWatchedVideoAd ? 1 : 0),
            ("PlayerTriedToBuyItem", visit.PlayerTriedToBuyItem),
            ("PlayerBuyedItem", visit.PlayerBuyedItem),
            ("PlayerOpenedVipPanel", visit.PlayerOpenedVipPanel ? 1 : 0));
    }

    public static void SendClosedVIPEvent(WhatUserDidInTheVipPanel visit)
    {
        // Overwritten here as in the shop, but from two members only: a visitor who neither
        // scrolled nor tried to accept was idle.
        visit.PlayerIdle = !visit.PlayerScrolled && !visit.PlayerTriedToAccept;
        NoteWhenActive(
            ("PlayerIdle", visit.PlayerIdle ? 1 : 0),
            ("PlayerScrolled", visit.PlayerScrolled ? 1 : 0),
            ("PlayerTriedToAccept", visit.PlayerTriedToAccept ? 1 : 0),
            ("PlayerAcceptedOffer", visit.PlayerAcceptedOffer ? 1 : 0));
    }

    public static void SendBookOfferActivatedEvent(string bookId, int chapterN, string lastTechId, string offerId, string systemName)
    {
        // Both conditions must hold: outside the debug state here, and Active inside
        // NoteWhenActive.
        if (!IsDebugState()) NoteWhenActive(("BookID", bookId), ("ChapterN", chapterN), ("LastTechID", lastTechId), ("OfferID", offerId), ("SystemName", systemName));
    }

    public static void SendBookOfferBoughtEvent(string bookId, int chapterN, string offerId, string systemName, int timeAfterActivation)
    {
        if (IsDebugState()) return;
        NoteWhenActive(
            ("BookID", bookId), ("ChapterN", chapterN), ("OfferID", offerId), ("SystemName", systemName), ("TimeAfterActivation", timeAfterActivation));
    }

    /// <summary>
    /// The key itself becomes the name of the value, so the caller decides what it is called in the
    /// log.
    /// </summary>
    public static void VideoAdReward(string key, string value) => Note((key, value));

    /// <summary>
    /// Has no values to give, so the parameters are empty. This and the other HOM_ entries call
    /// Note directly and therefore depend on neither Active nor the debug state.
    /// </summary>
    public static void HOM_StartOffer_Showed() => Note();

    public static void HOM_StartOffer_Buyed(string configName, int offerN, int timeToPurchase, int buyedCount) =>
        Note(("ConfigName", configName), ("OfferN", offerN), ("TimeToPurchase", timeToPurchase), ("BuyedCount", buyedCount));

    public static void HOM_SpecialOffer_Showed(string configName, string offerId, string profitMode) =>
        Note(("ConfigName", configName), ("OfferID", offerId), ("ProfitMode", profitMode));

    public static void HOM_SpecialOffer_Buyed(
        string configName, string offerId, float price, float profit, string profitMode, int timeToPurchase, int buyedCount) => Note(
        ("ConfigName", configName),
        ("OfferID", offerId),
        ("Price", price),
        ("Profit", profit),
        ("ProfitMode", profitMode),
        ("TimeToPurchase", timeToPurchase),
        ("BuyedCount", buyedCount));

    public static void HOM_NonPayedUser_Purchase(string configName, int offerN, int timeToPurchase) =>
        Note(("ConfigName", configName), ("OfferN", offerN), ("TimeToPurchase", timeToPurchase));

    /// <summary>
    /// The section's name serves as the name of the price, so each section puts its price under a
    /// different name, and renaming a member of EShopSection changes the log.
    /// </summary>
    public static void RubyCollectionCard(string bookId, int chapterN, EShopSection section, int price) =>
        Note(("BookID", bookId), ("ChapterN", chapterN), (section.ToString(), price));

    /// <summary>
    /// Goes through RestartChapter and so shares its values and its silence in the debug state.
    /// </summary>
    public static void ForRewarded(string bookId, int chapterN) => RestartChapter(bookId, chapterN);

    /// <summary>
    /// Checks the debug state but not Active, so it also writes before Init.
    /// </summary>
    public static void RestartChapter(string bookId, int chapterN)
    {
        if (!IsDebugState()) Note(("BookID", bookId), ("ChapterN", chapterN));
    }

    public static void RestartStory(string bookId)
    {
        if (!IsDebugState()) Note(("BookID", bookId));
    }

    /// <summary>Writes a map into the developers' log, under its name where it has one.</summary>
    public static void PrintDictionary<T>(IReadOnlyDictionary<string, T> map, string name)
    {
        // An empty name leaves out the heading; the pairs are written either way.
        if (name.Length > 0) Log.Info($"!!!--- {name} ---!!!");
        foreach (var (key, value) in map) Log.Info($" {key}={value}");
    }

    /// <summary>Both together; where both know a name, the first one holds.</summary>
    public static Dictionary<string, T> ToCombineTwoDictionary<T>(IReadOnlyDictionary<string, T> first, IReadOnlyDictionary<string, T> second) =>
        first.Concat(second).DistinctBy(pair => pair.Key).ToDictionary();

    /// <summary>A name that the outside services take.</summary>
    public static string ValidName(string name) => Forbidden().Replace(name, "_");

    /// <summary>Stops the game's time while it is hidden.</summary>
    public static void OnGameVisibilityChanged(bool isGameShown) => Clock.Scale = isGameShown ? 1 : 0;

    /// <summary>
    /// Adds the check of Active that Note lacks. It leaves the debug state to the caller, as the
    /// book offer entries show.
    /// </summary>
    private static void NoteWhenActive(params (string Name, object? Value)[] members)
    {
        if (Active) Note(members);
    }

    /// <summary>
    /// Matches a whole run of characters other than Latin letters, digits, white space, underscores
    /// and hyphens, so ValidName puts one underscore for the run: "a!!b" becomes "a_b". Letters of
    /// other alphabets are replaced too.
    /// </summary>
    [GeneratedRegex(@"[^A-Za-z0-9\s_-]+")]
    private static partial Regex Forbidden();

    /// <summary>The player has chosen a story.</summary>
    public static void OpenSelectedStory(string bookId) => MobileAnalytics.Report("StoryStart", ("BookID", bookId));
}
