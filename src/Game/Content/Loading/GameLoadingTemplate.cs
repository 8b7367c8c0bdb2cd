/*
 * Builds the game's loading screen from the shared cover, a bar and a percentage. The logos and
 * the bar sit in two parts, each with its own Page, so that one can leave upwards and the other
 * downwards while the background belongs to neither. The handler gets the same instances that are
 * placed in the tree.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Content.Loading;

[Template<GameloadingScreenHandler>(UIUnitsNames.GameLoading)]
internal static class GameLoadingTemplate
{
    private const float BarWidth = 760;

    public static SceneObject Build()
    {
        var usual = Cover.Title();
        // Has no sprite yet; it shares TitlePlace with the usual logo, so either can stand in the
        // same spot.
        var title = new Picture { KeepAspect = true };
        var bar = Looks.BarFill();
        var percent = new Label { Style = Styles.Number, Text = "0%" };
        var top = new Page { ExitDirection = DirectionEnum.UP };
        var bottom = new Page { ExitDirection = DirectionEnum.DOWN };

        return new SceneObject("GameLoading", Place.Stretch())
        {
            new GameloadingScreenHandler
            {
                loadingLianeImage = bar,
                percentText = percent,
                topPart = top,
                bottomPart = bottom,
                usualLogo = usual,
                logo = title,
                AnimationSpeed = 4,
            },
            Cover.Background(),
            new SceneObject("Top", Place.Stretch())
            {
                top,
                usual,
                new SceneObject("Logo", Cover.TitlePlace) { title },
            },
            new SceneObject("Bottom", Place.Stretch())
            {
                bottom,
                new SceneObject("Track", Place.At(0.5f, 0, BarWidth, 34, y: 190))
                {
                    Looks.BarTrack(),
                    new SceneObject("Bar", Place.Stretch(Looks.BarMargin)) { bar },
                },
                new SceneObject("Percent", Place.At(0.5f, 0, BarWidth, 60, y: 110)) { percent },
            },
        };
    }
}
