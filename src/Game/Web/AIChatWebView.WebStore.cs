/*
 * Opens the web store in the same kind of view as the chat, with its own login and reports.
 * ShowWebStore creates the view and starts WebStoreAuthAndOpen, which logs the player in, or takes
 * the last good login, and puts the token into the address before ShowPage loads it. When the view
 * closes, OnStoreClosed refreshes the bonuses and sends the last report.
 */
using System.Collections;

namespace Velmora.Game.Web;

/// <summary>The web store's page. What is bought there reaches the game when the page closes.</summary>
public sealed partial class AIChatWebView
{
    /// <summary>
    /// Also marks the view as a store, so ShowWebStore turns a missing source into "unknown" and
    /// never leaves it null.
    /// </summary>
    private string? _storeSource;
    private string? _storeSection;
    private double _storeOpenedAt;
    /// <summary>
    /// Set only after a login was found, which is why the closing report uses it for "authed" too.
    /// </summary>
    private bool _storeShown;

    public static string WEB_STORE_URL => $"https://{Settings.GameApiHost}/game_shop.php";

    private bool _isStore => _storeSource is not null;

    /// <param name="parent">Null for a sheet over everything.</param>
    /// <param name="section">Where the page begins, as in "vip"; null for its top.</param>
    /// <param name="source">Where the player was, for the reports.</param>
    public static void ShowWebStore(SceneObject? parent, string? section, string? source)
    {
        var view = Open(parent, new AIChatWebView { _storeSource = source ?? "unknown", _storeSection = section }, "WebStoreView");
        view._storeOpenedAt = Clock.RealTime;
        view.StoreFunnel("web_shop_open");
        // Added before the login starts, so that a store which closes for want of one is reported
        // as well.
        view.OnChatClosed.Add(view.OnStoreClosed);
        view.ShowStore();
    }

    private void ShowStore()
    {
        _cover.Wait();
        StartRoutine(WebStoreAuthAndOpen());
    }

    private IEnumerator WebStoreAuthAndOpen()
    {
        ResolveRoute();
        var result = new AuthAttemptResult();
        var player = GetPlayerId();
        if (!string.IsNullOrEmpty(player)) yield return AuthWithRetry(BuildAuthRequest(player, GetPlayerName(), null, Source, GetCurrentHearts()), result);
        // Without a player there was no request, and TakeLogin is skipped, so no failed login is
        // reported.
        if (string.IsNullOrEmpty(player) || TakeLogin(player, result, "store") is not { } login)
        {
            ShowIdentityUnavailable();
            yield break;
        }

        // With replaces a value or adds it, so the address ends as in
        // "?game_token=T&device_id=D&embedded=1&section=vip"; without a device or section that
        // part is missing.
        var url = With(WEB_STORE_URL, "game_token", login.token!);
        if (VipServerSync.GetDeviceIdPublic() is { Length: > 0 } device) url = With(url, "device_id", device);
        url = With(url, "embedded", "1");
        if (_storeSection is not null) url = With(url, "section", _storeSection);
        _storeShown = true;
        StoreFunnel("web_shop_shown", ("authed", true), ("mode", "webview"), ("wait_ms", MsSince(_storeOpenedAt)));
        ShowPage(url);
    }

    private void OnStoreClosed()
    {
        Guard.Run("[WebStore] bonuses", Identity.Server.ServerManager.RefreshMonetizationBonuses);
        // The seconds count from ShowWebStore and so include the login.
        StoreFunnel("web_shop_closed", ("shown", _storeShown), ("authed", _storeShown), ("seconds", (int)Math.Round(Clock.RealTime - _storeOpenedAt)));
    }

    private void StoreFunnel(string step, params (string, object?)[] data) =>
        ZIRerarerir.TrackEvent(step, "monetization", [("source", _storeSource), ("section", _storeSection ?? "shop"), .. data]);
}
