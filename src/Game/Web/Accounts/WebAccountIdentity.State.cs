namespace Velmora.Game.Web.Accounts;

public static partial class WebAccountIdentity
{
    /// <summary>The preferences that say who the player is.</summary>
    private static readonly string[] Keys = [BindingsKey, ChatLoginKey, PlayerIdentity.PrefUserId, PlayerIdentity.PrefProvisional, PlayerIdentity.PrefInconclusive];

    /// <summary>What is known of all websites; null when that can't be understood, and then no website gets an id.</summary>
    internal static State? Read()
    {
        if (Preferences.GetText(BindingsKey) is not { Length: > 0 } text) return new State { entries = [] };
        return ReadRecord<State>(text) is { entries: { Count: <= MostWebsites } entries } state
            && entries.TrueForAll(entry => entry is { user_id: >= 0, server: not null } && Origin(entry.server) == entry.server && ValidSubject(entry.player_id))
            && entries.DistinctBy(entry => entry.server).Count() == entries.Count
                ? state
                : null;
    }

    internal static Binding? Find(State state, string origin) => state.entries!.Find(entry => entry.server == origin);

    internal static void Write(State state) => Preferences.SetText(BindingsKey, JsonMapper.Write(state));

    private static T? ReadRecord<T>(string text) where T : class
    {
        try
        {
            return JsonMapper.Read<T>(text);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    internal sealed class State
    {
        public List<Binding>? entries;
    }

    internal sealed class Binding
    {
        public string? server;
        public string? player_id;

        /// <summary>0 until the website has named it.</summary>
        public int user_id;
    }

    /// <summary>The chat's last login, as far as it tells who the player was.</summary>
    internal sealed class LegacyAuth
    {
        public string? server;
        public string? player_id;
        public string? token;
    }
}
