namespace Velmora.Game.Save.Books;

public sealed partial class BookLoadData
{
    /// <summary>Whether a chapter still brings the characters and places that it brought when it was downloaded, in whatever order.</summary>
    /// <param name="chapterN">Counted from 1.</param>
    public bool IsChapterGridsEqual(int chapterN, AJGridAssetChapterJSON newGrid)
    {
        var known = AssetsGridV2!.Chapters[chapterN - 1];
        return AreSame(known.CharactersIDs, newGrid.CharactersIDs) && AreSame(known.LocationsIDs, newGrid.LocationsIDs);
    }

    private static bool AreSame(List<string> known, List<string> ids) => known.Count == ids.Count && ids.TrueForAll(known.Contains);
}
