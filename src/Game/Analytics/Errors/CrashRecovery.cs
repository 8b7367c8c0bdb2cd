/*
 * Links two runs through files in the given folder. Begin starts a worker that reports what the
 * last run left, and state writes queue up behind it in _writing, so the old record is read before
 * the new one replaces it. An unhandled exception leaves a crash file for the next launch to find.
 * Reports are raised on that worker, so the callback must accept calls from another thread. Update
 * and End do nothing before Begin.
 */
namespace Velmora.Game.Analytics.Errors;

/// <summary>
/// Reports, once, that the last run has crashed: from the file that it wrote in its last moment, or else from its record, which says
/// that it never came to an end. Keeps the record of this run. Files are read and written on workers, except at the end.
/// </summary>
internal sealed class CrashRecovery(string folder, Action<ErrorRecord> report) : IDisposable
{
    private const int MAX_PENDING_CRASH_FILES_TO_SHIP = 20;

    private readonly string _crashDir = Path.Combine(folder, "crashes");
    private readonly string _sessionStatePath = Path.Combine(folder, "session_state.json");
    private SessionState? _currentSession;
    private Task _writing = Task.CompletedTask;

    public void Begin()
    {
        _currentSession = new SessionState
        {
            session_id = Guid.NewGuid().ToString("N"),
            started_at = Clock.UnixNow,
            app_version = Device.AppVersion,
            platform = PlatformProfile.Running.ToString(),
            is_testers_build = GameController.BuildForTesters,
        };
        AppDomain.CurrentDomain.UnhandledException += NoteCrash;
        _writing = Task.Run(() => Guard.Run("[ErrorReporter] crash recovery", ReportLastRun));
        Update();
    }

    /// <summary>The game still runs.</summary>
    public void Update()
    {
        // Once End has marked the run clean nothing more is written, so a late update can't turn
        // it back into an open one.
        if (_currentSession is not { clean_exit: false } state) return;
        (state.last_updated_at, state.scene) = (Clock.UnixNow, ErrorWatch.Scene);
        Write(state);
    }

    /// <summary>From here on the system may end the game at any time.</summary>
    public void End()
    {
        if (_currentSession is not { clean_exit: false } state) return;
        (state.last_updated_at, state.scene, state.clean_exit) = (Clock.UnixNow, ErrorWatch.Scene, true);
        Write(state);
        // Blocks until the queued work is done, the report on the last run included; otherwise the
        // process could end before clean_exit reaches the disk, and the next launch would report a
        // crash.
        _writing.Wait();
    }

    public void Dispose()
    {
        End();
        AppDomain.CurrentDomain.UnhandledException -= NoteCrash;
    }

    /// <summary>Nobody has caught an exception, so the program ends now.</summary>
    internal void NoteCrash(object? sender, UnhandledExceptionEventArgs crash) => Guard.Run("[ErrorReporter] crash", () =>
    {
        var exception = crash.ExceptionObject as Exception;
        // Written at once on the failing thread, not queued in _writing, because the process may
        // be gone before a worker gets to it.
        SafeFile.Write(Path.Combine(_crashDir, $"javacrash_{Guid.NewGuid():N}.json"), JsonMapper.Write(new CrashFile
        {
            type = "uncaught",
            thread = Thread.CurrentThread.Name ?? "",
            exception = crash.ExceptionObject.GetType().FullName,
            message = exception?.Message,
            stack = exception?.ToString(),
            timestamp = Clock.UnixNow,
            android_version = Device.OperatingSystem,
            device_model = Device.Model,
        }));
    });

    private void Write(SessionState state)
    {
        // Turned into text on the caller's thread, since the next Update changes this same object
        // while the worker may still be waiting to write.
        var text = JsonMapper.Write(state);
        _writing = _writing.ContinueWith(_ => Guard.Run("[ErrorReporter] session state", () => SafeFile.Write(_sessionStatePath, text)), TaskScheduler.Default);
    }

    private void ReportLastRun()
    {
        // A crash file wins over the record, so one crash isn't reported twice. No record, as on a
        // first launch, means no report.
        if (!ReportCrashFiles() && Parse<SessionState>(ReadText(_sessionStatePath)) is { clean_exit: false } last)
        {
            report(new ErrorRecord(
                ErrorRecord.UnexpectedEnd,
                $"Previous session ended without clean exit. last_scene={last.scene} version={last.app_version}",
                $"session_id={last.session_id}\nstarted_at={last.started_at}\nlast_updated_at={last.last_updated_at}\n" +
                $"platform={last.platform}\nis_testers_build={last.is_testers_build}"));
        }
    }

    /// <summary>False when there were none.</summary>
    private bool ReportCrashFiles()
    {
        if (!Directory.Exists(_crashDir)) return false;
        var reported = 0;
        // With 25 files the first 20 by name are reported and the other 5 just deleted; the names
        // hold random Guids, so this isn't the order of time.
        foreach (var (index, file) in Directory.GetFiles(_crashDir, "javacrash_*.json").Order(StringComparer.Ordinal).Index())
        {
            if (index < MAX_PENDING_CRASH_FILES_TO_SHIP && ReadText(file) is { } text)
            {
                report(Describe(text));
                reported++;
            }

            // It must not be reported a second time, whatever it holds.
            Guard.Run("[ErrorReporter] crash file", () => File.Delete(file));
        }

        // Files that couldn't be read don't count, so the session record is still looked at after
        // them.
        return reported > 0;
    }

    /// <summary>
    /// Without a stack, or when parsing fails, the raw text of the file is sent in its place.
    /// </summary>
    private static ErrorRecord Describe(string text) => Parse<CrashFile>(text) is { } crash
        ? new ErrorRecord(ErrorRecord.Crash, $"{crash.exception ?? "?"}: {crash.message}", crash.stack is { Length: > 0 } stack ? stack : text)
        : new ErrorRecord(ErrorRecord.Crash, "(parse failed)", text);

    private static T? Parse<T>(string? text) where T : class
    {
        try
        {
            return text is null ? null : JsonMapper.Read<T>(text);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    private static string? ReadText(string file)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllText(file) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[ErrorReporter] \"{Path.GetFileName(file)}\" can't be read: {exception.Message}");
            return null;
        }
    }
}
