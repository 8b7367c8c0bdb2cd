using System.Collections;

namespace Velmora.Game.Analytics.Errors;

/// <summary>Hands on to the analytics what <see cref="ErrorReporter"/> learns, a little in each frame.</summary>
internal sealed class ErrorWatch : Component
{
    private const int MostPerFrame = 8;
    private const int LongestMessage = 500;
    private const int LongestStack = 4000;
    private const int SESSION_STATE_UPDATE_INTERVAL_S = 30;

    private static readonly string Home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    private readonly ErrorLog _log = new();
    private readonly FreezeWatch _freezes;
    private readonly CrashRecovery _crashes;

    public ErrorWatch() => (_freezes, _crashes) = (new FreezeWatch(_log.Add), new CrashRecovery(Folders.Data, _log.Add));

    internal static string Scene => SceneLoader.ActiveName is { Length: > 0 } name ? name : "pre_game_release";

    protected override void OnCreated()
    {
        Log.Written += _log.OnLog;
        _freezes.Start();
        _crashes.Begin();
        StartRoutine(KeepRecord());
    }

    /// <summary>From the first frame on there is somebody to report to.</summary>
    protected override void OnFirstUpdate() => _ = ZIRerarerir.Instance;

    protected override void OnUpdate()
    {
        for (var left = MostPerFrame; left > 0 && _log.Take() is { } record; left--)
        {
            Report(record);
            // The game may crash again at the same place, before the report would leave by itself.
            if (record.Type is ErrorRecord.Crash or ErrorRecord.UnexpectedEnd) ZIRerarerir.Flush();
        }
    }

    protected override void OnAppPause(bool paused)
    {
        if (paused) _crashes.End();
    }

    protected override void OnAppQuit() => _crashes.End();

    protected override void OnDestroyed()
    {
        Log.Written -= _log.OnLog;
        _freezes.Dispose();
        _crashes.Dispose();
    }

    private IEnumerator KeepRecord()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SESSION_STATE_UPDATE_INTERVAL_S);
            _crashes.Update();
        }
    }

    private static void Report(ErrorRecord record) => ZIRerarerir.TrackEvent("client_error", "diagnostics", [
        ("error_type", record.Type),
        ("message", Shorten(record.Message, LongestMessage)),
        ("stack", Shorten(record.Stack, LongestStack)),
        ("occurrence", record.Occurrence),
        ("scene", Scene),
        ("platform", PlatformProfile.Running),
        ("app_version", Device.AppVersion),
        ("is_testers_build", GameController.BuildForTesters),
        .. ZIRerarerir.Given("anr_seconds", record.Type == ErrorRecord.Standstill ? record.AnrSeconds : null),
    ]);

    /// <summary>Files are named with their folder, and there the player's own name often stands.</summary>
    private static string Shorten(string text, int longest)
    {
        if (Home.Length > 1) text = text.Replace(Home, "~");
        return text.Length > longest ? text[..longest] : text;
    }
}
