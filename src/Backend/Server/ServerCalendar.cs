namespace Velmora.Backend.Server;

/// <summary>The time by which the servers go. Tests and the curious may let days pass.</summary>
internal sealed class ServerCalendar
{
    public TimeSpan Ahead { get; set; }

    public DateTimeOffset Now => DateTimeOffset.Now + Ahead;
}
