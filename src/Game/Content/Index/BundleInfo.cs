namespace Velmora.Game.Content.Index;

/// <summary>One published build of a book. Different languages may be at different chapters.</summary>
public sealed class BundleInfo
{
    /// <summary>Of the story: the Bin bundle and the chapters.</summary>
    public string? BinVersion;

    public string? BaseResourcesVersion;
    public string? PreviewVersion;
    public int AvailableChapters;

    /// <summary>The catalog writes the title over the cover.</summary>
    public bool IsCoverWithoutTitle;

    public List<TranslationAvailability> TranslationAvailability = [];

    public BookVersionInfo GetBookVersionInfo() =>
        new() { BinVersion = BinVersion, BaseResourcesVersion = BaseResourcesVersion, PreviewVersion = PreviewVersion };
}
