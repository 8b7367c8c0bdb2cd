namespace Velmora.Game.Story.Documents;

/// <summary>The facts of a book: its people and places, and the look of its reading screen.</summary>
public sealed class AJLinkerMeta
{
    public string UniqueID = "";
    public string? SpritePrefix;
    public BookVersionInfo Version = new();
    public List<string> ClothesSpriteNames = [];

    /// <summary>1: for a missing outfit the nearest lower one is drawn.</summary>
    public int UndefinedClothesFuncVariant;

    public bool ExceptionsWeaponLayer;
    public bool StandartizedUI;

    /// <summary>Empty or "-" in a book without one, see <see cref="HasKarma"/>.</summary>
    public string? KarmaCurrency;

    public bool FirstClothesIsWithHat;
    public int UITextBlockFontSize;
    public int UIChoiceBlockFontSize;
    public int KarmaGoodBorder;
    public int KarmaBadBorder;
    public int KarmaTopLimit;

    /// <summary>Lengths of text from which the next larger plate is taken.</summary>
    public List<int> UITextPlateLimits = [];

    public bool UIPaintFirstLetterInRedException;
    public int UITextPlateOffset;
    public bool UIOverridedTextColor;

    /// <summary>Colours are red, green, blue and alpha, each 0..255.</summary>
    public List<int> UITextColor = [];

    public List<int> UIBlockedTextColor = [];
    public List<int> UIOutlineColor = [];
    public List<int> UIChNameTextColor = [];
    public List<int> UIResTextColor = [];
    public bool MainHeroHasDifferentGenders;
    public bool MainHeroHasSplittedHairSprite;
    public bool ChooseGenderEnabled;
    public bool WardrobeEnabled;

    /// <summary>Counted from 1.</summary>
    public int IntroLocation;

    public int CustomClothesCount;
    public int CustomHairCount;
    public List<string> RacesList = [];

    /// <summary>In lower case, in the order of the plates; tickets and hearts come first or are left out.</summary>
    public List<string> CurrenciesInOrderOfUI = [];

    /// <summary>Id of each chapter's first node.</summary>
    public List<string> ChaptersEntryPoints = [];

    public List<AJMetaCharacterData> Characters = [];
    public List<AJMetaLocationData> Locations = [];

    public bool HasKarma => KarmaCurrency is not (null or "" or "-");
}
