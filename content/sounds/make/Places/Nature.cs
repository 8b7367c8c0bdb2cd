using Velmora.MakeSounds.Music;
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Places;

/// <summary>What places are made of: air that moves, and small things that happen in it.</summary>
public static class Nature
{
    /// <summary>Adds noise whose colour and strength change while it blows.</summary>
    /// <param name="shape">Frequency and level at a time.</param>
    public static void Air(Sound sound, Random random, double resonance, Func<Filter, double> output, Func<double, (double Frequency, double Level)> shape)
    {
        foreach (var channel in new[] { sound.Left, sound.Right })
        {
            var noise = new float[sound.Length];
            for (var i = 0; i < noise.Length; i++) noise[i] = random.NextSingle() * 2 - 1;

            // A second is played before the beginning is kept, so that the filter knows how the loop ended.
            var filter = new Filter(1000);
            double level = 0, next = 0;
            for (var i = -Sound.Rate; i < sound.Length; i++)
            {
                var at = (i + sound.Length) % sound.Length;
                if ((i & 31) == 0)
                {
                    (var frequency, next) = shape((double)at / Sound.Rate);
                    filter.Tune(frequency, resonance);
                }

                level += (next - level) * 0.005;
                var heard = output(filter.Pass(noise[at])) * level;
                if (i >= 0) channel[i] += (float)heard;
            }
        }
    }

    /// <summary>Lets something happen now and then, at times nobody can foresee.</summary>
    public static void Often(Sound sound, Random random, double perSecond, Action<double> happen)
    {
        for (var time = 0.0; ;)
        {
            time -= Math.Log(1 - random.NextDouble()) / perSecond;
            if (time >= sound.Seconds) return;
            happen(time);
        }
    }

    /// <summary>A tone that slides between frequencies, given at equal steps of time, and swells in between.</summary>
    public static float[] Call(double seconds, double[] frequencies, double[] harmonics, double rasp = 0)
    {
        var call = new float[(int)(seconds * Sound.Rate)];
        var phase = 0.0;
        for (var i = 0; i < call.Length; i++)
        {
            var at = (double)i / call.Length;
            var step = at * (frequencies.Length - 1);
            var index = (int)step;
            phase += (frequencies[index] + (frequencies[index + 1] - frequencies[index]) * (step - index)) / Sound.Rate;
            var tone = 0.0;
            for (var n = 0; n < harmonics.Length; n++) tone += harmonics[n] * Math.Sin(2 * Math.PI * (n + 1) * phase);
            call[i] = (float)(tone * Math.Pow(Math.Sin(Math.PI * Math.Pow(at, 0.7)), 1.3) * (1 - rasp * (0.5 + 0.5 * Math.Sin(2 * Math.PI * 70 * i / Sound.Rate))));
        }

        return call;
    }

    /// <summary>A drop that falls into water: the smaller, the higher.</summary>
    public static float[] Drop(double frequency, Random random)
    {
        var drop = new float[Sound.Rate / 4];
        double phase = 0, decay = 30 / frequency + 0.01;
        for (var i = 0; i < drop.Length; i++)
        {
            var time = (double)i / Sound.Rate;
            phase += frequency * (1 + 5 * time) / Sound.Rate;
            drop[i] = (float)(Math.Sin(2 * Math.PI * phase) * Math.Min(1, time / 0.002) * Math.Exp(-time / decay));
        }

        Instruments.Knock(drop, frequency * 2, 0.03, 0.002, random);
        return drop;
    }

    /// <summary>A tiny burst of noise: a spark, a raindrop on a leaf, a grain of sand under a shoe.</summary>
    public static float[] Crack(double frequency, double decay, Random random)
    {
        var crack = new float[(int)(decay * 9 * Sound.Rate)];
        var filter = new Filter(frequency, 1.5);
        for (var i = 0; i < crack.Length; i++)
            crack[i] = (float)(filter.Pass(random.NextDouble() * 2 - 1).Band * Math.Min(1, i / 20.0) * Math.Exp(-i / (decay * Sound.Rate)));
        return crack;
    }

    /// <summary>A small wave that slaps against stone and runs off it.</summary>
    public static float[] Lap(Random random)
    {
        var seconds = 0.35 + 0.5 * random.NextDouble();
        var lap = new float[(int)(seconds * Sound.Rate)];
        var filter = new Filter(500);
        var top = 500 + 700 * random.NextDouble();
        for (var i = 0; i < lap.Length; i++)
        {
            var at = (double)i / lap.Length;
            if ((i & 31) == 0) filter.Tune(260 + top * Math.Sin(Math.PI * Math.Sqrt(at)), 1.4);
            lap[i] = (float)(filter.Pass(random.NextDouble() * 2 - 1).Band * Math.Pow(Math.Sin(Math.PI * Math.Pow(at, 0.55)), 2));
        }

        return lap;
    }

    /// <summary>A bell in a tower, some streets away.</summary>
    public static float[] Bell(double frequency, Random random)
    {
        var bell = new float[7 * Sound.Rate];
        (double Ratio, double Level, double Decay)[] partials = [(0.5, 0.5, 3), (1, 1, 2.2), (1.19, 0.5, 1.6), (1.5, 0.3, 1.1), (2, 0.5, 1), (2.66, 0.15, 0.5)];
        foreach (var (ratio, level, decay) in partials) Instruments.Ring(bell, frequency * ratio, level, decay, random);
        for (var i = 0; i < bell.Length; i++) bell[i] *= (float)(Math.Min(1, i / 600.0) * Math.Min(1, (bell.Length - 1.0 - i) / Sound.Rate));
        return bell;
    }

    /// <summary>Somebody speaks, too far away to be understood.</summary>
    public static float[] Voice(Random random)
    {
        var pitch = random.Next(2) == 0 ? 95 + 40 * random.NextDouble() : 170 + 60 * random.NextDouble();
        var throat = pitch > 150 ? 1.15 : 1;
        var syllables = random.Next(4, 12);
        var voice = new float[(int)((syllables * 0.21 + 0.1) * Sound.Rate)];
        Filter first = new(500), second = new(1500), mouth = new(2600);
        double phase = 0, open = 500, front = 1500, tone = pitch, level = 0;
        var start = 0;
        for (var syllable = 0; syllable < syllables; syllable++)
        {
            var length = (int)((0.12 + 0.16 * random.NextDouble()) * Sound.Rate);
            double nextOpen = (300 + 480 * random.NextDouble()) * throat, nextFront = (850 + 1300 * random.NextDouble()) * throat;
            // The melody of a sentence falls towards its end.
            var nextTone = pitch * (1.15 - 0.3 * syllable / syllables + 0.2 * random.NextDouble());
            var stress = 0.45 + 0.55 * random.NextDouble();
            for (var i = start; i < Math.Min(start + length, voice.Length); i++)
            {
                open += (nextOpen - open) * 0.0006;
                front += (nextFront - front) * 0.0006;
                tone += (nextTone - tone) * 0.0004;
                level += (stress * Math.Sin(Math.PI * (i - start) / length) - level) * 0.003;
                if ((i & 31) == 0)
                {
                    first.Tune(open, 6);
                    second.Tune(front, 8);
                }

                phase = (phase + tone / Sound.Rate) % 1;
                var cords = phase < 0.4 ? Math.Sin(Math.PI * phase / 0.4) : 0;
                var breath = cords - 0.25 + 0.05 * (random.NextDouble() - 0.5);
                voice[i] = (float)(mouth.Pass(first.Pass(breath).Band + 0.5 * second.Pass(breath).Band).Low * level);
            }

            start += length;
        }

        for (var i = 0; i < 2000; i++) voice[^(i + 1)] *= i / 2000f;
        return voice;
    }

    /// <summary>Many who talk at once.</summary>
    public static void Talk(Sound sound, Random random, double people, double level)
        => Often(sound, random, people / 1.8, time => sound.Add(Voice(random), time, level * (0.3 + 0.7 * random.NextDouble()), random.NextDouble() * 1.8 - 0.9));

    /// <summary>A step on stone.</summary>
    public static float[] Step(Random random)
    {
        var step = new float[Sound.Rate / 5];
        Instruments.Knock(step, 190 + 60 * random.NextDouble(), 0.5, 0.012, random);
        var grit = Crack(1800, 0.012, random);
        for (var i = 0; i < grit.Length; i++) step[i + 900] += grit[i] * 0.12f;
        return step;
    }

    /// <summary>Somebody walks by, from one side to the other.</summary>
    public static void WalkBy(Sound sound, Random random, double time, double level)
    {
        var side = random.Next(2) * 2 - 1;
        for (var step = 0; step < 12; step++)
        {
            var way = step / 11.0;
            sound.Add(Step(random), time + step * 0.54 + 0.02 * random.NextDouble(), level * Math.Sin(Math.PI * (0.1 + 0.8 * way)), side * (way * 1.6 - 0.8));
        }
    }
}
