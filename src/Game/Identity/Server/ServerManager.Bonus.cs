/*
 * Fetches a player's bonus from the first server and puts it in the save. The coroutine waits for
 * the country, then for the save, and only then sends the request. Credit turns the answer's pairs
 * into one Reward, applied and saved in a single step.
 */
using System.Collections;
using System.Globalization;

namespace Velmora.Game.Identity.Server;

/// <summary>What the server has put aside for a player.</summary>
public sealed partial class ServerManager
{
    private static IEnumerator GetBonusFromSingleServer(string userId)
    {
        yield return WaitForCountry();
        if (!LegacyApiAllowed) yield break;
        // The server forgets a bonus by telling of it, and hears of no receipt: ask only when it can be credited.
        yield return WaitForSaveReady();
        if (!SaveReady)
        {
            Log.Warning($"^^^ServerManager^^^ GetBonusFromSingleServer: save not loaded in {SaveReadyTimeout}s — bonus not asked for");
            yield break;
        }

        // Remembered so that an answer arriving after the account has changed isn't credited to
        // the new one.
        var player = PlayerIdentity.UserId;
        using var call = Ask("bonus", userId);
        yield return call;
        if (PairsOf(call, "bonus") is { } answer && player == PlayerIdentity.UserId) Credit(answer);
    }

    private static void Credit(Dictionary<string, string> answer)
    {
        var bonus = new Reward();
        foreach (var name in new[] { "diamonds", "ruby", "energy" })
        {
            if (!answer.TryGetValue(name, out var text)) continue;
            if (!int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var amount))
            {
                Log.Error($"^^^ServerManager^^^ Error parsing response: {name} is no number");
                // Amounts read earlier still count: diamonds=5, ruby=x, energy=3 credits 5 Hearts
                // and no Tickets.
                break;
            }

            // A negative number parses, so it is skipped here like zero, and the names after it
            // are still read.
            if (amount <= 0) continue;
            bonus = name switch
            {
                "diamonds" => bonus with { Hearts = amount },
                "ruby" => bonus with { PuzzleCoins = amount },
                _ => bonus with { Tickets = amount },
            };
        }

        if (bonus == default) return;
        SLS.Instance!.UseCurrencies(bonus, earnedSource: "server_bonus");
        SLS.Instance.SaveNow();
        Log.Info($"^^^ServerManager^^^ Bonuses applied! {bonus}");
    }
}
