/*
 * Times the writing of preferences with a 3 MB value inside, first flushed directly, then through
 * FlushSoon, then with only a small flag changed.
 */
namespace Velmora.Bench;

/// <summary>Preferences that hold a large save.</summary>
internal static class StorageBench
{
    private const int Size = 3_000_000;

    public static void Run()
    {
        // Forty texts that differ in their leading number, twenty for each of the first two
        // measurements, so every write brings a new value.
        var saves = Enumerable.Range(0, 40).Select(i => $"{i}".PadRight(Size, 'x')).ToArray();
        Figure.Print("preferences: flush with a changed value of 3 MB", 20, i =>
        {
            Preferences.SetText("save", saves[i]);
            Preferences.Flush();
        });
        Figure.Print("preferences: the same on a worker, for the frame", 20, i =>
        {
            Preferences.SetText("save", saves[20 + i]);
            Preferences.FlushSoon();
        });
        // Finishes what FlushSoon may have left, which would otherwise count towards the next
        // measurement.
        Preferences.Flush();
        Figure.Print("preferences: flush with a changed flag beside it", 20, i =>
        {
            Preferences.SetInt("flag", i);
            Preferences.Flush();
        });
    }
}
