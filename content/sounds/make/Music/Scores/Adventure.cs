/*
 * Describes a looping piece of 48 bars as data: six phrases of eight bars, given once as chords
 * and once as what the players do. Write only builds the Piece; the text is first read in
 * Piece.Play, so a bar of the wrong length throws a FormatException there and not here. A part
 * needs six phrases, with "" holding the place where it is silent. Piano and flute pass the melody
 * between them, while harp, strings and bass draw their tones from the harmony.
 */
namespace Velmora.MakeSounds.Music.Scores;

/// <summary>
/// A road by the sea, in six eighths. It brings the theme that all moods share: up a fourth, two steps on, and one back
/// (A D E F# E).
/// </summary>
public static class Adventure
{
    /// <summary>
    /// The 288 beats last about 92.9 seconds. A bar must add up to six beats, and a word without a
    /// length counts as one: "A4:2 D5 E5:3" is 2 + 1 + 3. Digits and * follow the chord of their
    /// bar, letters don't, so a changed chord moves harp, strings and bass, but the melodies of
    /// piano, flute and glass must be adapted by hand. With Pedal, a harp note at beat 2 rings for
    /// the four beats left, about 1.3 seconds, though it still counts as one in the sum.
    /// </summary>
    public static Piece Write() => new(Beats: 6, Tempo: 186, Room: 2.4,
        [
            "D     | Bm7  | G    | Asus4 | D/F# | G      | Em7 | A7",
            "D     | Bm7  | G    | D/F#  | Em7  | A7     | D   | D",
            "Bm    | F#m  | G    | D     | Bm   | F#m/A  | G   | Asus4",
            "Dadd9 | C/D  | G/B  | Dadd9 | Bm7  | Em7    | G   | A7sus4",
            "D     | Bm7  | G    | Asus4 | D/F# | G      | Em7 | A7",
            "D     | Bm7  | G    | D/F#  | Em7  | A7     | D   | Dsus2",
        ],
        [
            new("Piano", Instruments.Piano,
                "A4:2 D5 E5:3 | F#5:5 E5 | D5:3 B4:3 | A4:6 | A4:2 D5 E5:3 | F#5:2 G5 B5:3 | G5:3 F#5:2 E5 | E5:6",
                "A4:2 D5 E5:3 | F#5:5 E5 | D5:3 G5:3 | F#5:6 | E5:2 F#5 G5:3 | E5:5 C#5 | D5:6 | -:6",
                "-:6 | -:3 A4+C#5:3? | -:6 | -:3 A4+D5:3? | -:6 | -:3 C#5+F#5:3? | -:6 | -:3 A4+E5:3?",
                "-:6 | -:6 | -:6 | A4:2 D5 E5:3 | -:6 | -:6 | -:6 | A4:2 D5 E5:3",
                "F#4:3 A4:3 | D5:3 A4:3 | B4:3 G4:3 | E4:6 | F#4:3 A4:3 | D5:3 D5:3 | B4:3 A4:2 G4 | G4:6",
                "A4:2 D5 E5:3 | F#5:5 E5 | D5:3 G5:3 | F#5:6 | E5:2 F#5 G5:3 | E5:5 C#5 | D5:6 | -:6")
                { Level = -24, Strength = 0.55, Far = 0.35, Pan = 0.05 },

            new("Flute", Instruments.Flute,
                "", "",
                "B4:2 D5 F#5:3 | E5:2 C#5 A4:3 | B4:2 D5 G5:3 | F#5:5 -:1 | B4:2 D5 F#5:3 | A5:5 F#5 | G5:3 D5:3 | E5:5 -:1",
                "",
                "A4:2 D5 E5:3 | F#5:5 E5 | D5:3 B4:3 | A4:5 -:1 | A4:2 D5 E5:3 | F#5:2 G5 B5:3 | G5:3 F#5:2 E5 | E5:5 -:1",
                "-:6 | -:3 D5:3 | B4:6 | A4:5 -:1 | -:6 | -:6 | -:6 | -:6")
                { Level = -28, Strength = 0.5, Far = 0.8, Width = 0.1, Pan = -0.15 },

            new("Harp", Instruments.Harp,
                "0' 1 3 4 3 1",
                "0' 1 3 4 3 1",
                "0' 2 3 4 3 2 | 0' 1 3 4 2 3",
                "0':2 3? 4:3?",
                "0' 1 3 4 3 1 | 0' 2 4 1' 4 2",
                "0' 1 3 4 3 1 | 0' 2 4 1' 4 2 | 0' 1 3 4 3 1 | 0' 2 4 1' 4 2 | 0' 1 3 4 3 1 | 0' 2 3 4 3 2 | 0' 1 3 4:3? | -:6")
                { Level = -27, Strength = 0.5, Pedal = true, Pan = -0.1, Width = 0.35 },

            new("Strings", Instruments.Strings, "", "*:6", "*:6", "*:6", "*:6", "*:6")
                { Level = -32, Width = 0.7, Far = 0.6 },

            new("Bass", Instruments.Bass, "", "0:6", "0:5 0:1?", "0:6", "0:5 0:1?", "0:6 | 0:6 | 0:6 | 0:6 | 0:6 | 0:6 | 0:6 | -:6")
                { Level = -29, Width = 0, Far = 0.1 },

            new("Glass", Instruments.Glass,
                "", "",
                "-:6 | -:6 | -:6 | -:3 A5:3? | -:6 | -:6 | -:6 | -:3 E5:3?",
                "A5:6 | G5:3 E5:3 | D5:6 | -:6 | A5:6 | G5:3 B5:3 | D6:6 | -:6",
                "",
                "-:6 | -:6 | -:6 | -:3 A5:3 | -:6 | -:6 | -:6 | A5:2? D6? E6:3?")
                { Level = -31, Strength = 0.5, Far = 0.9, Pan = 0.25 },

            new("Drum", Instruments.Drum, "", "", "D2:5 A1:1? | D2:3 A1:3?", "", "D2:5 A1:1? | D2:3 A1:3?", "D2:6 | D2:6 | D2:6 | D2:6 | D2:6 | D2:6 | -:6 | -:6")
                { Level = -33, Strength = 0.35, Width = 0, Far = 0.5 },

            new("Shaker", Instruments.Shaker, "", "", "C5:2? C5 C5:2? C5?", "", "C5:2? C5 C5:2? C5?", "")
                { Level = -42, Strength = 0.5, Width = 0.1, Pan = 0.35 },
        ]);
}
