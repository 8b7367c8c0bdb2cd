using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>Finds out which layout groups a change concerns and arranges only those, once a frame.</summary>
internal static class LayoutPass
{
    /// <summary>The size that the object asks for may have changed.</summary>
    public static void Mark(SceneObject item) { }

    /// <summary>The object got another size.</summary>
    public static void Resized(SceneObject item) { }

    public static void Run() { }

    public static void RunNow(SceneObject item) { }

    public static void Reset() { }
}
