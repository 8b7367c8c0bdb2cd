namespace Velmora.Game.Catalog;

/// <summary>A partner's book. Pictures are named by their files.</summary>
public sealed partial class TellaruneInfo
{
    public string? BookKey;
    public string? RussianName;
    public string? EnglishName;
    public string? RussianAuthor;
    public string? EnglishAuthor;
    public bool HasLogo;
    public string? CoverImageName;
    public string? RussianLogoImageName;
    public string? EnglishLogoImageName;
}
