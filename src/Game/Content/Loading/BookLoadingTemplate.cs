/*
 * Builds the page that covers the screen while a book opens. The pieces that change are made
 * first, because the same instances go both to the controller, which updates them, and into the
 * tree, which shows them. Later children lie over earlier ones, so the way out comes last.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Content.Loading;

[Template<BookLoadingScreenController>(UIUnitsNames.BookLoading)]
internal static class BookLoadingTemplate
{
    private const float BarWidth = 760;

    public static SceneObject Build()
    {
        var cover = new Picture();
        var percent = new Label { Style = Styles.Number };
        // Hides the part still to load: the controller sets its fill to 1 - value / 100, so at 30%
        // it covers 0.7 of the amber bar.
        var rest = new Picture { Color = Palette.Plum, Corner = 20, Mode = PictureMode.Filled, FillFrom = FillFrom.Right };

        // Starts inactive; the controller shows it after ten seconds if the content is still
        // loading.
        var wayOut = new SceneObject("WayOut", Place.Stretch(Spacing.Edge)) { Active = false };

        var page = new SceneObject("BookLoading", Place.Stretch())
        {
            new BookLoadingScreenController
            {
                coverImage = cover,
                loadingPercentText = percent,
                loadingFilledLineImage = rest,
                wayOut = wayOut,
            },
            new Picture { Color = Palette.Night, TakesInput = true },
            new SceneObject("Frame", Place.Stretch()) { new ClipArea(), new SceneObject("Cover", Place.Stretch()) { cover } },
            new SceneObject("Dusk", Place.Bottom(700)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/dusk") } },
            new SceneObject("SpinnerPlace", Place.At(0.5f, 0, 96, 96, y: 330))
            {
                // It turns around its pivot.
                new SceneObject("Spinner", Place.Center(96, 96)) { Looks.Icon("UI/loading"), new RotateImage { Speed = -180 } },
            },
            new SceneObject("Percent", Place.At(0.5f, 0, BarWidth, 60, y: 240)) { percent },
            new SceneObject("Track", Place.At(0.5f, 0, BarWidth, 28, y: 190))
            {
                Looks.BarTrack(),
                new SceneObject("Full", Place.Stretch(Looks.BarMargin)) { new Picture { Color = Palette.Amber, Corner = 20 } },
                new SceneObject("Rest", Place.Stretch(Looks.BarMargin)) { rest },
            },
            wayOut,
        };
        // Added after the page is built, because the button's action needs the controller that the
        // page holds.
        wayOut.Add(CloseButton.Build(page.Need<BookLoadingScreenController>().Leave));
        return page;
    }
}
