namespace Velmora.MakeSounds.Music;

/// <summary>Notes as numbers of half tones: C4 is 60.</summary>
public static class Pitch
{
    private const string Naturals = "C D EF G A B";

    /// <summary>"F#" is 6, with the rest of the text after the name.</summary>
    public static int Class(string text, out string rest)
    {
        var tone = Naturals.IndexOf(text[0]);
        if (tone < 0) throw new FormatException($"\"{text}\" is no note.");
        var sign = text.Length > 1 && text[1] is '#' or 'b' ? text[1] : ' ';
        rest = text[(sign == ' ' ? 1 : 2)..];
        return (tone + (sign == '#' ? 1 : sign == 'b' ? 11 : 0)) % 12;
    }

    /// <summary>"F#4" is 66.</summary>
    public static int Parse(string text)
    {
        var tone = Class(text, out var octave);
        // Cb4 lies below C4, B#4 above B4.
        if (text.StartsWith("Cb")) tone -= 12;
        return tone + 12 * (int.Parse(octave) + 1);
    }

    public static string Name(int pitch) => $"{"C C#D D#E F F#G G#A A#B ".Substring(pitch % 12 * 2, 2).Trim()}{pitch / 12 - 1}";

    public static double Frequency(int pitch) => 440 * Math.Pow(2, (pitch - 69) / 12.0);
}
