namespace Velmora.Game.Content.Bundles;

/// <summary>A bundle that was asked for. All who ask for it while it is on its way share one; a routine can wait for it.</summary>
public sealed class PendingRequest(string key) : IWait
{
    private HttpCall? _call;

    /// <summary>Null while it is on its way and when it can't be had.</summary>
    public Bundle? Bundle { get; private set; }

    public bool IsDone { get; private set; }

    /// <summary>0 to 1; begins anew with each attempt.</summary>
    public float Progress => IsDone ? 1 : _call?.Progress ?? 0;

    /// <summary>Why the bundle can't be had, or why the last attempt failed.</summary>
    public string LastError { get; private set; } = $"Failed to load AssetBundle: {key}";

    internal void Follow(HttpCall call) => _call = call;

    internal void SetLastError(string message) => LastError = message;

    internal void Resolve(Bundle? bundle)
    {
        Bundle = bundle;
        IsDone = true;
        _call = null;
    }
}
