namespace Velmora.Game.Content.Loading;

/// <summary>The screen that the player sees while the game starts.</summary>
public sealed partial class GameloadingScreenHandler : Component
{
    /// <param name="value">0 to 1.</param>
    public static void SetLoadingProgress(float value)
    {
    }
}
