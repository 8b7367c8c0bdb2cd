namespace Velmora.MakeSounds.Music;

/// <summary>A chord as it is played: its bass, and four voices above it.</summary>
public sealed record Chord(string Name, int Bass, int[] Voices)
{
    public override string ToString() => $"{Name}: {string.Join(' ', Voices.Prepend(Bass).Select(Pitch.Name))}";
}

/// <summary>Turns names of chords into voices that move as little as they can.</summary>
public static class VoiceLeading
{
    private const int LowestBass = 38, LowestVoice = 53, HighestVoice = 74;

    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["5"] = [0, 7], ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["7sus4"] = [0, 5, 7, 10], ["add9"] = [0, 2, 4, 7], ["madd9"] = [0, 2, 3, 7], ["m9"] = [2, 3, 7, 10], ["maj9"] = [2, 4, 7, 11],
    };

    /// <param name="names">Chords such as "Bm7" or "D/F#", separated by bar lines.</param>
    public static Chord[] Of(string names)
    {
        var chords = new List<Chord>();
        int[]? last = null;
        foreach (var name in names.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = name.Split('/');
            var root = Pitch.Class(parts[0], out var kind);
            var bass = parts.Length > 1 ? Pitch.Class(parts[1], out _) : root;
            if (!Kinds.TryGetValue(kind, out var steps)) throw new FormatException($"\"{name}\" is no chord.");
            last = Nearest([.. steps.Select(step => (root + step) % 12)], last ?? [55, 60, 64, 69]);
            chords.Add(new Chord(name, LowestBass + ((bass - LowestBass) % 12 + 12) % 12, last));
        }

        return [.. chords];
    }

    private static int[] Nearest(int[] tones, int[] last)
    {
        int[]? best = null;
        var least = double.MaxValue;
        var pitches = Enumerable.Range(LowestVoice, HighestVoice - LowestVoice + 1).Where(pitch => tones.Contains(pitch % 12)).ToArray();
        foreach (var a in pitches)
        foreach (var b in pitches.Where(b => b > a && b <= a + 9))
        foreach (var c in pitches.Where(c => c > b && c <= b + 9))
        foreach (var d in pitches.Where(d => d > c && d <= c + 9))
        {
            int[] voices = [a, b, c, d];
            if (voices.Select(voice => voice % 12).Distinct().Count() < tones.Length) continue;
            // A pull to the middle keeps the voices from wandering off, and lets the loop's end meet its beginning.
            var way = voices.Zip(last, (to, from) => Math.Abs(to - from)).Sum() + 0.3 * Math.Abs(voices.Average() - 62);
            // Neighbouring half steps rub.
            way += 3 * voices.Zip(voices[1..], (low, high) => high - low == 1 ? 1 : 0).Sum();
            if (way >= least) continue;
            (least, best) = (way, voices);
        }

        return best ?? throw new InvalidOperationException("These tones have no place for four voices.");
    }
}
