namespace Velmora.Game.Shell.Singletons;

/// <summary>
/// Base of a component that exists once and outlives its scene. A second one removes its own object; asking for
/// one that is missing creates it.
/// </summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    private static T? _instance;
    private static bool _applicationIsQuitting;

    private bool _isInitialized;

    /// <summary>An instance is there; never creates one.</summary>
    public static bool IsExist => _instance.IsAlive();

    /// <summary>Null only once the program is ending.</summary>
    public static T? Instance
    {
        get
        {
            if (_applicationIsQuitting) return null;
            if (!_instance.IsAlive()) _instance = World.FindComponent<T>() ?? Create();
            _instance.InitializeOnce();
            return _instance;
        }
    }

    /// <summary>Runs once in the life of the component, before anybody gets it.</summary>
    protected virtual void Init() { }

    protected override void OnCreated()
    {
        if (_instance.IsAlive() && _instance != this)
        {
            Owner.Destroy();
            return;
        }

        SceneLoader.Keep(Owner);
        _instance = (T)this;
        InitializeOnce();
    }

    protected override void OnAppQuit()
    {
        _applicationIsQuitting = true;
        Owner.Destroy();
    }

    protected override void OnDestroyed()
    {
        Log.Info($"{typeof(T).FullName} is destroyed.");
        if (_instance == this) _instance = null;
    }

    private static T Create()
    {
        var name = typeof(T).Name;
        Log.Info($"No instance of {name}");
        if (Template.All.FirstOrDefault(template => template.Name == name)?.Build() is { } copy && copy.GetBelow<T>() is { } found)
        {
            copy.Name = name;
            World.Add(copy);
            Log.Info($"{name} loaded from resources.");
            return found;
        }

        var created = Activator.CreateInstance<T>();
        World.Add(new SceneObject($"Temp Instance of {typeof(T).FullName}") { created });
        Log.Info($"{name} a temporary one is created.");
        return created;
    }

    private void InitializeOnce()
    {
        if (_isInitialized) return;
        _isInitialized = true;
        Init();
    }
}
