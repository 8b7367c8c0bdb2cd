namespace Velmora.Game.Services.Servers;

/// <summary>The servers inside the program, which stand in for hosts that exist nowhere.</summary>
public static class BuiltInServers
{
    /// <summary>Where they keep what they can make again.</summary>
    public static string Cache => Path.Combine(Folders.Cache, "backend");

    /// <summary>Some of the hosts in the settings exist nowhere.</summary>
    public static bool AreNeeded => MissingHosts.Any();

    private static IEnumerable<string> MissingHosts => Settings.Hosts.Where(ExistsNowhere);

    private static IEnumerable<string> MissingSites => Settings.Pages.Select(page => new Uri(page).Host).Where(ExistsNowhere).Distinct();

    private static bool ExistsNowhere(string host) => host.EndsWith(".invalid", StringComparison.OrdinalIgnoreCase);

    /// <summary>Leads every host of the settings that ends in ".invalid", also those of pages, to an address on this machine.</summary>
    /// <param name="secret">Signs or opens the requests where the settings hold no secret or key.</param>
    public static void AnswerAt(Uri address, string secret)
    {
        SettingsFile.FillEmpty(secret, "Secret", "ApiKey");
        foreach (var host in MissingHosts.Concat(MissingSites)) Http.MapHost(host, address);
    }
}
