namespace Velmora.Game.Analytics;

/// <summary>Our own analytics: collects events and sends them in batches.</summary>
public static partial class ZIRerarerir
{
    /// <summary>The player's id in all reports.</summary>
    public static string userId { get; set; } = "";

    /// <summary>The client runs. Whoever may come before it sends nothing.</summary>
    public static bool IsExist { get; private set; }

    public static void Start() => IsExist = true;

    public static void TrackEvent(string eventName, string category, IReadOnlyDictionary<string, object?> data)
    {
    }

    /// <param name="amount">Negative for a spend.</param>
    /// <param name="source">Where the currency came from or went to.</param>
    public static void TrackCurrencyChange(
        string currencyType, int amount, int balanceAfter, string source, string? sourceDetails = null, string? bookId = null, int? chapterNum = null)
    {
        var data = new Dictionary<string, object?>
        {
            ["currency_type"] = currencyType,
            ["amount"] = amount,
            ["balance_after"] = balanceAfter,
            ["source"] = source,
        };
        if (!string.IsNullOrEmpty(sourceDetails)) data["source_details"] = sourceDetails;
        if (!string.IsNullOrEmpty(bookId)) data["book_id"] = bookId;
        if (chapterNum is not null) data["chapter_num"] = chapterNum;
        TrackEvent("currency_change", "economy", data);
    }

    public static void TrackPreviewOpened(string bookId) =>
        TrackEvent("preview_opened", "discovery", new Dictionary<string, object?> { ["book_id"] = bookId });
}
