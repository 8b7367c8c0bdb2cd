namespace Velmora.Playing;

/// <summary>Pictures of screens, for people to look at, and the checks that a machine can make.</summary>
internal static class Screens
{
    private static readonly string Folder = Path.Combine(TestContent.Repository, "artifacts", "screens");

    /// <summary>
    /// Saves the screen and fails when a visible text is cut or has no letters for what it says, when a button answers only in part, or
    /// when a window is larger than the screen.
    /// </summary>
    public static void Check(TestStage stage, string name)
    {
        stage.Frames(2);
        Directory.CreateDirectory(Folder);
        stage.SavePicture(Path.Combine(Folder, $"{name}.png"), 540);
        string[] mistakes =
        [
            .. World.FindComponents<Label>().Where(label => label.Rect.Height > 0 && label.IsCut).Select(label => $"Cut: \"{label.Text}\" in {label.Owner.Path}"),
            .. stage.DeadSpots.Select(part => $"Doesn't answer everywhere: {part}"),
            .. World.ActiveObjects().Where(item => item.Name == CloseButton.Name && !IsOnScreen(item)).Select(cross => $"Off the screen: {cross.Path}"),
        ];
        Assert.True(mistakes.Length == 0, string.Join('\n', mistakes));
    }

    private static bool IsOnScreen(SceneObject item)
    {
        var area = item.Rect.Local.Through(item.Rect.ToScreen);
        return area.X >= 0 && area.Y >= 0 && area.Right <= Screen.Width && area.Top <= Screen.Height;
    }
}
