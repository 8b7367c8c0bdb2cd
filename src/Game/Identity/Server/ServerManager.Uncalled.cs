using System.Collections;
using System.Globalization;
using Velmora.Game.Identity.Uncalled;

namespace Velmora.Game.Identity.Server;

/// <summary>What the first server could do besides.</summary>
public sealed partial class ServerManager
{
    private const int MostRows = 101;

    /// <summary>Asks for what the server has put aside for a player.</summary>
    /// <param name="userID">Empty for the player's own.</param>
    public void GetBonus(string userID)
    {
        if (IsConnection()) StartRoutine(GetBonusFromSingleServer(userID.Length > 0 ? userID : GetUserID()));
    }

    /// <summary>Fetches the table of the keenest readers into the lists of <see cref="SocialManager"/>.</summary>
    /// <param name="region">Null or empty for the whole world.</param>
    /// <param name="friends">Only the friends on a network.</param>
    /// <param name="callback">Hears whether the board has come.</param>
    public void GetLeaderboard(string? region, SocialNet friends, Action<bool>? callback)
    {
        if (LegacyApiAllowed && IsConnection()) StartRoutine(GetLeaderboardData(region ?? "", friends, callback));
        else callback?.Invoke(false);
    }

    private static IEnumerator GetLeaderboardData(string region, SocialNet friends, Action<bool>? callback)
    {
        var players = SocialManager.Instance!;
        (string, object?)[] ofFriends = friends == SocialNet.Meta ? [("friends_meta", string.Join('&', players.SocialData.Values.Select(player => player.MetaID)))] : [];
        using var call = Ask("leaderboard", GetUserID(), [("region", region), .. ofFriends]);
        yield return call;
        var answer = PairsOf(call, "leaderboard");
        if (answer is not null)
        {
            var board = friends == SocialNet.Meta ? players.TopFriends : region.Length == 0 ? players.TopAll : players.TopRegion;
            board.Clear();
            for (var row = 1; row <= MostRows; row++)
                if (answer.TryGetValue($"num{row}", out var id)) board[id] = ReadRow(id, name => answer.GetValueOrDefault($"{name}{row}", ""));
        }

        callback?.Invoke(answer is not null);
    }

    private static SocialData ReadRow(string id, Func<string, string> value)
    {
        return new SocialData
        {
            ID = id,
            NickName = value("nickname"),
            Premium = Number("pr") != 0,
            Chapters = Number("ch"),
            Books = Number("b"),
            Dates = Number("d"),
            Cards = Number("c"),
            Points = Number("p"),
            Photo = value("a") is { Length: > 0 } avatar ? AvatarAddress(avatar) : "",
        };

        int Number(string name) => int.TryParse(value(name), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    /// <summary>Sends a save with a message about it, and tells the player when it has arrived.</summary>
    /// <param name="userID">Empty for the player's own.</param>
    /// <param name="ver">Version of the game.</param>
    public void SetSave(string userID, string data, string message, string ver)
    {
        if (IsConnection() && LegacyApiAllowed) StartRoutine(SendSave(userID.Length > 0 ? userID : GetUserID(), data, message, ver));
    }

    private static IEnumerator SendSave(string userId, string data, string message, string version)
    {
        using var call = Ask("save", userId, UploadPatience, [("save", Uri.EscapeDataString(data)), ("message", message), ("ver", version)]);
        yield return call;
        if (PairsOf(call, "save")?.GetValueOrDefault("result") == "success") UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("Report_Sent_Description")));
    }
}
