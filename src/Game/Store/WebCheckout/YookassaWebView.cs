using System.Globalization;
using System.Text.RegularExpressions;
using Velmora.Engine.Web;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.WebCheckout;

/// <summary>
/// The payment page, over the lower two thirds of the screen. It tells the number of a payment in its addresses, and how the payment
/// has ended; only our own page and those of the banks are believed.
/// </summary>
public sealed partial class YookassaWebView : Component, IBackTarget
{
    private static YookassaWebView? s_open;

    private readonly string _item;
    private readonly string _address;
    private readonly WebPageCover _cover;

    /// <summary>The payment that was begun here last.</summary>
    private Transaction? _payment;

    /// <summary>Told to the player when the page has closed and the servers can't say yet how the payment has ended.</summary>
    private string? _farewell;

    private bool _awaitingExternalPayment;

    /// <summary>Host and path of the page that is shown or on its way.</summary>
    private string _page = "";

    private bool _hasFailed;

    private YookassaWebView(YookassaSDKProduct product, string address)
    {
        (_item, _address) = (product.id, address);
        _cover = new WebPageCover(Load);
        Page = new WebView { Hook = HookPattern(), Color = Palette.Night };
        Page.Started.Add(OnStarted);
        Page.Loaded.Add(_ => OnLoaded());
        Page.Failed.Add(OnFailed);
        Page.HttpFailed.Add(OnHttpFailed);
        Page.Hooked.Add(OnHooked);
        Page.Ended.Add(OnBrowserEnded);
        BackButton = YookassaWebViewTemplate.Corner("Back", 0, "UI/back", Page.Back);
    }

    public static bool IsOpen => s_open.IsAlive();

    internal WebView Page { get; }

    internal SceneObject BackButton { get; }

    /// <summary>Opens the page for a product. <see cref="YookassaSDKPurchaser"/> sees to the rest.</summary>
    public static void BuyProduct(YookassaSDKProduct product, int customPrice)
    {
        if (IsOpen) return;
        if (!WebView.IsAvailable)
        {
            // In the player's own browser nobody would learn the payment's number.
            ShopInfo.CompleteNativePaymentWait(Localiz.G("PaymentNeedsBrowser"));
            return;
        }

        Log.Info($"[YookassaWebView] BuyProduct: {product.id} at price {customPrice}");
        UIManager.HideWaitingPopUp();
        s_open = new YookassaWebView(product, WriteAddress(product, customPrice));
        PrefabFactory.parentPopUp.Add(YookassaWebViewTemplate.Build(s_open, s_open._cover.Screen));
        s_open.Load();
    }

    public void GoBack() => HideView();

    /// <summary>The player has left, or the payment has ended.</summary>
    public void HideView()
    {
        if (s_open != this) return;
        s_open = null;
        Owner.Destroy();
        WebViewInputGuard.Suppress(0.3f);
        YookassaSDKPurchaser.Instance.PageClosed(_payment, _farewell);
    }

    protected override void OnUpdate() => BackButton.Active = Page.CanGoBack;

    /// <summary>The player comes back from a page that has opened in a browser.</summary>
    protected override void OnAppFocus(bool focused)
    {
        if (focused && _awaitingExternalPayment) HideView();
    }

    /// <summary>Our server knows prices and titles itself. They stand here for what else may read the address.</summary>
    private static string WriteAddress(YookassaSDKProduct product, int price)
    {
        var address = string.Create(CultureInfo.InvariantCulture, $"{GameController.bundles_url}yookassa/index.php?price={price}");
        (string Name, string Value)[] rest =
        [
            ("title_product", product.title),
            ("shopID", Settings.PaymentShopId),
            ("player_id", PlayerIdentity.UserId),
            ("email", YookassaTransactionsManager.Email),
            ("product_id", product.id),
        ];
        return rest.Where(field => field.Value.Length > 0).Aggregate(address, (whole, field) => $"{whole}&{field.Name}={Uri.EscapeDataString(field.Value)}");
    }

    /// <summary>Nobody else may say which payment this is.</summary>
    private static bool IsTrusted(Uri address) =>
        address.Scheme == Uri.UriSchemeHttps
        && (address.Host == new Uri(GameController.bundles_url).Host || Settings.BankPages.Any(bank => address.Host == bank || address.Host.EndsWith($".{bank}", StringComparison.OrdinalIgnoreCase)));

    /// <summary>Pages on which a bank takes a card's number belong into the player's own browser, and links of other programs to those.</summary>
    private static Regex HookPattern()
    {
        var banks = Settings.BankPages.Length == 0 ? "" : $"|^https?://([^/?#]+\\.)?({string.Join('|', Settings.BankPages.Select(Regex.Escape))})/checkout/";
        return new Regex($"^(?!(https?|velmora|about|javascript|file|data|blob):)[a-z][a-z0-9+.-]*:{banks}", RegexOptions.IgnoreCase);
    }

    private void Load()
    {
        _hasFailed = false;
        _cover.Wait();
        Page.Open(_address);
    }

    private void OnLoaded()
    {
        // What comes after a failure is an empty sheet.
        if (_hasFailed) return;
        // "Pay" may lie where the player has just tapped.
        if (_cover.Screen.Active) Page.Owner.ComeInSight();
        _cover.Lift();
    }

    private void OnFailed(WebTrouble trouble)
    {
        _hasFailed = true;
        // Whoever began anew after the payment has begun might pay twice.
        if (_farewell is null) _cover.ShowProblem(trouble);
        else HideView();
    }

    private void OnBrowserEnded()
    {
        HideView();
        if (!WebView.IsAvailable) ShopInfo.CompleteNativePaymentWait(Localiz.G("PaymentNeedsBrowser"));
    }

    /// <summary>A bank's page may well say something beside its refusal, and a page can do without a picture. Ours has nothing else.</summary>
    private void OnHttpFailed(string problem)
    {
        Log.Warning($"[YookassaWebView] {problem}");
        if (problem.EndsWith($" {_page}", StringComparison.Ordinal) && _page.StartsWith(new Uri(GameController.bundles_url).Host, StringComparison.Ordinal)) OnFailed(WebTrouble.Refused);
    }

    private void OnStarted(string url)
    {
        if (!IsOpen || !Uri.TryCreate(url, UriKind.Absolute, out var address)) return;
        _page = WebView.HostAndPath(url);
        Log.Info($"[YookassaWebView] {_page}");
        var isFromGame = url.StartsWith("velmora://payment/", StringComparison.OrdinalIgnoreCase);
        if (!isFromGame && !IsTrusted(address)) return;

        if (OrderId().Match(address.Query) is { Success: true } order && !isFromGame)
        {
            var payment = new Transaction(order.Groups[1].Value, _item);
            if (!YookassaSDKPurchaser.Instance.TryBegin(payment))
            {
                HideView();
                ShopInfo.CompleteNativePaymentWait(Localiz.G("PaymentNotStored"));
                return;
            }

            (_payment, _farewell) = (payment, "PaymentBeingChecked");
        }

        if (Email().Match(address.Query) is { Success: true } email) YookassaTransactionsManager.SaveEmailIfPresent(Uri.UnescapeDataString(email.Groups[1].Value));
        var isPaid = url.Contains("pay_success", StringComparison.Ordinal) || url.StartsWith("velmora://payment/success", StringComparison.OrdinalIgnoreCase);
        if (isPaid) _farewell = "PaymentOnItsWay";
        if (isPaid || isFromGame || url.Contains("pay_error", StringComparison.Ordinal)) HideView();
    }

    private void OnHooked(string url)
    {
        if (!url.StartsWith("http", StringComparison.OrdinalIgnoreCase))
        {
            AIChatWebView.OpenExternalDeepLink(url);
            return;
        }

        _awaitingExternalPayment = true;
        ZIRerarerir.TrackEvent("payment_external_open", "payments", ("host", new Uri(url).Host), ("custom_tab", AIChatWebView.OpenInCustomTab(url)));
    }

    [GeneratedRegex("[?&]orderId=([0-9a-fA-F]{8}(?:-[0-9a-fA-F]{4}){3}-[0-9a-fA-F]{12})(?:&|$)")]
    private static partial Regex OrderId();

    [GeneratedRegex("[?&]email=([^&#]+)")]
    private static partial Regex Email();
}
