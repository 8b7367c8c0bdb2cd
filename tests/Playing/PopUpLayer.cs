namespace Velmora.Playing;

/// <summary>The menu's canvas without the game behind it, for pages and pop-ups.</summary>
internal static class PopUpLayer
{
    public static SceneObject Build()
    {
        World.Add(MainScene.BuildMenu());
        WaitDisplay.Hide();
        return UIManager.Instance!.popUpParent;
    }
}
