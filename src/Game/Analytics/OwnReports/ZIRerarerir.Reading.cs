/*
 * Turns the steps of reading, the choices and the wardrobe offers into events of the gameplay
 * category. The methods name the members and hand them to TrackEvent, which queues them. Two do
 * more: the start of a chapter is also counted in the session, and its completion asks for a
 * delivery.
 */
namespace Velmora.Game.Analytics.OwnReports;

/// <summary>Events of reading.</summary>
public static partial class ZIRerarerir
{
    private const string Gameplay = "gameplay";
    /// <summary>
    /// Limits the text of an option in both choice_shown and choice_made, so that the same text is
    /// cut alike in the two events.
    /// </summary>
    private const int LongestOption = 160;

    public static void TrackChapterStart(string bookId, int chapterNum)
    {
        // Start and completion call the member chapter, while the other events here call it
        // chapter_num; queries over several events have to know both names.
        TrackEvent("chapter_start", Gameplay, ("book_id", bookId), ("chapter", chapterNum));
        // Ends up as chapters_played in session_end. A chapter started twice counts twice.
        Instance.Session.ChaptersPlayed++;
    }

    /// <summary>The chapter's events leave at once: many readers stop here for today.</summary>
    public static void TrackChapterComplete(string bookId, int chapterNum, int heartsSpent, int premiumChoicesMade, int premiumChoicesTotal)
    {
        TrackEvent("chapter_complete", Gameplay,
            ("book_id", bookId),
            ("chapter", chapterNum),
            ("hearts_spent", heartsSpent),
            ("premium_choices_made", premiumChoicesMade),
            ("premium_choices_total", premiumChoicesTotal));
        // Doesn't wait for a full batch, but unlike Flush it respects the pause after a failure.
        // If a delivery is running, the events wait for a later one.
        SendSoon();
    }

    /// <param name="extra">Replaces what has the same name.</param>
    public static void TrackChapterExit(
        string bookId, int chapterNum, float progressPercent, int heartsBalance, int ticketsBalance, string exitReason, params (string Key, object? Value)[] extra)
    {
        // The dictionary keeps the order in which keys were first added, and that is the order in
        // the report.
        var members = new OrderedDictionary<string, object?>
        {
            ["book_id"] = bookId,
            ["chapter_num"] = chapterNum,
            ["progress_percent"] = progressPercent,
            ["hearts_balance"] = heartsBalance,
            ["tickets_balance"] = ticketsBalance,
            ["exit_reason"] = exitReason,
        };
        // An extra exit_reason changes the value but keeps its place; a new key goes to the end.
        // Add instead of the indexer would throw on a repeated key.
        foreach (var (key, value) in extra) members[key] = value;
        TrackEvent("chapter_exit", Gameplay, [.. members.Select(member => (member.Key, member.Value))]);
    }

    /// <summary>
    /// The options travel as one text that holds a JSON array, which is [] when there are none. An
    /// option counts as premium by its type, even if its price is 0.
    /// </summary>
    public static void TrackChoiceShown(string bookId, int chapterNum, string choiceId, IReadOnlyList<ChoiceEntry> options) =>
        TrackEvent("choice_shown", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("choice_id", choiceId),
            ("options_count", options.Count),
            ("premium_count", options.Count(option => option is ChoiceEntryWithPrice)),
            ("options_json", $"[{string.Join(',', options.Select(Describe))}]"));

    /// <summary>
    /// A missing currency or text is written as an empty string, so this event has the same members
    /// each time.
    /// </summary>
    public static void TrackChoiceMade(
        string bookId, int chapterNum, string choiceId, int optionIndex, bool wasPremium, string? currency, int cost, string? text) =>
        TrackEvent("choice_made", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("choice_id", choiceId),
            ("option_index", optionIndex),
            ("was_premium", wasPremium ? 1 : 0),
            ("currency", currency ?? ""),
            ("cost", cost),
            ("text", Cut(text, LongestOption)));

    public static void TrackPremiumChoice(string bookId, int chapterNum, string choiceId, int cost, int balanceAfter) =>
        TrackEvent("premium_choice", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("choice_id", choiceId),
            ("cost", cost),
            ("balance_after", balanceAfter));

    public static void TrackWardrobePurchase(string bookId, int chapterNum, int variantIndex, int cost, int balanceAfter) =>
        TrackEvent("wardrobe_purchase", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("variant_index", variantIndex),
            ("cost", cost),
            ("balance_after", balanceAfter));

    /// <summary>
    /// A balance equal to the cost is enough: 30 of 30 gives could_afford true, 29 gives false.
    /// </summary>
    public static void TrackWardrobeSkip(string bookId, int chapterNum, int skippedVariantIndex, int premiumCost, int currentBalance) =>
        TrackEvent("wardrobe_skip", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("skipped_variant_index", skippedVariantIndex),
            ("premium_cost", premiumCost),
            ("current_balance", currentBalance),
            ("could_afford", currentBalance >= premiumCost));

    /// <summary>
    /// The index is the option's position in the list, from 0, as Select passes it.
    /// </summary>
    private static string Describe(ChoiceEntry option, int index)
    {
        // Null for an option without a price, which is then written with premium 0, an empty
        // currency and cost 0.
        var price = option as ChoiceEntryWithPrice;
        return OrderedJson.Write([
            ("i", index),
            ("premium", price is null ? 0 : 1),
            ("currency", price?.currency.ToString() ?? ""),
            ("cost", price?.PriceValue ?? 0),
            ("text", Cut(option.Text, LongestOption)),
        ]);
    }

    /// <summary>
    /// Null becomes an empty text. At a limit of 160 a text of 160 characters stays whole, and one
    /// of 161 loses its last.
    /// </summary>
    private static string Cut(string? text, int longest) => text is null ? "" : text.Length > longest ? text[..longest] : text;
}
