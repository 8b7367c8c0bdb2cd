namespace Velmora.Backend.Books;

/// <summary>A language that books can be written in. The English name also names the string files in a bundle.</summary>
public sealed record Language(string EnglishName, string Code, string NativeName)
{
    public static readonly IReadOnlyList<Language> All =
    [
        new("English", "en", "English"),
        new("Russian", "ru", "Русский"),
        new("Deutsch", "de", "Deutsch"),
        new("French", "fr", "Français"),
        new("Spanish", "es", "Español"),
        new("Polish", "pl", "Polski"),
        new("Portuguese", "pt", "Português"),
        new("Turkish", "tr", "Türkçe"),
        new("Japanese", "ja", "日本語"),
        new("Italian", "it", "Italiano"),
        new("Indonesian", "id", "Bahasa Indonesia"),
        new("Ukrainian", "uk", "Українська"),
    ];

    public static Language? Find(string englishName) =>
        All.FirstOrDefault(language => language.EnglishName.Equals(englishName, StringComparison.OrdinalIgnoreCase));
}
