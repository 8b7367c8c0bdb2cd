/*
 * Listens to the log from construction until Dispose and keeps only the text of entries whose
 * level ranks above Info.
 */
namespace Velmora.Engine.Tests;

/// <summary>Collects warnings and errors while it lives.</summary>
internal sealed class LogLines : IDisposable
{
    private readonly List<string> _lines = [];

    public LogLines() => Log.Written += Add;

    public IReadOnlyList<string> Lines => _lines;

    public void Dispose() => Log.Written -= Add;

    private void Add(LogLevel level, string text, string stack)
    {
        if (level > LogLevel.Info) _lines.Add(text);
    }
}
