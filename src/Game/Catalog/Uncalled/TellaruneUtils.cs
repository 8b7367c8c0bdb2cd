namespace Velmora.Game.Catalog.Uncalled;

/// <summary>Texts and pictures of the partner's books, which exist in Russian and in English.</summary>
public static class TellaruneUtils
{
    private const string TELLARUNE_LOGO = "Tellarune/Logo";
    private const string TELLARUNE_COVER = "Tellarune/Cover";

    public static string? GetValueByLanguage(string? russianValue, string? englishValue, Language language) =>
        language == Language.Russian ? russianValue : englishValue;

    public static string? GetLocalizedValue(string? russianValue, string? englishValue) =>
        GetValueByLanguage(russianValue, englishValue, LocalizController.CurrentLanguage);

    /// <summary>Null for a book without a logo, or with a name that leads out of the folder.</summary>
    public static string? GetLogoPath(string basePath, string? russianLogo, string? englishLogo, bool hasLogo, Language language)
    {
        if (!hasLogo) return null;
        return PathOf(basePath, TELLARUNE_LOGO, language == Language.Russian && !string.IsNullOrEmpty(russianLogo) ? russianLogo : englishLogo);
    }

    /// <inheritdoc cref="GetLogoPath"/>
    public static string? GetCoverPath(string basePath, string? coverName) => PathOf(basePath, TELLARUNE_COVER, coverName);

    /// <summary>Leaves out what is empty.</summary>
    public static string CombinePaths(params IEnumerable<string?> parts) => string.Join('/', parts.Where(part => !string.IsNullOrEmpty(part)));

    /// <summary>The name comes from the server: only a bare file name is taken.</summary>
    private static string? PathOf(string basePath, string folder, string? name) =>
        name is "." or ".." || name?.AsSpan().IndexOfAny("/\\:\0") >= 0 ? null : CombinePaths(basePath, folder, name);
}
