namespace Velmora.Game.Web;

/// <summary>Who the player is to the game's websites, and which of them serves the chat.</summary>
public sealed partial class AIChatWebView
{
    /// <summary>What the game can do for a page.</summary>
    private const string ChatCaps = "open_store";

    private static readonly string[] Languages = ["zh", "fr", "de", "id", "it", "ja", "ko", "pl", "pt", "ru", "es", "tr", "uk", "vi"];

    private static ChatRouting.Route? s_route;

    public static string CHAT_URL => GetChatUrl();
    public static string AUTH_API_URL => $"{CHAT_URL}/api/game_auth.php";
    public static string BALANCE_API_URL => $"{CHAT_URL}/api/unity_balance.php";

    /// <summary>Chooses the chat's website anew. It then stays until the next login.</summary>
    public static ChatRouting.Route ResolveRoute() => (s_route = ChatRouting.Resolve()).Value;

    public static string GetChatUrl() => (s_route ?? ResolveRoute()).Url;

    public static bool RouteUsesHearts() => (s_route ?? ResolveRoute()).HeartsBridge;

    public static bool IsRussianRegion() => GlobalTime.IsInRussia;

    /// <summary>The player's id for the rules that choose a website; null when there is none.</summary>
    public static string? GetRoutingPlayerId() => PlayerIdentity.IsValidId(PlayerIdentity.UserId) ? $"vm_{PlayerIdentity.UserId}" : null;

    /// <summary>The player's id for the chat.</summary>
    public static string? GetPlayerId() => GetGamePlayerId();

    /// <summary>The player's id for a website; null when it isn't settled yet.</summary>
    /// <param name="server">As in "https://game.example". Null for the chat's.</param>
    public static string? GetGamePlayerId(string? server = null)
    {
        try
        {
            return WebAccountIdentity.Resolve(server ?? GetChatUrl(), PlayerIdentity.CanAuthenticate, PlayerIdentity.IsProvisional, Identity.Server.ServerManager.GetUserID);
        }
        catch (Exception exception)
        {
            Log.Warning($"[AIChatWebView] GetGamePlayerId: {exception.Message}");
            return null;
        }
    }

    /// <summary>What others in the chat call the player. A new number each time for whom nobody knows.</summary>
    public static string GetPlayerName()
    {
        if (Identity.Server.SocialManager.Instance?.PlayerName is { Length: > 0 } name) return name;
        return GameServices.LocalUser is { IsSignedIn: true, Name.Length: > 0 } user ? user.Name : $"Player_{Chance.Range(1000, 9999)}";
    }

    /// <summary>The device's language, where websites speak it.</summary>
    public static string GetGameLanguage() => Languages.Contains(Device.Language) ? Device.Language : "en";

    public static int GetCurrentHearts() => SLS.Instance?.ResourcesR3?.HeartsR3.Value ?? 0;

    /// <summary>All that a website is told at a login, signed. The caller adds the account that it expects.</summary>
    public static GameAuthRequest BuildAuthRequest(string playerId, string playerName, string? avatarUrl, string source, int hearts)
    {
        var (timestamp, signature) = Signature.Now(playerId);
        var vip = ChatVipStatus.Get();
        return new GameAuthRequest
        {
            game_player_id = playerId,
            player_name = playerName,
            signature = signature,
            timestamp = timestamp,
            avatar_url = avatarUrl ?? "",
            hearts = hearts,
            lang = GetGameLanguage(),
            source = source,
            sdk_player_id = Preferences.GetText("vez_player_id") is { Length: > 0 } known ? known : Device.Id,
            country = ChatRouting.EffectiveCountry(),
            platform = PlatformProfile.Name,
            app_version = Device.AppVersion,
            ui_lang = ChatRouting.UiLangCode(),
            caps = ChatCaps,
            age_confirmed = ChatAgeGate.IsConfirmed ? 1 : 0,
            vip_active = vip.Active ? 1 : 0,
            vip_until = vip.UntilUnix,
            vip_product = vip.Product,
            vip_store = vip.Store,
            vip_token = vip.Token,
        };
    }

    /// <summary>The login for the sections above the shelves, which say nothing of a subscription that there isn't. Null without a player's id.</summary>
    /// <param name="server">Null for the chat's website.</param>
    public static string? BuildSectionsAuthJson(string? server)
    {
        server ??= GetChatUrl();
        if (GetGamePlayerId(server) is not { Length: > 0 } player) return null;
        var login = BuildAuthRequest(player, GetPlayerName(), null, "android", GetCurrentHearts());
        login.expected_user_id = WebAccountIdentity.ExpectedUserId(server, player);
        if (login.vip_active == 1) return WireJson.Write(login);

        var document = System.Text.Json.Nodes.JsonNode.Parse(WireJson.Write(login))!.AsObject();
        foreach (var member in document.Select(member => member.Key).Where(name => name.StartsWith("vip_", StringComparison.Ordinal)).ToArray()) document.Remove(member);
        return WireJson.Write(document);
    }
}
