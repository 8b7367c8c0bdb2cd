using Velmora.Engine.Controls;
using Velmora.Engine.Layout;
using Velmora.Engine.Routines;
using Velmora.Engine.Storage;

namespace Velmora.Engine.Scenes;

/// <summary>The live scene tree and its frame.</summary>
public static class World
{
    internal static List<SceneObject> RootList { get; } = [];

    public static IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>Puts trees into the running game. All of them are in place before the first hook runs.</summary>
    public static void Add(params ReadOnlySpan<SceneObject> roots)
    {
        foreach (var root in roots)
        {
            root.Leave();
            RootList.Add(root);
            root.Rect.Invalidate();
        }

        foreach (var root in roots) Life.Refresh(root);
        foreach (var root in roots) root.MarkLayout();
        Screen.RequestDraw();
    }

    /// <summary>The first active object with a name, anywhere in the game.</summary>
    public static SceneObject? Find(string name) => ActiveObjects().FirstOrDefault(item => item.Name == name);

    /// <summary>An active object by its full path, as in "Canvas/Panel/Title".</summary>
    public static SceneObject? FindPath(string path)
    {
        var (first, rest) = path.IndexOf('/') is var cut and >= 0 ? (path[..cut], path[(cut + 1)..]) : (path, null);
        foreach (var root in RootList.ToArray())
        {
            if (root.Name != first || !root.IsActiveInTree) continue;
            var found = rest is null ? root : root.Find(rest);
            if (found is { IsActiveInTree: true }) return found;
        }

        return null;
    }

    /// <summary>The first component of a type on an active object.</summary>
    public static T? FindComponent<T>() where T : class => FindComponents<T>().FirstOrDefault();

    /// <summary>All components of a type on active objects, in tree order.</summary>
    public static IEnumerable<T> FindComponents<T>() where T : class =>
        ActiveObjects().SelectMany(item => item.Components.ToArray()).OfType<T>().Where(found => ((Component)(object)found).IsAlive());

    /// <summary>All objects that are active in the tree, parents before children.</summary>
    public static IEnumerable<SceneObject> ActiveObjects()
    {
        return RootList.ToArray().SelectMany(Active);

        static IEnumerable<SceneObject> Active(SceneObject item)
        {
            if (!item.IsActiveInTree || item.Destroyed) yield break;
            yield return item;
            foreach (var child in item.Children.ToArray())
            {
                foreach (var below in Active(child)) yield return below;
            }
        }
    }

    /// <summary>One frame of the game, up to the picture. Input events of the frame must be queued before.</summary>
    public static void Frame(float seconds)
    {
        Clock.Advance(seconds);
        SceneLoader.ActivateReady();
        Input.Dispatch();
        Life.RunUpdates();
        MainThread.RunPosted();
        Scheduler.RunFrame();
        Life.RemoveDestroyed();
        LayoutPass.Run();
        Scheduler.RunEndOfFrame();
        LayoutPass.Run();
        Input.EndFrame();
        Preferences.WriteChanges();
    }

    /// <summary>The game has the keyboard.</summary>
    public static bool HasFocus { get; private set; } = true;

    public static void TellFocus(bool focused)
    {
        HasFocus = focused;
        Tell(component => component.OnAppFocus(focused));
    }

    public static void TellPause(bool paused) => Tell(component => component.OnAppPause(paused));

    public static void TellQuit()
    {
        Tell(component => component.OnAppQuit());
        Preferences.WriteChanges();
    }

    internal static bool IsRoot(SceneObject item) => RootList.Contains(item);

    internal static void Tell(Action<Component> call)
    {
        foreach (var component in ActiveObjects().SelectMany(item => item.Components.ToArray()).Where(component => component.IsRunning).ToArray())
            Guard.Run(call, component);
    }

    /// <summary>Ends everything at once, so that the next game starts from nothing.</summary>
    public static void Reset()
    {
        foreach (var root in RootList.ToArray()) root.Destroy();
        Life.RemoveDestroyed();
        RootList.Clear();
        HasFocus = true;
        Life.Reset();
        Scheduler.Reset();
        MainThread.Reset();
        SceneLoader.Reset();
        LayoutPass.Reset();
        Input.Reset();
        Clock.Reset();
    }
}
