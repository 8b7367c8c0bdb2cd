namespace Velmora.Game.Web.Accounts;

/// <summary>
/// Under which player id the game speaks to each of its websites, and which account that website has answered with. Once a website
/// has confirmed an id, the game keeps presenting it there, whatever becomes of the game's own id, and takes no other account.
/// </summary>
public static partial class WebAccountIdentity
{
    private const string BindingsKey = "vm_web_account_bindings_v1";
    internal const string ChatLoginKey = "vm_chat_auth_cache";
    private const string Prefix = "vm_";
    private const int MostWebsites = 16;

    /// <summary>Rises when an account is deleted. A login that began before then must not come into force.</summary>
    public static int Generation { get; private set; }

    /// <summary>The player id to present to a website, or null.</summary>
    /// <param name="ready">The game's own id is settled.</param>
    /// <param name="provisional">It may still be replaced.</param>
    /// <param name="gameId">Gives the game's own id. Null where nobody knows it.</param>
    public static string? Resolve(string? server, bool ready, bool provisional, Func<string?>? gameId)
    {
        if (Origin(server) is not { } origin || Read() is not { } state) return null;
        if (Find(state, origin) is { } known) return known.player_id;
        if (Preferences.GetText(ChatLoginKey) is { Length: > 0 } login)
        {
            // A login from before bindings were kept. One that can't be understood may belong to anybody, so nobody is presented.
            if (ReadRecord<LegacyAuth>(login) is not { } legacy) return null;
            if (Origin(legacy.server) == origin) return TakeOver(legacy, state, origin);
        }

        if (!ready || provisional || gameId is null) return null;
        var id = gameId();
        // Asking for the id may have made a new one.
        return !PlayerIdentity.IsProvisional && PlayerIdentity.IsValidId(id) ? Prefix + id : null;
    }

    /// <summary>Whether a login's account fits what is known of this website; a new one is remembered.</summary>
    /// <param name="generation">The <see cref="Generation"/> in which the login began.</param>
    public static bool Confirm(string? server, string? playerId, int userId, int? generation = null)
    {
        if (generation is not null && generation != Generation) return false;
        if (Origin(server) is not { } origin || userId <= 0 || !ValidSubject(playerId) || Read() is not { } state) return false;

        if (Find(state, origin) is { } known)
        {
            if (known.player_id != playerId || (known.user_id > 0 && known.user_id != userId)) return false;
            if (known.user_id == userId) return true;
            known.user_id = userId;
        }
        else if (!TryAdd(state, new Binding { server = origin, player_id = playerId, user_id = userId })) return false;

        Write(state);
        return true;
    }

    /// <summary>The account that this website has answered with before, or 0.</summary>
    public static int ExpectedUserId(string? server, string? playerId) =>
        Origin(server) is { } origin && Read() is { } state && Find(state, origin) is { } known && known.player_id == playerId ? known.user_id : 0;

    /// <summary>Scheme, host and port of an https address without anything behind them, in small letters; null for any other text.</summary>
    public static string? Origin(string? server) =>
        Uri.TryCreate(server, UriKind.Absolute, out var url)
        && url is { Scheme: "https", UserInfo: "", Query: "", Fragment: "", AbsolutePath: "/" }
        && !server.Contains('?') && !server.Contains('#')
            ? url.GetLeftPart(UriPartial.Authority).ToLowerInvariant()
            : null;

    /// <summary>Whether this is how websites know a player.</summary>
    public static bool ValidSubject([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] string? text) =>
        text?.StartsWith(Prefix, StringComparison.Ordinal) == true && PlayerIdentity.IsValidId(text[Prefix.Length..]);

    /// <summary>The next start begins as a player whom no server knows.</summary>
    public static void ForgetAfterAccountDeletion()
    {
        Generation++;
        foreach (var key in Keys) Preferences.Delete(key);
    }

    private static string? TakeOver(LegacyAuth legacy, State state, string origin)
    {
        if (!ValidSubject(legacy.player_id) || string.IsNullOrEmpty(legacy.token)) return null;
        if (!TryAdd(state, new Binding { server = origin, player_id = legacy.player_id })) return null;
        Write(state);
        return legacy.player_id;
    }

    private static bool TryAdd(State state, Binding binding)
    {
        if (state.entries!.Count >= MostWebsites) return false;
        state.entries.Add(binding);
        return true;
    }
}
