namespace Velmora.Game.Content.Loading;

public sealed partial class GameloadingScreenHandler
{
    /// <summary>Moves the decoration out of the picture.</summary>
    public static void HideTopAndBottomParts()
    {
        if (!LoadingScreen.IsAlive()) return;
        LoadingScreen.topPart.Hide();
        LoadingScreen.bottomPart.Hide();
    }
}
