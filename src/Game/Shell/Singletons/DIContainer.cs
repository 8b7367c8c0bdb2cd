namespace Velmora.Game.Shell.Singletons;

/// <summary>
/// Makes objects on demand from registered factories, which may ask for further objects. What is not registered here is
/// looked for in the parent.
/// </summary>
public sealed class DIContainer(DIContainer? parentContainer = null)
{
    private readonly Dictionary<(string? Tag, Type Type), DIEntry> _entriesMap = [];
    private readonly HashSet<(string? Tag, Type Type)> _resolutionsCache = [];

    public DIEntry RegisterFactory<T>(Func<DIContainer, T> factory) where T : class => RegisterFactory(null, factory);

    /// <summary>Each request makes a new object, unless <see cref="DIEntry.AsSingle"/> is asked for.</summary>
    public DIEntry RegisterFactory<T>(string? tag, Func<DIContainer, T> factory) where T : class =>
        Register<T>(tag, new DIEntry<T>(this, factory), "Factory");

    public void RegisterInstance<T>(T instance) where T : class => RegisterInstance(null, instance);

    public void RegisterInstance<T>(string? tag, T instance) where T : class =>
        Register<T>(tag, new DIEntry<T>(instance), "Instance");

    /// <summary>Throws when nobody can make it, or when making it needs itself.</summary>
    public T Resolve<T>(string? tag = null) where T : class
    {
        var key = (tag, typeof(T));
        if (!_resolutionsCache.Add(key)) throw new InvalidOperationException($"DI: Cyclic dependency for tag {tag} and type {typeof(T).FullName}");
        try
        {
            if (_entriesMap.TryGetValue(key, out var entry)) return ((DIEntry<T>)entry).Resolve();
            if (parentContainer is not null) return parentContainer.Resolve<T>(tag);
        }
        finally
        {
            _resolutionsCache.Remove(key);
        }

        throw new InvalidOperationException($"Couldn't find dependency for tag {tag} and type {typeof(T).FullName}");
    }

    private DIEntry Register<T>(string? tag, DIEntry entry, string kind)
    {
        if (!_entriesMap.TryAdd((tag, typeof(T)), entry))
            throw new InvalidOperationException($"DI: {kind} with tag {tag} and type {typeof(T).FullName} has already registered");
        return entry;
    }
}
