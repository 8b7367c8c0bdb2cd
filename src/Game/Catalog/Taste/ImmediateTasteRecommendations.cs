namespace Velmora.Game.Catalog.Taste;

/// <summary>Puts recommended books into the order of the player's taste.</summary>
public static class ImmediateTasteRecommendations
{
    private const string Table = "CatalogProtagonists";

    /// <summary>Whom one plays in a book: "female", "male" or "choice".</summary>
    private static Dictionary<string, string>? _protagonists;

    /// <summary>What the player answered, here or on another computer; empty before.</summary>
    public static string Preference => Preferences.GetText(OnboardingTasteQuestion.PrefAnswer) is { Length: > 0 } here ? here : SLS.Data?.Taste ?? "";

    public static bool Eligible =>
        TasteRecommendationPolicy.CanApply(FirstScreenAb.Variant, ServerManager.JsonData?.valuesBox?.abFirstScreenChatPct ?? 0);

    public static IReadOnlyList<string> Sort(IReadOnlyList<string> ids)
    {
        if (Preference.Length == 0 || !Eligible) return ids;
        _protagonists ??= CatalogTables.Read(Table);
        return TasteRecommendationPolicy.Sort(ids, Preference, id => _protagonists.GetValueOrDefault(id, ""), CatalogLanguageOrder.Rank);
    }
}
