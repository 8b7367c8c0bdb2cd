/*
 * Stands in for the visible screen so that a test can read back what a reader asked for. Calls
 * either overwrite a property holding the latest state, append a short text to Shown, or do
 * nothing. Shown is only added to here, so its entries keep the order of the calls, while the
 * properties tell nothing about order. A scene change is held back: ShowSubchapterDivider stores
 * the continuation, and the story goes on when GoDark runs it.
 */
namespace Velmora.Playing;

/// <summary>A reading screen without a picture: remembers what it was last asked to show.</summary>
internal sealed class RecordingScreen : IReadingScreen
{
    /// <summary>Raised for each line.</summary>
    public event Action? Spoken;

    public string Speaker { get; private set; } = "";

    /// <summary>The line being shown.</summary>
    public string Line { get; private set; } = "";

    public EChEmotion Emotion { get; private set; }

    /// <summary>The open choice.</summary>
    public DialogChoice? Choice { get; private set; }

    public IReadOnlyList<WardrobeEntry>? Wardrobe { get; private set; }

    /// <summary>What goes on once the screen is dark between two scenes.</summary>
    public Action? WhenDark { get; private set; }

    public int Seconds { get; private set; }

    public string Place { get; private set; } = "";

    public IReadOnlyList<int> Currencies { get; private set; } = [];

    /// <summary>Notices, plates and pages, in the order in which they came.</summary>
    public List<string> Shown { get; } = [];

    public void GoDark()
    {
        // A divider must have been shown since the last call, otherwise there is nothing to run
        // and the call throws. The property is emptied before the call because the continuation
        // may itself show another divider, whose action would be lost if the clearing came
        // afterwards.
        var then = WhenDark!;
        WhenDark = null;
        then();
    }

    public void Init(BookController reader) { }

    public void BuildUI(string bookId) => Shown.Add($"built {bookId}");

    public void Hide() { }

    public void ShowDialogueFragment(string displayName, AJMetaCharacterData? character, EChEmotion emotion, string text)
    {
        (Speaker, Emotion, Line) = (displayName, emotion, text);
        // Raised after the three values are set, so handlers already read the new line.
        Spoken?.Invoke();
    }

    public void BuildDialogEntries(DialogChoice choice) => Choice = choice;

    public void ClearDialogEntries() => Choice = null;

    public void UpdateTimer(int seconds) => Seconds = seconds;

    public void SetCurrenciesValue(IReadOnlyList<int> values) => Currencies = values;

    public void ShowIncreaseResourcesBlock(int index, int amount, string variable)
    {
        // A negative index leaves no notice. The sign is always written: 5 gives "+5", -3 gives
        // "-3" and 0 gives "+0".
        if (index >= 0) Shown.Add($"{variable} {amount:+0;-0}");
    }

    public void ShowResourcePanel(bool visible) { }

    public void ShowAdditionalInfo(string text) => Shown.Add(text);

    public void ShowConsequencesBlock() => Shown.Add("consequences");

    public void SetNextDFragKarmaNotice() => Shown.Add("karma");

    public void ChangleLocation(string locationAid) => Place = locationAid;

    public void SkipChangeLocationWaiting() { }

    public void ShowSubchapterDivider(Action whenDark) => WhenDark = whenDark;

    public void InitIntroMode() => Shown.Add("intro");

    public void ShowChooseYourLook(ChooseLookModeE step) { }

    public void SetCustomizationChoices(int hair, int clothes, int race, int gender) { }

    public void BuildWardrobe(IReadOnlyList<WardrobeEntry> outfits) => Wardrobe = outfits;

    public void WardrobeClose() => Wardrobe = null;

    public void InitChapterSwitcher() { }

    public void ShowDeadEnd() => Shown.Add("dead end");

    public void ShowEndChapterWindow(bool isEndBook) => Shown.Add(isEndBook ? "end of the book" : "end of the chapter");
}
