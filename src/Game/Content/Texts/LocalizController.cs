using System.Globalization;

namespace Velmora.Game.Content.Texts;

/// <summary>Chooses the language of the interface at the start and loads its texts.</summary>
public sealed partial class LocalizController : Component
{
    internal const string LangPrefKey = "VM_UiLanguage";

    private static Dictionary<string, string> _generalDict = [];

    public static LocalizController? Instance { get; private set; }

    /// <summary>Fixed for the run; see <see cref="SetLanguage"/>.</summary>
    public static Language CurrentLanguage { get; private set; }

    /// <summary>As in "en".</summary>
    public static string CurrentLanguageTag => CurrentLanguage.Tag();

    /// <summary>As in "en-US".</summary>
    public static string CurrentLanguageCulterName => CurrentLanguage.CultureName();

    public static bool IsRussian => CurrentLanguage == Language.Russian;

    /// <summary>Which of the two to show where there is only Russian and English.</summary>
    public static bool ReadsRussian => LanguageExtensions.ReadBy(CurrentLanguageTag).Contains("ru");

    /// <summary>What the player has chosen for the next start; null when nothing.</summary>
    public static Language? ChosenLanguage =>
        Enum.TryParse<Language>(Preferences.GetText(LangPrefKey), out var chosen) && Enum.IsDefined(chosen) ? chosen : null;

    /// <summary>The device's language, or what stands in for it.</summary>
    public static Language GetSystemLanguage => LanguageExtensions.ForDevice(Device.Language);

    public void Init()
    {
        if (Instance.IsAlive() && Instance != this) Owner.Destroy();
        else Instance = this;

        Speak(ChosenLanguage ?? GetSystemLanguage);
    }

    /// <summary>Loads the texts of a language, for the run.</summary>
    internal static void Speak(Language language)
    {
        CurrentLanguage = language;
        // Numbers and capitals belong to the language, whatever country the device is from.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(CurrentLanguageCulterName);
        Http.Languages = LanguageExtensions.ReadBy(language.Tag());
        _generalDict = [];
        foreach (var row in LocalizTable.LoadAll().dataArray)
            if (!_generalDict.TryAdd(row.ID, row[CurrentLanguage])) Log.Warning($"Key already exist: {row.ID} ({row.Source})");
        Localiz.InitGeneralDict(_generalDict);
    }

    /// <summary>Keeps the player's choice for the next start. False when nothing will change or it can't be kept.</summary>
    public static bool SetLanguage(Language lang)
    {
        try
        {
            Preferences.Keep(LangPrefKey, lang.ToString());
            return lang != CurrentLanguage;
        }
        catch (IOException exception)
        {
            Log.Warning($"[Localiz] не удалось сохранить язык: {exception.Message}");
            return false;
        }
    }

    /// <summary>A text in another language than that of the run.</summary>
    public static string TextIn(Language language, string id) => LocalizTable.LoadAll().dataArray.First(row => row.ID == id)[language];

    /// <summary>A text of the open book, or an empty one.</summary>
    public static string GetBookLocalizString(string? id) =>
        string.IsNullOrEmpty(id) || BundlesController.Instance is null ? "" : BookTextLinks.Resolve(id, TextOfOpenBook);

    private static string TextOfOpenBook(string id) =>
        BundlesController.Instance!.GetSharedStringsValue(id) ?? BundlesController.Instance.GetChapterStringsValue(id);
}
