using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Velmora.Game.Identity.Server;

/// <summary>How one speaks to the first server: a form with a document in it goes out, pairs like "a=1&amp;b=2" come back.</summary>
public sealed partial class ServerManager
{
    private const int Patience = 15;
    private const int UploadPatience = 30;

    /// <summary>Its whole answer to somebody whom it doesn't want.</summary>
    private const string Banned = "block";

    /// <summary>The server is there for players in Russia, when the settings name it.</summary>
    private static bool LegacyApiAllowed => GlobalTime.CountryCod == "RU" && Settings.LegacyServerHost.Length > 0;

    private static string Address => $"{Settings.LegacyServerScheme}://{Settings.LegacyServerHost}";

    private static string AvatarAddress(string name) => $"{Address}/images/avatar/{name}";

    private static ServerCall Ask(string method, string userId, params (string Name, object? Value)[] content) => Ask(method, userId, Patience, content);

    /// <param name="content">In the order in which it is sent; the player's language follows by itself.</param>
    private static ServerCall Ask(string method, string userId, int seconds, (string Name, object? Value)[] content)
    {
        var message = new JObject
        {
            ["method"] = method,
            ["user_id"] = userId,
            ["platform"] = GetPlatform(),
            // The server unpacks this text by itself, and knows no numbers in there.
            ["content"] = JsonTree.Write(new JObject(content.Append(("language", Localiz.CurrentLanguage)).Select(AsText))),
        };
        return new ServerRequest($"^^^ServerManager^^^ {method}", $"{Address}/api/index.php", seconds) { Form = [("data", JsonTree.Write(message))] }.Send();

        static JProperty AsText((string Name, object? Value) member) =>
            new(member.Name, Convert.ToString(member.Value, CultureInfo.InvariantCulture) ?? "");
    }

    /// <summary>Null when there is no answer, or none that says anything.</summary>
    private static Dictionary<string, string>? PairsOf(ServerCall call, string method)
    {
        if (!call.Succeeded) return null;
        if (call.Text is "" or Banned)
        {
            Log.Warning(call.Text == Banned ? "^^^ServerManager^^^ User banned!" : $"^^^ServerManager^^^ Incorrect data for sending to the game server! (method: {method}).");
            return null;
        }

        var pairs = new Dictionary<string, string>();
        foreach (var piece in call.Text.Split('&'))
            if (piece.Split('=', 2) is [{ Length: > 0 } key, { Length: > 0 } value]) pairs[key] = value;
        return pairs;
    }
}
