/*
 * Describes a looping piece of three phrases of eight slow bars, about 91.4 seconds when
 * Piece.Play renders it. The piano opens with the theme, hands the tune to the cello in the second
 * phrase and answers it in the gaps, and in the third both play. Left hand, strings and bass are
 * written as tones of the chord.
 */
namespace Velmora.MakeSounds.Music.Scores;

/// <summary>A decision that can't be taken back. The theme in minor, after a breath.</summary>
public static class Drama
{
    /// <summary>
    /// The piano's two hands are separate parts because Pedal, Level and Pan hold for a whole part:
    /// only the left hand rings to the end of the bar, so a note at beat 2.5 sounds for 1.5 beats,
    /// about 1.4 seconds. The drum's first phrase has four written bars for eight, so its B1 falls
    /// in bars 4 and 8. Where F#7sus4 resolves to F#7, the melody steps from B to A# in letters; a
    /// change to those chords must be made in the tune too.
    /// </summary>
    public static Piece Write() => new(Beats: 4, Tempo: 63, Room: 3.2,
        [
            "Bm    | Bm/A | Gmaj7 | Em6  | Bm/D  | Em7 | F#7sus4 | F#7",
            "G     | D/F# | Em7   | Bm   | G     | A   | Bm      | Bm/A",
            "Gmaj7 | D/F# | Em7   | Bm/D | Cmaj7 | G/B | F#7sus4 | F#7",
        ],
        [
            new("Piano", Instruments.Piano,
                "- F#4 B4 C#5 | D5:3 C#5 | B4:4 | C#5:2 B4:2 | - F#4 B4 C#5 | D5:2 E5:2 | C#5:2 B4:2 | A#4:4",
                "-:4 | -:2 F#5? D5? | -:4 | -:2 F#5? C#5? | -:4 | -:2 E5? A5? | -:4 | -:4",
                "- D5 E5 F#5 | A5:3 F#5 | G5:2 E5 D5 | F#5:4 | - E5 G5 B5 | B5:2 G5:2 | C#5:2 B4:2 | A#4:4")
                { Level = -24, Strength = 0.55, Far = 0.5, Pan = 0.08 },

            new("Left hand", Instruments.Piano,
                "0:1 1+2:1? 3:1? 1+2:1?",
                "0:0.5 1:0.5? 2:0.5? 3:0.5? 4:0.5 3:0.5? 2:0.5? 1:0.5?",
                "0:0.5 1:0.5? 2:0.5? 3:0.5? 4:0.5 3:0.5? 2:0.5? 1:0.5? | 0:0.5 1:0.5? 3:0.5? 4:0.5? 3:0.5 2:0.5? 1:0.5? 2:0.5?")
                { Level = -29, Strength = 0.4, Pedal = true, Pan = -0.1 },

            new("Cello", Instruments.Cello,
                "",
                "D4:3 B3 | A3:2 D4:2 | E4:3 D4 | B3:4 | B3 D4 G4:2 | E4:3 C#4 | D4:2 C#4:2 | B3:4",
                "B3:4 | A3:4 | G3:2 B3:2 | D4:4 | E4:4 | D4:4 | C#4:2 B3:2 | A#3:4")
                { Level = -26, Strength = 0.55, Width = 0.08, Far = 0.7, Pan = -0.2 },

            new("Strings", Instruments.Strings, "*:4", "*:4", "*:4")
                { Level = -31, Width = 0.7, Far = 0.7 },

            new("Bass", Instruments.Bass, "0:4", "0:4", "0:4")
                { Level = -31, Width = 0, Far = 0.1 },

            new("Drum", Instruments.Drum, "-:4 | -:4 | -:4 | -:3 B1:1?", "-:4 | -:4 | -:4 | -:3 B1:1?", "B1:4 | -:3 B1:1?")
                { Level = -34, Strength = 0.3, Width = 0, Far = 0.9 },
        ]);
}
