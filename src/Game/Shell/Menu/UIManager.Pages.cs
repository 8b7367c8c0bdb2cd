namespace Velmora.Game.Shell.Menu;

/// <summary>Which pages are open, and the way back from them.</summary>
public sealed partial class UIManager
{
    /// <summary>The pages that were open when the player came back from the last book: the way that led to it.</summary>
    private Page[] _behindBook = [];

    /// <summary>The open pages, in the order in which they finished showing.</summary>
    public static List<Page> PagesList { get; } = [];

    /// <summary>The pages that the player has open, also those that are still coming in, from back to front.</summary>
    public IEnumerable<Page> OpenPages =>
        createdPageParent.Children.Select(item => item.Get<Page>()).OfType<Page>().Where(page => page is { Owner.Active: true, HasLeft: false } && page.IsAlive());

    /// <summary>Nothing lies over the menu but the pages to which the reader of a book has come back.</summary>
    public bool IsBare =>
        currentMenuState == MenuStates.Home && popUpParent.Children.Count == 0 && !AIChatWebView.CurrentInstance.IsAlive() && OpenPages.All(_behindBook.Contains);

    public void UpdateBackButton()
    {
        _backButton.btn.SetUsable(currentMenuState == MenuStates.OnReadingStories || PagesList.Count > 0 || AIChatWebView.CurrentInstance.IsAlive());
        _storeButton.btn.Interactable = FindOpen(UIUnitsNames.Store) is null;
        if (FindOpen(UIUnitsNames.BookPreview) is null) BookInfo.excludeFromSimilarBooks = [];
    }

    /// <summary>What the back button and the back key do.</summary>
    public void OnBackButtonClicked()
    {
        if (currentMenuState == MenuStates.Home) TriggerMediator.OnBackButtonAction();
        else if (currentMenuState == MenuStates.OnReadingStories) ExitReadingState();
        UpdateBackButton();
    }

    /// <summary>Keeps the list of open pages.</summary>
    public static void ToAddRemoveUnitIntoList(Page? page, bool toAdd)
    {
        if (page is null) return;
        // A page may be shown that is open already.
        PagesList.Remove(page);
        if (toAdd)
        {
            // The two galleries never stay open together.
            if (page.unitName == UIUnitsNames.BonusPicturesPage) FindOpen(UIUnitsNames.CollectionCardPage)?.Hide();
            if (page.unitName == UIUnitsNames.CollectionCardPage) FindOpen(UIUnitsNames.BonusPicturesPage)?.Hide();
            if (page.unitName != UIUnitsNames.None) PagesList.Add(page);
        }

        if (IsExist) Instance!.UpdateBackButton();
    }

    private static Page? FindOpen(UIUnitsNames unit) => PagesList.Find(page => page.unitName == unit);
}
