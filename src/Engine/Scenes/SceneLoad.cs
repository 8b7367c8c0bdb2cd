using Velmora.Engine.Routines;

namespace Velmora.Engine.Scenes;

/// <summary>A scene that is being prepared.</summary>
public sealed class SceneLoad(string name) : IWait
{
    public string Name { get; } = name;

    /// <summary>0.9 when the scene is ready and waits for <see cref="MayStart"/>, 1 when it has started.</summary>
    public float Progress { get; internal set; }

    public bool MayStart { get; set; } = true;

    public bool IsDone => Progress >= 1;
}
