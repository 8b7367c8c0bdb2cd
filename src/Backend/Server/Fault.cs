namespace Velmora.Backend.Server;

/// <summary>A way in which an address can fail.</summary>
public abstract record Fault
{
    private Fault()
    {
    }

    /// <summary>Answers with an HTTP status and nothing else.</summary>
    public sealed record Status(int Code) : Fault;

    /// <summary>Closes the connection without an answer.</summary>
    public sealed record Close : Fault;

    /// <summary>Takes the request and never answers.</summary>
    public sealed record Stall : Fault;

    /// <summary>Answers properly, but late.</summary>
    public sealed record Slow(TimeSpan Delay) : Fault;

    /// <summary>Sends the first half of the answer and closes the connection.</summary>
    public sealed record Cut : Fault;

    /// <summary>Answers that all is well, with nothing in it.</summary>
    public sealed record Empty : Fault;

    /// <summary>Answers something else, such as a document that can't be read.</summary>
    public sealed record Instead(string Text) : Fault;
}
