namespace Velmora.Backend.Books;

/// <summary>Where the sources of a book lie, and the common ones that every book may use.</summary>
internal sealed record BookFolder(string Path)
{
    private string Pictures => System.IO.Path.Combine(Path, "pictures");

    /// <summary>All books lie there.</summary>
    public string Shelf => System.IO.Path.GetDirectoryName(System.IO.Path.GetFullPath(Path))!;

    /// <summary>What a book needn't bring: the reading screen's plates and buttons, music, sounds.</summary>
    public string Common => System.IO.Path.Combine(Shelf, "_common");

    /// <summary>Covers, logos and banner lie here; the other pictures in folders below.</summary>
    public string Picture(params string[] names) => System.IO.Path.Combine([Pictures, .. names]);

    public string CommonPicture(params string[] names) => System.IO.Path.Combine([Common, "pictures", .. names]);

    /// <summary>A sound of the book, else the common one of that name; null when there is neither.</summary>
    public string? FindSound(string kind, string name) => ((string[])[Path, Common])
        .Select(folder => System.IO.Path.Combine(folder, "sounds", kind, name + ".ogg"))
        .FirstOrDefault(File.Exists);
}
