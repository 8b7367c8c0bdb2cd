/*
 * Takes text messages from a page, checks where they come from and turns them into actions of the
 * game, such as taking hearts, opening the store or closing the chat. OnMessage handles the short
 * form, a word with an optional part after a colon, and hands JSON on to HandleWebViewMessage.
 * Spendings from both forms end in TakePageSpending. The other way, RunPageScripts and
 * TellPageBalance run script in the page.
 */
using System.Globalization;
using Velmora.Engine.Web;

namespace Velmora.Game.Web;

/// <summary>What pages say to the game, and what the game does in them. Both only with the game's own websites.</summary>
public sealed partial class AIChatWebView
{
    /// <summary>Marks the page as one inside the game, and has it tell of parts that could not be loaded.</summary>
    private const string PageScripts = """
        window.isUnityWebView = true;
        if (!window.__vmErrHook) {
            window.__vmErrHook = 1;
            addEventListener('error', e => {
                try {
                    const url = e.target.src || e.target.href;
                    if (url) toGame('vmres:' + e.target.tagName.toLowerCase() + '|' + url);
                } catch { }
            }, true);
        }
        """;

    /// <summary>
    /// Runs after each finished load. The flag __vmErrHook keeps a second run in the same document
    /// from adding another listener, which has to capture because errors of single resources don't
    /// bubble.
    /// </summary>
    private void RunPageScripts()
    {
        if (IsOurPage) _web.Run(PageScripts);
    }

    private void OnMessage(WebMessage message)
    {
        // The origin that the message itself carries is tested as well as the view's own state;
        // failing either drops the message before it is parsed.
        if (!IsOurPage || !Settings.IsOurPage(message.Origin))
        {
            Log.Warning($"[AIChatWebView] {message.Origin} may not command the game");
            return;
        }

        // Only the first colon cuts: "spent:25" gives "spent" and "25", and a link keeps its own
        // colons. Without a colon, or with one at the very start, the whole text is the kind.
        var (kind, rest) = message.Text.IndexOf(':') is var cut and > 0 ? (message.Text[..cut], message.Text[(cut + 1)..]) : (message.Text, "");
        switch (kind)
        {
            // JSON has colons too, so kind holds just its beginning here; the whole text is passed
            // on.
            case ['{', ..]:
                HandleWebViewMessage(message.Text);
                break;
            case "close_chat":
                HideChat();
                break;
            case "spent":
                // "2.5" or nothing doesn't parse and is dropped. "-5" parses, but TakePageSpending
                // ignores what isn't above zero.
                if (int.TryParse(rest, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var amount)) TakePageSpending(amount);
                break;
            case "sync_balance":
                TellPageBalance();
                break;
            case "open_browser":
                OpenFromPage(rest);
                break;
            case "vmres":
                TrackResourceError(rest);
                break;
        }
    }

    private void HandleWebViewMessage(string text)
    {
        WebViewMessage? message;
        try
        {
            message = JsonMapper.Read<WebViewMessage>(text);
        }
        catch (FormatException)
        {
            return;
        }

        Log.Info($"[AIChatWebView] JSON message: action={message?.action}");
        // A null message or an unknown action matches no case and does nothing.
        switch (message?.action)
        {
            case "spent":
                TakePageSpending(message.amount, message.bought);
                break;
            case "photo_generated":
                TakePageSpending(message.cost);
                break;
            case "close_chat":
                HideChat();
                break;
            case "open_store":
                StartRoutine(OpenGameStoreFromChat(message.section, message.product_id));
                break;
        }
    }

    private void TellPageBalance()
    {
        // The variable is set before the callback runs, and a page without a callback can still
        // read it.
        if (IsOurPage) _web.Run(string.Create(CultureInfo.InvariantCulture, $"window.unityBalance = {GetCurrentHearts()}; if (window.onUnityBalance) window.onUnityBalance(unityBalance);"));
    }

    /// <summary>Opens a link of the page beside the game.</summary>
    private void OpenFromPage(string link)
    {
        link = link.Trim().Trim('"', '\'');
        if (link.StartsWith("//", StringComparison.Ordinal)) link = "https:" + link;
        // Looks at the beginning only; OpenInCustomTab parses the address in full, so a link can
        // be good here and still not open.
        var isGood = link.StartsWith("http", StringComparison.OrdinalIgnoreCase);
        var isOpen = isGood && OpenInCustomTab(link);
        var host = isGood && Uri.TryCreate(link, UriKind.Absolute, out var parsed) ? parsed.Host : "";
        ZIRerarerir.TrackEvent(
            "bridge_open_browser",
            "payments",
            ("url_len", link.Length),
            ("url_ok", isGood),
            ("host", host),
            ("custom_tab", isOpen),
            ("url_head", isGood ? "" : link[..Math.Min(link.Length, 12)]));
        // With this set, the next return to the game makes ComeBack fetch what may have been
        // bought outside.
        if (isOpen) _awaitingExternalPayment = true;
        else Log.Warning("[AIChatWebView] open_browser: пустой/битый URL, игнор");
    }
}
