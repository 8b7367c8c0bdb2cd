using System.Collections;
using Velmora.Engine.Layout;
using Velmora.Engine.Routines;

namespace Velmora.Engine.Scenes;

/// <summary>
/// A node of the scene tree: a name, a placement, components and ordered children. Later children are drawn
/// over earlier ones and are hit first. Write a tree as a collection: <c>new SceneObject("Row") { label, child }</c>.
/// </summary>
public sealed partial class SceneObject : IEnumerable<SceneObject>
{
    private static int _lastId;

    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;

    public SceneObject(string name, Place? place = null)
    {
        Name = name;
        Id = ++_lastId;
        Rect = new Placement(this);
        if (place is { } given) Rect.Take(given);
    }

    public string Name { get; set; }

    /// <summary>Stays the same for the object's life and is never used again.</summary>
    public int Id { get; }

    public Placement Rect { get; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>The same lists, for code that walks them every frame without making garbage.</summary>
    internal List<SceneObject> ChildList => _children;

    internal List<Component> ComponentList => _components;

    /// <summary>Drawn later than siblings with a lower value, whatever their order. Canvases have their own order.</summary>
    public int DrawOrder
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Screen.RequestDraw();
        }
    }

    /// <summary>The object's own switch. It is active in the tree only when all its ancestors are active too.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;
            _active = value;
            Parent?.MarkLayout();
            Life.Refresh(this);
            Screen.RequestDraw();
        }
    }

    /// <summary>Active, with all ancestors, and part of the live tree.</summary>
    public bool IsActiveInTree { get; internal set; }

    /// <summary>When that changed last, or when it came in sight afterwards, on <see cref="Clock.RealTime"/>.</summary>
    internal double InSightSince { get; set; }

    /// <summary>Part of the running game rather than of a tree that is still being built.</summary>
    public bool IsLive { get; internal set; }

    internal bool Destroyed { get; private set; }

    /// <summary>As a root, it stays when the scene changes.</summary>
    internal bool SurvivesScenes { get; set; }

    internal RoutineSet Routines { get; } = new();

    /// <summary>Adds a component. On a live object its hooks run before the call returns.</summary>
    public void Add(Component component)
    {
        if (component.HasOwner) throw new InvalidOperationException($"{component.GetType().Name} is already part of \"{component.Owner.Name}\".");
        component.AttachTo(this);
        _components.Add(component);
        if (IsLive) Life.Refresh(component);
        MarkLayout();
        Screen.RequestDraw();
    }

    /// <summary>Adds a component and gives it back.</summary>
    public T With<T>(T component) where T : Component
    {
        Add(component);
        return component;
    }

    /// <summary>Starts a routine that ends with this object; see <see cref="Component.StartRoutine"/>.</summary>
    public Routine StartRoutine(IEnumerator body)
    {
        var routine = new Routine(body, Routines);
        if (IsActiveInTree && !Destroyed) routine.Start();
        else
        {
            Log.Warning($"A routine can't start on \"{Name}\": the object is not active.");
            routine.Stop();
        }

        return routine;
    }

    /// <summary>
    /// Ends the object and all below it. At once they no longer count as alive and their routines stop; they
    /// leave the tree, and their hooks run, at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (Destroyed) return;
        MarkDestroyed();
        Life.DestroyLater(this);
    }

    /// <summary>Ends one component; see <see cref="Destroy()"/>.</summary>
    public void Destroy(Component component)
    {
        if (component.Destroyed || component.Owner != this) return;
        component.Destroyed = true;
        Life.DestroyLater(component);
    }

    public void DestroyChildren()
    {
        foreach (var child in _children.ToArray()) child.Destroy();
    }

    /// <summary>Nobody can have read it before: it has just run past, or something lay over it.</summary>
    public void ComeInSight() => InSightSince = Clock.RealTime;

    /// <summary>Says that the size this object would like to have may have changed.</summary>
    public void MarkLayout() => LayoutPass.Mark(this);

    public override string ToString() => Name;

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => _children.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => _children.GetEnumerator();

    internal void Forget(Component component)
    {
        _components.Remove(component);
        MarkLayout();
        Screen.RequestDraw();
    }

    private void MarkDestroyed()
    {
        Destroyed = true;
        Routines.StopAll();
        foreach (var child in _children.ToArray()) child.MarkDestroyed();
    }
}
