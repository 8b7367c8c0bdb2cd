namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Covers the parent with whatever sprite its picture shows at the moment.</summary>
public sealed class ImageAspectRatioEnvelope : Component
{
    private Sprite? _lastSprite;

    public void RefreshAspectRatio()
    {
        if (Get<Picture>() is not { Sprite: { } sprite } picture) return;
        _lastSprite = sprite;
        FitCoverImage.FitPicture(picture);
    }

    protected override void OnCreated() => RefreshAspectRatio();

    protected override void OnUpdate()
    {
        if (Get<Picture>()?.Sprite != _lastSprite) RefreshAspectRatio();
    }
}
