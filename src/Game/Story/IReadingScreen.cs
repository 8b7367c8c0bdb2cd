namespace Velmora.Game.Story;

/// <summary>
/// All that the story asks of the screen that shows it. The screen never steps the story: it hands taps, choices and the
/// results of its windows back to the <see cref="BookController"/>.
/// </summary>
public interface IReadingScreen
{
    /// <summary>Tells who steps the story; before everything else.</summary>
    void Init(BookController reader);

    /// <summary>Makes a fresh screen for a book, in place of the last one.</summary>
    void BuildUI(string bookId);

    void Hide();

    /// <summary>Shows a line as it is spoken, with the speaker.</summary>
    /// <param name="character">Null for a speaker without a record.</param>
    void ShowDialogueFragment(string displayName, AJMetaCharacterData? character, EChEmotion emotion, string text);

    void BuildDialogEntries(DialogChoice choice);

    /// <summary>Takes the options away.</summary>
    void ClearDialogEntries();

    /// <summary>Shows the seconds that are left for a choice.</summary>
    void UpdateTimer(int seconds);

    /// <summary>Shows the amounts of the book's own currencies, in the order of their plates, and the face of its karma.</summary>
    void SetCurrenciesValue(IReadOnlyList<int> values);

    /// <summary>Tells that a currency has changed.</summary>
    /// <param name="index">Among the book's own currencies; below 0 for tickets, hearts and everything else, which have no plate.</param>
    void ShowIncreaseResourcesBlock(int index, int amount, string variable);

    /// <summary>The book's own counters can be seen.</summary>
    void ShowResourcePanel(bool visible);

    /// <summary>Shows a short notice.</summary>
    void ShowAdditionalInfo(string text);

    /// <summary>Tells that the last choice will be remembered.</summary>
    void ShowConsequencesBlock();

    /// <summary>The next line tells that the hero's karma made the difference.</summary>
    void SetNextDFragKarmaNotice();

    /// <summary>Changes the picture of the place.</summary>
    void ChangleLocation(string locationAid);

    /// <summary>Ends the pause that follows a change of place.</summary>
    void SkipChangeLocationWaiting();

    /// <summary>Fades to black, runs <paramref name="whenDark"/> and fades back.</summary>
    void ShowSubchapterDivider(Action whenDark);

    /// <summary>Shows nothing but the place behind the choice of looks and name.</summary>
    void InitIntroMode();

    void ShowChooseYourLook(ChooseLookModeE step);

    void SetCustomizationChoices(int hair, int clothes, int race, int gender);

    void BuildWardrobe(IReadOnlyList<WardrobeEntry> outfits);

    void WardrobeClose();

    /// <summary>Lets the reader restart and skip chapters of the book that has just opened.</summary>
    void InitChapterSwitcher();

    /// <summary>Shows the page after a chapter, or after the whole book.</summary>
    void ShowEndChapterWindow(bool isEndBook);

    /// <summary>The book holds a mistake, and nothing leads on from here.</summary>
    void ShowDeadEnd();
}
