using Newtonsoft.Json;

namespace Velmora.Game.Content.Index;

/// <summary>A book of the server's index, and the language and build in which it is read here.</summary>
public sealed partial class ServerBookData
{
    /// <summary>Names the book's bundles and its record in the save.</summary>
    public string UniqueID = "";

    public AutherName? AutherName;

    /// <summary>The hero is drawn from head to foot.</summary>
    public bool IsFullGrowthHero;

    public bool IsNew;

    /// <summary>As in "tag_mystery". Books that share one count as similar.</summary>
    public List<string> Tags = [];

    public List<string>? CorruptedBundle;
    public DatingCategory? DatingCategory;
    public List<BundleInfo> BundleInfo = [];

    /// <summary>The build that is read, see <see cref="GetBundleInfoWithMaxChaptersForLanguage"/>.</summary>
    [JsonIgnore]
    public BundleInfo? MaxAvailableChaptersBundle { get; private set; }

    /// <summary>The language in which the book is read, as in "en".</summary>
    [JsonIgnore]
    public string? SuitableLanguageCode { get; private set; }

    [JsonIgnore]
    public TranslationAvailability? SuitableTranslationAvailability { get; private set; }

    /// <summary>Texts of the whole book; null until its Bin bundle has been opened in this run.</summary>
    [JsonIgnore]
    public AJLocalizInJSONFile? SharedStringJson { get; private set; }

    /// <summary>Covers, name and description.</summary>
    [JsonIgnore]
    public BookPreviewInfo BookPreviewInfo => field ??= new BookPreviewInfo(this);

    /// <summary>The book with this id, which may be the id of a save slot; null when the index doesn't hold it.</summary>
    public static ServerBookData? GetBook(string? UniqueID) =>
        UniqueID is null ? null : ServerManager.FindBook(BookSlots.BaseId(UniqueID));

    public override string ToString() => UniqueID;
}
