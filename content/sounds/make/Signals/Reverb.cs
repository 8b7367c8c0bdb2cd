namespace Velmora.MakeSounds.Signals;

/// <summary>A room: sixteen echoes of different length that feed each other, and grow darker with every turn.</summary>
public static class Reverb
{
    private static readonly int[] Echoes = [1153, 1277, 1399, 1523, 1657, 1789, 1907, 2029, 2153, 2281, 2417, 2543, 2677, 2801, 2939, 3067];
    private static readonly int[] Diffusers = [142, 379, 107, 277];

    /// <param name="decay">Seconds until the room is silent.</param>
    /// <param name="brightness">0..1, how much of the high tones comes back from the walls.</param>
    public static Sound Of(Sound dry, double decay, double brightness = 0.5, double size = 1)
    {
        var wet = new Sound(dry.Seconds);
        var lines = Echoes.Select(length => new double[(int)(length * size)]).ToArray();
        var feedback = lines.Select(line => Math.Pow(10, -3 * line.Length / (decay * Sound.Rate))).ToArray();
        var dull = new double[lines.Length];
        var heard = new double[lines.Length];
        var left = Diffusers.Select(length => new Diffuser(length)).ToArray();
        var right = Diffusers.Select(length => new Diffuser(length + 23)).ToArray();

        // The room rings from the loop's end before its beginning is kept.
        var step = -(int)Math.Min(dry.Length, decay * 1.2 * Sound.Rate);
        for (; step < dry.Length; step++)
        {
            var at = (step + dry.Length) % dry.Length;
            double inLeft = dry.Left[at], inRight = dry.Right[at];
            for (var i = 0; i < left.Length; i++)
            {
                inLeft = left[i].Pass(inLeft);
                inRight = right[i].Pass(inRight);
            }

            double sum = 0, outLeft = 0, outRight = 0;
            for (var i = 0; i < lines.Length; i++)
            {
                var line = lines[i];
                dull[i] += (line[(step + (1 << 28)) % line.Length] - dull[i]) * (0.15 + 0.85 * brightness);
                heard[i] = dull[i] * feedback[i];
                sum += heard[i];
                var sign = (i & 2) == 0 ? 1 : -1;
                if ((i & 1) == 0) outLeft += heard[i] * sign;
                else outRight += heard[i] * sign;
            }

            sum *= 2.0 / lines.Length;
            for (var i = 0; i < lines.Length; i++) lines[i][(step + (1 << 28)) % lines[i].Length] = heard[i] - sum + ((i & 1) == 0 ? inLeft : inRight);
            if (step < 0) continue;
            wet.Left[at] = (float)(outLeft * 0.35);
            wet.Right[at] = (float)(outRight * 0.35);
        }

        return wet;
    }

    /// <summary>Smears a click into a cloud without changing its colour.</summary>
    private sealed class Diffuser(int length)
    {
        private readonly double[] _line = new double[length];
        private int _at;

        public double Pass(double input)
        {
            var old = _line[_at];
            var kept = input + old * 0.6;
            _line[_at] = kept;
            _at = (_at + 1) % _line.Length;
            return old - kept * 0.6;
        }
    }
}
