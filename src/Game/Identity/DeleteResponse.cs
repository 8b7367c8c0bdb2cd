namespace Velmora.Game.Identity;

/// <summary>What became of a <see cref="DeleteRequest"/>.</summary>
public sealed class DeleteResponse
{
    public bool success;
    public string? request_id;

    /// <summary>Why the server refuses.</summary>
    public string? error;
}
