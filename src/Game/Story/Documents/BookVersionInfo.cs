namespace Velmora.Game.Story.Documents;

/// <summary>Versions of a book's bundles.</summary>
public sealed class BookVersionInfo
{
    public string? BinVersion;
    public string? PreviewVersion;
    public string? BaseResourcesVersion;
    public string? OffersVersion;
}
