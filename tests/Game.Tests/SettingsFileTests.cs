/*
 * Checks how SettingsFile.Load reads a folder: mistakes are reported with file and line, and
 * secrets may come from a second file. Each test writes its files into a temporary folder,
 * starting from the shipped settings, so the texts stay close to real ones.
 */
namespace Velmora.Game.Tests;

public sealed class SettingsFileTests : IDisposable
{
    private readonly string _folder = TemporaryFolders.Create();
    private readonly string _shipped = File.ReadAllText(Path.Combine(Folders.Content, "settings.txt"));

    /// <summary>
    /// Load fills static members of Settings, which would otherwise carry over into later tests.
    /// </summary>
    public void Dispose() => CleanStatics.Of(typeof(Settings).Assembly);

    [Theory]
    [InlineData("GameApiHost = ", "GameApiHots = ", "line 1: there is no setting \"GameApiHots\".")]
    [InlineData("GameApiHost = ", "GameApiHost: ", "line 1: \"GameApiHost: game.velmora.invalid\" has no value")]
    [InlineData("GameApiHost = ", "TimeHost = here\nTimeHost = ", "line 2: \"TimeHost\" stands here twice.")]
    public void A_mistake_is_named(string text, string instead, string message)
    {
        // The line goes to the top, so that its number stays what it is when settings are added.
        var line = _shipped.Split('\n').Single(line => line.StartsWith(text));
        File.WriteAllText(Path.Combine(_folder, "settings.txt"), line.Replace(text, instead) + "\n" + _shipped.Replace(line, ""));

        var exception = Assert.Throws<FormatException>(() => SettingsFile.Load(_folder));

        Assert.StartsWith("settings.txt", exception.Message);
        Assert.Contains(message, exception.Message);
    }

    [Fact]
    public void Secrets_come_from_a_file_of_their_own()
    {
        File.WriteAllText(Path.Combine(_folder, "settings.txt"), _shipped);
        File.WriteAllText(Path.Combine(_folder, "settings.own.txt"), "GameApiSecret = a = b # c");

        SettingsFile.Load(_folder);

        // Only the first equals sign separates name and value; later ones and the "#" belong to
        // the secret.
        Assert.Equal("a = b # c", Settings.GameApiSecret);
        Assert.Contains("game.velmora.invalid", Settings.Hosts);
    }
}
