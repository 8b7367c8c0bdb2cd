namespace Velmora.MakeSounds.Music.Scores;

/// <summary>What each book is remembered by. It takes the place of one of the common pieces.</summary>
public static class Themes
{
    /// <summary>
    /// A tune that somebody used to whistle: four notes up, one down, and again from the beginning, as if the rest were lost.
    /// Then the piano knows how it goes on.
    /// </summary>
    public static Piece Harbour() => new(Beats: 6, Tempo: 168, Room: 2.8,
        [
            "Bm  | Bm   | Gmaj7 | Gmaj7 | Bm   | Bm    | Asus4 | A",
            "D   | A/C# | Bm    | G     | D/F# | G     | Em7   | A7sus4",
            "D   | A/C# | Bm    | F#m   | G    | D/F#  | Em7   | D",
            "Bm  | G    | D     | A     | Bm   | Gmaj7 | Em7   | F#7",
            "D   | A/C# | Bm    | G     | D/F# | G     | Em7   | A7sus4",
            "D   | A/C# | Bm    | F#m   | G    | A7    | D     | Dsus2",
        ],
        [
            new("Whistle", Instruments.Flute,
                "D5 E5 F#5 A5:2 F#5 | F#5:5 -:1 | -:6 | -:6 | D5 E5 F#5 A5:2 F#5 | F#5:5 -:1 | -:6 | -:6",
                "", "", "",
                "A4:5 -:1 | C#5:5 -:1 | D5:5 -:1 | B4:5 -:1 | A4:5 -:1 | B4:5 -:1 | G4:5 -:1 | A4:5 -:1",
                "D5 E5 F#5 A5:2 F#5 | F#5:3 E5:3 | D5 E5 F#5 B5:2 A5 | C#6:3 A5:3 | B5:3 A5 G5 F#5 | G5:3 E5:3 | D5:5 -:1 | -:6")
                { Level = -26, Strength = 0.5, Far = 0.8, Width = 0.1, Pan = -0.12 },

            new("Piano", Instruments.Piano,
                "",
                "D5 E5 F#5 A5:2 F#5 | F#5:3 E5:3 | D5 E5 F#5 B5:2 A5 | A5:6 | D5 E5 F#5 A5:2 F#5 | G5:3 F#5 E5 D5 | E5:3 G5:3 | E5:6",
                "D5 E5 F#5 A5:2 F#5 | F#5:3 E5:3 | D5 E5 F#5 B5:2 A5 | C#6:3 A5:3 | B5:3 A5 G5 F#5 | A5:3 F#5:3 | E5 F#5 G5 E5:3 | D5:6",
                "-:6 | -:3 B4+D5:3? | -:6 | -:3 A4+C#5:3? | -:6 | -:3 B4+F#5:3? | -:6 | -:3 A#4+E5:3?",
                "D5 E5 F#5 A5:2 F#5 | F#5:3 E5:3 | D5 E5 F#5 B5:2 A5 | A5:6 | D5 E5 F#5 A5:2 F#5 | G5:3 F#5 E5 D5 | E5:3 G5:3 | E5:6",
                "F#4:3 A4:3 | E4:3 A4:3 | F#4:3 B4:3 | A4:3 C#5:3 | B4:3 D5:3 | C#5:3 G4:3 | F#4:6 | -:6")
                { Level = -24, Strength = 0.55, Far = 0.35, Pan = 0.05 },

            new("Harp", Instruments.Harp,
                "",
                "0' 1 3 4 3 1",
                "0' 1 3 4 3 1 | 0' 2 3 4 3 2",
                "0':3 3? 2:2?",
                "0' 1 3 4 3 1 | 0' 2 4 1' 4 2",
                "0' 1 3 4 3 1 | 0' 2 4 1' 4 2 | 0' 1 3 4 3 1 | 0' 2 4 1' 4 2 | 0' 1 3 4 3 1 | 0' 2 3 4 3 2 | 0' 1 3 4:3? | -:6")
                { Level = -28, Strength = 0.45, Pedal = true, Pan = -0.1, Width = 0.35 },

            new("Cello", Instruments.Cello,
                "", "", "",
                "B3:3 D4:2 E4 | F#4:3 D4:3 | A3:3 D4:2 E4 | E4:3 C#4:3 | B3:3 D4:2 F#4 | A4:3 F#4:3 | G4:3 E4:3 | C#4:6",
                "", "D3:6 | C#3:6 | B3:6 | A3:6 | B3:6 | C#4:6 | D4:5 -:1 | -:6")
                { Level = -27, Strength = 0.5, Width = 0.08, Far = 0.6, Pan = -0.25 },

            new("Strings", Instruments.Strings, "*:6", "*:6", "*:6", "*:6", "*:6", "*:6")
                { Level = -32, Width = 0.7, Far = 0.7 },

            new("Bass", Instruments.Bass, "", "0:6", "0:5 0:1?", "0:6", "0:5 0:1?", "0:6 | 0:6 | 0:6 | 0:6 | 0:6 | 0:6 | 0:6 | -:6")
                { Level = -30, Width = 0, Far = 0.1 },
        ]);

    /// <summary>Cheerful by contract. The signal of the station has two notes; only at the end somebody finds the third.</summary>
    public static Piece Station() => new(Beats: 4, Tempo: 116, Room: 1.4,
        [
            "C6    | C6   | Am7 | Am7  | Dm7 | Dm7   | G7sus4 | G7",
            "C6    | Am7  | Dm7 | G7   | C6  | Am7   | F6     | G7sus4",
            "Fmaj7 | Em7  | Dm7 | C    | Fmaj7 | Em7 | D7     | G7sus4",
            "C6    | Am7  | Dm7 | G7   | Fmaj7 | G7  | C6     | Cadd9",
        ],
        [
            new("Signal", Instruments.Glass,
                "G5 E5 -:2 | -:4 | G5 E5 -:2 | -:4 | A5 F5 -:2 | -:4 | G5 F5 -:2 | -:4",
                "G5 E5 -:2 | -:4 | A5 F5 -:2 | -:4 | G5 E5 -:2 | -:4 | A5 F5 -:2 | -:4",
                "",
                "G5 E5 -:2 | -:4 | A5 F5 -:2 | -:4 | -:4 | -:4 | G5 E5 C6:2! | -:4")
                { Level = -26, Strength = 0.55, Far = 0.6, Pan = 0.25 },

            new("Harp", Instruments.Harp,
                "0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? -:0.5",
                "0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? 4:0.5?",
                "0':1 1:0.5? 2:0.5? 3:1? 2:1?",
                "0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? 4:0.5? | 0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? 4:0.5? | 0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? 4:0.5? | 0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? 4:0.5? | 0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? 4:0.5? | 0:0.5 -:0.5 1:0.5? 3:0.5? -:0.5 2:0.5? 3:0.5? 4:0.5? | 0:1 3:1? -:2 | -:4")
                { Level = -25, Strength = 0.6, Far = 0.25, Pan = -0.15, Width = 0.3 },

            new("Flute", Instruments.Flute,
                "",
                "E5:1.5 D5:0.5 C5 G4 | A4:2 -:1 C5 | D5:1.5 E5:0.5 F5 D5 | B4:3 -:1 | E5:1.5 D5:0.5 C5 E5 | G5:2 -:1 E5 | F5:1.5 E5:0.5 D5 C5 | D5:3 -:1",
                "A5:3 G5 | G5:2 E5:2 | F5:3 E5 | E5:2 C5:2 | A4 C5 E5 A5 | G5:3 -:1 | F#5:2 A5:2 | G5:3 -:1",
                "E5:1.5 D5:0.5 C5 G4 | A4:2 -:1 C5 | D5:1.5 E5:0.5 F5 D5 | G5:3 -:1 | A5:1.5 G5:0.5 F5 E5 | D5:2 B4:2 | C5:3 -:1 | -:4")
                { Level = -27, Strength = 0.5, Far = 0.5, Width = 0.1, Pan = 0.05 },

            new("Bass", Instruments.Bass, "0:0.5 -:1.5 0:0.5? -:1.5", "0:1 -:1 0:1? -:1", "0:2 0:2?", "0:1 -:1 0:1? -:1 | 0:1 -:1 0:1? -:1 | 0:1 -:1 0:1? -:1 | 0:1 -:1 0:1? -:1 | 0:1 -:1 0:1? -:1 | 0:1 -:1 0:1? -:1 | 0:2 -:2 | -:4")
                { Level = -27, Strength = 0.6, Width = 0, Far = 0.1 },

            new("Strings", Instruments.Strings, "", "", "*:4", "*:4")
                { Level = -34, Width = 0.7, Far = 0.6 },

            new("Shaker", Instruments.Shaker, "-:1 C5? -:1 C5?", "-:0.5 C5:0.5? C5 -:0.5 C5:0.5? C5?", "", "-:0.5 C5:0.5? C5 -:0.5 C5:0.5? C5?")
                { Level = -41, Strength = 0.5, Width = 0.1, Pan = 0.35 },
        ]);

    /// <summary>A waltz from under the snow. Two people hum it, half a bar apart.</summary>
    public static Piece Hotel() => new(Beats: 3, Tempo: 102, Room: 2.2,
        [
            "G    | G    | Em7  | Em7 | C     | C    | D7sus4 | D7",
            "G    | G    | Em7  | Em7 | Am7   | D7   | G      | G",
            "C    | C    | G/B  | G/B | Am7   | Am7  | D7sus4 | D7",
            "G    | G    | Em7  | Em7 | Am7   | D7   | G6     | G6",
        ],
        [
            new("Gramophone", Instruments.Piano,
                "B4:1.5 D5:1.5 | G5:1.5 D5:1.5 | E5:1.5 G5:1.5 | B5:3 | A5:1.5 G5:1.5 | E5:1.5 G5:1.5 | A5:3 | D5:3",
                "D5:2 B4 | G5:2 D5 | B5:2 G5 | E5:2 B4 | C5:1.5 E5:1.5 | F#5:1.5 A5:1.5 | G5:3 | -:3",
                "E5:1.5 G5:1.5 | C6:3 | D5:1.5 G5:1.5 | B5:3 | C5:1.5 E5:1.5 | A5:1.5 G5:1.5 | G5:1.5 E5:1.5 | D5:3",
                "B4:1.5 D5:1.5 | G5:1.5 D5:1.5 | E5:1.5 G5:1.5 | B5:3 | C6:1.5 A5:1.5 | F#5:1.5 A5:1.5 | G5:3 | -:3")
                { Level = -24, Strength = 0.5, Far = 0.45, Pan = 0.1 },

            new("Half a bar behind", Instruments.Cello,
                "", "",
                "-:1.5 E4:1.5 | G4:1.5 C5:1.5 | -:1.5 D4:1.5 | G4:1.5 B4:1.5 | -:1.5 C4:1.5 | E4:1.5 A4:1.5 | G4:1.5 G4:1.5 | E4:1.5 D4:1.5",
                "-:1.5 B3:1.5 | D4:1.5 G4:1.5 | D4:1.5 E4:1.5 | G4:1.5 B4:1.5 | -:1.5 C5:1.5 | A4:1.5 F#4:1.5 | A4:1.5 G4:1.5 | -:3")
                { Level = -26, Strength = 0.5, Width = 0.08, Far = 0.6, Pan = -0.3 },

            new("Left hand", Instruments.Piano, "0:1 2+3:1? 2+3:1?", "0:1 2+3:1? 2+3:1?", "0:1 2+4:1? 3+4:1?", "0:1 2+3:1? 2+3:1? | 0:1 2+3:1? 2+3:1? | 0:1 2+3:1? 2+3:1? | 0:1 2+3:1? 2+3:1? | 0:1 2+3:1? 2+3:1? | 0:1 2+3:1? 2+3:1? | 0:1 2+3:2? | -:3")
                { Level = -28, Strength = 0.4, Pan = -0.1 },

            new("Strings", Instruments.Strings, "", "*:3", "*:3", "*:3")
                { Level = -32, Width = 0.7, Far = 0.7 },

            new("Snow", Instruments.Glass,
                "-:3 | -:3 | -:3 | -:1 G6? B6? | -:3 | -:3 | -:3 | -:1 A6:2?",
                "-:3 | -:3 | -:3 | -:1 G6? B6? | -:3 | -:3 | -:3 | -:1 D6? G6?",
                "",
                "-:3 | -:3 | -:3 | -:1 G6? B6? | -:3 | -:3 | -:3 | -:1 D6? G6?")
                { Level = -33, Strength = 0.4, Far = 0.9, Pan = 0.3 },
        ]);

    /// <summary>After the last tram: a piano that nobody listens to, a slow bass, and rain on the window.</summary>
    public static Piece Teahouse() => new(Beats: 4, Tempo: 74, Room: 1.8,
        [
            "Ebmaj7 | Cm7   | Fm9  | Bb7sus4 | Ebmaj7 | Cm7  | Abmaj7 | Bb7sus4",
            "Gm7    | Cm7   | Fm7  | Bb7     | Gm7    | C7   | Fm9    | Bb7sus4",
            "Abmaj7 | Gm7   | Fm7  | Ebmaj7  | Abmaj7 | Gm7  | F7     | Bb7sus4",
            "Ebmaj7 | Cm7   | Fm9  | Bb7     | Gm7    | Cm7  | Fm7    | Ebmaj9",
        ],
        [
            new("Piano", Instruments.Piano,
                "Bb4 G5:1.5 F5:0.5 Eb5 | D5 Eb5:3 | C5 G5:1.5 F5:0.5 Eb5 | F5:4 | Bb4 G5:1.5 F5:0.5 Eb5 | G5 Bb5:3 | C6 Bb5:1.5 G5:0.5 Eb5 | F5:4",
                "D5 F5 Bb5 A5 | G5:3 Eb5 | F5 Ab5 C6 Bb5 | Ab5:4 | D5 F5 Bb5 D6 | C6:3 Bb5 | Ab5 G5 F5 Eb5 | F5:4",
                "-:2 C5+Eb5:2? | -:2 Bb4+D5:2? | -:2 Ab4+C5:2? | -:2 G4+D5:2? | -:2 C5+Eb5:2? | -:2 Bb4+D5:2? | -:2 A4+Eb5:2? | -:2 Ab4+Eb5:2?",
                "Bb4 G5:1.5 F5:0.5 Eb5 | D5 Eb5:3 | C5 G5:1.5 F5:0.5 Eb5 | F5:4 | D5 F5 Bb5 A5 | G5:3 Eb5 | F5 Ab5:1.5 G5:0.5 F5 | Eb5:4")
                { Level = -23, Strength = 0.5, Far = 0.35, Pan = 0.06 },

            new("Left hand", Instruments.Piano, "0:1 -:0.5 1+3:1.5? 2+4:1?", "0:1 -:0.5 1+3:1.5? 2+4:1?", "0:2 1+3:2?", "0:1 -:0.5 1+3:1.5? 2+4:1?")
                { Level = -28, Strength = 0.38, Pan = -0.12 },

            new("Bass", Instruments.Bass, "0:2 0:1.5? 0:0.5?", "0:2 0:1.5? 0:0.5?", "0:4", "0:2 0:1.5? 0:0.5?")
                { Level = -26, Strength = 0.5, Width = 0, Far = 0.1 },

            new("Flute", Instruments.Flute,
                "", "",
                "Eb5 G5 C6:2 | Bb5:1.5 A5:0.5 Bb5:2 | C5 Eb5 Ab5:2 | G5:4 | Eb5 G5 C6:2 | D6:1.5 C6:0.5 Bb5:2 | A5:2 C6:2 | Bb5:4",
                "")
                { Level = -28, Strength = 0.45, Far = 0.7, Width = 0.1, Pan = -0.2 },

            new("Strings", Instruments.Strings, "", "*:4", "*:4", "*:4")
                { Level = -34, Width = 0.7, Far = 0.6 },

            new("Brushes", Instruments.Shaker, "-:1 C5 -:0.5 C5:0.5? C5", "-:1 C5 -:0.5 C5:0.5? C5", "", "-:1 C5 -:0.5 C5:0.5? C5")
                { Level = -42, Strength = 0.45, Width = 0.2, Pan = 0.3 },
        ]);

    /// <summary>An island that's late for a wedding. Three wheels, a brass band behind, and nobody has a hand free.</summary>
    public static Piece Wedding() => new(Beats: 6, Tempo: 312, Room: 1.5,
        [
            "Am  | Am   | E7   | E7   | E7   | E7   | Am   | Am",
            "Am  | Am   | Dm   | Dm   | Am   | E7   | Am   | E7",
            "A   | A    | D    | D    | E7   | E7   | A    | A",
            "D   | A    | E7   | A    | D    | A    | E7   | A",
            "F   | C    | G    | Am   | F    | C    | E7   | E7",
            "A   | A    | D    | D    | A    | E7   | A    | E7",
        ],
        [
            new("Mandolin", Instruments.Harp,
                "A4 B4 C5 E5 C5 A4 | A4 B4 C5 E5:3 | G#4 B4 D5 F5 D5 B4 | G#4 B4 D5 E5:3 | E5 D5 C5 B4 C5 D5 | E5 F5 D5 B4:3 | C5 B4 A4 G#4 A4 B4 | A4:3 -:3",
                "E5 E5 E5 F5 E5 D5 | C5:2 A4 E5:3 | F5 F5 F5 G5 F5 E5 | D5:2 A4 F5:3 | E5 D5 C5 E5 D5 C5 | B4 C5 D5 B4 G#4 E4 | A4 C5 E5 A5:3 | G#5:2 E5 B4:3",
                "C#5 E5 A5 C#6:2 B5 | A5:2 E5 C#5:3 | D5 F#5 A5 D6:2 C#6 | B5:2 A5 F#5:3 | E5 G#5 B5 D6:2 C#6 | B5:2 G#5 E5:3 | A5 B5 C#6 A5 E5 C#5 | A4:3 -:3",
                "1 2 3 4 3 2", "0' 1 2 3 2 1",
                "C#5 E5 A5 C#6:2 B5 | A5:2 E5 C#5:3 | D5 F#5 A5 D6:2 C#6 | B5:2 A5 F#5:3 | C#6 B5 A5 E5 A5 B5 | G#5 B5 D6 B5 G#5 E5 | A5:2 E5 C#5:3 | E5:3 -:3")
                { Level = -23, Strength = 0.65, Far = 0.25, Pan = 0.12, Width = 0.3 },

            new("Flute", Instruments.Flute,
                "", "",
                "-:6 | -:6 | -:6 | -:6 | -:6 | -:6 | -:3 C#6 D6 E6 | A5:3 -:3",
                "A5:3 F#5:2 A5 | E5:5 -:1 | D5:3 B4:2 D5 | C#5:5 -:1 | A5:3 F#5:2 A5 | C#6:3 A5:3 | B5 C#6 D6 B5:3 | A5:5 -:1",
                "A5:3 C6:2 A5 | G5:5 -:1 | B5:3 D6:2 B5 | C6:5 -:1 | A5:3 C6:2 A5 | G5:3 E5:3 | G#5 A5 B5 D6:3 | B5:5 -:1",
                "E5:6 | C#5:6 | F#5:6 | D5:6 | E5:6 | D5:6 | C#5:5 -:1 | -:6")
                { Level = -27, Strength = 0.55, Far = 0.5, Width = 0.1, Pan = -0.2 },

            new("Band", Instruments.Horn, "", "",
                "-:6", "-:1 *:1? *:1? -:1 *:1? *:1?", "*:3? *:3?", "-:1 *:1? *:1? -:1 *:1? *:1?")
                { Level = -30, Strength = 0.5, Far = 0.6, Pan = -0.05, Width = 0.4 },

            new("Bass", Instruments.Bass, "0:2 -:1 0:2? -:1", "0:2 -:1 0:2? -:1", "0:2 -:1 1,:2? -:1", "0:2 -:1 1,:2? -:1", "0:3 0:3?", "0:2 -:1 1,:2? -:1")
                { Level = -25, Strength = 0.65, Width = 0, Far = 0.1 },

            new("Tambourine", Instruments.Shaker, "", "C5! C5? C5? C5 C5? C5?", "C5! C5? C5? C5 C5? C5?", "C5! C5? C5? C5 C5? C5?", "C5:3 C5:3", "C5! C5? C5? C5 C5? C5?")
                { Level = -36, Strength = 0.6, Width = 0.1, Pan = 0.35 },

            new("Drum", Instruments.Drum, "", "", "D2:3 A1:3?", "D2:3 A1:3?", "D2:6", "D2:3 A1:3?")
                { Level = -31, Strength = 0.45, Width = 0, Far = 0.4 },
        ]);
}
