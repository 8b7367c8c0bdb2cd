namespace Velmora.Game.Shell;

/// <summary>Trees that are built by name. Each stands beside the component it belongs to and is listed here.</summary>
public static class Templates
{
    private static readonly Dictionary<string, Func<SceneObject>> Builders = [];

    public static void Register(string name, Func<SceneObject> build) => Builders[name] = build;

    /// <summary>A new, detached copy, or null for an unknown name.</summary>
    public static SceneObject? Build(string name) => Builders.TryGetValue(name, out var build) ? build() : null;
}
