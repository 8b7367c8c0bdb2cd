namespace Velmora.Game.Content.Books;

/// <summary>What the open book's documents say about its people, places and texts.</summary>
public sealed partial class BundlesController
{
    private const int UsualIntroLocation = 16;

    public AJMetaCharacterData? GetCHMetaDataByAID(string? aid) => Meta?.Characters.Find(character => character.AID == aid);

    /// <summary>Name of a character's pictures; "Unknown" when there are none.</summary>
    public string GetChAtlasNameByAID(string? aid)
    {
        if (GetCHMetaDataByAID(aid)?.BaseNameInAtlas is { Length: > 0 } name) return name;
        Log.Warning($"[BundlesController] Не найден персонаж с AID: {aid} или BaseNameInAtlas пустой");
        return "Unknown";
    }

    public AJMetaLocationData? GetLocationMetaDataByID(int id) => Meta?.Locations.Find(location => location.ID == id);

    public AJMetaLocationData? GetLocationMetaDataByAID(string? aid) => Meta?.Locations.Find(location => location.AID == aid);

    /// <summary>A text of the whole book, or null.</summary>
    public string? GetSharedStringsValue(string id) => Content?.SharedStrings.Data.GetValueOrDefault(id);

    /// <summary>A text of the open chapter, or an empty one.</summary>
    public string GetChapterStringsValue(string id) => Content?.Strings.Data.GetValueOrDefault(id) ?? "";

    /// <summary>Id of a chapter's first node; of the nearest chapter when there is no such one. Null in a book without chapters.</summary>
    /// <param name="chapter">Counted from 0.</param>
    public string? GetChapterEntryPoint(int chapter)
    {
        if (Meta?.ChaptersEntryPoints is not { Count: > 0 } entries)
        {
            Log.Error($"[BundlesController] ChaptersEntryPoints пуст или null для книги {CurrentBookUID}");
            return null;
        }

        if (chapter < 0)
        {
            Log.Error($"[BundlesController] Отрицательный индекс главы: {chapter} для книги {CurrentBookUID}");
            return entries[0];
        }

        if (chapter < entries.Count) return entries[chapter];
        Log.Error($"[BundlesController] Индекс главы {chapter} превышает количество доступных глав: {entries.Count} для книги {CurrentBookUID}");
        Log.Warning($"[BundlesController] Используем последнюю доступную главу с индексом {entries.Count - 1}");
        return entries[^1];
    }

    /// <summary>Id of the place behind the choice of looks; null when the book has no such place.</summary>
    public string? GetIntroLocation()
    {
        if (Meta is null) return null;
        if (Meta.IntroLocation <= 0) Meta.IntroLocation = UsualIntroLocation;
        return Meta.Locations.ElementAtOrDefault(Meta.IntroLocation - 1)?.AID;
    }

    /// <inheritdoc cref="BookCurrency.Variables"/>
    public List<string> GetBookCurrenciesVars() => BookCurrency.Variables(Meta);
}
