/*
 * Describes a looping waltz of four phrases of eight bars, 96 beats or 90 seconds when Piece.Play
 * renders it. The piano states the theme in the first, second and fourth phrases; in the third the
 * cello leads and the piano only answers. The left hand, and the strings from the second phrase
 * on, follow the harmony, so the accompaniment changes with a chord while the written melodies
 * stay.
 */
namespace Velmora.MakeSounds.Music.Scores;

/// <summary>Two people and a piano. The theme as a slow waltz, that lingers on the step back.</summary>
public static class Romantic
{
    /// <summary>
    /// The fourth phrase repeats the second in harmony and piano melody except for its last bar:
    /// C7sus4 with G5 in place of Fadd9 with F5, which leaves the end open towards the Fmaj7 of the
    /// first bar. In the left hand's eighths the note at beat 1.5 has no "?", so it gets 0.75
    /// against 0.86 * 0.6, about 0.52, on beat 1, and the bar leans in two halves under a melody in
    /// three. Its last phrase has two written bars, which alternate.
    /// </summary>
    public static Piece Write() => new(Beats: 3, Tempo: 64, Room: 2.8,
        [
            "Fmaj7 | C/E | Dm7    | Bbmaj7 | F/A    | Bbmaj7 | Gm7    | C7",
            "Fmaj7 | C/E | Dm7    | Am7    | Bbmaj7 | Bbm6   | F/C    | Fadd9",
            "Dm9   | Am7 | Bbmaj7 | F      | Gm7    | Dm/F   | Ebmaj7 | C7sus4",
            "Fmaj7 | C/E | Dm7    | Am7    | Bbmaj7 | Bbm6   | F/C    | C7sus4",
        ],
        [
            new("Piano", Instruments.Piano,
                "C5 F5 G5 | A5 G5:2 | F5:2 C5 | D5:3 | C5 F5 G5 | A5:2 F5 | G5:1.5 F5:0.5 D5 | F5 E5:2",
                "C5 F5 G5 | A5 G5:2 | F5 A5 C6 | C6:2 A5 | D5 F5 A5 | G5:2 F5 | A5 G5 F5 | F5:3",
                "-:3 | -:1 C5:2? | -:3 | -:1 A4 C5? | -:3 | -:1 D5:2? | -:3 | -:1 G5? F5?",
                "C5 F5 G5 | A5 G5:2 | F5 A5 C6 | C6:2 A5 | D5 F5 A5 | G5:2 F5 | A5 G5 F5 | G5:3")
                { Level = -23, Strength = 0.55, Pan = 0.08 },

            new("Left hand", Instruments.Piano,
                "0:1 2:1? 3:1?",
                "0:0.5 1:0.5? 2:0.5? 3:0.5 2:0.5? 1:0.5?",
                "0:0.5 1:0.5? 2:0.5? 4:0.5 3:0.5? 2:0.5?",
                "0:0.5 1:0.5? 2:0.5? 3:0.5 2:0.5? 1:0.5? | 0:0.5 1:0.5? 3:0.5? 4:0.5 3:0.5? 1:0.5?")
                { Level = -28, Strength = 0.4, Pedal = true, Pan = -0.1 },

            new("Cello", Instruments.Cello,
                "", "",
                "A3 D4 E4 | F4 E4:2 | D4:2 F4 | C4:3 | Bb3 D4 F4 | A4:2 F4 | G4:2 Bb4 | Bb4 G4:2",
                "A3:3 | G3:3 | A3:3 | C4:3 | D4:2 C4 | Db4:3 | C4:3 | Bb3:3")
                { Level = -27, Strength = 0.5, Width = 0.08, Far = 0.6, Pan = -0.25 },

            new("Strings", Instruments.Strings, "", "*:3", "*:3", "*:3")
                { Level = -32, Width = 0.7, Far = 0.6 },

            new("Glass", Instruments.Glass,
                "",
                "-:3 | -:3 | -:3 | -:3 | -:3 | -:3 | -:3 | -:1 C6? G6?",
                "",
                "-:3 | -:1 G5 C6? | -:3 | -:1 E6:2? | -:3 | -:1 Db6:2? | -:3 | -:3")
                { Level = -33, Strength = 0.4, Far = 0.9, Pan = 0.3 },
        ]);
}
