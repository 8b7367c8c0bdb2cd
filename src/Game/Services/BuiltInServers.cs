namespace Velmora.Game.Services;

/// <summary>The servers inside the program, which stand in for hosts that exist nowhere.</summary>
public static class BuiltInServers
{
    /// <summary>Leads every host of the settings that ends in ".invalid" to an address on this machine.</summary>
    public static void AnswerAt(Uri address)
    {
        foreach (var host in Settings.Hosts.Where(host => host.EndsWith(".invalid", StringComparison.OrdinalIgnoreCase))) Http.MapHost(host, address);
    }
}
