using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Velmora.Game.Services.Servers;

/// <summary>Reads what the game's servers answer to a login.</summary>
public static class GameAuthResponseReader
{
    /// <summary>
    /// Servers send the account's number as a number or as a text; both are accepted. Throws a <see cref="FormatException"/>
    /// when the answer names anything else.
    /// </summary>
    public static T Read<T>(string body) where T : class
    {
        if (JsonTree.Parse(body) is not JObject answer) throw Invalid();
        // Whoever is refused may have none.
        if (answer["user_id"] is { Type: JTokenType.Null }) answer.Remove("user_id");
        if (answer["user_id"] is { } account)
        {
            if (account.Type is not (JTokenType.Integer or JTokenType.String)
                || !long.TryParse(account.ToString(), NumberStyles.None, CultureInfo.InvariantCulture, out var number)) throw Invalid();
            answer["user_id"] = number;
        }

        return JsonMapper.Read<T>(JsonTree.Write(answer)) ?? throw Invalid();
    }

    private static FormatException Invalid() => new("Invalid account identity response");
}
