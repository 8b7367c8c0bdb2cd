using System.Text;

namespace Velmora.Game.Shell.Menu;

/// <summary>An experiment: some new players see the chat first, and the menu's greetings wait until they go home.</summary>
public static class FirstScreenAb
{
    public const string TestId = "first_screen_v1";
    public const string PrefVariant = "AB_FIRST_SCREEN_V1";

    private static Action? _deferredChain;

    /// <summary>"A" = the catalog first, "B" = the chat; empty for players who take no part.</summary>
    public static string Variant => Preferences.GetText(PrefVariant);

    /// <param name="runPopupChain">Shows the greetings.</param>
    public static void RunFirstScreen(Action? runPopupChain)
    {
        var variant = "";
        Guard.Run("[FirstScreenAb] assign failed", () => variant = AssignOnFirstBoot());
        if (variant != "B")
        {
            runPopupChain?.Invoke();
            return;
        }

        _deferredChain = runPopupChain;
        try
        {
            TriggerMediator.OpenChatTabFirstScreen(RunDeferredChainIfPending);
        }
        catch (Exception exception)
        {
            Log.Warning($"[FirstScreenAb] chat open failed: {exception.Message}");
            RunDeferredChainIfPending();
        }
    }

    /// <summary>Shows the greetings that were held back, if they were.</summary>
    public static void RunDeferredChainIfPending()
    {
        var chain = _deferredChain;
        _deferredChain = null;
        if (chain is not null) Guard.Run("[FirstScreenAb] deferred chain failed", chain);
    }

    /// <summary>Draws the variant on the very first launch; empty at any other time.</summary>
    public static string AssignOnFirstBoot()
    {
        if (Variant.Length > 0 || !FtueFunnel.IsFirstBootOfFreshInstall || GameloadingScreenHandler.FirstLaunchUsedStartBooks) return "";
        var share = Math.Clamp(ServerManager.JsonData?.valuesBox?.abFirstScreenChatPct ?? 0, 0, 100);
        if (share == 0) return "";

        var bucket = Fnv1a($"{ServerManager.GetDeviceId()}:{TestId}") % 100;
        var variant = bucket < share ? "B" : "A";
        Preferences.SetText(PrefVariant, variant);
        ZIRerarerir.TrackEvent("ab_assign", "experiment", ("test", TestId), ("variant", variant), ("pct", share), ("bucket", (int)bucket));
        ZIRerarerir.Flush();
        Log.Info($"[FirstScreenAb] {TestId} → {variant} (bucket {bucket}, pct {share})");
        return variant;
    }

    /// <summary>The 32-bit FNV-1a hash of a text's UTF-8 bytes.</summary>
    public static uint Fnv1a(string text) => Encoding.UTF8.GetBytes(text).Aggregate(2166136261, (hash, letter) => unchecked((hash ^ letter) * 16777619));
}
