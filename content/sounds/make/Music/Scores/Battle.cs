/*
 * Describes a looping piece of five phrases of eight bars, 40 bars of four beats, which Piece.Play
 * turns into about 88.9 seconds of sound. The pulse is written as patterns of one or two bars that
 * Play repeats through a phrase, and the tunes of horn, strings and piano are written out bar by
 * bar. Layers enter and leave through empty phrases: the fourth drops horn, high strings and
 * shaker and leaves the tune to the piano, before the fifth brings them back.
 */
namespace Velmora.MakeSounds.Music.Scores;

/// <summary>Low strings and drums that count three, three and two. Horns call the theme over them.</summary>
public static class Battle
{
    /// <summary>
    /// The three, three and two are counted in half beats, so "!" stands at beats 0, 1.5 and 3 of
    /// the low strings. Play weighs whole beats more than those between, and the marks must
    /// overcome that: beat 1.5 gets 0.75 * 1.25, about 0.94, while beat 1 with "?" gets 0.86 * 0.6,
    /// about 0.52. A part's name seeds its random numbers and appears in errors, but doesn't choose
    /// the sound: "Strings" is played by Instruments.Cello and "Pad" by Instruments.Strings.
    /// Renaming a part therefore shifts its small deviations in time and strength.
    /// </summary>
    public static Piece Write() => new(Beats: 4, Tempo: 108, Room: 1.9,
        [
            "Dm | Dm   | Bb | C    | Dm   | Dm   | Gm     | A",
            "Dm | F/C  | Bb | A    | Dm   | F    | Gm     | A7",
            "Bb | C    | Dm | Dm/C | Bb   | C    | Asus4  | A",
            "Dm | Eb/D | Dm | Eb/D | Gm/D | Dm   | Bbmaj7 | A7",
            "Dm | F/C  | Bb | C    | Gm   | Dm/F | Eb     | A7",
        ],
        [
            new("Low strings", Instruments.Strokes,
                "0':0.5! 0':0.5? 0':0.5? 0':0.5! 0':0.5? 0':0.5? 1:0.5! 0':0.5?",
                "0':0.5! 0':0.5? 0':0.5? 0':0.5! 0':0.5? 0':0.5? 1:0.5! 0':0.5?",
                "0':0.5! 0':0.5? 0':0.5? 0':0.5! 0':0.5? 0':0.5? 1:0.5! 0':0.5?",
                "0':0.5! 0':0.5? 0':0.5? 0':0.5! 0':0.5? 0':0.5? 1:0.5! 0':0.5?",
                "0':0.5! 0':0.5? 0':0.5? 0':0.5! 0':0.5? 0':0.5? 1:0.5! 2:0.5?")
                { Level = -27, Strength = 0.6, Width = 0.4, Pan = -0.15 },

            new("High strings", Instruments.Strokes,
                "-:4 | -:4 | -:4 | -:4 | 2+3:1.5 2+3:1.5 2+4:1",
                "2+3:1.5 2+3:1.5 2+4:1",
                "2+3:1.5 2+3:1.5 2+4:1",
                "",
                "2+3:1.5 2+3:1.5 2+4:1")
                { Level = -31, Strength = 0.5, Width = 0.5, Pan = 0.2 },

            new("Horn", Instruments.Horn,
                "",
                "A3 D4 E4:2 | F4:3 E4 | D4:2 F4:2 | E4:4 | A3 D4 E4:2 | F4:2 A4:2 | G4:2 Bb4:2 | A4:4",
                "Bb3:4 | C4:4 | A3:4 | -:4 | Bb3:4 | C4:4 | D4:4 | C#4:4",
                "",
                "A3 D4 E4:2 | F4:3 E4 | D4:2 F4:2 | G4:2 E4:2 | Bb4:2 G4:2 | A4:2 F4:2 | G4:2 Eb4:2 | E4:2 C#4:2")
                { Level = -27, Strength = 0.6, Far = 0.7, Pan = -0.2 },

            new("Strings", Instruments.Cello,
                "", "",
                "D5:3 F5 | E5:3 C5 | D5:2 A4:2 | A4:4 | D5:3 F5 | G5:2 E5:2 | D5:4 | C#5:4",
                "",
                "A4 D5 E5:2 | F5:3 E5 | D5:2 F5:2 | G5:2 E5:2 | D5:4 | A4:4 | Bb4:4 | A4:4")
                { Level = -29, Strength = 0.5, Far = 0.7, Width = 0.5, Pan = 0.15 },

            new("Pad", Instruments.Strings, "*:4", "*:4", "*:4", "*:4", "*:4")
                { Level = -34, Width = 0.7, Far = 0.6 },

            new("Piano", Instruments.Piano,
                "", "", "",
                "-:4 | -:1 A4 Bb4? A4? | -:4 | -:1 G4 Bb4? A4? | -:4 | -:1 A4 D5? E5? | F5:4 | E5:4",
                "")
                { Level = -29, Strength = 0.5, Far = 0.7, Pan = 0.1 },

            new("Bass", Instruments.Bass, "0:4", "0:3 0:1?", "0:3 0:1?", "0:4", "0:3 0:1?")
                { Level = -29, Width = 0, Far = 0 },

            new("Drum", Instruments.Drum,
                "D2:4 | -:4 | D2:4 | -:3 A1? | D2:1.5 D2:1.5? A1:1 | D2:1.5 D2:1.5? A1:0.5? A1:0.5",
                "D2:1.5! D2:1.5? A1:1 | D2:1.5 D2:1.5? A1:0.5? A1:0.5",
                "D2:1.5! D2:0.5? D2:1? A1:1 | D2:1.5 D2:1.5? A1:0.5? A1:0.5",
                "D2:4? | -:4 | D2:4? | -:4 | D2:4 | -:3 A1? | D2:1.5 D2:1.5? A1:1 | D2:1 A1:1 A1:0.5 A1:0.5 A1:0.5 A1:0.5!",
                "D2:1.5! D2:0.5? D2:1? A1:1 | D2:1.5 D2:1.5? A1:0.5? A1:0.5")
                { Level = -27, Strength = 0.5, Width = 0, Far = 0.5 },

            new("Shaker", Instruments.Shaker, "", "C5:0.5? C5:0.5? C5:0.5? C5:0.5 C5:0.5? C5:0.5? C5:0.5 C5:0.5?", "C5:0.5? C5:0.5? C5:0.5? C5:0.5 C5:0.5? C5:0.5? C5:0.5 C5:0.5?", "", "C5:0.5? C5:0.5? C5:0.5? C5:0.5 C5:0.5? C5:0.5? C5:0.5 C5:0.5?")
                { Level = -42, Strength = 0.5, Width = 0.1, Pan = 0.35 },
        ]);
}
