using System.Collections;

namespace Velmora.Game.Web;

/// <summary>Links that lead out of the game, and the way back from there.</summary>
public sealed partial class AIChatWebView
{
    /// <summary>Any address that belongs to another program, but for the game's own.</summary>
    private const string ForeignPattern = "^(?!(https?|velmora|about|javascript|file|data|blob):)[a-z][a-z0-9+.-]*:";

    // What was paid for may take a moment to arrive.
    private const int RefreshesAfterPayment = 3;
    private const float BetweenRefreshes = 5;

    private static bool s_hasToldOfBrowser;

    private bool _awaitingExternalPayment;

    /// <summary>Besides foreign links, the pages on which banks take a card's number: they belong into the player's own browser.</summary>
    private static string ChatHookPattern => Settings.BankPages.Length == 0
        ? ForeignPattern
        : $"{ForeignPattern}|^https?://({string.Join('|', Settings.BankPages.Select(System.Text.RegularExpressions.Regex.Escape))})(:[0-9]+)?([/?#]|$)";

    /// <summary>Hands a link of another program to the system, if it is one that the settings know.</summary>
    public static void OpenExternalDeepLink(string? url)
    {
        if (string.IsNullOrEmpty(url)) return;
        var scheme = url.Split(':')[0];
        scheme = scheme[..Math.Min(scheme.Length, 24)];
        Log.Info($"[WebView] external deep-link: {scheme}");
        var opened = Device.OpenAddress(url, Settings.PaymentSchemes);
        ZIRerarerir.TrackEvent("payment_deeplink", "payments", ("scheme", scheme), ("opened", opened), ("error", opened ? "" : "Refused"));
    }

    /// <summary>Opens a page beside the game, in the player's own browser.</summary>
    public static bool OpenInCustomTab(string? url) => IsWebAddress(url) && Device.OpenAddress(url!);

    protected override void OnAppFocus(bool focused)
    {
        if (focused) ComeBack();
        else _loadWentBackground |= _loadPending;
    }

    protected override void OnAppPause(bool paused)
    {
        if (!paused) ComeBack();
    }

    private static bool IsWebAddress(string? url) => Uri.TryCreate(url, UriKind.Absolute, out var parsed) && parsed.Scheme is "https" or "http";

    /// <summary>For a machine on which pages can't be shown inside the game. Why that is so is said once.</summary>
    private static void OpenOutside(string url)
    {
        var isOpen = OpenInCustomTab(url);
        if (isOpen && s_hasToldOfBrowser) return;
        s_hasToldOfBrowser |= isOpen;
        UIManager.Say(Localiz.G(isOpen ? "WebPageOutside" : "WebPageNoBrowser"));
    }

    private void OnHooked(string url)
    {
        _awaitingExternalPayment = true;
        if (!IsWebAddress(url))
        {
            OpenExternalDeepLink(url);
            return;
        }

        var host = new Uri(url).Host;
        Log.Info($"[AIChatWebView] payment → external browser: {host}");
        ZIRerarerir.TrackEvent("payment_external_open", "payments", ("host", host));
        Device.OpenAddress(url);
    }

    /// <summary>The player may have bought something outside.</summary>
    private void ComeBack()
    {
        if (!_awaitingExternalPayment) return;
        _awaitingExternalPayment = false;
        Guard.Run("[AIChatWebView] post-payment refresh", () => VipServerSync.ForceRefresh(true));
        StartRoutine(FetchBonuses());
    }

    private static IEnumerator FetchBonuses()
    {
        for (var times = 0; times < RefreshesAfterPayment; times++)
        {
            if (times > 0) yield return Wait.Seconds(BetweenRefreshes);
            Guard.Run("[AIChatWebView] post-payment refresh", Identity.Server.ServerManager.RefreshMonetizationBonuses);
        }
    }
}
