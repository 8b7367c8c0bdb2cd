/*
 * Builds outdoor ambiences as loops by adding layers of filtered noise, scattered single sounds
 * and distant calls to one Sound. Each public method makes a Sound of fixed length and a Random
 * with its own seed, hands both to the private helpers, and returns the mix. The layers draw from
 * that one Random in turn, so adding, dropping or reordering a draw changes what the later layers
 * get. Levels matter only against each other, as Program scales the finished sound to its target
 * loudness.
 */
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Places;

public static class Outdoors
{
    public static Sound Wind()
    {
        var (sound, random) = (new Sound(36), new Random(1));
        Blow(sound, random, strength: 1);
        return sound;
    }

    public static Sound Rain()
    {
        var (sound, random) = (new Sound(30), new Random(2));
        Pour(sound, random, strength: 1);
        Nature.Often(sound, random, 1.5, time => sound.Add(Nature.Drop(500 + 900 * random.NextDouble(), random), time, 0.05 * random.NextDouble(), random.NextDouble() - 0.5));
        sound.Add(Reverb.Of(sound, 0.8, 0.5), 0.15);
        return sound;
    }

    public static Sound Storm()
    {
        var (sound, random) = (new Sound(40), new Random(3));
        Blow(sound, random, strength: 1.6);
        Pour(sound, random, strength: 0.8);
        Waves(sound, random, count: 7, strength: 0.9);
        Thunder(sound, random, at: 9, strength: 1);
        Thunder(sound, random, at: 27, strength: 0.6);
        return sound;
    }

    public static Sound Sea()
    {
        var (sound, random) = (new Sound(40), new Random(4));
        Waves(sound, random, count: 6, strength: 1);
        var breeze = new Drift(sound, 7, random);
        Nature.Air(sound, random, 0.9, filter => filter.Band, time => (380 + 250 * breeze[time], 0.05 + 0.06 * breeze[time]));
        return sound;
    }

    public static Sound Harbour()
    {
        var (sound, random) = (new Sound(38), new Random(5));
        // One drift moves both the low rush of water and the laps, so they grow together. At swell
        // 1 a lap gets a gain from 0.12 to 0.42, at swell 0 just 0.12.
        var swell = new Drift(sound, 4, random);
        Nature.Air(sound, random, 0.7, filter => filter.Low, time => (210 + 160 * swell[time], 0.16 + 0.14 * swell[time]));
        Nature.Often(sound, random, 1.3, time => sound.Add(Nature.Lap(random), time, 0.12 + 0.3 * random.NextDouble() * swell[time], random.NextDouble() * 1.4 - 0.7));
        Nature.Often(sound, random, 0.8, time => sound.Add(Nature.Drop(280 + 300 * random.NextDouble(), random), time, 0.05 * random.NextDouble(), random.NextDouble() - 0.5));

        // Distant sounds are gathered apart so that only they get the echo. The buffer has the
        // length of the mix, because Add reads the other sound at every index of its own.
        var far = new Sound(sound.Seconds);
        far.Add(Nature.Bell(392, random), 6, 0.05, 0.4);
        far.Add(Nature.Bell(392, random), 9.5, 0.035, 0.4);
        Animals.Gull(far, random, 17, 0.05, -0.5);
        Animals.Gull(far, random, 29, 0.03, 0.6);
        sound.Add(far, 0.4);
        sound.Add(Reverb.Of(far, 2.4, 0.3));
        return sound;
    }

    public static Sound Forest()
    {
        var (sound, random) = (new Sound(36), new Random(6));
        Leaves(sound, random, 0.16);
        Nature.Often(sound, random, 0.25, time => sound.Add(Nature.Crack(1500, 0.006, random), time, 0.12 * random.NextDouble(), random.NextDouble() * 1.6 - 0.8));
        var far = new Sound(sound.Seconds);
        Animals.Birds(far, random, count: 5, pause: 8, level: 0.035);
        sound.Add(far, 0.5);
        sound.Add(Reverb.Of(far, 1.8, 0.4));
        return sound;
    }

    public static Sound Night()
    {
        var (sound, random) = (new Sound(34), new Random(7));
        Leaves(sound, random, 0.05);
        var gust = new Drift(sound, 8, random);
        Nature.Air(sound, random, 0.8, filter => filter.Low, time => (240 + 120 * gust[time], 0.1 + 0.1 * gust[time]));
        var far = new Sound(sound.Seconds);
        Animals.Cricket(far, 4150, 0.82, 0.02, -0.6);
        Animals.Cricket(far, 3800, 1.13, 0.014, 0.7);
        Animals.Cricket(far, 4420, 0.67, 0.007, 0.2);
        Animals.Owl(far, 11, 0.035, 0.5);
        Animals.Owl(far, 26, 0.016, -0.7);
        sound.Add(far, 0.6);
        sound.Add(Reverb.Of(far, 2, 0.3), 0.8);
        return sound;
    }

    private static void Blow(Sound sound, Random random, double strength)
    {
        // All three layers follow this gust, but not equally steeply. At gust 0.5 and strength 1
        // the low one still has 0.45 of its 0.7, the middle one 0.205 of its 0.58, and the whistle
        // an eighth.
        var gust = new Drift(sound, 4, random);
        var whistle = new Drift(sound, 3, random);
        Nature.Air(sound, random, 0.7, filter => filter.Low, time => (110 + 90 * gust[time], strength * (0.2 + 0.5 * gust[time])));
        Nature.Air(sound, random, 1.3, filter => filter.Band, time => (260 + 480 * gust[time] * strength, strength * (0.08 + 0.5 * gust[time] * gust[time])));
        // A gap in the window sings when the wind is strong enough.
        Nature.Air(sound, random, 14, filter => filter.Band, time => (520 + 330 * whistle[time], strength * 0.22 * Math.Pow(gust[time], 3) * whistle[time]));
    }

    private static void Pour(Sound sound, Random random, double strength)
    {
        var shower = new Drift(sound, 6, random);
        Nature.Air(sound, random, 0.5, filter => filter.Band, time => (2600 + 700 * shower[time], strength * (0.1 + 0.05 * shower[time])));
        Nature.Air(sound, random, 0.6, filter => filter.Band, time => (650, strength * 0.07));
        // Strength sets both how many drops fall and how loud they are. The cube keeps most of
        // them faint: about half stay below an eighth of the top gain.
        Nature.Often(sound, random, 60 * strength, time => sound.Add(Nature.Crack(1200 + 4200 * random.NextDouble(), 0.002 + 0.004 * random.NextDouble(), random), time, 0.28 * strength * Math.Pow(random.NextDouble(), 3), random.NextDouble() * 2 - 1));
    }

    /// <summary>Each wave comes in slowly, breaks, and runs back over the sand.</summary>
    private static void Waves(Sound sound, Random random, int count, double strength)
    {
        // Each wave starts in the first half of its own equal share of the loop: with 7 waves in
        // 40 seconds, wave 2 starts between 11.4 and 14.3. ToArray fixes the draws; a lazy query
        // would draw new waves on every call of Height.
        var waves = Enumerable.Range(0, count)
            .Select(wave => (Start: (wave + 0.5 * random.NextDouble()) * sound.Seconds / count, Rise: 2.2 + 1.5 * random.NextDouble(), Size: 0.55 + 0.45 * random.NextDouble()))
            .ToArray();

        Nature.Air(sound, random, 0.6, filter => filter.Low, time => (280 + 1500 * Height(time), strength * (0.07 + 0.38 * Height(time))));
        // The hiss follows the wave by 0.9 seconds. Height accepts the negative times this gives
        // where the loop begins.
        Nature.Air(sound, random, 0.5, filter => filter.Band, time => (3400 - 900 * Height(time), strength * 0.09 * Height(time - 0.9)));
        Nature.Air(sound, random, 0.7, filter => filter.Low, _ => (95, strength * 0.25));

        double Height(double time)
        {
            var height = 0.0;
            foreach (var (start, rise, size) in waves)
            {
                // The remainder keeps the sign of its left side, so it is taken twice to stay
                // within the loop. In 40 seconds, a wave begun at 36 has at time 2 the age -34 +
                // 40 = 6, and so runs on over the seam.
                var age = ((time - start) % sound.Seconds + sound.Seconds) % sound.Seconds;
                height += size * (age < rise ? Math.Pow(Math.Sin(Math.PI / 2 * age / rise), 3) : Math.Exp(-(age - rise) / 1.7));
            }

            return Math.Min(height, 1.2);
        }
    }

    private static void Thunder(Sound sound, Random random, double at, double strength)
    {
        // Roll 0 falls exactly on the strike; roll 6 comes 1.5 to 6 seconds later at 0.12 of its
        // size. The array keeps the same rolls for every call of Roar.
        var rolls = Enumerable.Range(0, 7).Select(roll => (At: at + roll * 0.75 * random.NextDouble() + roll * 0.25, Size: Math.Exp(-roll * 0.35))).ToArray();
        Nature.Air(sound, random, 0.8, filter => filter.Low, time => (70 + 130 * Roar(time), strength * 1.1 * Roar(time)));

        // Unlike Height this does not wrap, so a strike must die away before the loop ends. In
        // Storm the last roll starts by second 33, and 7 seconds later exp(-7 / 1.1), about 0.002,
        // is left of it.
        double Roar(double time) => rolls.Sum(roll => time < roll.At ? 0 : roll.Size * Math.Min(1, (time - roll.At) / 0.25) * Math.Exp(-(time - roll.At) / 1.1));
    }

    private static void Leaves(Sound sound, Random random, double level)
    {
        var gust = new Drift(sound, 4, random);
        var flutter = new Drift(sound, 0.3, random);
        Nature.Air(sound, random, 0.5, filter => filter.Band, time => (2400 + 1500 * gust[time], level * (0.15 + gust[time] * (0.7 + 0.3 * flutter[time]))));
        Nature.Air(sound, random, 0.7, filter => filter.Low, time => (190 + 90 * gust[time], level * (0.6 + 0.8 * gust[time])));
    }
}
