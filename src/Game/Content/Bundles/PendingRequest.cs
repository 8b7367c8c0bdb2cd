using System.Runtime.CompilerServices;

namespace Velmora.Game.Content.Bundles;

/// <summary>
/// A bundle that was asked for. All who ask for it while it is on its way share one; routines can wait for it, and code can await it.
/// </summary>
public sealed class PendingRequest(string key) : IWait
{
    private readonly TaskCompletionSource<Bundle?> _end = new();
    private HttpCall? _call;

    /// <summary>Null while it is on its way and when it can't be had.</summary>
    public Bundle? Bundle => IsDone ? _end.Task.Result : null;

    public bool IsDone => _end.Task.IsCompleted;

    /// <summary>0 to 1; begins anew with each attempt.</summary>
    public float Progress => Bundle is null ? _call?.Progress ?? 0 : 1;

    /// <summary>Why the bundle can't be had, or why the last attempt failed.</summary>
    public string LastError { get; private set; } = $"Failed to load AssetBundle: {key}";

    /// <inheritdoc cref="LastError"/>
    public BookTrouble Trouble { get; private set; }

    public TaskAwaiter<Bundle?> GetAwaiter() => _end.Task.GetAwaiter();

    internal void Follow(HttpCall call) => _call = call;

    internal void SetLastError(BookTrouble trouble, string message) => (Trouble, LastError) = (trouble, message);

    internal void Resolve(Bundle? bundle)
    {
        _call = null;
        _end.SetResult(bundle);
    }
}
