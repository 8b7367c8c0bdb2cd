/*
 * Builds the waiting pop-up: a shade, three spinners on the same spot, a progress bar and a
 * percentage. WaitingPopUpHandler gets references to the parts it changes, and its SetValues
 * leaves active the spinner that matches the chosen look.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Uncalled;

[Template<WaitingPopUpHandler>(UIUnitsNames.Waiting)]
internal static class WaitingPopUpTemplate
{
    /// <summary>
    /// Shared by the track and the percentage, so that the number stays centred under the bar.
    /// </summary>
    private const float BarWidth = 560;

    public static SceneObject Build()
    {
        var bar = Looks.BarFill();
        // Stands until the first UpdateProgress.
        var percent = new Label { Style = Styles.Number, Text = "0%" };
        var red = Spinner("RedCircle", Palette.Rose);
        var black = Spinner("BlackCircle", Palette.Night);
        var loader = Spinner("Loader", Color.White);

        return new SceneObject("Waiting", Place.Stretch())
        {
            new WaitingPopUpHandler
            {
                // These are the very objects placed below; switching one off through the handler
                // hides it on screen.
                redCircle = red,
                blackCircle = black,
                loader = loader,
                progressBar = bar,
                progressText = percent,
                AnimationSpeed = 7,
            },
            Looks.Shade(),
            red,
            black,
            loader,
            new SceneObject("Track", Place.Center(BarWidth, 28, y: -180))
            {
                Looks.BarTrack(),
                new SceneObject("Bar", Place.Stretch(Looks.BarMargin)) { bar },
            },
            new SceneObject("Percent", Place.Center(BarWidth, 60, y: -240)) { percent },
        };
    }

    /// <summary>
    /// Gives each spinner an icon of its own, since the tint is set on the icon, and a RotateImage
    /// to go with it.
    /// </summary>
    private static SceneObject Spinner(string name, Color tint)
    {
        var icon = Looks.Icon("UI/loading");
        icon.Color = tint;
        return new SceneObject(name, Place.Center(160, 160)) { icon, new RotateImage() };
    }
}
