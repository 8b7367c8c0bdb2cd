using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Engine.Storage;

/// <summary>
/// Preferences on the disk: an index with all small values, and a file for each large one. Files of large values are named by
/// a hash of their contents and never change, so that replacing the index, in one step, replaces everything.
/// </summary>
internal sealed class PreferenceStore(string folder)
{
    private const int LargestInIndex = 8 * 1024;
    private const string Damaged = ".damaged";

    private static readonly JsonSerializerOptions Options = new() { NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals };

    // Large texts that are on the disk already, so that they are neither hashed nor written again.
    private Dictionary<string, string> _fileOfText = [];

    public string Folder { get; } = folder;

    private string IndexFile => Path.Combine(Folder, "index.json");

    public static string FolderIn(string data) => Path.Combine(data, "preferences");

    /// <summary>
    /// Reads what is there. Damaged files are put aside with a log line. Files that can't be read for now stay as they are: an
    /// <see cref="IOException"/> says so.
    /// </summary>
    public PreferenceValues Load()
    {
        if (ReadIndex() is not { } index) return new PreferenceValues();

        var values = index.Values;
        foreach (var (key, name) in index.LargeTexts)
        {
            if (ReadLarge(name) is not { } text) continue;
            values.Texts[key] = text;
            _fileOfText[text] = name;
        }

        Guard.Run(() => RemoveLeftovers(index.LargeTexts.Values));
        return values;
    }

    /// <summary>Brings these values to the disk, or leaves the old ones there and throws an <see cref="IOException"/>.</summary>
    public void Save(PreferenceValues values)
    {
        var files = new Dictionary<string, string>();
        var index = new Index(new PreferenceValues { Integers = values.Integers, Floats = values.Floats }, []);
        foreach (var (key, text) in values.Texts)
        {
            if (text.Length <= LargestInIndex) index.Values.Texts[key] = text;
            else index.LargeTexts[key] = files[text] = _fileOfText.GetValueOrDefault(text) ?? WriteLarge(text);
        }

        SafeFile.Write(IndexFile, JsonSerializer.SerializeToUtf8Bytes(index, Options));

        var unused = _fileOfText.Values.Except(files.Values).ToArray();
        _fileOfText = files;
        foreach (var name in unused) SafeFile.Remove(Path.Combine(Folder, name));
    }

    private string WriteLarge(string text)
    {
        var data = Encoding.UTF8.GetBytes(text);
        var name = NameOf(data);
        SafeFile.Write(Path.Combine(Folder, name), data);
        return name;
    }

    private Index? ReadIndex()
    {
        if (SafeFile.Read(IndexFile) is not { } data) return null;
        try
        {
            var index = JsonSerializer.Deserialize<Index>(data, Options);
            return IsWhole(index) ? index : throw new JsonException("There is a null in the index.");
        }
        catch (JsonException exception)
        {
            // The whole folder goes aside: without the index, nothing says which file is which value.
            var aside = $"{Folder}{Damaged}-{Guid.NewGuid():N}";
            Log.Error($"[Preferences] The stored values can't be read and are kept in \"{aside}\": {exception.Message}");
            Guard.Run(() => Directory.Move(Folder, aside));
            return null;
        }
    }

    private string? ReadLarge(string name)
    {
        var file = Path.Combine(Folder, Path.GetFileName(name));
        if (SafeFile.Read(file) is not { } data)
        {
            Log.Error($"[Preferences] A stored value is missing: \"{file}\".");
            return null;
        }

        if (NameOf(data) == name) return Encoding.UTF8.GetString(data);
        Log.Error($"[Preferences] A stored value is damaged and is kept in \"{file}{Damaged}\".");
        Guard.Run(() => File.Move(file, file + Damaged, overwrite: true));
        return null;
    }

    private static bool IsWhole([NotNullWhen(true)] Index? index) =>
        index is { LargeTexts: { } names, Values: { Texts: { } texts, Integers: not null, Floats: not null } }
        && !names.ContainsValue(null!) && !texts.ContainsValue(null!);

    /// <summary>Removes files that a flush wrote before the program was killed.</summary>
    private void RemoveLeftovers(IEnumerable<string> used)
    {
        var known = used.Append(Path.GetFileName(IndexFile)).ToHashSet();
        foreach (var file in Directory.GetFiles(Folder))
            if (!known.Contains(Path.GetFileName(file)) && !file.EndsWith(Damaged, StringComparison.Ordinal)) SafeFile.Remove(file);
    }

    private static string NameOf(byte[] data) => Convert.ToHexStringLower(SHA256.HashData(data));

    private sealed record Index(PreferenceValues Values, Dictionary<string, string> LargeTexts);
}
