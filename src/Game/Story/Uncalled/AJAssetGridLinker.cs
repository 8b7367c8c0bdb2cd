/*
 * Gathers the ids and names of characters and locations in one record per chapter, and beside them
 * two flat lists of names for the whole book. AddChapter opens the record that the adding and
 * reading methods reach through CurrentChapter, so it has to run before them. The two checks for a
 * known name read only the book's lists and work without a chapter.
 */
namespace Velmora.Game.Story.Uncalled;

/// <summary>Collects, chapter by chapter, which characters and locations a book shows.</summary>
public sealed class AJAssetGridLinker
{
    /// <summary>Names in the whole book.</summary>
    public List<string> AddedChs = [];

    public List<string> AddedLocs = [];
    public List<AJChapterAsset> AssetsByChapters = [];

    /// <summary>Null before the first chapter.</summary>
    public AJChapterAsset? CurrentChapter;

    /// <summary>
    /// The number is worked out before the record joins the list: with two chapters there, the next
    /// becomes 3.
    /// </summary>
    public void AddChapter() => AssetsByChapters.Add(CurrentChapter = new AJChapterAsset { ChapterN = AssetsByChapters.Count + 1 });

    /// <summary>
    /// Id and name are appended together, so one index means the same character in both of the
    /// chapter's lists. Repeats aren't filtered here; a caller can ask isChExist first.
    /// </summary>
    public void AddCharacter(string id, string name)
    {
        AddedChs.Add(name);
        CurrentChapter!.CharacterIDs.Add(id);
        CurrentChapter.CharacterNames.Add(name);
    }

    public void AddLocation(string id, string name)
    {
        AddedLocs.Add(name);
        CurrentChapter!.LocationIDs.Add(id);
        CurrentChapter.LocationNames.Add(name);
    }

    public bool isChExist(string name) => AddedChs.Contains(name);

    public bool isLocExist(string name) => AddedLocs.Contains(name);

    public string[] GetCharactersNamesFromCurChapter() => [.. CurrentChapter!.CharacterNames];

    public string[] GetLocationsNamesFromCurChapter() => [.. CurrentChapter!.LocationNames];

    /// <summary>
    /// The chapter's own list, unlike the names, which come as a new array: a change to it changes
    /// the chapter.
    /// </summary>
    public List<string> GetCharactersIDsFromCurChapter() => CurrentChapter!.CharacterIDs;

    public List<string> GetLocationsIDsFromCurChapter() => CurrentChapter!.LocationIDs;
}

public sealed class AJChapterAsset
{
    /// <summary>Counted from 1.</summary>
    public int ChapterN;

    public List<string> CharacterIDs = [];
    public List<string> CharacterNames = [];
    public List<string> LocationIDs = [];
    public List<string> LocationNames = [];
}
