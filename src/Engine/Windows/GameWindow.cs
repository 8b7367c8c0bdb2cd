namespace Velmora.Engine.Windows;

/// <summary>The desktop window: runs the frames, draws when something has changed, and hands on pointer, keys and sound.</summary>
public static class GameWindow
{
    /// <summary>Opens the window, calls <paramref name="start"/> and returns when the player has closed it.</summary>
    public static void Run(string title, Action start) => throw new NotImplementedException();
}
