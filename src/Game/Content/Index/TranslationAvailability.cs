namespace Velmora.Game.Content.Index;

/// <summary>A language of a book.</summary>
public sealed class TranslationAvailability
{
    /// <summary>Two letters, as in "en".</summary>
    public string? LanguageCode;

    public bool IsAvailable;
    public string? NativeName;

    /// <summary>As in "English". Names the files with the book's texts.</summary>
    public string? EnglishName;
}
