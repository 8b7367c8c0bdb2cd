/*
 * Shows the first story's choice and the book preview in four languages and hands each state to
 * Screens.Check. One game serves all pictures of a language, so the order counts: the choice is
 * destroyed before the first preview opens, and the long preview is photographed folded, unfolded
 * and then scrolled. The local Show opens a preview and gives it a second to settle.
 */
using System.Numerics;

namespace Velmora.Game.Tests.Catalog;

/// <summary>Leaves pictures of the preview and of the first story's choice in the folder "artifacts/screens".</summary>
public sealed class PreviewLooksTests
{
    [Theory]
    [InlineData("ru")]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Texts_fit_whatever_their_length(string language)
    {
        using var game = TestGame.Start(language);
        game.LoadSave();
        Bookshop.Open(Bookshop.Shelf("Mystic", 7));
        Bookshop.Paint();
        // Every book gets the same four tags, so the row of tags is full in each preview.
        foreach (var book in ServerManager.ServerBookDataList) book.Tags = ["tag_mystery", "tag_romance", "tag_magic", "tag_detective"];
        ServerManager.JsonData!.valuesBox = new ValuesBox { chapterCostInTickets = 1, reStartReadingCostInHearts = 120 };
        // The entry names the language under test, so the choice offers four books in every case.
        ServerManager.JsonData.StartBooks = [new() { langTag = [language], books = ["mystic0", "mystic1", "mystic2", "mystic3"] }];
        Bookshop.BuildHome();

        var first = FirstStoryHandler.CreateFirstStoryUnit()!;
        // Added before Show, so that the values are set once the unit has been shown.
        first.PostShowAction.Add(_ => first.SetValues(null));
        first.Show();
        game.Stage.Run(3);
        Screens.Check(game.Stage, $"first_story_{language}");
        first.Owner.Destroy();

        Show("mystic0");
        Screens.Check(game.Stage, $"preview_new_{language}");

        // This one has the longest title, and much to tell.
        var record = BookInfo.GetBookLoadData("mystic4");
        (record.readingProgress, record.StartedAndFinishedChapters) = (ReadingProgress.Pause, [7, 7]);
        // The record is stored before the preview opens. Seven chapters are both started and
        // finished, so none is half read.
        BookInfo.SetBookData("mystic4", record);
        var preview = Show("mystic4");
        Screens.Check(game.Stage, $"preview_{language}");
        // A tap on the first lines of the text brings the rest.
        game.Stage.Tap(new Vector2(540, 460));
        game.Stage.Run(1);
        // Proves that the tap hit the text; otherwise the next picture would show the folded
        // preview again.
        Assert.True(preview.arrowToggle.IsOn);
        Screens.Check(game.Stage, $"preview_unfolded_{language}");
        // Two drags of 800 each lead past the unfolded text to the similar books.
        game.Stage.Drag(new(540, 700), new(540, 1500));
        game.Stage.Drag(new(540, 700), new(540, 1500));
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"preview_similar_{language}");

        PreviewBookHandler Show(string book)
        {
            var preview = PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)!;
            preview.SetValues(book).Show();
            game.Stage.Run(1);
            // The test needs arrowToggle, which the base type does not offer; a unit of another
            // type would fail at this cast.
            return (PreviewBookHandler)preview;
        }
    }
}
