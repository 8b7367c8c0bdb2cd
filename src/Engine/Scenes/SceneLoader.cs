namespace Velmora.Engine.Scenes;

/// <summary>
/// Named sets of root objects. Loading one ends the objects of the scene before, except those that were marked to
/// survive.
/// </summary>
public static class SceneLoader
{
    private static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> Builders = [];
    private static SceneLoad? _loading;

    /// <summary>Name of the current scene; empty before the first.</summary>
    public static string ActiveName { get; private set; } = "";

    public static void Register(string name, Func<IEnumerable<SceneObject>> build) => Builders[name] = build;

    /// <summary>Keeps a root object when the scene changes.</summary>
    public static void Keep(SceneObject root) => root.SurvivesScenes = true;

    /// <summary>Ends the current scene and starts another, at once.</summary>
    public static void Load(string name)
    {
        if (!Builders.TryGetValue(name, out var build)) throw new ArgumentException($"There is no scene \"{name}\".");
        _loading = null;
        foreach (var root in World.Roots.ToArray())
            if (!root.SurvivesScenes) root.Destroy();
        Life.RemoveDestroyed();
        ActiveName = name;
        World.Add([.. build()]);
    }

    /// <summary>Prepares a scene, which starts in a later frame, as soon as it is allowed to. Null for an unknown name.</summary>
    public static SceneLoad? LoadInBackground(string name) =>
        Builders.ContainsKey(name) ? _loading = new SceneLoad(name) : null;

    internal static void ActivateReady()
    {
        if (_loading is not { } load) return;
        if (load.Progress < 0.9f) load.Progress = 0.9f;
        else if (load.MayStart)
        {
            Load(load.Name);
            load.Progress = 1;
        }
    }

    internal static void Reset()
    {
        _loading = null;
        ActiveName = "";
    }
}
