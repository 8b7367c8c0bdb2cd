namespace Velmora.Engine.Web;

/// <summary>What pages keep on this machine, such as how far somebody has come in a game: a folder of the game's own.</summary>
internal sealed record BrowserProfile(string Folder)
{
    /// <summary>Where the browser has been. The addresses hold logins.</summary>
    private static readonly string[] Traces = ["History*", "Sessions*", "Top Sites*", "Visited Links*", "segmentation_platform"];

    private string Mark => Path.Combine(Folder, "forget");

    /// <summary>What is there now belongs to nobody any more. No later browser finds it, even if the game is killed now.</summary>
    public void Forget()
    {
        if (!Directory.Exists(Folder)) return;
        File.WriteAllText(Mark, "");
        BrowserProcess.WhenAllHaveEnded(Clean);
    }

    /// <summary>Before a browser begins and after it has ended.</summary>
    public void Clean()
    {
        if (File.Exists(Mark)) Directory.Delete(Folder, recursive: true);
        string[] places = [Folder, Path.Combine(Folder, "Default")];
        foreach (var trace in places.Where(Directory.Exists).SelectMany(place => Traces.SelectMany(pattern => Directory.GetFileSystemEntries(place, pattern))))
        {
            if (Directory.Exists(trace)) Directory.Delete(trace, recursive: true);
            else File.Delete(trace);
        }
    }
}
