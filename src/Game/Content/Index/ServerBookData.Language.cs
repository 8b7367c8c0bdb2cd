namespace Velmora.Game.Content.Index;

public sealed partial class ServerBookData
{
    /// <summary>
    /// Chooses the language and, among the builds in that language, the one with the most chapters. Both stay null for a book
    /// that no build offers in any language.
    /// </summary>
    public void GetBundleInfoWithMaxChaptersForLanguage()
    {
        SetSuitableLanguageCode();
        MaxAvailableChaptersBundle = BundleInfo
            .Where(build => build.TranslationAvailability.Exists(language => language.IsAvailable && language.LanguageCode == SuitableLanguageCode))
            .MaxBy(build => build.AvailableChapters);
        SuitableTranslationAvailability = MaxAvailableChaptersBundle?.TranslationAvailability.Find(language => language.LanguageCode == SuitableLanguageCode);
    }

    /// <summary>The interface's language, or what stands in for it in this book.</summary>
    public void SetSuitableLanguageCode() => SuitableLanguageCode = Languages.FirstOrDefault()?.LanguageCode;

    /// <summary>The languages in which the book is offered, the one that suits the player best first.</summary>
    public IEnumerable<TranslationAvailability> Languages
    {
        get
        {
            var order = LanguageExtensions.ReadBy(LocalizController.CurrentLanguageTag).Reverse().ToArray();
            return BundleInfo.SelectMany(build => build.TranslationAvailability)
                .Where(language => language.IsAvailable)
                .OrderByDescending(language => Array.IndexOf(order, language.LanguageCode));
        }
    }

    /// <summary>Whether the book's text in a language was translated by machine.</summary>
    public bool IsBookAITranslated(string languageCode) =>
        languageCode is not ("en" or "ru") && MaxAvailableChaptersBundle?.TranslationAvailability.Exists(language => language.IsAvailable) == true;

    /// <summary>Takes the shared texts from the book's Bin bundle.</summary>
    public void SetFromBundle(Bundle assetBundle)
    {
        var name = SuitableTranslationAvailability?.EnglishName ?? "";
        if (assetBundle.LoadText(name) is { Length: > 0 } text) SharedStringJson = JsonMapper.Read<AJLocalizInJSONFile>(text);
        else Log.Warning($"[ServerBookData] Asset '{name}' not found in bundle for book {UniqueID}");
    }
}
