/*
 * Passes the book controller's calls on to the screen of the open book, and replaces that screen
 * whenever a book's UI is built. Init must come before BuildUI, which hands the stored reader to
 * the screen. BuildUI in turn must come before the members that reach through BookUI with "!",
 * while those with "?." do nothing as long as there is no screen. The divider and the chapter
 * switcher panel live outside the book's screen, so they are hidden or bound separately.
 */
using Velmora.Game.Story.Ending;
using Velmora.Game.Story.Switching;

namespace Velmora.Game.Story.Screen;

/// <summary>The book controller's way to the reading screen. It makes a new screen for each book.</summary>
internal sealed class UIController : Component, IReadingScreen
{
    private const string Template = "UI/StandartUI/StandartUI";
    private const float NotificationSeconds = 2;
    private const float ConsequencesSeconds = 5;

    private BookController _reader = null!;

    /// <summary>
    /// Null until the first BuildUI. Each later one destroys the old screen, so fetch it anew
    /// rather than keep a reference across books.
    /// </summary>
    internal UIBookInfo? BookUI { get; private set; }

    internal required SubchapterDivider Divider { get; init; }

    public void Init(BookController reader) => _reader = reader;

    public void BuildUI(string bookId)
    {
        BookUI?.Owner.Destroy();
        Divider.Hide();
        // A book with a full-growth hero gets "UI/StandartUI/StandartUI_2", the others the path
        // without the suffix. Either prefab must carry a UIBookInfo.
        BookUI = Getter.GetPrefab(BookInfo.IsFullGrowthHero(bookId) ? Template + "_2" : Template).Instantiate(Owner).Need<UIBookInfo>();
        BookUI.Init(bookId, _reader, Divider);
    }

    public void Hide()
    {
        Divider.Hide();
        // Hiding BookUI would leave this panel in sight, as it isn't part of it. The panel's Init
        // starts the routine that brings it back.
        World.FindComponent<ChapterSwitcherPanel>()?.HideRoot();
        BookUI?.Hide();
    }

    public void ShowDialogueFragment(string displayName, AJMetaCharacterData? character, EChEmotion emotion, string text) =>
        BookUI!.ShowDialogueFragment(displayName, character, emotion, text);

    public void BuildDialogEntries(DialogChoice choice) => BookUI!.BuildDialogEntries(choice);

    public void ClearDialogEntries() => BookUI?.ClearDialogEntries();

    public void UpdateTimer(int seconds) => BookUI!.Choices.TimerValueLabel.Text = $"{seconds}";

    public void SetCurrenciesValue(IReadOnlyList<int> values) => BookUI?.ResourcePanel.SetValues(values);

    public void ShowIncreaseResourcesBlock(int index, int amount, string variable) => BookUI!.ShowIncreaseResourcesBlock(index, amount);

    public void ShowResourcePanel(bool visible) => BookUI!.ResourcePanel.Owner.Active = visible;

    public void ShowAdditionalInfo(string text)
    {
        BookUI!.Notification.Text!.Text = text;
        BookUI.Notification.Show(NotificationSeconds);
    }

    public void ShowConsequencesBlock() => BookUI!.ConsequencesBlock.Show(ConsequencesSeconds);

    public void SetNextDFragKarmaNotice() => BookUI!.SetNextDFragKarmaNotice();

    public void ChangleLocation(string locationAid) => BookUI!.ChangeLocation(locationAid);

    public void SkipChangeLocationWaiting() => BookUI!.SkipChangeLocationWaiting();

    public void ShowSubchapterDivider(Action whenDark) => BookUI!.ShowSubchapterDivider(whenDark);

    public void InitIntroMode() => BookUI!.InitIntroMode();

    public void ShowChooseYourLook(ChooseLookModeE step) => BookUI!.ShowChooseYourLook(step);

    public void SetCustomizationChoices(int hair, int clothes, int race, int gender) => BookUI!.SetCustomizationChoices(hair, clothes, race, gender);

    public void BuildWardrobe(IReadOnlyList<WardrobeEntry> outfits) => BookUI!.BuildWardrobe(outfits);

    public void WardrobeClose() => BookUI?.WardrobeClose();

    public void InitChapterSwitcher() => World.FindComponent<ChapterSwitcherPanel>()?.Init(_reader);

    public void ShowDeadEnd()
    {
        var shell = UIManager.Instance!;
        // Restarting is the only way on from here. The close button and hiding the popup both lead
        // out of the reading state.
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("StoryStuckText"), Localiz.G("StoryStuckTitle"),
        [
            new ButtonTemplateConfig(Restart, Localiz.G("ChapterSwitcherRestart")),
            new ButtonTemplateConfig(shell.ExitReadingState, Localiz.G("InBookEndChapterCloseButton")),
        ])
        { actionToAdOnHide = shell.ExitReadingState });

        // Nobody is left standing before the line from which nothing leads on.
        void Restart() => shell.OpenBook(_reader.BookID, BookOpening.RestartChapter(_reader.BookID), opened =>
        {
            // If the chapter can't be opened again, the reader leaves as with the close button
            // instead of staying at the dead end.
            if (!opened) shell.ExitReadingState();
        });
    }

    public void ShowEndChapterWindow(bool isEndBook)
    {
        // Comes before the branch, so the book falls silent for the automatic reader too, which
        // gets no window.
        _reader.StopSoundsAndMusic();
        if (AIReader.Working)
        {
            // It comes here once for every branch.
            AIReader.EndChapterOrFinishJumpHandler();
            return;
        }

        if (EndChapterHandler.CreateEndChapter() is not { } page) return;
        page.SetValues(new EndChapterConfig(_reader, _reader.BookID, isEndBook)).Show();
        // The routine is started on the page, not on this component, so it belongs to the window
        // it fills.
        page.StartRoutine(page.ShowUnits());
    }
}
