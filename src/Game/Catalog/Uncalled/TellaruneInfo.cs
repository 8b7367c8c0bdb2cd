/*
 * Describes one partner book and picks its texts and picture paths by language through
 * TellaruneUtils. Russian gets the Russian values, and every other language the English ones. The
 * sprites are only kept here: a caller stores them after loading, and until then the getters
 * return null.
 */
namespace Velmora.Game.Catalog.Uncalled;

/// <summary>A partner's book. Pictures are named by their files.</summary>
public sealed class TellaruneInfo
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

    private Sprite? _cover;
    private Sprite? _logo;

    public string? GetLocalizedName() => TellaruneUtils.GetLocalizedValue(RussianName, EnglishName);

    public string? GetLocalizedAuthor() => TellaruneUtils.GetLocalizedValue(RussianAuthor, EnglishAuthor);

    /// <summary>
    /// A missing Russian name stays null here; there is no fallback to the English one, unlike with
    /// logos.
    /// </summary>
    public string? GetNameByLanguage(Language language) => TellaruneUtils.GetValueByLanguage(RussianName, EnglishName, language);

    public string? GetAuthorByLanguage(Language language) => TellaruneUtils.GetValueByLanguage(RussianAuthor, EnglishAuthor, language);

    public string? GetLocalLogoPath() => GetLogoPathByLanguage(LocalizController.CurrentLanguage);

    /// <summary>
    /// Null when HasLogo is false, whatever the names say. For Russian, an empty Russian file name
    /// falls back to the English logo.
    /// </summary>
    public string? GetLogoPathByLanguage(Language language) =>
        TellaruneUtils.GetLogoPath(Folders.Data, RussianLogoImageName, EnglishLogoImageName, HasLogo, language);

    public string? GetLocalCoverPath() => TellaruneUtils.GetCoverPath(Folders.Data, CoverImageName);

    public void CacheCoverSprite(Sprite sprite) => _cover = sprite;

    public void CacheLogoSprite(Sprite sprite) => _logo = sprite;

    public Sprite? GetCachedCoverSprite() => _cover;

    public Sprite? GetCachedLogoSprite() => _logo;
}
