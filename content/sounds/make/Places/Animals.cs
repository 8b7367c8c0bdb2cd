/*
 * Adds the calls of single animals to a sound that the caller owns. Each voice is a sliding tone
 * from Nature.Call, mixed in at its time, level and pan. Where chance plays a part the caller
 * passes the Random, so the same seed brings the same animals back, and one draw more or less
 * changes those that follow.
 */
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Places;

public static class Animals
{
    /// <summary>A few birds, each with a song of its own that it repeats when it likes.</summary>
    public static void Birds(Sound sound, Random random, int count, double pause, double level)
    {
        for (var bird = 0; bird < count; bird++)
        {
            // Drawn once per bird, outside the loop over time, so that it keeps its song.
            var song = Song(random);
            double pan = random.NextDouble() * 1.8 - 0.9, near = 0.3 + 0.7 * random.NextDouble();
            // Gaps count from start to start: a pause of 5 gives 3 to 7 seconds.
            for (var time = random.NextDouble() * pause; time < sound.Seconds; time += pause * (0.6 + 0.8 * random.NextDouble()))
                foreach (var (at, syllable) in song) sound.Add(syllable, time + at, level * near, pan);
        }
    }

    /// <summary>
    /// Each cry waits 0.09 seconds after the one before, so they begin at 0, 0.64, 1.05 and 1.46
    /// seconds, while the level falls from 1 to 0.46.
    /// </summary>
    public static void Gull(Sound sound, Random random, double time, double level, double pan)
    {
        var height = 0.9 + 0.2 * random.NextDouble();
        for (var cry = 0; cry < 4; cry++)
        {
            var length = cry == 0 ? 0.55 : 0.32;
            double[] slide = [820 * height, 1240 * height, 1150 * height, 860 * height];
            sound.Add(Nature.Call(length, slide, [0.6, 0.5, 0.3, 0.12], rasp: 0.25), time, level * (1 - cry * 0.18), pan);
            time += length + 0.09;
        }
    }

    /// <summary>One that rubs its wings, at a pace that fits the loop.</summary>
    public static void Cricket(Sound sound, double frequency, double pause, double level, double pan)
    {
        var pulse = Nature.Call(0.016, [frequency, frequency * 0.985], [1, 0.05]);
        // Whole chirps only, spread evenly below: 32 seconds with a pause of 0.7 give 45 chirps,
        // 0.711 seconds apart. A pause longer than the sound gives none.
        var chirps = (int)(sound.Seconds / pause);
        for (var chirp = 0; chirp < chirps; chirp++)
            for (var wing = 0; wing < 4; wing++) sound.Add(pulse, chirp * sound.Seconds / chirps + wing * 0.027, level * (0.6 + 0.13 * wing), pan);
    }

    public static void Owl(Sound sound, double time, double level, double pan)
    {
        foreach (var (at, length) in new[] { (0.0, 0.75), (1.7, 0.2), (2.05, 1.0) })
            sound.Add(Nature.Call(length, [330, 372, 368, 335], [1, 0.08, 0.03]), time + at, level, pan);
    }

    private static (double At, float[] Syllable)[] Song(Random random)
    {
        var height = 2300 + 1900 * random.NextDouble();
        var syllables = new (double, float[])[random.Next(2, 7)];
        var repeats = random.Next(2) == 0;
        var time = 0.0;
        // A bird that repeats keeps this syllable throughout; the others draw a new one even for
        // their first.
        var (length, from, to) = Syllable();
        for (var i = 0; i < syllables.Length; i++)
        {
            if (!repeats) (length, from, to) = Syllable();
            syllables[i] = (time, Nature.Call(length, [from, (from + to) / 2 * 1.06, to], [1, 0.04]));
            time += length + 0.05 + (repeats ? 0.04 : 0.09 * random.NextDouble());
        }

        return syllables;

        (double, double, double) Syllable()
            => (0.06 + 0.11 * random.NextDouble(), height * (0.85 + 0.3 * random.NextDouble()), height * (0.85 + 0.3 * random.NextDouble()));
    }
}
