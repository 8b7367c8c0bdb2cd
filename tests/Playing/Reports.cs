using Newtonsoft.Json.Linq;

namespace Velmora.Playing;

/// <summary>What the servers have written down of this device.</summary>
internal static class Reports
{
    /// <param name="server">"monetization" or "analytics".</param>
    public static IEnumerable<string> Lines(TestGame game, string server)
    {
        var file = Path.Combine(game.ReportsFolder, $"{server}.txt");
        if (!File.Exists(file)) yield break;
        var isOurs = false;
        foreach (var line in File.ReadLines(file))
        {
            if (line.StartsWith('#')) isOurs = line.Contains(ZIRerarerir.DeviceId);
            else if (isOurs) yield return line;
        }
    }

    /// <summary>Sends what waits, and gives all that was reported by now. Members that are different each time are left out.</summary>
    public static IReadOnlyList<string> Sent(TestGame game, params string[] without)
    {
        var marker = Guid.NewGuid().ToString();
        ZIRerarerir.TrackEvent(marker, "test");
        game.Stage.Until(
            () =>
            {
                ZIRerarerir.Flush();
                return Lines(game, "monetization").Any(line => line.Contains(marker));
            },
            what: "The reports");
        return [.. Lines(game, "monetization").TakeWhile(line => !line.Contains(marker)).Select(line => Short(line, without))];
    }

    /// <summary>A line without its time and category.</summary>
    private static string Short(string line, string[] without)
    {
        var (name, data) = (line.Split(' ')[2], JObject.Parse(line[line.IndexOf('{')..]));
        foreach (var member in without) data.Remove(member);
        return $"{name} {JsonTree.Write(data).Replace("\"", "")}";
    }
}
