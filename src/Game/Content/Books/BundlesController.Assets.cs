namespace Velmora.Game.Content.Books;

/// <summary>Pictures and sounds of the open book. They are decoded when they are first shown or played.</summary>
public sealed partial class BundlesController
{
    public bool IsCharacterSpriteExist(string _id) => Content?.Characters.ContainsKey(_id) == true;

    public Sprite? GetCharacterSprite(string _id) => Content?.Characters.GetValueOrDefault(_id);

    /// <summary>What follows <paramref name="_base"/> in the name of an outfit's picture: its name, else its number, else nothing.</summary>
    public string IsCharacterClothesExist(string _base, int _cloth_id, IReadOnlyList<string> _array)
    {
        if (_array.ElementAtOrDefault(_cloth_id) is { } name && IsCharacterSpriteExist(_base + name)) return name;
        var number = _cloth_id.ToString(System.Globalization.CultureInfo.InvariantCulture);
        return IsCharacterSpriteExist(_base + number) ? number : "";
    }

    /// <summary>The picture of a place, or null.</summary>
    public Sprite? GetLocationImage(string? _laid) =>
        GetLocationMetaDataByAID(_laid)?.SpriteName is { } name ? GetAssetBundleByChapterN(GetChapterNByAssetAID(_laid))?.LoadSprite(name) : null;

    /// <summary>What is heard at a place; null where it is silent.</summary>
    public SoundClip? GetLocationIdle(string? _laid)
    {
        if (GetLocationMetaDataByAID(_laid)?.SoundIdleName is not { Length: > 0 } sound) return null;
        var chapters = Meta!.Locations.Where(place => place.SoundIdleName == sound).Select(place => GetChapterNByAssetAID(place.AID));
        return GetAssetBundleByChapterN(chapters.Where(chapter => chapter > 0).DefaultIfEmpty(-1).Min())?.LoadSound(sound);
    }

    /// <param name="_music_name">As in "drama".</param>
    public SoundClip? GetMusicClip(string _music_name) => Content?.Music.GetValueOrDefault(_music_name);

    /// <summary>The first chapter that brings a character or place, counted from 1; -1 when none does.</summary>
    public int GetChapterNByAssetAID(string? _laid) =>
        _laid is not null && Content?.Grid.Chapters.FindIndex(chapter => chapter.CharactersIDs.Contains(_laid) || chapter.LocationsIDs.Contains(_laid)) is { } index and >= 0
            ? index + 1
            : -1;

    /// <summary>Null for a chapter after the open one: what only that one brings stays unseen.</summary>
    private Bundle? GetAssetBundleByChapterN(int _chapter_n)
    {
        if (Content?.Chapters.ElementAtOrDefault(_chapter_n - 1) is { } bundle) return bundle;
        if (_chapter_n > 0) Log.Error($"[BundlesController] Chapter {Content?.Chapter} of {CurrentBookUID} needs something that chapter {_chapter_n} brings.");
        return null;
    }
}
