namespace Velmora.Game.Shell.Menu;

public enum MenuStates
{
    /// <summary>The menu has not been set up yet.</summary>
    OnStart = 0,

    /// <summary>A book is open.</summary>
    OnReadingStories = 1,

    Home = 2,
}
