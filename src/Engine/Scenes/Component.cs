using System.Collections;
using Velmora.Engine.Layout;
using Velmora.Engine.Routines;

namespace Velmora.Engine.Scenes;

/// <summary>
/// A piece of behaviour or looks that belongs to one <see cref="SceneObject"/>. Hooks are called on the main
/// thread; one that throws is logged and ends only that call.
/// </summary>
public abstract class Component
{
    private SceneObject? _owner;
    private bool _enabled = true;

    /// <summary>The object that this component is part of; an error before it was added to one.</summary>
    public SceneObject Owner => _owner ?? throw new InvalidOperationException($"{GetType().Name} belongs to no object yet.");

    public bool HasOwner => _owner is not null;

    /// <summary>The placement of the owner.</summary>
    public Placement Rect => Owner.Rect;

    /// <summary>Switched on by itself; whether it runs also depends on its object being active.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            if (_owner is null) return;
            Life.Refresh(this);
            _owner.MarkLayout();
            Screen.RequestDraw();
        }
    }

    /// <summary>True while the component is enabled, its object is active in the live tree and neither was destroyed.</summary>
    public bool IsRunning { get; internal set; }

    internal bool Destroyed { get; set; }

    internal bool WasCreated { get; set; }

    internal bool HadFirstUpdate { get; set; }

    internal void AttachTo(SceneObject? owner) => _owner = owner;

    /// <summary>Once, as soon as the object is first active in the live tree. All references of its tree are set.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>Each time the component starts to run.</summary>
    protected internal virtual void OnEnabled() { }

    /// <summary>Once, in the first frame after it began to run, before its first update.</summary>
    protected internal virtual void OnFirstUpdate() { }

    /// <summary>Every frame.</summary>
    protected internal virtual void OnUpdate() { }

    /// <summary>Every frame, after all updates.</summary>
    protected internal virtual void OnLateUpdate() { }

    /// <summary>Each time the component stops running.</summary>
    protected internal virtual void OnDisabled() { }

    /// <summary>Once, when the component leaves for good.</summary>
    protected internal virtual void OnDestroyed() { }

    /// <summary>The window gained (true) or lost (false) the keyboard.</summary>
    protected internal virtual void OnAppFocus(bool focused) { }

    /// <summary>The window was minimised or is about to close (true), or came back (false).</summary>
    protected internal virtual void OnAppPause(bool paused) { }

    /// <summary>The last call before the program ends.</summary>
    protected internal virtual void OnAppQuit() { }

    /// <summary>
    /// Runs a routine on this component's object, at once up to its first wait. It ends when the object is
    /// deactivated or destroyed. On an inactive object it is refused with a log line.
    /// </summary>
    public Routine StartRoutine(IEnumerator body) => Owner.StartRoutine(body);

    /// <summary>Ends a routine and runs its clean-up blocks. Harmless on null and on one that has ended.</summary>
    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>Calls <paramref name="action"/> after some scaled seconds, unless the object is gone by then.</summary>
    public Routine After(float seconds, Action action)
    {
        return StartRoutine(Later());

        IEnumerator Later()
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    public T? Get<T>() where T : class => Owner.Get<T>();
}
