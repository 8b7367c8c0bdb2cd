namespace Velmora.Game.Identity.Social;

/// <summary>Somebody as the social network knows them.</summary>
public sealed class AuthInfo
{
    public long id;
    public string first_name = "";
    public string last_name = "";

    /// <summary>Address of a picture.</summary>
    public string photo_100 = "";

    /// <summary>Everybody whom an answer tells of.</summary>
    public static IReadOnlyList<AuthInfo> ReadAll(string document) => Read<AuthInfoResponse>(document).response;

    /// <summary>An answer to the question whether the player belongs to a group.</summary>
    public static bool IsInGroup(string document) => Read<InGroupResponse>(document).response == 1;

    /// <summary>What makes no sense says nothing.</summary>
    private static T Read<T>(string document) where T : new()
    {
        try
        {
            return document.Length > 0 ? WireJson.Read<T>(document) : new T();
        }
        catch (FormatException exception)
        {
            Log.Warning($"[Social] {exception.Message}");
            return new T();
        }
    }

    private sealed class AuthInfoResponse
    {
        public List<AuthInfo> response = [];
    }

    private sealed class InGroupResponse
    {
        public int response = 0;
    }
}
