namespace Velmora.Playing;

/// <summary>Pictures of screens, for people to look at, and the checks that a machine can make.</summary>
internal static class Screens
{
    private static readonly string Folder = Path.Combine(TestContent.Repository, "artifacts", "screens");

    /// <summary>Saves the screen and fails when a visible text is cut or has no letters for what it says, or a button answers only in part.</summary>
    public static void Check(TestStage stage, string name)
    {
        stage.Frames(2);
        Directory.CreateDirectory(Folder);
        stage.SavePicture(Path.Combine(Folder, $"{name}.png"), 540);
        var cut = World.FindComponents<Label>().Where(label => label.Rect.Height > 0 && label.IsCut).Select(label => $"\"{label.Text}\" in {label.Owner.Path}");
        Assert.Empty(cut);
        var dead = string.Join('\n', stage.DeadSpots);
        Assert.True(dead == "", dead);
    }
}
