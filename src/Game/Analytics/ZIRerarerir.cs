namespace Velmora.Game.Analytics;

/// <summary>Our own analytics: collects events and sends them in batches.</summary>
public static partial class ZIRerarerir
{
    /// <summary>The player's id in all reports.</summary>
    public static string userId { get; set; } = "";

    /// <summary>The client runs. Whoever may come before it sends nothing.</summary>
    public static bool IsExist { get; private set; }

    public static void Start() => IsExist = true;

    /// <summary>Reports what has happened. Nothing that goes wrong with a report reaches the caller.</summary>
    /// <param name="members">What belongs to it, in the order in which it is written.</param>
    public static void TrackEvent(string eventName, string category, params (string Key, object? Value)[] members)
    {
    }

    /// <summary>A member for <see cref="TrackEvent"/> that is left out when there is no value: <c>.. Given("book_id", book)</c>.</summary>
    public static (string Key, object? Value)[] Given(string key, object? value) => value is null or "" ? [] : [(key, value)];

    /// <param name="amount">Negative for a spend.</param>
    /// <param name="source">Where the currency came from or went to.</param>
    public static void TrackCurrencyChange(
        string currencyType, int amount, int balanceAfter, string source, string? sourceDetails = null, string? bookId = null, int? chapterNum = null) =>
        TrackEvent("currency_change", "economy", [
            ("currency_type", currencyType),
            ("amount", amount),
            ("balance_after", balanceAfter),
            ("source", source),
            .. Given("source_details", sourceDetails),
            .. Given("book_id", bookId),
            .. Given("chapter_num", chapterNum),
        ]);

    public static void TrackPreviewOpened(string bookId) =>
        TrackEvent("preview_opened", "discovery", ("book_id", bookId));
}
