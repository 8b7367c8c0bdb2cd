/*
 * Builds the interface sounds from a few synthetic materials. Each entry of All holds a function,
 * so a sound is computed only when it is called, together with its target loudness. Wood, Felt,
 * Glass and Paper each return a start time and a mono array of samples; the first three take their
 * array and seeded random numbers from Begin, layer decaying tones with Instruments, and finish in
 * Soften. Of then mixes the parts, adds reverb and cuts the result to length.
 */
using Velmora.MakeSounds.Music;
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Interface;

/// <summary>
/// The short sounds of the interface, made of wood, felt and glass: wood answers a finger, felt closes things, glass is for
/// what has a value. All tones belong to D, A and E, which no mood of the music minds.
/// </summary>
public static class Clicks
{
    /// <summary>By name: the sound, and its loudest moment in LUFS. What is heard most often is the quietest.</summary>
    public static readonly Dictionary<string, (Func<Sound> Make, double Loudness)> All = new()
    {
        ["B_PhraseClick"] = (() => Of(0.07, Felt(0, "D4", 0.5), Wood(0, "D6", 0.15)), -32),
        ["M_DefaultClick"] = (() => Of(0.12, Wood(0, "D5")), -25),
        ["M_CloseOrReturnClick"] = (() => Of(0.18, Felt(0, "A4"), Felt(0.055, "D4")), -25),
        ["M_OpenSettingsClick"] = (() => Of(0.2, Wood(0, "D5", 0.6), Wood(0.04, "E5", 0.5), Wood(0.08, "A5", 0.7)), -26),
        ["M_OpenShopClick"] = (() => Of(0.38, Wood(0, "A4"), Glass(0.03, "A5", 0.35), Glass(0.08, "E6", 0.3)), -24),
        ["M_OpenPreBookWindowClick"] = (() => Of(0.32, Paper(0, 0.2), Felt(0.12, "D4", 0.8), Wood(0.125, "A4", 0.4)), -25),
        ["M_LaunchStoryClick"] = (() => Of(0.6, Felt(0, "D4"), Wood(0, "D5", 0.5), Glass(0.06, "A5", 0.4), Glass(0.14, "D6", 0.45)), -22),
        ["M_ShopItemClickLow"] = (() => Of(0.28, Wood(0, "E5", 0.8), Glass(0.02, "E6", 0.25)), -25),
        ["M_ShopItemClickHeavy"] = (() => Of(0.4, Felt(0, "D4"), Wood(0, "A4"), Glass(0.03, "D6", 0.3), Glass(0.07, "A6", 0.2)), -23),
        ["B_DialogChoiceClickRegular"] = (() => Of(0.16, Wood(0, "A4", 0.8), Felt(0, "D4", 0.7)), -25),
        ["B_DialogChoiceClickPremium"] = (() => Of(0.6, Wood(0, "A4", 0.7), Glass(0.03, "D6", 0.4), Glass(0.09, "E6", 0.3), Glass(0.15, "A6", 0.3)), -23),
        ["B_DialogChoiceClickRegularTimer"] = (() => Of(0.2, Wood(0, "A4", 0.8), Wood(0.07, "E5", 0.6)), -24),
        ["M_CoinAddedToAccount"] = (() => Of(0.45, Wood(0, "A5", 0.25), Glass(0, "A6", 0.3), Glass(0.045, "D7", 0.3)), -25),
        ["M_CalendarGetReward"] = (() => Of(1.3, Felt(0, "D4"), Glass(0, "D5", 0.5), Glass(0.09, "A5", 0.45), Glass(0.18, "D6", 0.45), Glass(0.27, "E6", 0.4), Glass(0.4, "A6", 0.4)), -21),
        ["Slot_Tick"] = (() => Of(0.06, Wood(0, "D5", 0.5)), -33),
        ["Slot_Stop"] = (() => Of(0.25, Felt(0, "D4"), Wood(0, "A4", 0.8)), -24),
        ["Slot_End"] = (() => Of(0.7, Wood(0, "A4", 0.5), Glass(0.02, "A5", 0.35), Glass(0.12, "D6", 0.35)), -24),
        ["Slot_Jackpot"] = (() => Of(1.8, Felt(0, "D4"), Glass(0, "D5", 0.5), Glass(0.1, "E5", 0.45), Glass(0.2, "A5", 0.45), Glass(0.3, "D6", 0.5), Glass(0.45, "A5", 0.4), Glass(0.55, "E6", 0.45), Glass(0.7, "A6", 0.5)), -20),
    };

    private static Sound Of(double seconds, params (double At, float[] Samples)[] parts)
    {
        // The rest of the loop keeps what rings out of the beginning.
        var sound = new Sound(seconds + 4);
        // The last argument is 0 for the first part, -0.12 for the second, then 0.24 and -0.24 in
        // turn, so the first part stays in the middle of the range.
        for (var i = 0; i < parts.Length; i++) sound.Add(parts[i].Samples, parts[i].At, 1, (i % 2 == 0 ? 0.12 : -0.12) * Math.Min(i, 2));
        // The reverb is computed from the finished mix before it is added, so it has to follow the
        // loop over the parts.
        sound.Add(Reverb.Of(sound, 0.35, 0.4, size: 0.4), 0.25);
        return sound.Cut(seconds);
    }

    private static (double, float[]) Wood(double at, string pitch, double level = 1)
    {
        // The slowest tone here decays with 0.035 s, so after 0.3 s about 0.0002 of it is left and
        // the array can end without a fade.
        var (note, random, frequency) = Begin(0.3, pitch);
        Instruments.Ring(note, frequency, 0.7, 0.035, random);
        // The ratios 2.76 and 5.4 are those of a struck bar rather than a string; the higher the
        // partial, the weaker and shorter it is.
        Instruments.Ring(note, frequency * 2.76, 0.22, 0.012, random);
        Instruments.Ring(note, frequency * 5.4, 0.06, 0.005, random);
        Instruments.Knock(note, 700, 0.18, 0.004, random);
        return (at, Soften(note, level, 0.0015));
    }

    private static (double, float[]) Felt(double at, string pitch, double level = 1)
    {
        var (note, random, frequency) = Begin(0.25, pitch);
        Instruments.Ring(note, frequency, 0.6, 0.022, random);
        // The octave below is weaker but outlasts the main tone, which makes the end of the sound
        // darker than its start.
        Instruments.Ring(note, frequency / 2, 0.4, 0.028, random);
        Instruments.Knock(note, 420, 0.25, 0.007, random);
        return (at, Soften(note, level, 0.004));
    }

    private static (double, float[]) Glass(double at, string pitch, double level)
    {
        var (note, random, frequency) = Begin(2, pitch);
        Instruments.Ring(note, frequency, 0.8, 0.2, random);
        // A second tone 0.3 % higher beats slowly against the first: at 880 Hz they are 2.64 Hz
        // apart. It also rings longer.
        Instruments.Ring(note, frequency * 1.003, 0.25, 0.3, random);
        Instruments.Ring(note, frequency * 2.76, 0.08, 0.04, random);
        return (at, Soften(note, level, 0.003));
    }

    /// <summary>A cover that opens.</summary>
    private static (double, float[]) Paper(double at, double seconds)
    {
        var note = new float[(int)(seconds * Sound.Rate)];
        // A fixed seed gives the same rustle on every run.
        var random = new Random(5);
        var filter = new Filter(1500);
        for (var i = 0; i < note.Length; i++)
        {
            var way = (double)i / note.Length;
            // The filter is retuned every 32 samples, which is often enough for a smooth sweep
            // from 1100 to 3300 Hz. The first pass already replaces the 1500 given above.
            if ((i & 31) == 0) filter.Tune(1100 + 2200 * way, 0.8);
            // The squared sine is 0 at the start, 1 in the middle and close to 0 at the end, so
            // this noise needs no Soften.
            note[i] = (float)(filter.Pass(random.NextDouble() * 2 - 1).Band * 0.3 * Math.Pow(Math.Sin(Math.PI * way), 2));
        }

        return (at, note);
    }

    private static (float[] Note, Random Random, double Frequency) Begin(double seconds, string pitch)
    {
        var number = Pitch.Parse(pitch);
        // The pitch is the seed, so the same pitch draws the same phases and noise each time.
        // Reordering the calls that draw from it changes the sound.
        return (new float[(int)(seconds * Sound.Rate)], new Random(number), Pitch.Frequency(number));
    }

    private static float[] Soften(float[] note, double level, double attack)
    {
        // Rises in a straight line from 0 within attack seconds. Ring starts at a random phase, so
        // without this ramp a note could begin with a jump, heard as a click. The array is changed
        // in place.
        for (var i = 0; i < note.Length; i++) note[i] *= (float)(level * Math.Min(1, i / (attack * Sound.Rate)));
        return note;
    }
}
