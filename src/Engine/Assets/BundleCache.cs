namespace Velmora.Engine.Assets;

/// <summary>Bundle files that were fetched, by name and version. Files are named by a hash, so any name is safe.</summary>
public static class BundleCache
{
    /// <summary>The file of a bundle, whether it is there or not.</summary>
    public static string FileOf(string name, int version) => throw new NotImplementedException();

    public static bool Has(string name, int version) => throw new NotImplementedException();

    /// <summary>Keeps a fetched file; all of it or nothing is there afterwards.</summary>
    public static Task Store(string name, int version, byte[] data) => throw new NotImplementedException();

    /// <summary>Removes all versions of a bundle.</summary>
    public static void Clear(string name) => throw new NotImplementedException();

    public static void ClearAll() => throw new NotImplementedException();
}
