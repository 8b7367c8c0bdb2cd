using System.Collections;

namespace Velmora.Game.Store.Native;

/// <summary>What costs how much where. Asked for each price on the screen, so nothing here waits for anything.</summary>
public sealed partial class NativeGpPaymentsService
{
    private const int BetweenRefreshes = 30;
    private const string OnPage = "yookassa";

    /// <summary>Products whose order has not brought what the store's page promised. Until the next start they are sold on the payment page.</summary>
    private readonly HashSet<string> _blockedSkus = [];

    /// <summary>Which price the player has seen last.</summary>
    private readonly Dictionary<string, string> _displayed = [];

    private NativePaymentConfiguration? _configuration;
    private Dictionary<string, NativeStoreProduct> _products = [];
    private long _nextRefreshAt;

    private bool HasConfiguration => SameAccount() && _configuration?.expires_at > Now;

    /// <summary>The product is paid for in the phone's second store now.</summary>
    public static bool UsesRuStore(string? sku) => FindProduct(sku) is not null;

    /// <summary>The servers sell the product to nobody now, in whatever way.</summary>
    public static bool Refuses(string sku) =>
        IsForPlayer && Ready && Instance.HasConfiguration && Instance.Selection(sku).Provider == NativePaymentProvider.Disabled;

    /// <param name="label">As the store writes it.</param>
    /// <param name="price">In roubles.</param>
    /// <param name="recordDisplay">The player gets to see it. Who then buys pays this price or is asked again.</param>
    public static bool TryGetPrice(string? sku, out string label, out decimal price, out string currency, bool recordDisplay)
    {
        (label, price, currency) = ("", 0, "");
        if (FindProduct(sku) is not { } product) return false;
        (label, price, currency) = (product.Label, product.AmountMinor / 100m, product.Currency);
        if (recordDisplay) Instance._displayed[sku!] = Seen(product);
        return true;
    }

    /// <summary>The player gets to see the price of the payment page.</summary>
    public static void NoteLegacyPrice(string sku)
    {
        if (IsForPlayer && Ready) Instance._displayed[sku] = OnPage;
    }

    public NativePaymentSelection Selection(string? sku) => SelectionAt(Now, sku);

    private NativePaymentSelection SelectionAt(long now, string? sku)
    {
        if (GlobalTime.CountryCod == Country && sku is not null && _blockedSkus.Contains(sku))
            return NativePaymentPolicy.Choice(NativePaymentProvider.YooKassa, sku, "offer_changed");
        var isOffered = _configuration?.routes.Exists(route => route.game_sku == sku && _products.ContainsKey(route.provider_sku)) == true;
        return NativePaymentPolicy.Select(_configuration, BuildEnabled, GlobalTime.CountryCod, SameAccount() ? _payer!.Account : null, sku, isOffered, now);
    }

    /// <summary>Asks for prices anew when the old ones are too old, though not all the time.</summary>
    public void RefreshWhenNeeded()
    {
        if (!_busy && Now >= _nextRefreshAt && !HasConfiguration) StartRoutine(RefreshJob());
    }

    private static NativeStoreProduct? FindProduct(string? sku)
    {
        if (!IsForPlayer || !Ready) return null;
        var service = Instance;
        service.RefreshWhenNeeded();
        // While new prices are on their way the old ones stay in sight. Before anybody pays they are compared.
        var lastValid = Math.Min(Now, (service._configuration?.expires_at ?? long.MaxValue) - 1);
        return service.SelectionAt(lastValid, sku) is { Provider: NativePaymentProvider.RuStore, ProviderSku: { } providerSku } ? service._products.GetValueOrDefault(providerSku) : null;
    }

    private static string Seen(NativeStoreProduct product) => FormattableString.Invariant($"rustore:{product.AmountMinor}");

    private IEnumerator Refresh()
    {
        yield return Authenticate();
        Response? answer = null;
        yield return Request("configuration", null, given => answer = given);
        if (answer is not { ok: true }) yield break;

        _configuration = answer.configuration;
        string[] skus = [.. from route in _configuration?.routes ?? [] where route.provider == "rustore" && route.provider_sku.Length > 0 select route.provider_sku];
        if (skus.Length == 0) _products = [];
        else
        {
            yield return RuStoreNativeAdapter.Products([.. skus.Distinct()], products => _products = SameAccount() ? products : []);
            ZIRerarerir.TrackEvent(
                "native_payment_availability", "payments",
                ("distribution", NativePaymentPolicy.Channel), ("provider", "rustore"), ("status", RuStoreNativeAdapter.AvailabilityStatus), ("products", _products.Count));
        }

        ShowPrices();
    }

    private static void ShowPrices() => Guard.Run("[NativePayment] prices", () =>
    {
        if (UIManager.IsExist) UIManager.Instance!.UpdateStore();
    });
}
