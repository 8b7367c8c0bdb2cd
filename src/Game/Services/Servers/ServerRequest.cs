using System.Globalization;

namespace Velmora.Game.Services.Servers;

using Fields = IReadOnlyList<(string Name, object? Value)>;

/// <summary>
/// A question to one of the game's servers. A routine sends it and waits:
/// <code>
/// using var call = new ServerRequest("[Inbox] list", $"{Settings.GameApiHost}/api/inbox/list.php", seconds: 15) { Query = [("user_id", id)] }.Send();
/// yield return call;
/// if (call.Read&lt;InboxResponse&gt;() is { ok: true } list) …
/// </code>
/// It goes only to hosts that the settings name, since most carry something secret.
/// </summary>
/// <param name="what">Begins the line in the log when the request fails.</param>
/// <param name="address">Host and path, with or without "https://".</param>
/// <param name="seconds">How long an answer may take.</param>
public sealed class ServerRequest(string what, string address, int seconds)
{
    /// <summary>Goes into the address; a null is left out.</summary>
    public Fields Query { get; init; } = [];

    public Fields Headers { get; init; } = [];

    /// <summary>A document to send. With neither this nor a <see cref="Form"/>, the request only asks.</summary>
    public string? Json { get; init; }

    /// <summary>Sent as a web page's form; a null is left out.</summary>
    public Fields? Form { get; init; }

    /// <summary>Whose token goes along as "Authorization: Bearer". One that the server doesn't take any more is renewed once.</summary>
    public GameLogin? Bearer { get; init; }

    /// <summary>The same for a token that stands in the address, as "game_token".</summary>
    public GameLogin? GameToken { get; init; }

    internal string What => what;

    internal GameLogin? Login => Bearer ?? GameToken;

    public ServerCall Send() => new(this);

    /// <summary>The request on its way; null when it may not go to this host.</summary>
    internal HttpCall? Start(string token)
    {
        var isWhole = address.StartsWith("https://", StringComparison.OrdinalIgnoreCase) || IsFirstServer(address);
        var whole = isWhole ? address : $"https://{address}";
        if (!Settings.IsOurs(whole) && !IsFirstServer(whole)) return null;

        var query = Texts(GameToken is null ? Query : [.. Query, ("game_token", token)]).Select(field => $"{field.Key}={Uri.EscapeDataString(field.Value)}");
        var target = query.Aggregate(whole, (url, field) => $"{url}{(url.Contains('?') ? '&' : '?')}{field}");
        var headers = Texts(Bearer is null ? Headers : [.. Headers, ("Authorization", $"Bearer {token}")]).ToDictionary();

        if (Json is not null) return Http.Post(target, Json, timeout: seconds, headers: headers);
        return Form is not null ? Http.PostForm(target, Texts(Form), seconds, headers) : Http.Get(target, seconds, headers);
    }

    /// <summary>The only one that may speak plain http, where the settings say so.</summary>
    private static bool IsFirstServer(string address) =>
        address.StartsWith($"{Settings.LegacyServerScheme}://{Settings.LegacyServerHost}/", StringComparison.OrdinalIgnoreCase);

    private static IEnumerable<KeyValuePair<string, string>> Texts(Fields fields) =>
        from field in fields
        where field.Value is not null
        select KeyValuePair.Create(field.Name, Convert.ToString(field.Value, CultureInfo.InvariantCulture)!);
}
