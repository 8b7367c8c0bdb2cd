/*
 * Compares two ways to make a picture cover its parent, AspectRatioAdjuster and MyEnvelopeParent,
 * which must agree on the size.
 */
using System.Numerics;
using Velmora.Game.Shell.Uncalled.Layouts;

namespace Velmora.Game.Tests.Shell;

public sealed class LayoutHelpersTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_picture_covers_its_parent_without_empty_edges()
    {
        var wide = new Sprite(Texture.FromPixels(2, 1, new Color[2]));
        var adjuster = new AspectRatioAdjuster();
        var (adjusted, enveloping) = (new Picture { Sprite = wide }, new Picture { Sprite = wide });
        World.Add(new SceneObject("Frame", Place.Center(300, 300))
        {
            new SceneObject("One") { adjusted, adjuster },
            new SceneObject("Other") { enveloping, new AspectFitter(), new MyEnvelopeParent() },
        });
        // In spite of its name, this mode has to cover the frame. A 2:1 picture in a 300 by 300
        // parent becomes 600 by 300; fitting inside would give 300 by 150.
        adjuster.SetAspectMode(AspectMode.FitInParent);
        _game.Stage.Frames(2);
        Assert.Equal(new Vector2(600, 300), adjusted.Rect.Size);
        Assert.Equal(new Vector2(600, 300), enveloping.Rect.Size);

        // Without a sprite there is no ratio to keep, so the picture takes the parent's size.
        enveloping.Sprite = null;
        _game.Stage.Frames(2);
        Assert.Equal(new Vector2(300, 300), enveloping.Rect.Size);
    }
}
