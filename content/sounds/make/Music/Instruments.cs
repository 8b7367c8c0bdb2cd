/*
 * Synthesises single notes as mono samples, one method for each instrument, most of them matching
 * the Instrument delegate. Plucked and struck ones add up decaying sines with Ring and noise with
 * Knock, the flute and the drum run their own oscillators, and the bowed ones share Bowed, which
 * reads a table made by Wave. Each starts from an array made by Silence and passes through Shape
 * last, which sets loudness, beginning and end. All chance comes from the caller's random, so the
 * same seed and order of calls give the same note.
 */
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Music;

/// <summary>Plays one note.</summary>
/// <param name="frequency">In Hz.</param>
/// <param name="seconds">How long it is held; it rings on by itself.</param>
/// <param name="strength">0..1. A stronger note is brighter as well as louder.</param>
/// <param name="random">No two notes are quite alike.</param>
public delegate float[] Instrument(double frequency, double seconds, double strength, Random random);

public static class Instruments
{
    /// <summary>A piano with felt between hammers and strings. Two strings a tone, slightly apart, give it its long second breath.</summary>
    public static float[] Piano(double frequency, double seconds, double strength, Random random)
    {
        // Higher notes die sooner: 3.2 s at 220 Hz, about 1.4 s at 880 Hz, and never outside 0.7
        // to 5 s.
        var ring = Math.Clamp(3.2 * Math.Pow(220 / frequency, 0.6), 0.7, 5);
        // A long hold doesn't grow the array without end: at 220 Hz, 20 s held still gives 9.6 +
        // 0.5 s.
        var note = Silence(Math.Min(seconds, ring * 3) + 0.5);
        for (var n = 1; n <= 14; n++)
        {
            // Stiff strings have partials slightly above the whole multiples; the tenth lies about
            // 1.5 % higher.
            var partial = frequency * n * Math.Sqrt(1 + 0.0003 * n * n);
            if (partial > 6000) break;
            // Strength slows the fall towards high partials, which is what makes a loud note
            // brighter: for the fifth the first factor is 0.018 at strength 0 and 0.105 at 1. The
            // sine weakens partials around the seventh, and the 0.25 keeps them from vanishing.
            var level = Math.Exp(-n * (0.8 - 0.35 * strength)) * (0.25 + Math.Abs(Math.Sin(Math.PI * n / 7.3))) * (1 + 0.1 * random.NextDouble());
            var decay = ring / (1 + 0.3 * (n - 1));
            // A loud string that fades fast and a quiet one that fades slowly: for the lowest
            // partial at 220 Hz, 1.44 s against 4.8 s.
            Ring(note, partial, level * 0.75, decay * 0.45, random);
            Ring(note, partial * (1 + 0.0004 * random.NextDouble()), level * 0.35, decay * 1.5, random);
        }

        // The felt itself, and the wood behind it.
        Knock(note, 170 + frequency * 0.2, 0.05 + 0.1 * strength, 0.03, random);
        return Shape(note, strength, attack: 0.006, seconds, release: 0.13);
    }

    /// <summary>A string plucked by a fingertip, as on a small harp.</summary>
    public static float[] Harp(double frequency, double seconds, double strength, Random random)
    {
        var ring = Math.Clamp(1.5 * Math.Pow(220 / frequency, 0.5), 0.35, 2.2);
        var note = Silence(Math.Min(seconds, ring * 4) + 0.4);
        // Where the string is plucked, as a share of its length. A partial that has a node there
        // is silent: at 0.25 that is the fourth.
        var place = 0.21 + 0.06 * random.NextDouble();
        for (var n = 1; n <= 24 && frequency * n < 7000; n++)
        {
            var level = Math.Sin(Math.PI * n * place) / Math.Pow(n, 1.9 - 0.4 * strength);
            // A negative level only turns the phase round. The tenth partial lasts a seventh of
            // ring.
            Ring(note, frequency * n * (1 + 0.00006 * n * n), level, ring / (1 + 0.12 * n * n / (1 + 0.1 * n)), random);
        }

        Knock(note, 240, 0.06, 0.015, random);
        return Shape(note, strength, attack: 0.0025, seconds, release: 0.1);
    }

    /// <summary>Small bells of glass, far more air than metal.</summary>
    public static float[] Glass(double frequency, double seconds, double strength, Random random)
    {
        var ring = Math.Clamp(1.9 * Math.Pow(880 / frequency, 0.5), 0.5, 3.5);
        // The length follows from the pitch alone; seconds is not used, so a bell always rings
        // out.
        var note = Silence(ring * 4);
        Ring(note, frequency, 1, ring, random);
        Ring(note, frequency * 1.0012, 0.35, ring * 1.3, random);
        Ring(note, frequency * 2.002, 0.16 * strength, ring * 0.6, random);
        Ring(note, frequency * 2.76, 0.22 * strength, ring * 0.35, random);
        Ring(note, frequency * 5.4, 0.1 * strength, ring * 0.12, random);
        // note.Length counts samples, so as a time in seconds it lies beyond the end of the note
        // and the release in Shape never begins. Drum and Shaker do the same.
        return Shape(note, strength * 0.8, attack: 0.004, note.Length, release: 1);
    }

    /// <summary>Strings that play together and hide behind the rest.</summary>
    public static float[] Strings(double frequency, double seconds, double strength, Random random)
        => Bowed(frequency, seconds, strength, random, players: 4, attack: Math.Min(0.9, seconds * 0.35), release: 1.1, brightness: 0.8, vibrato: 0.0015);

    /// <summary>One low string, played with a bow, that can carry a tune.</summary>
    public static float[] Cello(double frequency, double seconds, double strength, Random random)
        => Bowed(frequency, seconds, strength, random, players: 1, attack: 0.14, release: 0.28, brightness: 1.5, vibrato: 0.005);

    /// <summary>Short low strokes of many bows.</summary>
    public static float[] Strokes(double frequency, double seconds, double strength, Random random)
        => Bowed(frequency, Math.Min(seconds * 0.6, 0.22), strength, random, players: 3, attack: 0.025, release: 0.16, brightness: 1.3, vibrato: 0);

    /// <summary>Horns from behind a hill.</summary>
    public static float[] Horn(double frequency, double seconds, double strength, Random random)
        => Bowed(frequency, seconds, strength, random, players: 2, attack: 0.1, release: 0.35, brightness: 0.55, vibrato: 0.0012);

    /// <summary>A wooden flute with some breath in it.</summary>
    public static float[] Flute(double frequency, double seconds, double strength, Random random)
    {
        var note = Silence(seconds + 0.2);
        // Noise filtered around the note's own frequency, so that the breath follows the pitch.
        var breath = new Filter(frequency, 12);
        double phase = random.NextDouble(), sway = random.NextDouble();
        for (var i = 0; i < note.Length; i++)
        {
            var time = (double)i / Sound.Rate;
            // The vibrato sets in after 0.3 s and is full at 0.9 s, so short notes stay straight.
            var swing = Math.Sin(2 * Math.PI * (sway + 4.9 * time)) * Math.Clamp((time - 0.3) / 0.6, 0, 1);
            // Adding up the phase lets the frequency change without a jump in the wave. The note
            // starts 1 % flat and slides up within a few hundredths of a second.
            phase += frequency * (1 + 0.0035 * swing - 0.01 * Math.Exp(-time * 40)) / Sound.Rate;
            var turn = 2 * Math.PI * phase;
            var tone = Math.Sin(turn) + (0.16 + 0.05 * swing) * Math.Sin(2 * turn) + 0.09 * Math.Sin(3 * turn) + 0.02 * Math.Sin(4 * turn);
            // The breath is strongest at the start, with a factor of 0.62 that falls to 0.12.
            note[i] = (float)(tone * (1 + 0.08 * swing) * 0.6 + breath.Pass(random.NextDouble() - 0.5).Band * (0.12 + 0.5 * Math.Exp(-time * 25)));
        }

        return Shape(note, strength, attack: 0.07, seconds, release: 0.13);
    }

    /// <summary>A round, soft bass, between a plucked string and an organ.</summary>
    public static float[] Bass(double frequency, double seconds, double strength, Random random)
    {
        var note = Silence(seconds + 0.3);
        Ring(note, frequency, 1, 3.5, random);
        Ring(note, frequency * 2, 0.45, 2, random);
        // The third and fourth partials grow with strength, so a soft note is rounder.
        Ring(note, frequency * 3, 0.16 * strength, 1, random);
        Ring(note, frequency * 4, 0.07 * strength, 0.6, random);
        return Shape(note, strength, attack: 0.03, seconds, release: 0.22);
    }

    /// <summary>A large drum, struck with a soft mallet.</summary>
    public static float[] Drum(double frequency, double seconds, double strength, Random random)
    {
        var note = Silence(1.6);
        // The partials of a round skin, which are no whole multiples and so give only a vague
        // pitch.
        double[] modes = [1, 1.59, 2.14, 2.3, 2.65];
        for (var mode = 0; mode < modes.Length; mode++)
        {
            var phase = 0.0;
            var ring = 0.34 / (1 + mode * 0.9);
            // A soft blow leaves little but the lowest mode, as the others scale with strength.
            var level = mode == 0 ? 1 : 0.35 * strength / mode;
            for (var i = 0; i < note.Length; i++)
            {
                var time = (double)i / Sound.Rate;
                // The skin is tightest at the blow.
                phase += frequency * modes[mode] * (1 + 0.35 * strength * Math.Exp(-time * 28)) / Sound.Rate;
                note[i] += (float)(Math.Sin(2 * Math.PI * phase) * level * Math.Exp(-time / ring));
            }
        }

        Knock(note, 300, 0.25 * strength, 0.02, random);
        return Shape(note, strength, attack: 0.004, note.Length, release: 1);
    }

    /// <summary>Seeds in a small basket.</summary>
    public static float[] Shaker(double frequency, double seconds, double strength, Random random)
    {
        var note = Silence(0.16);
        // Frequency and seconds go unused: the colour is drawn anew for each note, between 4200
        // and 5100 Hz.
        var seeds = new Filter(4200 + 900 * random.NextDouble(), 1.1);
        for (var i = 0; i < note.Length; i++)
        {
            var time = (double)i / Sound.Rate;
            // Swells for 20 ms, then dies with a decay of 25 ms.
            note[i] = (float)(seeds.Pass(random.NextDouble() - 0.5).Band * Math.Min(1, time / 0.02) * Math.Exp(-Math.Max(0, time - 0.02) / 0.025));
        }

        return Shape(note, strength, attack: 0.001, note.Length, release: 1);
    }

    /// <summary>A sine that dies away, added to what is there.</summary>
    public static void Ring(float[] note, double frequency, double level, double decay, Random random)
    {
        // Each sample turns the point (x, y) by one step and shrinks it by fade, so sine and
        // exponential are computed once instead of for every sample. After decay seconds the level
        // is down to 1/e, about 37 %.
        var turn = 2 * Math.PI * frequency / Sound.Rate;
        var fade = Math.Exp(-1 / (decay * Sound.Rate));
        double cos = Math.Cos(turn) * fade, sin = Math.Sin(turn) * fade;
        // The random phase means that the first sample is seldom 0, so callers need a soft
        // beginning afterwards, from Shape here.
        var start = 2 * Math.PI * random.NextDouble();
        double x = Math.Cos(start) * level, y = Math.Sin(start) * level;
        for (var i = 0; i < note.Length; i++)
        {
            note[i] += (float)y;
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
        }
    }

    /// <summary>A dull blow without a pitch.</summary>
    public static void Knock(float[] note, double frequency, double level, double decay, Random random)
    {
        var body = new Filter(frequency, 1.2);
        // Stops after eight decay times, where about 0.0003 of the level is left: a decay of 0.03
        // s gives 0.24 s of noise.
        for (var i = 0; i < Math.Min(note.Length, decay * 8 * Sound.Rate); i++)
            note[i] += (float)(body.Pass(random.NextDouble() * 2 - 1).Low * level * 3 * Math.Exp(-i / (decay * Sound.Rate)));
    }

    private static float[] Bowed(double frequency, double seconds, double strength, Random random, int players, double attack, double release, double brightness, double vibrato)
    {
        var note = Silence(seconds + release);
        // One table serves all players, as they differ only in tuning, phase, vibrato speed and
        // pressure.
        var wave = Wave(frequency, brightness * (0.7 + 0.3 * strength));
        for (var player = 0; player < players; player++)
        {
            // Several players are each up to 0.28 % out of tune, which makes them sound like a
            // group; a single one stays exact.
            var apart = players == 1 ? 0 : 0.0028 * (random.NextDouble() * 2 - 1);
            double phase = random.NextDouble(), sway = random.NextDouble(), speed = 4.6 + 0.9 * random.NextDouble();
            double pressure = 1, next = 1;
            for (var i = 0; i < note.Length; i++)
            {
                var time = (double)i / Sound.Rate;
                // A bow never presses evenly.
                if (i % 4410 == 0) next = 1 + 0.16 * (random.NextDouble() * 2 - 1);
                // Glides towards the target, which changes every 4410 samples within 0.84 to 1.16,
                // so that the loudness wavers without steps.
                pressure += (next - pressure) * 0.0004;
                var swing = Math.Sin(2 * Math.PI * (sway + speed * time)) * Math.Clamp((time - 0.2) / 0.5, 0, 1);
                phase += frequency * (1 + apart + vibrato * swing) / Sound.Rate;
                // Keeps the phase below 1, which the table lookup relies on to stay within its
                // bounds.
                if (phase >= 1) phase -= 1;
                var at = phase * (wave.Length - 1);
                var index = (int)at;
                // Reads between two neighbouring entries. Independent players add up in power
                // rather than in level, so four of them are each halved, not quartered.
                note[i] += (float)((wave[index] + (wave[index + 1] - wave[index]) * (at - index)) * pressure / Math.Sqrt(players));
            }
        }

        return Shape(note, strength, attack, seconds, release);
    }

    /// <summary>One turn of a string, with the colour of a wooden body.</summary>
    private static float[] Wave(double frequency, double brightness)
    {
        // 2048 steps and one entry more that repeats the first, so the reader can take index + 1
        // without wrapping.
        var wave = new float[2049];
        // Partials end below 5500 Hz: a note of 220 Hz gets 24 of them.
        for (var n = 1; frequency * n < 5500; n++)
        {
            var partial = frequency * n;
            // The resonances sit at fixed frequencies, whatever the note, so each pitch needs a
            // table of its own.
            var body = 1 + 0.9 * Hill(partial, 280, 90) + 0.7 * Hill(partial, 520, 160) + 0.5 * Hill(partial, 1250, 350);
            var level = body / Math.Pow(n, 1.1) * Math.Exp(-partial / (1300 * brightness)) * 0.7;
            for (var i = 0; i < wave.Length; i++) wave[i] += (float)(level * Math.Sin(2 * Math.PI * n * i / (wave.Length - 1)));
        }

        return wave;

        // A bell curve: 1 at top, about 0.61 one width away.
        static double Hill(double at, double top, double width) => Math.Exp(-(at - top) * (at - top) / (2 * width * width));
    }

    private static float[] Silence(double seconds) => new float[(int)(seconds * Sound.Rate)];

    /// <summary>Gives a note its loudness, a soft beginning, and an end some time after it is let go.</summary>
    private static float[] Shape(float[] note, double strength, double attack, double seconds, double release)
    {
        for (var i = 0; i < note.Length; i++)
        {
            var time = (double)i / Sound.Rate;
            // Half a cosine wave, from 0 up to 1, without a corner at either end.
            var begin = time < attack ? 0.5 - 0.5 * Math.Cos(Math.PI * time / attack) : 1;
            // Reaches about 4 % once release seconds have passed, since the decay time is 0.3 of
            // it.
            var end = time > seconds ? Math.Exp(-(time - seconds) / (release * 0.3)) : 1;
            // The last 20 ms run down to exactly 0, so that a note still ringing at the end of its
            // array doesn't click.
            var last = Math.Min(1, (note.Length - 1 - i) / (0.02 * Sound.Rate));
            note[i] *= (float)(strength * begin * end * last);
        }

        return note;
    }
}
