/*
 * Builds the canvas for WaitDisplay with two nested fade groups: the outer one switches the whole
 * overlay, the inner one fades in what is seen.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Waiting;

[Template<WaitDisplay>(name: Name)]
internal static class WaitTemplate
{
    public const string Name = "CanvasWait";

    public static SceneObject Build()
    {
        // Starts at 0 because Show takes that as a new wait and resets its timer.
        var group = new FadeGroup { Opacity = 0, TakesInput = false };
        // Kept apart from the group so that input can be held back while nothing is visible yet.
        var veil = new FadeGroup();
        var image = new SceneObject("LoadingImage", Place.Center(160, 160)) { Looks.Icon("UI/loading") };
        return new SceneObject(Name)
        {
            new Canvas { Order = Overlays.Waiting },
            group,
            new WaitDisplay { canvasGroup = group, loadingImage = image, veil = veil },
            new SceneObject("Shade", Place.Stretch()) { veil, new Picture { Color = Palette.Shade, TakesInput = true }, image },
        };
    }
}
