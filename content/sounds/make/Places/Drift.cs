/*
 * Sums sine waves that turn a whole number of times in the loop, stretches the sum to the range 0
 * to 1, and reads it back along straight lines between stored points.
 */
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Places;

/// <summary>A value that wanders between 0 and 1, and ends where it began.</summary>
public sealed class Drift
{
    private const int Steps = 2048;

    /// <summary>
    /// One point more than there are steps, so that the last step also has an end.
    /// </summary>
    private readonly double[] _values = new double[Steps + 1];
    private readonly double _seconds;

    /// <param name="pace">Seconds from one height to the next, roughly.</param>
    public Drift(Sound loop, double pace, Random random)
    {
        _seconds = loop.Seconds;
        // 32 seconds at a pace of 7 give waves of 1 to 4 turns.
        var fastest = Math.Max(2, (int)(_seconds / pace));
        for (var turns = 1; turns <= fastest; turns++)
        {
            var phase = random.NextDouble();
            for (var i = 0; i <= Steps; i++) _values[i] += Math.Sin(2 * Math.PI * (phase + (double)turns * i / Steps));
        }

        double low = _values.Min(), high = _values.Max();
        for (var i = 0; i <= Steps; i++) _values[i] = (_values[i] - low) / (high - low);
    }

    public double this[double time]
    {
        get
        {
            // Times past the end wrap round; negative ones would give a negative index.
            var at = time / _seconds % 1 * Steps;
            var index = (int)at;
            return _values[index] + (_values[index + 1] - _values[index]) * (at - index);
        }
    }
}
