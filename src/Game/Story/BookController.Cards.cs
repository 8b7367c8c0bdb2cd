namespace Velmora.Game.Story;

public sealed partial class BookController
{
    private static readonly string[] PictureEndings = [".png", ".jpg", ".jpeg"];

    /// <summary>The reader finds a card: it joins the collection and is shown.</summary>
    private void ProcessCards(AInstruction card)
    {
        var key = card.Variable;
        CardsController.SetStateCard(key, true);
        AnalyticsC.OpenCard(BookID, GetCurrentChapterN());
        Identity.Server.ServerManager.Instance?.SetStatistics(BookID, chapter: 0, book: 0, date: 0, card: 1);
        if (!UIManager.IsExist) return;

        var picture = CardPicture(key);
        if (picture is null) CardsController.LoadCards();
        ShowCardPopUp.CreateShowCardPopUp()?.SetValues(new ShowCardConfig(key, picture, CardPicture(key + "_preview") ?? picture)).Show();
    }

    private Sprite? CardPicture(string name)
    {
        var path = $"Assets/Bundles/{BundlesC.CurrentBookUID}/Chapter{GetCurrentChapterN()}/Resources/{name}";
        return BundlesC.CurrentChapterBundle is { } chapter
            ? PictureEndings.Where(ending => chapter.Contains(path + ending)).Select(ending => chapter.LoadSprite(path + ending)).FirstOrDefault()
            : null;
    }
}
