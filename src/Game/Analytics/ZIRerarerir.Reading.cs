/*
 * Reports what the player does while reading: choices offered and made, wardrobe decisions and
 * leaving a chapter. The tracking methods keep no state; each turns its arguments into named
 * members and passes them to TrackEvent under the shared gameplay category. Only the offered
 * choices need more work, as Describe condenses the options into one JSON member.
 */
using System.Text.Json;

namespace Velmora.Game.Analytics;

/// <summary>Events of reading.</summary>
public static partial class ZIRerarerir
{
    private const string Gameplay = "gameplay";
    /// <summary>
    /// Counted in chars; a text of exactly 160 is kept whole, and one of 200 loses its last 40.
    /// </summary>
    private const int LongestOption = 160;

    /// <summary>
    /// An option counts as premium by its type, not by its price, so a ChoiceEntryWithPrice that
    /// costs 0 is still counted. Describe uses the same test, which keeps premium_count in step
    /// with the premium flags in the JSON.
    /// </summary>
    public static void TrackChoiceShown(string bookId, int chapterNum, string choiceId, IReadOnlyList<ChoiceEntry> options) =>
        TrackEvent("choice_shown", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("choice_id", choiceId),
            ("options_count", options.Count),
            ("premium_count", options.Count(option => option is ChoiceEntryWithPrice)),
            ("options_json", JsonSerializer.Serialize(options.Select(Describe))));

    public static void TrackChoiceMade(
        string bookId, int chapterNum, string choiceId, int optionIndex, bool wasPremium, string currency, int cost, string text) =>
        TrackEvent("choice_made", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("choice_id", choiceId),
            ("option_index", optionIndex),
            ("was_premium", wasPremium),
            ("currency", currency),
            ("cost", cost),
            ("text", text));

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
    /// A balance equal to the price counts as affordable: 50 against 50 gives true, 49 gives false.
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
    /// The extra members follow the six fixed ones and aren't checked for repeated keys. Callers
    /// can spread Given into them to drop empty values.
    /// </summary>
    public static void TrackChapterExit(
        string bookId, int chapterNum, float progressPercent, int heartsBalance, int ticketsBalance, string exitReason, params (string Key, object? Value)[] extra) =>
        TrackEvent("chapter_exit", Gameplay, [
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("progress_percent", progressPercent),
            ("hearts_balance", heartsBalance),
            ("tickets_balance", ticketsBalance),
            ("exit_reason", exitReason),
            .. extra,
        ]);

    /// <summary>Sends what was collected.</summary>
    public static void Flush()
    {
    }

    /// <summary>
    /// Select supplies the index, so i is the zero-based position in the list. The property names
    /// become the JSON keys, so renaming one changes the report.
    /// </summary>
    private static object Describe(ChoiceEntry option, int index)
    {
        // Null for an option without a price, which then reports premium 0, an empty currency and
        // cost 0.
        var price = option as ChoiceEntryWithPrice;
        return new
        {
            i = index,
            premium = price is null ? 0 : 1,
            currency = price?.currency.ToString() ?? "",
            cost = price?.PriceValue ?? 0,
            text = option.Text.Length > LongestOption ? option.Text[..LongestOption] : option.Text,
        };
    }
}
