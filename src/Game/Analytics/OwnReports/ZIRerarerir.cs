namespace Velmora.Game.Analytics.OwnReports;

using Members = (string Key, object? Value)[];

/// <summary>
/// Our own analytics. Reports are one line for the caller, cost no time that anybody can feel, and never fail; a
/// <see cref="ReportSender"/> brings them to the servers. Main thread only.
/// </summary>
public static partial class ZIRerarerir
{
    private static ReportSender? _sender;

    /// <summary>The player's id in all reports; empty for the one that is stored.</summary>
    public static string userId { get; set; } = "";

    /// <summary>Names this installation.</summary>
    public static string DeviceId => ServerManager.GetDeviceId();

    /// <summary>Made at the first use. It outlives all scenes, so it also runs the routines of others that have to.</summary>
    public static ReportSender Instance
    {
        get
        {
            if (_sender.IsAlive()) return _sender;
            _sender = new ReportSender();
            var host = new SceneObject(nameof(ZIRerarerir)) { _sender };
            SceneLoader.Keep(host);
            World.Add(host);
            return _sender;
        }
    }

    /// <summary>Where the player reads, or has read last in this run.</summary>
    internal static (string? Book, int? Chapter) OpenChapter =>
        GameController.instance?.BookC is { BookID.Length: > 0 } reader ? (reader.BookID, reader.GetCurrentChapterN()) : (null, null);

    /// <summary>Reports what has happened. Nothing that goes wrong with a report reaches the caller.</summary>
    /// <param name="members">What belongs to it, in the order in which it is written.</param>
    public static void TrackEvent(string eventName, string category, params Members members) =>
        Guard.Run($"[ZIRerarerir] {eventName}", () => Instance.Add(eventName, category, members));

    /// <summary>A member for <see cref="TrackEvent"/> that is left out when there is no value: <c>.. Given("book_id", book)</c>.</summary>
    public static Members Given(string key, object? value) => value is null or "" ? [] : [(key, value)];

    /// <summary>Sends what waits, now.</summary>
    public static void Flush() => Guard.Run("[ZIRerarerir] flush", () => Instance.Send(immediate: true));

    /// <param name="amount">Negative for a spend.</param>
    /// <param name="source">Where the currency came from or went to.</param>
    public static void TrackCurrencyChange(
        string currencyType, int amount, int balanceAfter, string source, string? sourceDetails = null, string? bookId = null, int? chapterNum = null)
    {
        TrackEvent("currency_change", "economy", [
            ("currency_type", currencyType),
            ("amount", amount),
            ("balance_after", balanceAfter),
            ("source", source),
            .. Given("source_details", sourceDetails),
            .. Given("book_id", bookId),
            .. Given("chapter_num", chapterNum),
        ]);
        Instance.Session.Count(currencyType, amount);
    }

    public static void TrackPreviewOpened(string bookId) => TrackEvent("preview_opened", "discovery", ("book_id", bookId));

    /// <summary>Sends what waits as soon as that makes sense.</summary>
    private static void SendSoon() => Guard.Run("[ZIRerarerir] send", () => Instance.Send());
}
