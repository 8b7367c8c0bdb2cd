/*
 * Turns the picture files of one folder into named layers, and multiplies those that show skin by
 * the tones in recolour.txt. Find lists the files once, but All reads the tones anew at each
 * enumeration, and Has goes through All for each question. No recoloured picture is stored here: a
 * tone's layer shares its source with the plain one and only carries the colours to replace.
 */
using System.Text.RegularExpressions;

namespace Velmora.Backend.Bundles;

/// <summary>The folder with a person's layers, and the skin tones that are made from them.</summary>
internal sealed partial class CharacterLayers
{
    /// <summary>
    /// Its last part begins the name of each layer: Base.svg in "characters/MainFemale" becomes
    /// "MainFemale_Base".
    /// </summary>
    private readonly string _folder;
    private readonly IReadOnlyList<string> _files;

    private CharacterLayers(string folder, IReadOnlyList<string> files) => (_folder, _files) = (folder, files);

    public static CharacterLayers? Find(string folder)
    {
        string[] files = Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal)] : [];
        // The list holds other files too, so a folder with nothing but recolour.txt yields null.
        return files.Any(PictureSource.IsPicture) ? new CharacterLayers(folder, files) : null;
    }

    /// <param name="layer">As in "Base", or "Warm_Base".</param>
    public bool Has(string layer) => All().Any(known => known.Name == $"{Path.GetFileName(_folder)}_{layer}");

    /// <summary>All layers in all tones.</summary>
    public IEnumerable<CharacterLayer> All()
    {
        var person = Path.GetFileName(_folder);
        var tones = ReadTones();
        foreach (var file in _files.Where(PictureSource.IsPicture))
        {
            var layer = Path.GetFileNameWithoutExtension(file);
            var source = new PictureSource(file);
            yield return new CharacterLayer($"{person}_{layer}", source);
            if (!HasSkin(layer)) continue;
            foreach (var (tone, colours) in tones) yield return new CharacterLayer($"{person}_{tone}_{layer}", source, colours);
        }
    }

    private static bool HasSkin(string layer) =>
        layer == "Base" || layer.StartsWith("Emotions_", StringComparison.Ordinal) || layer.StartsWith("Hair", StringComparison.Ordinal);

    private List<(string Name, IReadOnlyDictionary<string, string> Colours)> ReadTones()
    {
        var file = Path.Combine(_folder, "recolour.txt");
        if (!File.Exists(file)) return [];
        // "Warm: #AABBCC=#112233" becomes the tone "Warm" with "#aabbcc" leading to "#112233". The
        // keys are in lower case because PictureSource looks colours up that way. Of repeated
        // tones or colours the first counts; without DistinctBy, a repeated colour would make
        // ToDictionary throw.
        return [.. File.ReadLines(file).Select(line => line.Split(':', 2)).Where(parts => parts.Length == 2 && !parts[0].StartsWith('#'))
            .DistinctBy(parts => parts[0].Trim())
            .Select(parts => (parts[0].Trim(), (IReadOnlyDictionary<string, string>)Replacement().Matches(parts[1])
                .DistinctBy(match => match.Groups[1].Value.ToLowerInvariant())
                .ToDictionary(match => match.Groups[1].Value.ToLowerInvariant(), match => match.Groups[2].Value)))];
    }

    [GeneratedRegex("(#[0-9a-fA-F]{6})=(#[0-9a-fA-F]{6})")]
    private static partial Regex Replacement();
}
