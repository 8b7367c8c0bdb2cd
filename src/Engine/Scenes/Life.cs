/*
 * Keeps the running state of components in step with the object tree. Refresh on an object lets
 * Settle correct the flags of the whole subtree first and only then calls hooks, so that hooks see
 * a consistent tree. Components that start to run are enlisted for the frame hooks their type
 * overrides, and RunUpdates works through those lists. Destruction has two steps: DestroyLater
 * only notes the item, and RemoveDestroyed later runs the last hooks and detaches it.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Velmora.Engine.Layout;

namespace Velmora.Engine.Scenes;

/// <summary>Calls the hooks of components as objects enter, leave, wake and sleep, and once a frame.</summary>
internal static class Life
{
    private static readonly List<Component> FirstUpdates = [];
    private static readonly List<Component> Updating = [];
    private static readonly List<Component> LateUpdating = [];
    private static readonly List<object> Leaving = [];
    /// <summary>
    /// Looks up overrides by reflection once per type; the weak keys don't keep a type loaded.
    /// </summary>
    private static readonly ConditionalWeakTable<Type, Hooks> KnownHooks = [];

    /// <summary>Brings an object and all below it in line with where they are and whether they are active.</summary>
    public static void Refresh(SceneObject root)
    {
        var live = root.Parent?.IsLive ?? World.IsRoot(root);
        // A tree that was outside the live world and stays there needs no hooks.
        if (!live && !root.IsLive) return;
        var woken = new List<SceneObject>();
        var asleep = new List<SceneObject>();
        Settle(root, live, root.Parent is null || root.Parent.IsActiveInTree, woken, asleep);

        foreach (var item in asleep)
        {
            // Routines end before the disabled hooks of their object run.
            item.Routines.StopAll();
            // Hooks may add or remove components, so each of these loops walks a copy.
            foreach (var component in item.Components.ToArray()) Refresh(component);
        }

        // Every created hook of the tree runs before the first enabled hook, so that components find each other ready.
        foreach (var item in woken)
        {
            foreach (var component in item.Components.ToArray()) Create(component);
        }

        foreach (var item in woken)
        {
            foreach (var component in item.Components.ToArray()) Refresh(component);
        }
    }

    /// <summary>Starts or stops one component as its switch and its object say.</summary>
    public static void Refresh(Component component)
    {
        var shouldRun = component.Enabled && !component.Destroyed && component.Owner.IsActiveInTree;
        if (shouldRun)
        {
            Create(component);
            // The created hook may have switched the component off, or run it already.
            if (component.IsRunning || !component.Enabled || component.Destroyed || !component.Owner.IsActiveInTree) return;
            // Set before the hook, so that a refresh from inside it doesn't enable twice, and
            // switching off there does call the disabled hook.
            component.IsRunning = true;
            Enlist(component);
            Guard.Run(component.OnEnabled);
        }
        else if (component.IsRunning)
        {
            component.IsRunning = false;
            Guard.Run(component.OnDisabled);
        }
    }

    public static void DestroyLater(object item) => Leaving.Add(item);

    public static void RunUpdates()
    {
        // A first update may add components, whose first updates then follow at once.
        for (var i = 0; i < FirstUpdates.Count; i++)
        {
            var component = FirstUpdates[i];
            // A component switched off and on before its first frame is listed twice; the flag
            // lets only one entry through. One that is off now is listed again when it next
            // starts.
            if (!component.IsRunning || component.HadFirstUpdate || !component.IsAlive()) continue;
            component.HadFirstUpdate = true;
            Guard.Run(component.OnFirstUpdate);
        }

        FirstUpdates.Clear();
        Run(Updating, static component => component.OnUpdate());
        Run(LateUpdating, static component => component.OnLateUpdate());
    }

    /// <summary>Takes what was destroyed out of the tree and runs its last hooks.</summary>
    public static void RemoveDestroyed()
    {
        // Counts by index because last hooks may destroy more, which is then removed in this same
        // pass.
        for (var i = 0; i < Leaving.Count; i++)
        {
            if (Leaving[i] is SceneObject item) End(item);
            else End((Component)Leaving[i]);
        }

        Leaving.Clear();
    }

    public static void Reset()
    {
        FirstUpdates.Clear();
        Updating.Clear();
        LateUpdating.Clear();
        Leaving.Clear();
    }

    private static void Settle(SceneObject item, bool live, bool parentActive, List<SceneObject> woken, List<SceneObject> asleep)
    {
        var active = live && parentActive && item.Active && !item.Destroyed;
        // If neither flag changes, everything below is already right and the walk stops. Switching
        // a child under an inactive parent, for example, leaves its subtree untouched.
        var settled = item.IsLive == live && item.IsActiveInTree == active;
        item.IsLive = live;
        if (item.IsActiveInTree != active)
        {
            item.IsActiveInTree = active;
            (active ? woken : asleep).Add(item);
            if (active) LayoutPass.Woke(item);
            // Restarts on falling asleep as well as on waking.
            item.InSightSince = Clock.RealTime;
        }

        if (settled) return;
        foreach (var child in item.Children.ToArray()) Settle(child, live, active, woken, asleep);
    }

    private static void Create(Component component)
    {
        if (component.WasCreated || component.Destroyed || !component.Owner.IsActiveInTree) return;
        // Set before the hook, so that a refresh from inside it can't create the component again.
        component.WasCreated = true;
        Guard.Run(component.OnCreated);
    }

    private static void Enlist(Component component)
    {
        var hooks = KnownHooks.GetValue(component.GetType(), static type => new Hooks(type));
        if (hooks.First && !component.HadFirstUpdate) FirstUpdates.Add(component);
        else component.HadFirstUpdate = true;
        // A component switched off and on between two frames is still listed, and a second entry
        // would update it twice a frame.
        if (hooks.Update && !Updating.Contains(component)) Updating.Add(component);
        if (hooks.Late && !LateUpdating.Contains(component)) LateUpdating.Add(component);
    }

    private static void Run(List<Component> components, Action<Component> hook)
    {
        // Components enlisted by a hook during this loop have to wait for the next run of the
        // list.
        var count = components.Count;
        for (var i = 0; i < count; i++)
        {
            var component = components[i];
            // A component enabled during the updates whose first update is still due is passed
            // over until that has run.
            if (!component.IsRunning || !component.HadFirstUpdate || !component.IsAlive()) continue;
            try
            {
                hook(component);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"[{component.GetType().Name}] on \"{component.Owner.Path}\"");
            }
        }

        // Stopped components leave only after the loop, so that the indices stay valid.
        components.RemoveAll(static component => !component.IsRunning);
    }

    private static void End(SceneObject item)
    {
        // Every part of the tree is disabled before the first one is destroyed, so no destroyed
        // hook meets a sibling that still runs.
        foreach (var part in Enumerate(item)) Stop(part);
        foreach (var part in Enumerate(item)) Finish(part);
        // Asked before Forget clears the flag; an object outside the live tree needs no redraw.
        if (item.IsLive) Screen.RequestDraw();
        item.Leave();
        Forget(item);

        static void Forget(SceneObject item)
        {
            item.IsLive = item.IsActiveInTree = false;
            item.InSightSince = Clock.RealTime;
            foreach (var child in item.Children) Forget(child);
        }

        static IEnumerable<Component> Enumerate(SceneObject root)
        {
            // An object's own components come before those of its children.
            foreach (var component in root.Components.ToArray()) yield return component;
            foreach (var child in root.Children.ToArray())
            {
                foreach (var component in Enumerate(child)) yield return component;
            }
        }
    }

    private static void End(Component component)
    {
        Stop(component);
        Finish(component);
        // Comes last, so that both hooks still find the component on its owner.
        component.Owner.Forget(component);
    }

    private static void Stop(Component component)
    {
        if (!component.IsRunning) return;
        component.IsRunning = false;
        Guard.Run(component.OnDisabled);
    }

    private static void Finish(Component component)
    {
        component.Destroyed = true;
        // A component that was never created gets no destroyed hook. Clearing the flag keeps the
        // hook to one call when both the component and its object were marked for destruction.
        if (!component.WasCreated) return;
        component.WasCreated = false;
        Guard.Run(component.OnDestroyed);
    }

    /// <summary>Which of the frame hooks a type overrides; the others need no call.</summary>
    private sealed class Hooks(Type type)
    {
        public bool First { get; } = Overrides(type, nameof(Component.OnFirstUpdate));
        public bool Update { get; } = Overrides(type, nameof(Component.OnUpdate));
        public bool Late { get; } = Overrides(type, nameof(Component.OnLateUpdate));

        /// <summary>
        /// The lookup finds the most derived version of the hook; if Component itself declares it,
        /// nothing overrides it.
        /// </summary>
        private static bool Overrides(Type type, string hook) =>
            type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
    }
}
