using System.Collections;

namespace Velmora.Game.Content.Network;

/// <summary>Finds out whether the game's servers can be reached.</summary>
public static class InternetConnectionChecker
{
    private const int Timeout = 8;

    /// <summary>How the last check went, or that one is going on.</summary>
    public static ConnectionResult connectionResult { get; private set; }

    /// <summary>Tells <paramref name="action"/> whether a server answered; any answer will do, a refusal too.</summary>
    public static IEnumerator CheckInternetConnection(Action<bool>? action = null)
    {
        if (Http.Network == NetworkState.NotReachable)
        {
            connectionResult = ConnectionResult.ConnectionError;
            action?.Invoke(false);
            yield break;
        }

        connectionResult = ConnectionResult.InProgress;
        var reachable = false;
        WaitDisplay.Show();
        try
        {
            foreach (var address in Addresses())
            {
                using var probe = Http.Head(address, Timeout);
                yield return probe;
                reachable = probe.Outcome is HttpOutcome.Success or HttpOutcome.HttpStatus;
                if (reachable) break;
            }
        }
        finally
        {
            // Before anybody hears of the result: what is asked then must not lie below the overlay.
            WaitDisplay.Hide();
            connectionResult = reachable ? ConnectionResult.ConnectionSuccess : ConnectionResult.ConnectionError;
        }

        action?.Invoke(reachable);
    }

    /// <summary>What to ask, one after the other. Where the country is a guess, one failure proves little.</summary>
    private static string[] Addresses()
    {
        var books = $"https://{Settings.ContentHost}/release/_JSON_MULTILANGUAGE/appDataUpdated.json";
        return GlobalTime.CountryCod switch
        {
            "RU" => [$"https://{Settings.AnalyticsHost}/health", books],
            "" => [books, books],
            _ => [books],
        };
    }
}
