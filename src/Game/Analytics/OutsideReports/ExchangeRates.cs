using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Velmora.Game.Analytics.OutsideReports;

using Rates = IReadOnlyDictionary<string, float>;

/// <summary>
/// Turns prices into US dollars, by the daily rates of a central bank, which tells what each currency is worth in roubles. Until they
/// are there, and when they don't come, by rates that were right once.
/// </summary>
public static class ExchangeRates
{
    private const int Timeout = 5;
    private static readonly TimeSpan Lifetime = TimeSpan.FromDays(1);

    // How much of each currency makes one dollar.
    private static readonly Rates Fallback = new Dictionary<string, float>(StringComparer.OrdinalIgnoreCase)
    {
        ["USD"] = 1,
        ["EUR"] = 0.93f,
        ["GBP"] = 0.79f,
        ["RUB"] = 84,
        ["UAH"] = 41,
        ["KZT"] = 510,
        ["BYN"] = 3.3f,
        ["CNY"] = 7.3f,
        ["JPY"] = 155,
        ["INR"] = 85,
        ["BRL"] = 5.9f,
        ["TRY"] = 38,
        ["MXN"] = 20,
        ["PLN"] = 4,
        ["CZK"] = 23,
    };

    private static Rates? _perUsd;
    private static DateTime _askedAt;

    /// <summary>A currency that nobody knows counts as dollars.</summary>
    public static float ToUsd(float price, string? currency)
    {
        if (string.IsNullOrEmpty(currency) || currency.Equals("USD", StringComparison.OrdinalIgnoreCase)) return price;
        if (_perUsd is null || Clock.UtcNow - _askedAt > Lifetime)
        {
            _askedAt = Clock.UtcNow;
            CoroutineRunner.StartRoutine(Refresh());
        }

        return price / (_perUsd?.GetValueOrDefault(currency) is { } fresh and > 0 ? fresh : Fallback.GetValueOrDefault(currency, 1));
    }

    /// <summary>Null when the text says nothing of the dollar. Throws when it isn't what the bank sends.</summary>
    internal static Rates? Read(string text)
    {
        if (text.Length == 0 || JsonNode.Parse(text)?["Valute"] is not JsonObject currencies) return null;
        if ((double?)currencies["USD"]?["Value"] is not { } dollar || dollar <= 0) return null;

        var rates = new Dictionary<string, float>(StringComparer.OrdinalIgnoreCase) { ["USD"] = 1, ["RUB"] = (float)dollar };
        foreach (var (code, currency) in currencies)
        {
            var (nominal, value) = ((double?)currency?["Nominal"] ?? 1, (double?)currency?["Value"] ?? 0);
            if (nominal > 0 && value > 0) rates[code] = (float)(dollar / (value / nominal));
        }

        return rates;
    }

    private static IEnumerator Refresh()
    {
        using var call = Http.Get($"https://{Settings.ExchangeRatesHost}/daily_json.js", Timeout);
        yield return call;
        if (!call.Succeeded)
        {
            Log.Warning($"FX: CBR fetch failed: {call.Error}");
            yield break;
        }

        try
        {
            if (Read(call.Text) is not { } rates) yield break;
            (_perUsd, _askedAt) = (rates, Clock.UtcNow);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or FormatException)
        {
            Log.Warning($"FX: parse failed: {exception.Message}");
        }
    }
}
