/*
 * Takes the waiting events as one batch, keeps it in an outbox file, posts it to the monetization
 * host with retries and then once to the analytics host. The file is deleted when both have
 * settled it or when the events go back to the queue; otherwise SendFiles brings it to the
 * analytics host later. Deliveries and the sending of leftovers share _delivery, so only one of
 * them runs at a time. Texts and disk work go through OnWorker, and each step waits for its task
 * before the next begins.
 */
using System.Collections;
using System.Globalization;

namespace Velmora.Game.Analytics.OwnReports;

using Members = (string Key, object? Value)[];

/// <summary>The way of a batch to both servers, and of what the second one has missed.</summary>
public sealed partial class ReportSender
{
    private const float SEND_INTERVAL = 30;
    private const int MAX_RETRIES = 3;
    private const int FirstTimeout = 30;
    private const int SecondTimeout = 15;

    private const float OutboxStartDelaySec = 15;
    private const int OutboxFilesAtStart = 20;
    private const int OutboxFilesPerCycle = 3;

    private const float LongestPause = 600;

    /// <summary>
    /// The latest work given to a worker, kept so that FinishWriting can wait for it.
    /// </summary>
    private Task _writing = Task.CompletedTask;

    // After a failed delivery: how long nothing is tried, longer each time.
    private float _pause;
    /// <summary>
    /// Compared with Clock.RealTime in Send, where an immediate call passes over it.
    /// </summary>
    private double _pauseEnds;

    private IEnumerator SendRegularly()
    {
        while (true)
        {
            yield return Wait.Seconds(SEND_INTERVAL);
            Send();
        }
    }

    private IEnumerator DeliverAll()
    {
        // Goes round again only if an immediate Send came during the delivery, events have
        // gathered since, and the monetization host didn't just fail.
        do
        {
            // Cleared before the delivery, so that a request made while it runs is still seen
            // below.
            _isHurried = false;
            yield return Deliver();
        }
        while (_isHurried && _eventQueue.Count > 0 && _pause == 0);
    }

    private IEnumerator Deliver()
    {
        // TakeBatch puts an empty list in place of the queue, so events that come during the
        // delivery wait for the next batch.
        var (batch, now) = (TakeBatch(out var events), Clock.UnixNow);
        var (text, file) = ("", (string?)null);
        // The text is set before the file is written: if the outbox returns null, the batch is
        // still posted, only without a copy on disk.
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
                // Waits 1 second after the first failure and 2 after the second; the third gives
                // up.
                yield return Wait.Seconds(tries);
                continue;
            }

            TakeBack(events);
            // The events are in the queue again and will leave in a new batch, so a file left here
            // would bring them to the analytics host twice.
            yield return OnWorker(() => Outbox.Delete(file));
            yield break;
        }

        // The monetization host has answered, so the next failure starts again from the shortest
        // pause.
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
        // The analytics host has just answered, which makes this a good moment for older files.
        yield return SendFiles(OutboxFilesPerCycle);
    }

    private IEnumerator SendLeftovers()
    {
        yield return Wait.Seconds(OutboxStartDelaySec);
        // If a delivery is running already, the leftovers are left to the deliveries that follow,
        // a few files each.
        if (_delivery is not { IsDone: false }) _delivery = StartRoutine(SendFiles(OutboxFilesAtStart));
    }

    /// <summary>Brings the analytics host what it has missed. Only the routine of a delivery may run it.</summary>
    private IEnumerator SendFiles(int most)
    {
        var now = Clock.UnixNow;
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
                // A host that can't be reached now won't take the other files either; they stay
                // for another time.
                if (!IsSettled(call)) yield break;
                // Only accepted batches use up the allowance. Refused and unreadable files are
                // deleted below without counting.
                if (call.Succeeded) most--;
            }

            yield return OnWorker(() => Outbox.Delete(file));
        }
    }

    /// <summary>The device's. Without the ICU library .NET has a name for none.</summary>
    private static string LanguageName =>
        CultureInfo.GetCultureInfo(Device.Language) is { TwoLetterISOLanguageName: not "iv" } known ? known.EnglishName : $"{LocalizController.GetSystemLanguage}";

    /// <summary>All that waits, as one document.</summary>
    private Members TakeBatch(out List<Members> events)
    {
        (events, _eventQueue) = (_eventQueue, []);
        // If this is still empty afterwards, Given leaves user_id out of the batch.
        if (ZIRerarerir.userId.Length == 0) ZIRerarerir.userId = PlayerIdentity.UserId;
        return
        [
            ("device_id", ZIRerarerir.DeviceId),
            ("session_id", Session.Id),
            ("platform", PlatformProfile.Name),
            ("app_version", Device.AppVersion),
            ("country", null),
            ("language", LanguageName),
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
        // They go in front of what came meanwhile, because ForgetOldest takes the front of the
        // queue for the oldest.
        _eventQueue.InsertRange(0, events);
        ForgetOldest();
        // From 0 the pause becomes 30 seconds, then 60, 120, 240, 480 and from there on 600.
        _pause = Math.Clamp(2 * _pause, SEND_INTERVAL, LongestPause);
        _pauseEnds = Clock.RealTime + _pause;
        Log.Warning($"[ZIRerarerir] Failed to send events, {_eventQueue.Count} in queue");
    }

    /// <summary>The server has the batch, or won't ever take it.</summary>
    private static bool IsSettled(HttpCall call) => call.Succeeded || call.Status is 400 or 413;

    private static HttpCall Post(string batch) => Post($"https://{Settings.AnalyticsHost}/track", Settings.AnalyticsApiKey, batch, SecondTimeout);

    private static HttpCall Post(string url, string key, string batch, int timeout) =>
        Http.Post(url, batch, timeout: timeout, headers: new Dictionary<string, string> { ["X-API-Key"] = key });

    /// <summary>
    /// Only the latest task is remembered, so callers have to wait for one before they start
    /// another.
    /// </summary>
    private Task OnWorker(Action work) => _writing = Task.Run(() => Guard.Run("[ZIRerarerir]", work));

    /// <summary>
    /// Blocks the caller until the worker is done, as no later frame may come to wait in.
    /// </summary>
    private void FinishWriting() => _writing.Wait();
}
