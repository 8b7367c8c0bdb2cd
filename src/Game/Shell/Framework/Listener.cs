namespace Velmora.Game.Shell.Framework;

/// <summary>Hears a signal, or follows a value, as long as its object is there.</summary>
public sealed class Listener(Action stop, Action? begin = null) : Component
{
    /// <summary>Hears it from the first time that the object is awake.</summary>
    public Listener(Signal signal, Action heard) : this(() => signal.Remove(heard), () => signal.Add(heard)) { }

    /// <param name="following">Ends with the object.</param>
    public Listener(IDisposable following) : this(following.Dispose) { }

    protected override void OnCreated() => begin?.Invoke();

    protected override void OnDestroyed() => stop();
}
