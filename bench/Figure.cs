using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>Measures and prints one line.</summary>
internal static class Figure
{
    /// <summary>The middle one and the worst of several runs, in milliseconds.</summary>
    /// <param name="before">What comes before each run and is not measured.</param>
    public static void Print(string name, int times, Action<int> run, Action<int>? before = null)
    {
        var taken = new double[times];
        for (var i = 0; i < times; i++)
        {
            before?.Invoke(i);
            var start = Stopwatch.GetTimestamp();
            run(i);
            taken[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        Print(name, taken);
    }

    /// <summary>The same for runs that were measured elsewhere, in milliseconds.</summary>
    public static void Print(string name, double[] taken)
    {
        Array.Sort(taken);
        Console.WriteLine(taken.Length == 1 ? $"{name,-50} {taken[0],9:0.00} ms" : $"{name,-50} {taken[taken.Length / 2],9:0.00} ms, worst {taken[^1]:0.00}");
    }

    /// <summary>A figure that was measured elsewhere.</summary>
    public static void Print(string name, string value) => Console.WriteLine($"{name,-50} {value}");
}
