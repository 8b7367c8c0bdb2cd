using System.Text.RegularExpressions;
using SkiaSharp;

namespace Velmora.Backend.Bundles;

/// <summary>The folder with a person's layers, and the skin tones that are made from them.</summary>
internal sealed partial class CharacterLayers
{
    private readonly string _folder;

    private CharacterLayers(string folder, IReadOnlyList<string> files) => (_folder, Files) = (folder, files);

    public IReadOnlyList<string> Files { get; }

    public static CharacterLayers? Find(string folder)
    {
        string[] files = Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal)] : [];
        return files.Any(PictureSource.IsPicture) ? new CharacterLayers(folder, files) : null;
    }

    public bool Has(string layer) => PictureSource.Find(_folder, layer) is not null;

    /// <summary>All layers in all tones, named as the game looks for them: "MainFemale_Warm_Base".</summary>
    public IReadOnlyList<(string Name, SKBitmap Layer)> Draw(string name, float scale)
    {
        var tones = ReadTones();
        return [.. Files.Where(PictureSource.IsPicture).AsParallel().AsOrdered().SelectMany(file =>
        {
            var layer = Path.GetFileNameWithoutExtension(file);
            var source = new PictureSource(file);
            var drawn = new List<(string, SKBitmap)> { ($"{name}_{layer}", source.Draw(scale)) };
            if (HasSkin(layer)) drawn.AddRange(tones.Select(tone => ($"{name}_{tone.Name}_{layer}", source.Draw(scale, tone.Colours))));
            return drawn;
        })];
    }

    private static bool HasSkin(string layer) =>
        layer == "Base" || layer.StartsWith("Emotions_", StringComparison.Ordinal) || layer.StartsWith("Hair", StringComparison.Ordinal);

    private List<(string Name, IReadOnlyDictionary<string, string> Colours)> ReadTones()
    {
        var file = Path.Combine(_folder, "recolour.txt");
        if (!File.Exists(file)) return [];
        return [.. File.ReadLines(file).Select(line => line.Split(':', 2)).Where(parts => parts.Length == 2 && !parts[0].StartsWith('#')).Select(parts =>
            (parts[0].Trim(), (IReadOnlyDictionary<string, string>)Replacement().Matches(parts[1]).ToDictionary(
                match => match.Groups[1].Value.ToLowerInvariant(),
                match => match.Groups[2].Value)))];
    }

    [GeneratedRegex("(#[0-9a-fA-F]{6})=(#[0-9a-fA-F]{6})")]
    private static partial Regex Replacement();
}
