namespace Velmora.Game.Tests.Shell;

/// <summary>The least of the main scene that pages and pop-ups need.</summary>
internal static class PopUpLayer
{
    public static SceneObject Build()
    {
        var layer = new SceneObject("PopUps", Place.Stretch());
        var canvas = new SceneObject("RomastraCanvas") { Tag = "Canvas" };
        canvas.Add(new Canvas());
        canvas.Add(layer);
        canvas.Add(new UIManager { CanvasRect = canvas.Rect, popUpParent = layer });
        World.Add(canvas);
        return layer;
    }
}
