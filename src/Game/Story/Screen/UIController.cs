namespace Velmora.Game.Story.Screen;

/// <summary>The screen on which books are read.</summary>
public sealed partial class UIController : Component, IReadingScreen
{
    public void BuildUI(string bookId)
    {
    }

    public void Show()
    {
    }

    public void Hide()
    {
    }

    public void ShowDialogueFragment(string displayName, AJMetaCharacterData? character, EChEmotion emotion, string text)
    {
    }

    public void BuildDialogEntries(DialogChoice choice)
    {
    }

    public void ClearDialogEntries()
    {
    }

    public void UpdateTimer(int seconds)
    {
    }

    public void SetCurrenciesValue(IReadOnlyList<int> values)
    {
    }

    public void ShowIncreaseResourcesBlock(int index, int amount, string variable)
    {
    }

    public void ShowResourcePanel(bool visible)
    {
    }

    public void ShowAdditionalInfo(string text)
    {
    }

    public void ShowConsequencesBlock()
    {
    }

    public void SetNextDFragKarmaNotice()
    {
    }

    public void ChangleLocation(string locationAid)
    {
    }

    public void SkipChangeLocationWaitingWithDelay()
    {
    }

    public void ShowSubchapterDivider(Action whenDark)
    {
    }

    public void InitIntroMode()
    {
    }

    public void ShowChooseYourLook(ChooseLookModeE step)
    {
    }

    public void SetCustomizationChoices(int hair, int clothes, int race, int gender)
    {
    }

    public void BuildWardrobe(IReadOnlyList<WardrobeEntry> outfits)
    {
    }

    public void WardrobeClose()
    {
    }

    public void InitChapterSwitcher()
    {
    }

    public void ShowEndChapterWindow(bool isEndBook)
    {
    }
}
