namespace Velmora.Game.Shell.Framework;

/// <summary>Hears a signal as long as its object is there, from the first time that it is awake.</summary>
public sealed class Listener(Signal signal, Action heard) : Component
{
    protected override void OnCreated() => signal.Add(heard);

    protected override void OnDestroyed() => signal.Remove(heard);
}
