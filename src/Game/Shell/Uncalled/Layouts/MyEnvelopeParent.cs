namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Covers the parent at the picture's own proportions, whatever it shows at the moment; a square without a sprite.</summary>
public sealed class MyEnvelopeParent : Component
{
    protected override void OnUpdate()
    {
        var fitter = Owner.Need<AspectFitter>();
        if (Get<Picture>()?.Sprite is not { } sprite)
        {
            fitter.Ratio = 1;
            return;
        }

        fitter.Mode = AspectMode.CoverParent;
        fitter.Ratio = sprite.Size.X / sprite.Size.Y;
    }
}
