namespace Velmora.Game.Content.Books;

/// <summary>Pictures and sounds of the open book. They are decoded when they are first shown or played.</summary>
public sealed partial class BundlesController
{
    /// <summary>A character with a shorter atlas name has no pictures.</summary>
    private const int ShortestAtlasName = 3;

    private Dictionary<string, SoundClip?> _bookMusic = [];
    private SpritesHolder _spritesHolder = new();

    /// <summary>The characters of the open chapter and of all that were opened before, by sprite name.</summary>
    public IReadOnlyDictionary<string, Sprite> CurrentChapterCharacters => _spritesHolder.Sprites;

    public bool IsCharacterSpriteExist(string _id) => CurrentChapterCharacters.ContainsKey(_id);

    public Sprite? GetCharacterSprite(string _id) => CurrentChapterCharacters.GetValueOrDefault(_id);

    /// <summary>What follows <paramref name="_base"/> in the name of an outfit's picture: its name, else its number, else nothing.</summary>
    public string IsCharacterClothesExist(string _base, int _cloth_id, IReadOnlyList<string> _array)
    {
        if (_array.ElementAtOrDefault(_cloth_id) is { } name && IsCharacterSpriteExist(_base + name)) return name;
        var number = _cloth_id.ToString(System.Globalization.CultureInfo.InvariantCulture);
        return IsCharacterSpriteExist(_base + number) ? number : "";
    }

    /// <summary>The picture of a place, or null.</summary>
    public Sprite? GetLocationImage(string? _laid) =>
        GetLocationMetaDataByAID(_laid)?.SpriteName is { } name && GetChapterNByAssetAID(_laid) is var chapter and > 0
            ? GetAssetBundleByChapterN(chapter)?.LoadSprite(name)
            : null;

    /// <summary>What is heard at a place; null where it is silent.</summary>
    public SoundClip? GetLocationIdle(string? _laid)
    {
        if (GetLocationMetaDataByAID(_laid)?.SoundIdleName is not { Length: > 0 } sound) return null;
        var chapter = FirstChapterOf(Meta!.Locations.Where(place => place.SoundIdleName == sound).Select(place => place.AID));
        return chapter > 0 ? GetAssetBundleByChapterN(chapter)?.LoadSound(sound) : null;
    }

    /// <param name="_music_name">As in "drama".</param>
    public SoundClip? GetMusicClip(string _music_name) => _bookMusic.GetValueOrDefault(_music_name);

    /// <summary>The first chapter that brings a character or place, counted from 1; -1 when none does.</summary>
    public int GetChapterNByAssetAID(string? _laid) =>
        _laid is not null && AssetsByChapterGrid?.Chapters.FindIndex(chapter => chapter.CharactersIDs.Contains(_laid) || chapter.LocationsIDs.Contains(_laid)) is { } index and >= 0
            ? index + 1
            : -1;

    /// <summary>Null, with the reader led out of the book, when no such chapter is open.</summary>
    public Bundle? GetAssetBundleByChapterN(int _chapter_n)
    {
        if (AllChaptersBundles.ElementAtOrDefault(_chapter_n - 1) is { } bundle) return bundle;
        BookLoadSolver.Activate(CurrentBookUID, new LoadBookException(
            CurrentBookUID, _chapter_n, "", LoadBookExceptionTypeE.NoChapterInABundles, $"Chapter {_chapter_n} is not open.", RequestedChapterN));
        return null;
    }

    /// <summary>Everybody who appears up to a chapter, in the order of their first appearance.</summary>
    private List<AJMetaCharacterData> GetPossibleCharactersOfThisChapter(int _chapter_n)
    {
        var characters = new List<AJMetaCharacterData>();
        foreach (var id in AssetsByChapterGrid!.Chapters.Take(_chapter_n).SelectMany(chapter => chapter.CharactersIDs).Distinct())
        {
            if (GetCHMetaDataByAID(id) is { } character) characters.Add(character);
            else Log.Error($"character with aid {id} not found in meta");
        }

        return characters;
    }

    private void GetAllSpritesFromChAtlas(AJMetaCharacterData _ch_data)
    {
        if (_ch_data.AtlasFileName is not { Length: >= ShortestAtlasName } atlases) return;
        var chapter = FirstChapterOf(Meta!.Characters.Where(other => other.AtlasFileName == atlases).Select(other => other.AID));
        if (GetAssetBundleByChapterN(chapter) is not { } bundle) return;
        foreach (var atlas in atlases.Split(',', StringSplitOptions.RemoveEmptyEntries)) _spritesHolder.Add(atlas, bundle);
    }

    private int FirstChapterOf(IEnumerable<string> ids) => ids.Select(GetChapterNByAssetAID).Where(chapter => chapter > 0).DefaultIfEmpty(-1).Min();
}
