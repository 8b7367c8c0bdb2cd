/*
 * Adds a found card to the collection, reports it and shows its pop-up. If the open chapter's
 * bundle holds the picture, the pop-up comes at once; otherwise a coroutine loads the cards and
 * shows it later. The collection is updated before either path, so a card whose pop-up is dropped
 * is still owned.
 */
using System.Collections;

namespace Velmora.Game.Story;

public sealed partial class BookController
{
    private static readonly string[] PictureEndings = [".png", ".jpg", ".jpeg"];

    /// <summary>The reader finds a card: it joins the collection and is shown.</summary>
    private void ProcessCards(AInstruction card)
    {
        var key = card.Variable;
        // Must be read before the next line sets it, or no card would ever count as new.
        var isNew = !CardsController.GetStateCard(key);
        CardsController.SetStateCard(key, true);
        AnalyticsC.OpenCard(BookID, GetCurrentChapterN());
        ReadingNews.Tell(new CardFound(BookID, GetCurrentChapterN(), key, isNew));
        if (!UIManager.IsExist) return;

        if (CardPicture(key) is { } picture) ShowCard(new ShowCardConfig(key, picture, CardPicture(key + "_preview") ?? picture, isNew));
        else StartRoutine(ShowCardWhenLoaded(key, isNew));
    }

    private static void ShowCard(ShowCardConfig card) => ShowCardPopUp.CreateShowCardPopUp()?.SetValues(card).Show();

    /// <summary>The reader goes on meanwhile. Whoever has left the book finds the card in the collection.</summary>
    private IEnumerator ShowCardWhenLoaded(string key, bool isNew)
    {
        var book = BookID;
        CardsController.LoadCards();
        while (CardsController.IsLoadingCard) yield return null;
        // Frames have passed, so book, menu and picture are checked again.
        if (BookID != book || UIManager.Instance?.currentMenuState != MenuStates.OnReadingStories || !CardsController.HasPicture(key)) yield break;
        Log.Info($"{key}  was get from web");
        ShowCard(new ShowCardConfig(key, IsNew: isNew));
    }

    private Sprite? CardPicture(string name)
    {
        var path = $"Assets/Bundles/{BundlesC.CurrentBookUID}/Chapter{GetCurrentChapterN()}/Resources/{name}";
        // LINQ is lazy: only the first ending that matches is loaded. Null sends ProcessCards to
        // the coroutine.
        return BundlesC.CurrentChapterBundle is { } chapter
            ? PictureEndings.Where(ending => chapter.Contains(path + ending)).Select(ending => chapter.LoadSprite(path + ending)).FirstOrDefault()
            : null;
    }
}
