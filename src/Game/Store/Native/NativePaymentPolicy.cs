/*
 * Applies the rules of sale in a fixed order, and the first that fits decides. Select first rules
 * out other builds and countries, then a missing, unfit or expired configuration, and only then
 * looks for the product's route. Each way out goes through Choice, which pairs the provider with a
 * reason. No state is kept, so the caller must pass the present time and availability with each
 * call.
 */
namespace Velmora.Game.Store.Native;

/// <summary>Decides how a product is paid for. It looks at nothing but what it is given.</summary>
public static class NativePaymentPolicy
{
    public const string Channel = "google_play";
    public const int SchemaVersion = 1;

    private const string Country = "RU";

    /// <summary>A configuration that claims to hold longer is not believed.</summary>
    private const int LongestValidity = 600;

    /// <param name="account">The player's account with the payment service; null when nobody is logged in.</param>
    /// <param name="ruStoreAvailable">The phone's second store offers the product at this moment.</param>
    /// <param name="now">In seconds since 1970.</param>
    public static NativePaymentSelection Select(
        NativePaymentConfiguration? configuration, bool androidGooglePlayBuild, string country, string? account, string? gameSku, bool ruStoreAvailable, long now)
    {
        if (!androidGooglePlayBuild) return Choice(NativePaymentProvider.Legacy, gameSku, "other_distribution");
        if (country != Country) return Choice(NativePaymentProvider.Legacy, gameSku, "outside_ru");
        // No configuration at all leads to the payment page, whereas one that is there but unfit
        // or expired stops the sale below.
        if (configuration is null) return Choice(NativePaymentProvider.YooKassa, gameSku, "legacy_configuration");
        // With now at 1000, an expires_at from 1001 to 1600 passes; 1000 and 1601 are both
        // refused.
        if (!IsFor(configuration, account) || now >= configuration.expires_at || configuration.expires_at > now + LongestValidity)
            return Choice(NativePaymentProvider.Disabled, null, "refresh_configuration");
        if (!configuration.new_purchases_enabled) return Choice(NativePaymentProvider.Disabled, null, "new_purchases_disabled");
        if (string.IsNullOrEmpty(gameSku)) return Choice(NativePaymentProvider.Disabled, null, "missing_sku");

        var toPage = configuration.yookassa_fallback_enabled;
        // The order of the arms matters. Two routes for one product stop the sale even when the
        // fallback is on, and the last two arms are reached only by a single, complete "rustore"
        // route whose product isn't available.
        return configuration.routes.FindAll(route => route.game_sku == gameSku) switch
        {
            [] when toPage => Choice(NativePaymentProvider.YooKassa, gameSku, "unmapped_legacy_sku"),
            [] => Choice(NativePaymentProvider.Disabled, null, "unmapped_sku"),
            [_, _, ..] => Choice(NativePaymentProvider.Disabled, null, "ambiguous_route"),
            [{ provider: "yookassa" }] => Choice(NativePaymentProvider.YooKassa, gameSku, "server_yookassa"),
            [var route] when route.provider != "rustore" || string.IsNullOrWhiteSpace(route.provider_sku) =>
                Choice(NativePaymentProvider.Disabled, null, "unknown_provider"),
            [var route] when ruStoreAvailable => Choice(NativePaymentProvider.RuStore, route.provider_sku, "server_rustore"),
            _ when toPage => Choice(NativePaymentProvider.YooKassa, gameSku, "sdk_unavailable_before_order"),
            _ => Choice(NativePaymentProvider.Disabled, null, "sdk_unavailable"),
        };
    }

    public static NativePaymentSelection Choice(NativePaymentProvider provider, string? sku, string reason) => new(provider, sku, reason);

    /// <summary>
    /// A revision left at 0 fails here, as does a null account.
    /// </summary>
    private static bool IsFor(NativePaymentConfiguration configuration, string? account) =>
        configuration is { schema_version: SchemaVersion, channel: Channel, country: Country, revision: >= 1 }
        && !string.IsNullOrEmpty(account) && configuration.account == account;
}
