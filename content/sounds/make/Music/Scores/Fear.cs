/*
 * Describes a looping piece of four phrases of four bars, about 71.1 seconds when Piece.Play
 * renders it. The harmony is little more than a ground: only the part "Ground" reads it, through
 * its bass tone, and the creeping chords are spelled out as notes in "Strings". Glass, piano and
 * high strings are mostly rests, with single events placed by bar.
 */
namespace Velmora.MakeSounds.Music.Scores;

/// <summary>
/// Something is in the room. Chords whose tones creep by half steps, far glass, and the theme, which can't find its way:
/// its second step is too small.
/// </summary>
public static class Fear
{
    /// <summary>
    /// "D5" is a chord symbol in the harmony but a note in the fifth octave inside a part. In "A4
    /// D5 Eb5" the theme rises five half tones and then one, where a whole step would be two. The
    /// heart's beats 0.4 and 0.6 fill the fourth beat, as the bar must still come to 4; in the
    /// third phrase its single bar repeats, so it beats in every bar instead of every second. Far
    /// may exceed 1, which sends glass and high strings into the room more strongly.
    /// </summary>
    public static Piece Write() => new(Beats: 4, Tempo: 54, Room: 4.5,
        [
            "D5 | D5 | D5 | D5",
            "D5 | D5 | D5 | D5",
            "C5 | C5 | C5 | C5",
            "D5 | D5 | D5 | D5",
        ],
        [
            new("Strings", Instruments.Strings,
                "D3+A3+D4:4 | D3+A3+Eb4:4 | D3+Ab3+Eb4:4 | D3+Ab3+D4:4",
                "D3+G3+Db4:4 | D3+F3+Db4:4 | D3+F3+C4:4 | Db3+F3+C4:4",
                "C3+F3+B3:4 | C3+Gb3+B3:4 | C3+Gb3+Bb3:4 | C#3+G3+Bb3:4",
                "C#3+G3+C4:4 | C#3+G#3+C4:4 | D3+G#3+C#4:4 | D3+A3+C#4:4")
                { Level = -25, Strength = 0.5, Width = 0.7, Far = 0.7 },

            new("Ground", Instruments.Strings, "0:4", "0:4", "0:4", "0:4")
                { Level = -27, Strength = 0.35, Width = 0.3, Far = 0.3 },

            new("Glass", Instruments.Glass,
                "-:4 | -:4 | - A4 D5 Eb5 | -:4",
                "-:4 | -:2 Db6:2? | -:4 | - A4 D5 Eb5",
                "-:4 | - Gb5:3? | -:4 | -:4",
                "- G4 C5 Db5 | -:4 | -:3 A5? | Ab5:4?")
                { Level = -27, Strength = 0.5, Width = 0.35, Far = 1.2 },

            new("Piano", Instruments.Piano,
                "-:4 | D2:4? | -:4 | -:2 A2? D2?",
                "-:4 | -:4 | F2:4? | -:4",
                "C2:4 | -:4 | -:2 Gb2:2? | -:4",
                "-:4 | -:4 | D2:4? | -:4")
                { Level = -29, Strength = 0.5, Far = 1 },

            new("High strings", Instruments.Strings,
                "",
                "-:4 | A5+Bb5:4 | -:4 | -:4",
                "-:4 | -:4 | Gb5+G5:4 | F5+Gb5:4",
                "-:4 | -:4 | -:4 | -:4")
                { Level = -38, Strength = 0.3, Width = 0.8, Far = 1.2 },

            new("Heart", Instruments.Drum,
                "-:4 | -:3 A1:0.4 A1:0.6?",
                "-:4 | -:3 A1:0.4 A1:0.6?",
                "-:3 A1:0.4 A1:0.6?",
                "-:4 | -:3 A1:0.4 A1:0.6?")
                { Level = -31, Strength = 0.3, Width = 0, Far = 0.6 },
        ]);
}
