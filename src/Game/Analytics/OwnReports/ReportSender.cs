using System.Collections;

namespace Velmora.Game.Analytics.OwnReports;

using Members = (string Key, object? Value)[];

/// <summary>
/// Keeps reports until there are enough for a batch and brings each batch to both analytics servers: to the monetization host with
/// some patience, then to the analytics host, which gets what it has missed later. Texts and files are made on workers, except while
/// the game closes.
/// </summary>
public sealed class ReportSender : Component
{
    private const int BATCH_SIZE = 10;
    private const float SEND_INTERVAL = 30;
    private const int MAX_RETRIES = 3;
    private const int FirstTimeout = 30;
    private const int SecondTimeout = 15;

    private const float OutboxStartDelaySec = 15;
    private const int OutboxFilesAtStart = 20;
    private const int OutboxFilesPerCycle = 3;

    /// <summary>Some hours of play without a connection.</summary>
    private const int MostWaiting = 1000;

    private const float LongestPause = 600;
    private static readonly TimeSpan LongestSession = TimeSpan.FromMinutes(30);

    private readonly Outbox _outbox = new(Path.Combine(Folders.Data, "vm_vantrics_outbox"));
    private List<Members> _eventQueue = [];
    private Routine? _delivery;
    private Task _writing = Task.CompletedTask;

    // After a failed delivery: how long nothing is tried, longer each time.
    private float _pause;
    private double _pauseEnds;

    public ReportSession Session { get; private set; } = new();

    private static long Now => new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();

    internal void Add(string name, string category, Members members)
    {
        _eventQueue.Add([
            ("event", name),
            ("timestamp", Now),
            ("session_id", Session.Id),
            .. ZIRerarerir.Given("category", category),
            .. Personal(),
            ("data", members),
        ]);
        Session.Events++;
        ForgetOldest();
        if (_eventQueue.Count >= BATCH_SIZE) Send();
    }

    /// <param name="immediate">Also when the last delivery has failed only just now.</param>
    internal void Send(bool immediate = false)
    {
        if (_eventQueue.Count == 0 || _delivery is { IsDone: false } || (!immediate && Clock.RealTime < _pauseEnds)) return;
        _delivery = StartRoutine(Deliver());
    }

    protected override void OnCreated()
    {
        StartSession();
        StartRoutine(SendRegularly());
        StartRoutine(SendLeftovers());
    }

    protected override void OnAppPause(bool paused)
    {
        if (!paused && Clock.UtcNow - Session.Start > LongestSession)
        {
            EndSession();
            StartSession();
        }
        else if (paused) Send(immediate: true);
    }

    /// <summary>No frames will come in which a delivery could go on: the next start sends what is left.</summary>
    protected override void OnAppQuit()
    {
        EndSession();
        if (_eventQueue.Count > 0) _outbox.Write(OrderedJson.Write(TakeBatch(out _)), Now);
        FinishWriting();
    }

    protected override void OnDestroyed() => FinishWriting();

    private void StartSession()
    {
        Session = new ReportSession();
        Add("session_start", "system", ZIRerarerir.Given("ab_first_screen", FirstScreenAb.Variant));
    }

    private void EndSession() => Add("session_end", "system", Session.Totals);

    private IEnumerator SendRegularly()
    {
        while (true)
        {
            yield return Wait.Seconds(SEND_INTERVAL);
            Send();
        }
    }

    private IEnumerator Deliver()
    {
        var (batch, now) = (TakeBatch(out var events), Now);
        var (text, file) = ("", (string?)null);
        yield return OnWorker(() => file = _outbox.Write(text = OrderedJson.Write(batch), now));
        if (text.Length == 0) yield break;

        for (var tries = 1; ; tries++)
        {
            using var call = Post($"https://{Settings.MonetizationHost}/monetization/api/track.php", Settings.MonetizationApiKey, text, FirstTimeout);
            yield return call;
            if (IsSettled(call)) break;
            Log.Warning($"[ZIRerarerir] Send failed (attempt {tries}): {call.Error}");
            if (tries < MAX_RETRIES)
            {
                yield return Wait.Seconds(tries);
                continue;
            }

            TakeBack(events);
            yield return OnWorker(() => Outbox.Delete(file));
            yield break;
        }

        _pause = 0;
        using (var call = Post(text))
        {
            yield return call;
            if (!IsSettled(call))
            {
                Log.Warning($"[ZIRerarerir] {Settings.AnalyticsHost} failed, kept for later: {call.Error}");
                yield break;
            }
        }

        yield return OnWorker(() => Outbox.Delete(file));
        yield return SendFiles(OutboxFilesPerCycle);
    }

    private IEnumerator SendLeftovers()
    {
        yield return Wait.Seconds(OutboxStartDelaySec);
        if (_delivery is not { IsDone: false }) _delivery = StartRoutine(SendFiles(OutboxFilesAtStart));
    }

    /// <summary>Brings the analytics host what it has missed. Only the routine of a delivery may run it.</summary>
    private IEnumerator SendFiles(int most)
    {
        var now = Now;
        IReadOnlyList<string> files = [];
        yield return OnWorker(() => files = _outbox.Find(now));
        foreach (var file in files)
        {
            if (most == 0) yield break;
            var text = "";
            yield return OnWorker(() => text = Outbox.Read(file));
            if (text.Length > 0)
            {
                using var call = Post(text);
                yield return call;
                if (!IsSettled(call)) yield break;
                if (call.Succeeded) most--;
            }

            yield return OnWorker(() => Outbox.Delete(file));
        }
    }

    /// <summary>All that waits, as one document.</summary>
    private Members TakeBatch(out List<Members> events)
    {
        (events, _eventQueue) = (_eventQueue, []);
        if (ZIRerarerir.userId.Length == 0) ZIRerarerir.userId = PlayerIdentity.UserId;
        return
        [
            ("device_id", ZIRerarerir.DeviceId),
            ("session_id", Session.Id),
            ("platform", PlatformProfile.Name),
            ("app_version", Device.AppVersion),
            ("country", null),
            ("language", LocalizController.GetSystemLanguage),
            ("device_model", Device.Model),
            ("os_version", Device.OperatingSystem),
            ("events", events),
            .. ZIRerarerir.Given("user_id", ZIRerarerir.userId),
            ("batch_id", Guid.NewGuid().ToString("N")),
        ];
    }

    /// <summary>Nobody has the batch, so its events wait for the next one.</summary>
    private void TakeBack(List<Members> events)
    {
        _eventQueue.InsertRange(0, events);
        ForgetOldest();
        _pause = Math.Clamp(2 * _pause, SEND_INTERVAL, LongestPause);
        _pauseEnds = Clock.RealTime + _pause;
        Log.Warning($"[ZIRerarerir] Failed to send events, {_eventQueue.Count} in queue");
    }

    private void ForgetOldest()
    {
        if (_eventQueue.Count <= MostWaiting) return;
        // Many at once, so that this is rare.
        var gone = _eventQueue.Count - MostWaiting + (MostWaiting / 10);
        _eventQueue.RemoveRange(0, gone);
        Log.Warning($"[ZIRerarerir] Too many events wait: the {gone} oldest are gone.");
    }

    /// <summary>What the server has chosen for this player, so that its effect can be seen.</summary>
    private static Members Personal()
    {
        if (ServerManager.JsonData is not { } data) return [];
        Members chosen =
        [
            .. Some("offer_bonus_percent", data.GetOfferBonusPercent()),
            .. Some("chapter_cost_discount", data.GetChapterCostDiscount()),
            .. Set("ads_disabled", data.IsAdsDisabled()),
            .. Set("show_offers_frequently", data.ShouldShowOffersFrequently()),
            .. Some("first_offer_discount", data.GetFirstOfferDiscount()),
            .. Set("welcome_back_bonus", data.ShouldShowWelcomeBackBonus()),
        ];
        return [.. ZIRerarerir.Given("segment", data.GetUserSegment()), .. ZIRerarerir.Given("personalization", chosen.Length > 0 ? chosen : null)];

        static Members Some(string key, int percent) => percent > 0 ? [(key, percent)] : [];

        static Members Set(string key, bool isSet) => isSet ? [(key, true)] : [];
    }

    /// <summary>The server has the batch, or won't ever take it.</summary>
    private static bool IsSettled(HttpCall call) => call.Succeeded || call.Status is 400 or 413;

    private static HttpCall Post(string batch) => Post($"https://{Settings.AnalyticsHost}/track", Settings.AnalyticsApiKey, batch, SecondTimeout);

    private static HttpCall Post(string url, string key, string batch, int timeout) =>
        Http.Post(url, batch, timeout: timeout, headers: new Dictionary<string, string> { ["X-API-Key"] = key });

    private Task OnWorker(Action work) => _writing = Task.Run(() => Guard.Run("[ZIRerarerir]", work));

    private void FinishWriting() => _writing.Wait();
}
