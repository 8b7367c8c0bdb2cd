using System.Globalization;

namespace Velmora.Game.Story;

/// <summary>
/// Reads a book with the player: opens it where it was left, gives the nodes of its graph their meaning, prices its choices
/// and keeps the place.
/// </summary>
public sealed partial class BookController : Component
{
    /// <summary>What the reader sees.</summary>
    public required IReadingScreen UIC { get; init; }

    public required BundlesController BundlesC { get; init; }

    public AJFlowPlayer FlowPlayer => field ??= new AJFlowPlayer(BundlesC, OnFlowPlayerPaused, () => EndCurrentChapter());

    /// <summary>The book opened last, also after it was closed; empty before the first.</summary>
    public string BookID { get; private set; } = "";

    /// <summary>Counted from 0.</summary>
    public int CurrentChapterIndex { get; private set; }

    /// <summary>As in "harbor_3".</summary>
    public string CurrentBookNameAndChapter => string.Create(CultureInfo.InvariantCulture, $"{BookID}_{GetCurrentChapterN()}");

    /// <summary>A book is open on the reading screen.</summary>
    public bool IsOpeningRightNow { get; private set; }

    /// <summary>The saved record of the open book.</summary>
    public BookLoadData LoadData { get; private set; } = new();

    /// <summary>Tickets, hearts, then the book's own currencies in the order of their plates.</summary>
    public List<string> CurrencyVariables { get; private set; } = [];

    public string PlayerName { get; private set; } = "";

    /// <summary>Counted from 1.</summary>
    public int GetCurrentChapterN() => CurrentChapterIndex + 1;

    public void SavePlayerName(string name)
    {
        PlayerName = name;
        LoadData.PlayerName = name;
    }

    public void SaveCustomizationChoicee(int hair, int clothes, int race, int gender)
    {
        (LoadData.PlayerHairChoice, LoadData.PlayerClothesChoice) = (hair, clothes);
        (LoadData.PlayerRaceChoice, LoadData.PlayerGenderChoice) = (race, gender);
        TellBookTheGender();
    }

    public bool IsDifferentGenderActive() => BundlesC.Meta is { MainHeroHasDifferentGenders: true };

    public bool IsChooseRacesActive() => BundlesC.Meta is { RacesList.Count: > 0 };

    /// <summary>Begins with an empty name, the look without a race of its own.</summary>
    public List<string> GetRacesList()
    {
        List<string> races = ["", .. BundlesC.Meta?.RacesList ?? []];
        if (races is [_, _, "Black", ..]) (races[1], races[2]) = (races[2], races[1]);
        return races;
    }

    /// <summary>Who stands on the hero's side in this scene: "Main", or somebody who takes that place.</summary>
    public string GetMainPersonID() => CurrentOverridedMainID.Length > 0 ? CurrentOverridedMainID : AJMetaCharacterData.Hero;

    /// <summary>The present amounts by variable, tickets and hearts included.</summary>
    public Dictionary<string, int> GetCurrenciesSnapshot() => CurrencyVariables.ToDictionary(name => name, FlowPlayer.GetVariableValueByName);

    /// <summary>Lets the open book follow the wallet.</summary>
    public void SyncCurrenciesValues()
    {
        if (BookID.Length == 0) return;
        FlowPlayer.SetPremiumVars(SLS.Instance!.GetSafeCurrencies());
        UpdateCurrenciesValues();
    }

    protected override void OnCreated()
    {
        Owner.Add(_music);
        Owner.Add(_placeSound);
        UIC.Init(this);
        Owner.Add(new Listener(ResourcesR3.Changed, SyncCurrenciesValues));
        Owner.Add(new Listener(StoryPrices.Changed, ShowLowerPrices));
    }

    protected override void OnUpdate()
    {
        if (!IsOpeningRightNow) return;
        if (SLS.Data is { IsActiveChapter: true, ChapterAnalytics: { } chapter }) chapter.AddTimer(Clock.Delta);
        RunChoiceTimer();
    }

    protected override void OnAppPause(bool paused)
    {
        if (!paused || !IsOpeningRightNow || _visit is null or { IsFinished: true }) return;
        TrackChapterExitNow("app_background");
        ZIRerarerir.Flush();
    }

    private static int Hearts => SLS.ResourcesR3?.HeartsR3.Value ?? 0;

    private string Tech => FlowPlayer.GetCurrentObjectTechId() ?? "";

    private static string Text(string? key) => LocalizController.GetBookLocalizString(key);

    /// <summary>Books write "%pname%" where the hero is named. What a player types into a name is no markup.</summary>
    private string WithPlayerName(string text)
    {
        if (!text.Contains("pname", StringComparison.OrdinalIgnoreCase)) return text;
        var name = Label.Escape(PlayerName);
        return text.Replace("%pname%", name).Replace("% pname%", name).Replace("pname", name).Replace("Pname", name);
    }

    private void TellBookTheGender()
    {
        if (IsDifferentGenderActive()) FlowPlayer.Set("General.Gender", LoadData.PlayerGenderChoice);
    }
}
