/*
 * Fits the picture's object over its parent at creation and again when an update finds another
 * sprite.
 */
namespace Velmora.Game.Shell.Layouts;

/// <summary>Covers the parent with whatever sprite its picture shows at the moment.</summary>
public sealed class ImageAspectRatioEnvelope : Component
{
    private Sprite? _lastSprite;

    public void RefreshAspectRatio()
    {
        if (Get<Picture>()?.Sprite is not { } sprite) return;
        _lastSprite = sprite;
        var fitter = Get<AspectFitter>() ?? Owner.With(new AspectFitter());
        fitter.Mode = AspectMode.CoverParent;
        // A 200 by 100 sprite gives 2.
        fitter.Ratio = sprite.Size.X / sprite.Size.Y;
    }

    protected override void OnCreated() => RefreshAspectRatio();

    protected override void OnUpdate()
    {
        // A removed sprite also differs, but the refresh then returns early and the last ratio
        // stays.
        if (Get<Picture>()?.Sprite != _lastSprite) RefreshAspectRatio();
    }
}
