/*
 * Checks when the hooks of components are called as objects are added, switched, destroyed, moved
 * and copied. Probe components write their name and hook into the shared list _calls, and Take
 * hands over what has gathered and empties it. Each assertion thus sees just the calls since the
 * last Take, in order. World is static and is reset around each test.
 */
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Tests.Scenes;

public sealed class ObjectLifeTests : IDisposable
{
    private readonly List<string> _calls = [];

    public ObjectLifeTests() => World.Reset();

    public void Dispose() => World.Reset();

    [Fact]
    public void A_tree_is_complete_before_its_first_hook_and_all_are_created_before_one_is_enabled()
    {
        var tree = new SceneObject("Page") { Probe("page"), new SceneObject("Title") { Probe("title") }, new SceneObject("Off") { Probe("off") } };
        // Switched off before the tree is added, so its probe stays silent through creation and
        // the first frame. Its hooks come when it is switched on, at once and without a frame.
        tree.Find("Off")!.Active = false;

        World.Add(tree);
        Assert.Equal(["page created", "title created", "page enabled", "title enabled"], Take());

        World.Frame(0.1f);
        Assert.Equal(["page first", "title first", "page update", "title update"], Take());

        tree.Find("Off")!.Active = true;
        Assert.Equal(["off created", "off enabled"], Take());
    }

    [Fact]
    public void A_destroyed_object_is_gone_at_once_but_leaves_at_the_end_of_the_frame()
    {
        var child = new SceneObject("Child") { Probe("child") };
        var parent = new SceneObject("Parent") { child };
        World.Add(parent);
        World.Frame(0.1f);
        Take();

        // Until the frame ends the parent still lists the child and no hook has run, yet IsAlive
        // already says no. Code that walks children in the same frame can meet such objects.
        child.Destroy();
        Assert.False(child.IsAlive());
        Assert.Single(parent.Children);
        Assert.Empty(Take());

        World.Frame(0.1f);
        Assert.Empty(parent.Children);
        Assert.Equal(["child disabled", "child destroyed"], Take());
    }

    [Fact]
    public void Moving_within_the_live_tree_calls_no_hooks_and_keeps_the_place_on_screen_when_asked()
    {
        var child = new SceneObject("Child", Place.Center(100, 50, x: 30)) { Probe("child") };
        var left = new SceneObject("Left", Place.Center(400, 400, x: -100)) { child };
        var right = new SceneObject("Right", Place.Center(200, 200, x: 250, y: 40));
        // The new parent is scaled by two and stands elsewhere, so the child's own place and scale
        // must change for its corners to stay.
        right.Rect.Scale = new(2, 2, 1);
        World.Add(left, right);
        World.Frame(0.1f);
        Take();
        var corners = child.Rect.ScreenCorners();

        child.MoveTo(right);

        Assert.Equal(corners, child.Rect.ScreenCorners());
        Assert.Empty(Take());
    }

    [Fact]
    public void A_copy_has_its_own_components_and_its_references_stay_inside()
    {
        // The same component is reached through a property and through a list, and it sits inside
        // the copied tree. In the copy both must lead to the copy's own probe, while the original
        // keeps its target.
        var target = new Probe(_calls, "target");
        var original = new SceneObject("Row") { new Link { Target = target, Many = [target] }, new SceneObject("Part") { target } };
        World.Add(original);

        var copy = original.Copy();

        var link = copy.Need<Link>();
        Assert.Same(copy.Child("Part").Get<Probe>(), link.Target);
        Assert.Same(link.Target, link.Many[0]);
        Assert.NotSame(target, link.Target);
        Assert.Same(target, original.Need<Link>().Many[0]);
        // The copy of an object in the world stands in the world as well, as a root like the
        // original.
        Assert.Contains(copy, World.Roots);
    }

    [Fact]
    public void A_failing_hook_ends_only_itself()
    {
        // The bad object comes first, so its exceptions in creation and update would keep the good
        // one from its update if they got out of Add or Frame.
        World.Add(new SceneObject("Bad") { new Failing() }, new SceneObject("Good") { Probe("good") });
        World.Frame(0.1f);
        Assert.Contains("good update", _calls);
    }

    private List<string> Take()
    {
        // Copied before clearing, since the probes go on writing to the same list.
        var taken = _calls.ToList();
        _calls.Clear();
        return taken;
    }

    private Probe Probe(string name) => new(_calls, name);

    private sealed class Link : Component
    {
        public Probe? Target { get; set; }
        public List<Probe> Many { get; set; } = [];
    }

    private sealed class Failing : Component
    {
        protected internal override void OnCreated() => throw new InvalidOperationException("created");
        protected internal override void OnUpdate() => throw new InvalidOperationException("update");
    }
}

/// <summary>
/// The order of entries in the list is the order of calls, also across several probes that share
/// it.
/// </summary>
public sealed class Probe(List<string> calls, string name) : Component
{
    protected internal override void OnCreated() => calls.Add($"{name} created");
    protected internal override void OnEnabled() => calls.Add($"{name} enabled");
    protected internal override void OnFirstUpdate() => calls.Add($"{name} first");
    protected internal override void OnUpdate() => calls.Add($"{name} update");
    protected internal override void OnDisabled() => calls.Add($"{name} disabled");
    protected internal override void OnDestroyed() => calls.Add($"{name} destroyed");
}
