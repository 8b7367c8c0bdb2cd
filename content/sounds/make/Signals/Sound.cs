namespace Velmora.MakeSounds.Signals;

/// <summary>Two channels of samples that run in a circle: what rings past the end is heard at the beginning, so a loop has no seam.</summary>
public sealed class Sound(double seconds)
{
    public const int Rate = 44100;

    public float[] Left { get; } = new float[(int)Math.Round(seconds * Rate)];

    public float[] Right { get; } = new float[(int)Math.Round(seconds * Rate)];

    public int Length => Left.Length;

    public double Seconds => (double)Length / Rate;

    /// <param name="pan">-1 is left, 1 is right.</param>
    public void Add(float[] samples, double at = 0, double gain = 1, double pan = 0)
    {
        var left = (float)(gain * Math.Cos((pan + 1) * Math.PI / 4));
        var right = (float)(gain * Math.Sin((pan + 1) * Math.PI / 4));
        var to = (int)(((long)(at * Rate) % Length + Length) % Length);
        foreach (var sample in samples)
        {
            Left[to] += sample * left;
            Right[to] += sample * right;
            if (++to == Length) to = 0;
        }
    }

    public void Add(Sound other, double gain = 1)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] += (float)(other.Left[i] * gain);
            Right[i] += (float)(other.Right[i] * gain);
        }
    }

    public void Scale(double gain)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= (float)gain;
            Right[i] *= (float)gain;
        }
    }

    /// <summary>Lets each channel pass a filter, which first hears the end, so that its state fits where the loop begins.</summary>
    public void Filter(Func<Filter> create, Func<Filter, double, double> output)
    {
        foreach (var channel in new[] { Left, Right })
        {
            var filter = create();
            for (var i = Math.Max(0, Length - Rate); i < Length; i++) output(filter, channel[i]);
            for (var i = 0; i < Length; i++) channel[i] = (float)output(filter, channel[i]);
        }
    }

    /// <summary>The beginning alone, which dies away softly: a sound that is heard once.</summary>
    public Sound Cut(double seconds)
    {
        var cut = new Sound(seconds);
        for (var i = 0; i < cut.Length; i++)
        {
            // The last third fades.
            var fade = (float)Math.Min(1, 3.0 * (cut.Length - 1 - i) / cut.Length);
            cut.Left[i] = Left[i] * fade * fade;
            cut.Right[i] = Right[i] * fade * fade;
        }

        return cut;
    }
}
