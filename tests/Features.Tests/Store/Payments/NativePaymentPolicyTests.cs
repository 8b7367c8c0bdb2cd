/*
 * Checks the order in which NativePaymentPolicy.Select applies its rules. Each row starts from a
 * Case that leads to RuStore, changes it, and compares provider, reason and SKU as one line of
 * text.
 */
using Velmora.Game.Store.Native;

namespace Velmora.Features.Tests.Store.Payments;

public sealed class NativePaymentPolicyTests
{
    /// <summary>
    /// A fixed time makes the limits of expires_at exact to the second.
    /// </summary>
    private const long Now = 1_000_000;

    /// <summary>
    /// A configuration that expires at Now is refused, one that expires 600 seconds later is
    /// accepted, and 601 is too far ahead. RuStore gets the route's provider_sku, while YooKassa
    /// keeps the game's own SKU. SKUs are compared with case, so "Pack" has no route and goes to
    /// YooKassa only if the fallback is enabled.
    /// </summary>
    public static TheoryData<string, Action<Case>> Cases => new()
    {
        { "RuStore server_rustore ru.pack", _ => { } },
        { "Legacy other_distribution pack", it => it.IsPhone = false },
        { "Legacy outside_ru pack", it => it.Country = "PT" },
        { "YooKassa legacy_configuration pack", it => it.Configuration = null },
        { "Disabled refresh_configuration", it => it.Configuration!.account = "ru:2" },
        { "Disabled refresh_configuration", it => it.Account = null },
        { "Disabled refresh_configuration", it => it.Configuration!.revision = 0 },
        { "Disabled refresh_configuration", it => it.Configuration!.expires_at = Now },
        { "RuStore server_rustore ru.pack", it => it.Configuration!.expires_at = Now + 600 },
        { "Disabled refresh_configuration", it => it.Configuration!.expires_at = Now + 601 },
        { "Disabled new_purchases_disabled", it => it.Configuration!.new_purchases_enabled = false },
        { "Disabled missing_sku", it => it.Sku = "" },
        { "Disabled ambiguous_route", it => it.Configuration!.routes.Add(new() { game_sku = "pack", provider = "yookassa" }) },
        { "YooKassa server_yookassa pack", it => it.Configuration!.routes[0].provider = "yookassa" },
        { "Disabled unknown_provider", it => it.Configuration!.routes[0].provider_sku = " " },
        { "YooKassa sdk_unavailable_before_order pack", it => it.IsOffered = false },
        { "Disabled sdk_unavailable", it => (it.IsOffered, it.Configuration!.yookassa_fallback_enabled) = (false, false) },
        { "YooKassa unmapped_legacy_sku Pack", it => it.Sku = "Pack" },
        { "Disabled unmapped_sku", it => (it.Sku, it.Configuration!.yookassa_fallback_enabled) = ("Pack", false) },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Each_rule_has_its_turn(string expected, Action<Case> change)
    {
        // A new Case for each row, because the change is made in place and must not reach the next
        // one.
        var it = new Case();
        change(it);
        var (provider, sku, reason) = NativePaymentPolicy.Select(it.Configuration, it.IsPhone, it.Country, it.Account, it.Sku, it.IsOffered, Now);
        // A disabled result has no SKU, and trimming removes the space left behind.
        Assert.Equal(expected, $"{provider} {reason} {sku}".TrimEnd());
    }

    public sealed class Case
    {
        /// <summary>
        /// This state passes every rule, so whatever a row changes is the reason for its result.
        /// Its expires_at, one second after Now, is the earliest that is still accepted.
        /// </summary>
        public NativePaymentConfiguration? Configuration = new()
        {
            schema_version = 1,
            revision = 1,
            channel = "google_play",
            country = "RU",
            account = "ru:1",
            expires_at = Now + 1,
            new_purchases_enabled = true,
            yookassa_fallback_enabled = true,
            routes = [new() { game_sku = "pack", provider = "rustore", provider_sku = "ru.pack" }],
        };

        public bool IsPhone = true, IsOffered = true;
        public string Country = "RU", Sku = "pack";
        public string? Account = "ru:1";
    }
}
