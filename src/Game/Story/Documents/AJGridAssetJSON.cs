namespace Velmora.Game.Story.Documents;

/// <summary>Which characters and locations each chapter's bundle brings, in chapter order.</summary>
public sealed class AJGridAssetJSON
{
    public List<AJGridAssetChapterJSON> Chapters = [];

    public AJGridAssetJSON Copy() => new() { Chapters = [.. Chapters.Select(chapter => chapter.Copy())] };
}
