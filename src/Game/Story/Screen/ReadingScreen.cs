namespace Velmora.Game.Story.Screen;

/// <summary>The parts of the main scene in which books are read. They lie behind the menu.</summary>
public static class ReadingScreen
{
    /// <summary>The object "BookControllers", the black picture between two scenes, and the screen that both belong to.</summary>
    public static (SceneObject BookControllers, SceneObject SubchapterDivider, IReadingScreen Reader) Build()
    {
        var reader = new UIController();
        return (new SceneObject("BookControllers") { reader }, new SceneObject("SubchapterDivider"), reader);
    }
}
