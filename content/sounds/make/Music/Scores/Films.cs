namespace Velmora.MakeSounds.Music.Scores;

/// <summary>A quarter of a minute for each of the little films.</summary>
public static class Films
{
    /// <summary>Something is about to begin, and takes its time.</summary>
    public static Piece Trailer() => new(Beats: 4, Tempo: 84, Room: 2.6,
        ["Bm | Gmaj7 | Em7 | F#7sus4 | Bm"],
        [
            new("Piano", Instruments.Piano, "F#5:1 B5:2 C#6 | D6:3 C#6 | B5:2 G5:2 | B5:1 C#6:3 | B5:4!") { Level = -23, Strength = 0.6, Far = 0.6, Pan = 0.08 },
            new("Strokes", Instruments.Strokes, "0:0.5! 0:0.5? 0:0.5? 0:0.5? 0:0.5 0:0.5? 0:0.5? 0:0.5? | 0:0.5! 0:0.5? 0:0.5? 0:0.5? 0:0.5 0:0.5? 0:0.5? 0:0.5? | 0:0.5! 0:0.5? 0:0.5? 0:0.5? 0:0.5 0:0.5? 0:0.5? 0:0.5? | 0:0.5! 0:0.5 0:0.5 0:0.5! 0:0.5! 0:0.5! 0:0.5! 0:0.5! | 0:1! -:3")
                { Level = -28, Strength = 0.5, Pan = -0.2 },
            new("Strings", Instruments.Strings, "*:4? | *:4 | *:4 | *:4! | *:3! -:1") { Level = -27, Width = 0.7, Far = 0.7 },
            new("Drum", Instruments.Drum, "B1:4! | -:4 | B1:4! | B1:2 B1:1 B1:1! | B1:4!") { Level = -27, Strength = 0.6, Width = 0, Far = 0.9 },
        ]) { Ends = true };

    /// <summary>On soft paws, with one step too many.</summary>
    public static Piece Cat() => new(Beats: 4, Tempo: 128, Room: 1.2,
        ["Dm | Dm | Gm | A7 | Dm | Gm | A7 | Dm"],
        [
            new("Harp", Instruments.Harp,
                "D4 F4:0.5 A4:0.5 G#4 A4 | - F4:0.5 A4:0.5 G#4 A4 | G4 Bb4:0.5 D5:0.5 C#5 D5 | C#5:0.5 Bb4:0.5 A4:0.5 G4:0.5 E4 - | D4 F4:0.5 A4:0.5 G#4 A4 | G4 Bb4:0.5 D5:0.5 C#5 D5 | E5 - C#5 - | D5:1! A4:0.5 F4:0.5 D4:1! -")
                { Level = -21, Strength = 0.7, Far = 0.3, Pan = 0.12 },
            new("Bass", Instruments.Bass, "0:0.5 -:0.5 - 1,:0.5 -:0.5 -") { Level = -25, Strength = 0.7, Width = 0, Far = 0.1 },
            new("Shaker", Instruments.Shaker, "- A4:1? - A4:0.5? A4:0.5?") { Level = -38, Strength = 0.4, Pan = 0.4 },
            new("Flute", Instruments.Flute, "-:4 | -:2 A5:0.5? G#5:0.5? A5:1 | -:4 | -:3 A5:0.5? Bb5:0.5? | -:4 | -:2 D6:0.5? C#6:0.5? D6:1 | -:4 | -:2 D6:1! -") { Level = -28, Strength = 0.45, Far = 0.5, Pan = -0.25 },
        ]) { Ends = true };

    /// <summary>A music box that somebody has forgotten to close.</summary>
    public static Piece Night() => new(Beats: 3, Tempo: 78, Room: 2.8,
        ["Fmaj7 | C/E | Dm7 | Bbmaj7 | C7 | Fadd9"],
        [
            new("Glass", Instruments.Glass, "C6 F6 G6 | A6 G6:2 | F6 A6 C7 | D6 F6 A6 | G6:1.5 F6:0.5 E6 | F6:3") { Level = -23, Strength = 0.55, Far = 0.6, Pan = 0.15 },
            new("Harp", Instruments.Harp, "0:0.5 1:0.5? 2:0.5? 3:0.5 2:0.5? 1:0.5?") { Level = -26, Strength = 0.45, Pan = -0.15, Pedal = true },
            new("Strings", Instruments.Strings, "*:3") { Level = -34, Width = 0.7, Far = 0.7 },
        ]) { Ends = true };
}
