using System.Collections;

namespace Velmora.Game.Web.Accounts;

/// <summary>
/// A player's login on one of the game's websites. It gives the token that opens pages and further addresses, and keeps it while player
/// and website stay the same and half of its time is left: what is opened with it needs the rest.
/// </summary>
/// <param name="what">Begins its lines in the log.</param>
/// <param name="website">Where to log in at present, as in "https://game.example".</param>
/// <param name="write">Makes the request's document for a website and a player's id there; null when there is nothing to send.</param>
/// <param name="seconds">How long an answer may take.</param>
/// <param name="lifetime">After so many seconds a token isn't used any more, whatever its answer says.</param>
public sealed class GameLogin(string what, Func<string> website, Func<string, string, string?> write, int seconds, double lifetime = double.PositiveInfinity)
{
    private const string Path = "/api/game_auth.php?action=login";

    private string _token = "";
    private (string Website, string Player) _for;

    /// <summary>By the servers' clock.</summary>
    private double _ends;
    private bool _isRunning;

    /// <summary>Hands over the token, logging in first where there is none; null when that isn't possible.</summary>
    public IEnumerator Ensure(Action<string?> onToken)
    {
        var (server, player) = (website(), AIChatWebView.GetGamePlayerId(website()));
        if (string.IsNullOrEmpty(player) || player.StartsWith("device_", StringComparison.Ordinal))
        {
            onToken(null);
            yield break;
        }

        // Whoever comes while another waits for a token takes the same.
        while (_isRunning) yield return null;
        if (_token.Length == 0 || _for != (server, player) || ServerClock.UnixNow >= _ends) yield return LogIn(server, player);
        onToken(_token.Length > 0 ? _token : null);
    }

    /// <summary>The shortest document that a website takes at a login: who plays, and nothing about them.</summary>
    /// <param name="language">Two letters.</param>
    public static string Introduce(string server, string player, string language)
    {
        var (timestamp, signature) = Signature.Now(player);
        return JsonMapper.Write(new Dictionary<string, object?>
        {
            ["game_player_id"] = player,
            ["expected_user_id"] = WebAccountIdentity.ExpectedUserId(server, player),
            ["player_name"] = "Player",
            ["signature"] = signature,
            ["timestamp"] = timestamp,
            ["avatar_url"] = "",
            ["hearts"] = 0,
            ["lang"] = language,
            ["source"] = PlatformProfile.Name,
        });
    }

    public void Drop() => _token = "";

    /// <summary>Forgets a token that a server has refused, unless another has taken its place.</summary>
    public void Drop(string? token)
    {
        if (_token == token) Drop();
    }

    private IEnumerator LogIn(string server, string player)
    {
        Drop();
        var generation = WebAccountIdentity.Generation;
        if (write(server, player) is not { Length: > 0 } body) yield break;
        _isRunning = true;
        try
        {
            using var call = new ServerRequest(what, server + Path, seconds) { Json = body }.Send();
            yield return call;
            if (call.Read(GameAuthResponseReader.Read<GameAuthResponse>) is not { success: true, token.Length: > 0 } answer
                || !WebAccountIdentity.Confirm(server, player, answer.user_id, generation)) yield break;
            var now = ServerClock.UnixNow;
            var left = answer.Ends() > now ? (answer.Ends() - now) / 2 : double.PositiveInfinity;
            (_token, _for, _ends) = (answer.token, (server, player), now + Math.Min(left, lifetime));
        }
        finally
        {
            _isRunning = false;
        }
    }
}
