using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>The parts of the main scene in which books are read. They lie behind the menu.</summary>
public static class ReadingScreen
{
    /// <summary>The object "BookControllers", the black picture between two scenes, and the screen that both belong to.</summary>
    public static (SceneObject BookControllers, SceneObject SubchapterDivider, IReadingScreen Reader) Build()
    {
        var curtain = new Picture { Color = Color.Clear, Enabled = false };
        var divider = new SubchapterDivider { Curtain = curtain };
        var reader = new UIController { Divider = divider };
        return (
            new SceneObject("BookControllers") { new Canvas { Reference = new Vector2(540, 960) }, reader },
            new SceneObject("SubchapterDivider") { new Canvas(), curtain, divider },
            reader);
    }
}
