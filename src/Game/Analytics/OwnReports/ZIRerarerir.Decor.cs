/*
 * Reports purchases for the room and the start and end of a decor session. A purchase makes two
 * events, its own and a currency change; the figures of a session come from the caller, as nothing
 * is summed up here.
 */
namespace Velmora.Game.Analytics.OwnReports;

/// <summary>What is reported of the room.</summary>
public static partial class ZIRerarerir
{
    public static void TrackDecorPurchase(string category, int setId, int colorId, string currencyType, int cost, int balanceAfter)
    {
        TrackEvent("decor_purchase", "economy",
            ("category", category),
            ("set_id", setId),
            ("color_id", colorId),
            ("currency_type", currencyType),
            ("cost", cost),
            ("balance_after", balanceAfter));
        // The cost comes in positive and is negated to count as a spend: 50 hearts are reported as
        // -50 and add 50 to the session's hearts_spent.
        TrackCurrencyChange(currencyType, -cost, balanceAfter, "decor_purchase", $"{category}_set{setId}");
    }

    public static void TrackDecorSessionStart() => TrackEvent("decor_session_start", "gameplay");

    public static void TrackDecorSessionEnd(int durationMinutes, int itemsPurchased, int heartsSpent, int puzzleCoinsSpent) =>
        TrackEvent("decor_session_end", "gameplay",
            ("duration_minutes", durationMinutes),
            ("items_purchased", itemsPurchased),
            ("hearts_spent", heartsSpent),
            ("puzzle_coins_spent", puzzleCoinsSpent));
}
