using System.Collections.Concurrent;
using Velmora.Engine;
using Velmora.Engine.Assets;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Bundles;

/// <summary>
/// Bundles on the disk, built when somebody first asks for them. A new version takes the place of older ones, and one that the disk
/// has damaged is built anew.
/// </summary>
internal sealed class KeptBundles(string folder)
{
    private readonly ConcurrentDictionary<string, Lock> _building = new();
    private readonly ConcurrentDictionary<string, bool> _whole = new();

    /// <summary>A bundle, if it is there and whole.</summary>
    /// <param name="name">Below the folder, as in "harbor/bin_1f"; the version stands behind the "_".</param>
    public BuiltBundle? Find(string name) => FileOf(name) is var file && File.Exists(file) && IsWhole(file) ? new BuiltBundle(file) : null;

    /// <inheritdoc cref="Find"/>
    public BuiltBundle Get(string name, Func<BundleWriter> build)
    {
        var file = FileOf(name);
        lock (_building.GetOrAdd(file, _ => new Lock()))
        {
            if (Find(name) is { } kept) return kept;
            var bundle = build().Write();
            try
            {
                SafeFile.Write(file, bundle);
            }
            catch (IOException refusal)
            {
                Log.Warning($"[KeptBundles] {name} is handed out from memory: {refusal.Message}");
                return new BuiltBundle(file, bundle);
            }

            _whole[file] = true;
            RemoveOlder(file);
            return new BuiltBundle(file);
        }
    }

    public bool Has(string name) => File.Exists(FileOf(name));

    private string FileOf(string name) => Path.Combine(folder, name + ".bundle");

    private bool IsWhole(string file)
    {
        if (_whole.ContainsKey(file)) return true;
        using var bundle = Bundle.Open(file);
        return bundle is not null && bundle.Paths.All(asset => bundle.LoadBytes(asset) is not null) && _whole.TryAdd(file, true);
    }

    private static void RemoveOlder(string file)
    {
        var versions = Path.GetFileName(file).Split('_')[0] + "_*.bundle";
        foreach (var older in Directory.EnumerateFiles(Path.GetDirectoryName(file)!, versions).Where(other => other != file))
        {
            try
            {
                File.Delete(older);
            }
            catch (IOException)
            {
                // Somebody still reads it; the next build removes it.
            }
        }
    }
}
