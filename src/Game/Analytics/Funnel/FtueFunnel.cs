using System.Globalization;

namespace Velmora.Game.Analytics.Funnel;

/// <summary>
/// How far new players come, from the first launch to the end of the first chapter. Each step counts once for an installation. Whoever
/// has played before the funnel was built takes no part.
/// </summary>
public static class FtueFunnel
{
    private const string PREF_LOG = "FTUE_LOG";
    private const string PREF_T0 = "FTUE_T0";
    private const string PREF_BOOTS = "FTUE_BOOTS";
    private const string PREF_DONE = "FTUE_DONE";

    private const string First = "app_open";
    private const string Last = "first_chapter_complete";

    // The partner programme knows these by their place in the list, counted from 1.
    private static readonly string[] PartnerFunnelSteps =
    [
        First, "spinner_start", "policy_shown", "policy_accepted", "loading_start", "loading_end",
        "catalog_shown", "catalog_scroll", "catalog_bottom", "first_preview", "first_story_start", Last,
    ];

    private static FtueLog? _log;
    private static bool _analyticsReady;
    private static bool _bootHandled;

    /// <summary>This is the very first launch after installing.</summary>
    public static bool IsFirstBootOfFreshInstall => !IsDone && Preferences.GetInt(PREF_BOOTS) == 1;

    private static bool IsDone => Preferences.GetInt(PREF_DONE) == 1;

    private static List<FtueEntry> Steps => (_log ??= JsonMapper.ReadOrNull<FtueLog>(Preferences.GetText(PREF_LOG), "[FTUE] steps") ?? new FtueLog()).items;

    /// <summary>Counts this launch. Only the first call of a run does.</summary>
    public static void BootAndAppOpen() => Guard.Run("[FTUE] BootAndAppOpen failed", () =>
    {
        if (_bootHandled) return;
        _bootHandled = true;
        var boots = Preferences.GetInt(PREF_BOOTS);
        if (boots == 0 && (Preferences.Has(SaveStore.Key) || Preferences.GetInt(InitStart.FirstLoadKey) == 1))
        {
            Close();
            return;
        }

        Preferences.SetInt(PREF_BOOTS, boots + 1);
        if (Preferences.GetText(PREF_T0).Length == 0) Preferences.SetText(PREF_T0, Clock.UnixNow.ToString(CultureInfo.InvariantCulture));
        Step(First);
    });

    /// <summary>From now on steps are sent.</summary>
    public static void MarkAnalyticsReady()
    {
        _analyticsReady = true;
        Flush();
    }

    /// <summary>Records a step, once for each installation.</summary>
    public static void Step(string step, string? bookId = null) => Guard.Run("[FTUE] Step failed", () =>
    {
        if (step.Length == 0 || IsDone || Has(step)) return;
        _ = long.TryParse(Preferences.GetText(PREF_T0), NumberStyles.Integer, CultureInfo.InvariantCulture, out var start);
        Steps.Add(new FtueEntry
        {
            step = step,
            sec = start > 0 ? (int)Math.Clamp(Clock.UnixNow - start, 0, int.MaxValue) : 0,
            boot = Preferences.GetInt(PREF_BOOTS, 1),
            book = bookId ?? "",
        });
        KeepLog();

        var number = Array.IndexOf(PartnerFunnelSteps, step) + 1;
        if (number > 0) PartnerProgram.Tell(partner => partner.TutorialStep(number, step, skipped: false));
        if (_analyticsReady) Flush();
    });

    private static void Flush() => Guard.Run("[FTUE] Flush failed", () =>
    {
        if (IsDone) return;
        if (!Has(First))
        {
            // The beginning was before the funnel.
            Close();
            return;
        }

        var unsent = Steps.FindAll(entry => entry.sent != 1);
        foreach (var entry in unsent)
        {
            ZIRerarerir.TrackEvent(
                $"ftue_{entry.step}", "ftue", [("sec_since_open", entry.sec), ("boot_n", entry.boot), .. ZIRerarerir.Given("book_id", entry.book)]);
            entry.sent = 1;
        }

        if (Has(Last)) Close();
        else if (unsent.Count > 0) KeepLog();
    });

    private static bool Has(string step) => Steps.Exists(entry => entry.step == step);

    /// <summary>Nothing more is recorded on this installation.</summary>
    private static void Close()
    {
        Preferences.SetInt(PREF_DONE, 1);
        Preferences.Delete(PREF_LOG);
        _log = new FtueLog();
    }

    private static void KeepLog() => Preferences.SetText(PREF_LOG, JsonMapper.Write(_log!));
}
