/*
 * Keeps a factory or a finished object for DIContainer, which calls Resolve at each request.
 */
namespace Velmora.Game.Shell.Singletons;

/// <summary>How one kind of object is made.</summary>
public abstract class DIEntry
{
    protected bool IsSingleton { get; private set; }

    /// <summary>Every request gets the same object.</summary>
    public DIEntry AsSingle()
    {
        IsSingleton = true;
        return this;
    }
}

internal sealed class DIEntry<T> : DIEntry where T : class
{
    private readonly Func<T> _make;
    private T? _instance;

    public DIEntry(DIContainer container, Func<DIContainer, T> factory) => _make = () => factory(container);

    public DIEntry(T instance)
    {
        _instance = instance;
        _make = () => instance;
        AsSingle();
    }

    /// <summary>
    /// A single object is made at the first request and then kept. Objects handed out before
    /// AsSingle was called aren't remembered.
    /// </summary>
    public T Resolve() => IsSingleton ? _instance ??= _make() : _make();
}
