namespace Velmora.Game.Shell;

/// <summary>Starts the game and holds what all of it shares.</summary>
public sealed partial class GameController : Component
{
    /// <summary>A build for testers: other version limits, other index, advertising in test mode.</summary>
    public static bool BuildForTesters { get; set; }

    /// <summary>The player looks at the open choice through the advertising button, which makes it cheaper.</summary>
    public static bool clickRewardButtonInChoise { get; set; }

    /// <summary>Takes the book index from the program's own files rather than from the server.</summary>
    public static bool LoadLocalStoriesJSON { get; set; }

    /// <summary>Address of the host that serves books and configuration to this player; ends in "/".</summary>
    public static string bundles_url => $"https://{(GlobalTime.CountryCod == "RU" ? Settings.ContentHostRussia : Settings.ContentHost)}/";
}
