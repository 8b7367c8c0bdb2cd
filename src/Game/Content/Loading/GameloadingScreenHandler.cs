namespace Velmora.Game.Content.Loading;

/// <summary>The screen that the player sees while the game starts.</summary>
public sealed partial class GameloadingScreenHandler : BaseUnit
{
    /// <summary>Null before the main scene and after the start.</summary>
    public static GameloadingScreenHandler? LoadingScreen { get; private set; }

    /// <summary>The first launch led into a start book, or to a choice of them.</summary>
    public static bool FirstLaunchUsedStartBooks { get; private set; }

    /// <param name="value">0 to 1.</param>
    public static void SetLoadingProgress(float value)
    {
    }

    /// <summary>Moves the decoration out of the picture.</summary>
    public static void HideTopAndBottomParts()
    {
    }

    public override Page SetValues(object? data) => this;
}
