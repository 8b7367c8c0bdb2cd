/*
 * Takes the game through the card collection and the bonus pictures in four languages and hands
 * each look to Screens.Check under a name that ends in the language. InEachLanguage owns the
 * single game and restarts it for a language, then calls the test's steps. As the data outlives
 * those restarts, the steps end by clearing what they have added, and the save that follows puts
 * the cleared state on the disk.
 */
namespace Velmora.Features.Tests.Engagement;

/// <summary>Pictures of both collections, in the folder "artifacts/screens".</summary>
public sealed class CollectionLooksTests
{
    private static readonly string[] Cards =
    [
        "harbor_card_letter", "harbor_card_ship", "harbor_card_cups", "harbor_card_lantern", "harbor_card_promise", "orbit_letter", "orbit_signed",
        "snowbound_swan", "snowbound_bow_tie", "snowbound_telegram", "teahouse_kettle", "teahouse_thursday",
    ];

    [Fact]
    public void The_collection_looks_as_it_should() => InEachLanguage(withAllBooks: true, (game, language) =>
    {
        game.Stage.Tap(World.Find("Collections")!);
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"cards_none_{language}");

        foreach (var card in Cards) CardsController.SetStateCard("Cards." + card, true);
        CardsController.LoadCards();
        game.Stage.Until(() => !CardsController.IsLoadingCard);
        // Opens the collection again, now that the pictures are loaded, since the cards were added
        // behind the back of the open page.
        game.Stage.Tap(World.Find("Collections")!);
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"cards_{language}");

        game.Stage.Tap(World.FindComponents<CardUnit>().First().Owner);
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"cards_one_{language}");
        game.Stage.Tap(TestGame.Anywhere);
        game.Stage.Run(1);

        game.Stage.Tap(World.FindComponents<GalleryButton>().Single(button => button.Owner.Name == "Select").Owner);
        game.Stage.Tap(World.FindComponents<CardUnit>().ElementAt(1).Owner);
        game.Stage.Run(1);
        // Called directly, so that the error is in the picture without a save having to fail.
        World.FindComponent<CardGalleryControls>()!.ShowSaveError();
        Screens.Check(game.Stage, $"cards_selecting_{language}");

        ShowCardPopUp.CreateShowCardPopUp()!.SetValues(new ShowCardConfig("Cards.harbor_card_ship", IsNew: true)).Show();
        // Stops after 0.3 seconds, while the card is still turning; a second later it lies open
        // and is checked once more.
        game.Stage.Run(0.3f);
        Screens.Check(game.Stage, $"cards_turning_{language}");
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"cards_found_{language}");
        // Otherwise the next language would start with these cards, and its picture of the empty
        // collection would be wrong.
        SLS.Data.cardsCollection.cardsState.Clear();
    });

    [Fact]
    public void The_gallery_of_bonus_pictures_looks_as_it_should() => InEachLanguage(withAllBooks: false, (game, language) =>
    {
        BonusPictureHandler.CreateAndShow(UIManager.Instance!.createdPageParent);
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"bonus_none_{language}");
        // The numbers are out of order on purpose of the picture: the gallery gets 3, 2, 0, 1 and
        // has to show four pictures.
        SLS.Data.BonusPicturesList.AddRange([3, 2, 0, 1]);
        BonusPictureHandler.CreateAndShow(UIManager.Instance!.createdPageParent);
        game.Stage.Run(1);
        // Four tiles exist before their pictures do, so the wait also asks for the loading
        // indicator to be gone.
        game.Stage.Until(() => World.FindComponents<BonusPicture>().Count() == 4 && !World.FindComponent<BonusPictureHandler>()!._loadingIndicator.Active);
        Screens.Check(game.Stage, $"bonus_{language}");
        SLS.Data.BonusPicturesList.Clear();
    });

    /// <summary>On one device, which fetches the pictures only once.</summary>
    private static void InEachLanguage(bool withAllBooks, Action<TestGame, string> look)
    {
        using var game = TestGame.Start(withAllBooks: withAllBooks);
        foreach (var language in new[] { "en", "ru", "de", "ja" })
        {
            // The language is set before the restart, so that the game starts up in it.
            Device.Language = language;
            game.Restart();
            game.EnterMenu();
            look(game, language);
            SLS.Instance!.SaveNow();
        }
    }
}
