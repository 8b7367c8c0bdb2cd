namespace Velmora.Game.Web.Accounts;

/// <summary>
/// Which website serves this player's chat and the sections above the shelves. The served configuration decides by country,
/// language and player; without it there is one website for Russia and one for the rest of the world.
/// </summary>
public static class ChatRouting
{
    private const string Everybody = "*";

    /// <summary>Serves the chat in Russia, and the rest of the web API everywhere.</summary>
    public static string RuChatUrl => $"https://{Settings.GameApiHost}";

    public static string WorldChatUrl => $"https://{Settings.WorldChatHost}";

    public static string EffectiveCountry() => AIChatWebView.IsRussianRegion() ? "RU" : (GlobalTime.CountryCod ?? "").ToUpperInvariant();

    public static string UiLangCode() => LocalizController.CurrentLanguage.Tag();

    public static Route Resolve()
    {
        var country = EffectiveCountry();
        try
        {
            if (ServerManager.JsonData?.valuesBox?.chatRoutes?.Find(rule => Fits(rule, country)) is { } rule)
                return new Route(rule.url!.TrimEnd('/'), rule.heartsBridge, "config");
        }
        catch (Exception exception)
        {
            Log.Warning($"[ChatRouting] config rules ignored: {exception.Message}");
        }

        return country == "RU" ? new Route(RuChatUrl, false, "fallback") : new Route(WorldChatUrl, true, "fallback");
    }

    /// <summary>Whether there are sections above the shelves outside Russia, and on which website.</summary>
    public static bool WorldSectionsRoute(out string baseUrl)
    {
        var route = Resolve();
        baseUrl = route.Url;
        return route is { HeartsBridge: true, Origin: "config" };
    }

    /// <param name="section">As in "books".</param>
    public static bool WorldSectionEnabled(string section) =>
        WorldSectionsRoute(out _)
        && (ServerManager.JsonData?.valuesBox?.worldCatalogSections ?? "").Split(',', StringSplitOptions.TrimEntries).Contains(section, StringComparer.OrdinalIgnoreCase);

    /// <summary>The subscription's offer names what it brings in the chat.</summary>
    public static bool ShowWorldVipPerks() => EffectiveCountry() != "RU" && ServerManager.JsonData?.valuesBox is { vipWorldChatPerks: true };

    public static bool ShowWorldVipSeriesPerk() => ShowWorldVipPerks() && ServerManager.JsonData!.valuesBox!.vipWorldSeriesPerk;

    private static bool Fits(ChatRoute? rule, string country)
    {
        // Logins go there, so it has to be a website of ours.
        if (!Settings.IsOurPage(rule?.url)) return false;
        var isForPlayers = rule!.players is { Length: > 0 };
        if (isForPlayers && !IsListed(rule.players!)) return false;
        return Holds(rule.countries, country, ifEmpty: isForPlayers) && Holds(rule.langs, UiLangCode(), ifEmpty: true);
    }

    private static bool Holds(string[]? list, string word, bool ifEmpty) =>
        list is not { Length: > 0 } ? ifEmpty : list.Any(entry => entry == Everybody || string.Equals(entry?.Trim(), word, StringComparison.OrdinalIgnoreCase));

    /// <summary>Players may be listed with or without the "vm_" under which websites know them.</summary>
    private static bool IsListed(string[] players) =>
        AIChatWebView.GetRoutingPlayerId() is { } id && players.Any(entry => entry?.Trim() is { Length: > 0 } player && (player == id || "vm_" + player == id));

    /// <param name="Url">Without a slash at the end.</param>
    /// <param name="HeartsBridge">The website keeps a balance of hearts in step with the game.</param>
    /// <param name="Origin">"config" when the served configuration has chosen it, else "fallback".</param>
    public readonly record struct Route(string Url, bool HeartsBridge, string Origin);
}
