/*
 * Measures how loud a sound seems, so that Program can scale it to a target. Steps weights both
 * channels with two filters and sums their power per tenth of a second; Powers averages these over
 * longer windows for Of, while OfLoudestMoment takes the loudest step. Powers stay linear until
 * Level turns them into decibels, since averages are taken before the logarithm.
 */
namespace Velmora.MakeSounds.Signals;

/// <summary>How loud people find a sound, in LUFS as broadcasters measure it (ITU-R BS.1770).</summary>
public static class Loudness
{
    public static double Of(Sound sound)
    {
        var powers = Powers(sound);
        // Two gates keep pauses from pulling the result down. With half the windows at -20 and
        // half at -50, the first average is about -23, the gate -33, and the result -20. The
        // loudest window is never under the gate, so the last average has something to count.
        var audible = powers.Where(power => Level(power) > -70).ToArray();
        if (audible.Length == 0) return double.NegativeInfinity;
        var gate = Level(audible.Average()) - 10;
        return Level(audible.Where(power => Level(power) > gate).Average());
    }

    /// <summary>The loudest tenth of a second, which is what counts in a click.</summary>
    public static double OfLoudestMoment(Sound sound) => Level(Steps(sound).Max());

    public static double Peak(Sound sound) => sound.Left.Concat(sound.Right).Max(Math.Abs);

    /// <summary>
    /// The floor keeps the logarithm finite: silence gives about -120.7.
    /// </summary>
    private static double Level(double power) => -0.691 + 10 * Math.Log10(Math.Max(power, 1e-12));

    /// <summary>The power of each 0.4 seconds, four times as often.</summary>
    private static double[] Powers(Sound sound)
    {
        var steps = Steps(sound);
        return [.. Enumerable.Range(0, steps.Length - 4).Select(i => steps[i..(i + 4)].Average())];
    }

    /// <summary>The power of each tenth of a second.</summary>
    private static double[] Steps(Sound sound)
    {
        const int step = Sound.Rate / 10;
        var steps = new double[(sound.Length + step - 1) / step];
        foreach (var channel in new[] { sound.Left, sound.Right })
        {
            // The filters remember earlier samples, so each channel gets fresh ones. Both channels
            // add to the same steps.
            var head = Biquad.HighShelf(1681.97, 0.7072, 4.0);
            var ear = Biquad.HighPass(38.135, 0.5003);
            for (var i = 0; i < channel.Length; i++)
            {
                var heard = ear.Pass(head.Pass(channel[i]));
                steps[i / step] += heard * heard / step;
            }
        }

        return steps;
    }

    private sealed class Biquad(double b0, double b1, double b2, double a0, double a1, double a2)
    {
        private double _x1, _x2, _y1, _y2;

        public static Biquad HighPass(double frequency, double q)
        {
            var (cos, alpha) = Angle(frequency, q);
            return new Biquad((1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
        }

        public static Biquad HighShelf(double frequency, double q, double decibels)
        {
            var (cos, alpha) = Angle(frequency, q);
            // This is the root of the amplitude gain, as the highest tones are raised by a * a: 4
            // dB gives a = 1.26, and about 1.58 at the top.
            var a = Math.Pow(10, decibels / 40);
            var bend = 2 * Math.Sqrt(a) * alpha;
            return new Biquad(
                a * (a + 1 + (a - 1) * cos + bend), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - bend),
                a + 1 - (a - 1) * cos + bend, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - bend);
        }

        public double Pass(double x)
        {
            var y = (b0 * x + b1 * _x1 + b2 * _x2 - a1 * _y1 - a2 * _y2) / a0;
            (_x2, _x1, _y2, _y1) = (_x1, x, _y1, y);
            return y;
        }

        private static (double Cos, double Alpha) Angle(double frequency, double q)
        {
            var w = 2 * Math.PI * frequency / Sound.Rate;
            return (Math.Cos(w), Math.Sin(w) / (2 * q));
        }
    }
}
