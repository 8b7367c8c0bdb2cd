using System.Globalization;
using System.Text;
using Velmora.Engine.Storage;

namespace Velmora.Engine.Texts;

/// <summary>
/// The fonts that ship with the game, by family name; the system's help out where a player writes in other letters. Files in the folder
/// "fonts" of the content are named "Family-Regular", "Family-Bold", "Family-Italic" and "Family-BoldItalic".
/// </summary>
public static class Fonts
{
    private static readonly Dictionary<(string, bool, bool), FontFace> Chosen = [];
    private static readonly HashSet<string> Missing = [];
    private static readonly HashSet<int> Unknown = [];
    private static List<FontFace>? _faces;

    /// <summary>The family of texts that name none, and of characters that no other family has.</summary>
    public static string Default
    {
        get;
        set
        {
            field = value;
            Chosen.Clear();
            Version++;
        }
    } = "";

    /// <summary>Grows when texts may look different from now on.</summary>
    internal static int Version { get; private set; }

    private static List<FontFace> Faces => _faces ??= OpenAll();

    /// <summary>Whether a family has every character of a text itself, without help from another.</summary>
    public static bool HasAll(string family, string text)
    {
        var face = Faces.Find(face => face.Family == family);
        return face is not null && text.EnumerateRunes().All(rune => Rune.IsControl(rune) || face.Has(rune.Value));
    }

    /// <summary>A text without the characters that nobody here can draw.</summary>
    public static string Drawable(string text) => string.Concat(text.EnumerateRunes().Where(rune => IsMark(rune) || FindFor(rune.Value, bold: false, italic: false) is not null));

    /// <summary>Accents and joining signs go with what they belong to.</summary>
    internal static bool IsMark(Rune rune) =>
        Rune.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark;

    /// <summary>The face of a family that comes closest to a look; another family's when it is missing.</summary>
    internal static FontFace? Find(string family, bool bold, bool italic)
    {
        if (family.Length == 0) family = Default;
        if (Chosen.TryGetValue((family, bold, italic), out var face)) return face;
        face = Closest(Faces.Where(face => face.Family == family), bold, italic);
        if (face is null && family.Length > 0 && Missing.Add(family)) Log.Warning($"[Fonts] There is no font \"{family}\"; another takes its place.");
        face ??= Closest(Faces.Where(face => face.Family == Default), bold, italic) ?? Closest(Faces, bold, italic);
        if (face is not null) Chosen[(family, bold, italic)] = face;
        return face;
    }

    /// <summary>A face that has a character which the wanted one lacks.</summary>
    internal static FontFace? FindFor(int character, bool bold, bool italic)
    {
        var able = Faces.Where(face => face.Has(character)).ToList();
        if (able.Count == 0 && !Unknown.Contains(character))
        {
            if (FontFace.Lent(character) is { } lent) able.Add(lent);
            else Unknown.Add(character);
            Faces.AddRange(able);
        }

        return Closest(able.Where(face => face.Family == Default), bold, italic) ?? Closest(able, bold, italic);
    }

    private static FontFace? Closest(IEnumerable<FontFace> faces, bool bold, bool italic) =>
        faces.MaxBy(face => (face.Bold == bold ? 2 : 0) + (face.Italic == italic ? 1 : 0));

    private static List<FontFace> OpenAll()
    {
        var folder = Path.Combine(Folders.Content, "fonts");
        var faces = new List<FontFace>();
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder).Where(file => Path.GetExtension(file) is ".ttf" or ".otf") : [];
        foreach (var file in files.Order(StringComparer.Ordinal))
        {
            try
            {
                var (family, style) = Path.GetFileNameWithoutExtension(file).Split('-') is [var first, var second] ? (first, second) : (Path.GetFileNameWithoutExtension(file), "");
                faces.Add(FontFace.Open(file, family, style.Contains("Bold"), style.Contains("Italic")));
            }
            catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
            {
                Log.Error($"[Fonts] {file} can't be used: {exception.Message}");
            }
        }

        if (faces.Count == 0) Log.Error($"[Fonts] There are no fonts in {folder}; no text can be shown.");
        return faces;
    }
}
