namespace Velmora.Engine;

/// <summary>
/// A list of listeners that may change while it is being called. The same listener added twice is called
/// twice. A listener that throws is logged and does not keep the others from being called.
/// </summary>
public sealed class Signal : IListenerList
{
    private Action[] _listeners = [];

    public int Count => _listeners.Length;

    public void Add(Action listener) => _listeners = [.. _listeners, listener];

    /// <summary>Removes one occurrence.</summary>
    public void Remove(Action listener) => _listeners = Listeners.Without(_listeners, listener);

    public void Clear() => _listeners = [];

    public void Raise()
    {
        foreach (var listener in _listeners) Guard.Run(listener);
    }

    object IListenerList.Empty() => new Signal();
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T> : IListenerList
{
    private Action<T>[] _listeners = [];

    public int Count => _listeners.Length;

    public void Add(Action<T> listener) => _listeners = [.. _listeners, listener];

    /// <summary>Removes one occurrence.</summary>
    public void Remove(Action<T> listener) => _listeners = Listeners.Without(_listeners, listener);

    public void Clear() => _listeners = [];

    public void Raise(T value)
    {
        foreach (var listener in _listeners) Guard.Run(listener, value);
    }

    object IListenerList.Empty() => new Signal<T>();
}

internal interface IListenerList
{
    object Empty();
}

internal static class Listeners
{
    public static T[] Without<T>(T[] listeners, T listener) where T : Delegate
    {
        var index = Array.IndexOf(listeners, listener);
        return index < 0 ? listeners : [.. listeners[..index], .. listeners[(index + 1)..]];
    }
}
