/*
 * Points the static Folders at a fresh temporary root and puts the former paths back on Dispose,
 * so tests that use it must not overlap.
 */
using Velmora.Engine.Storage;
using Velmora.Engine.Testing;

namespace Velmora.Engine.Tests;

/// <summary>Gives a test data and cache folders of its own.</summary>
public sealed class TempFolders : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor's body, so these are still the former paths.
    /// </summary>
    private readonly (string Data, string Cache) _before = (Folders.Data, Folders.Cache);

    public TempFolders()
    {
        Folders.Data = Path.Combine(Root, "data");
        Folders.Cache = Path.Combine(Root, "cache");
    }

    public string Root { get; } = TemporaryFolders.Create();

    public string Write(string relativePath, byte[] data)
    {
        var file = Path.Combine(Root, relativePath);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, data);
        return file;
    }

    public void Dispose() => (Folders.Data, Folders.Cache) = _before;
}
