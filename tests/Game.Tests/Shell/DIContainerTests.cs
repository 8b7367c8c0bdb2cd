/*
 * Pins down what DIContainer promises: new or shared objects per entry, lookup through a parent,
 * one registration per key, and an error for circular factories. A key is a type plus an optional
 * tag. Each test builds its own containers, so nothing carries over between them, and the exact
 * error texts are part of what is checked.
 */
namespace Velmora.Game.Tests.Shell;

public sealed class DIContainerTests
{
    private sealed record Lamp(object? Oil = null);

    [Fact]
    public void Single_entries_give_one_object_and_others_a_new_one_each_time()
    {
        var container = new DIContainer();
        container.RegisterFactory(_ => new Lamp(new object()));
        container.RegisterFactory("single", _ => new Lamp(new object())).AsSingle();

        Assert.NotSame(container.Resolve<Lamp>(), container.Resolve<Lamp>());
        Assert.Same(container.Resolve<Lamp>("single"), container.Resolve<Lamp>("single"));
    }

    [Fact]
    public void A_parent_helps_out_with_what_it_knows_itself()
    {
        var oil = new object();
        var parent = new DIContainer();
        parent.RegisterInstance(oil);
        // The factory is handed a container, and it must be the one that holds the entry. The
        // child has an object of its own, yet the lamp has to come back with the parent's oil.
        parent.RegisterFactory(container => new Lamp(container.Resolve<object>()));
        var child = new DIContainer(parent);
        child.RegisterInstance(new object());

        Assert.Same(oil, child.Resolve<Lamp>().Oil);
    }

    [Fact]
    public void A_key_is_taken_once()
    {
        var container = new DIContainer();
        container.RegisterInstance("wick");
        container.RegisterInstance("spare", "wick");

        var factory = Assert.Throws<InvalidOperationException>(() => container.RegisterFactory("spare", _ => "wick"));
        var instance = Assert.Throws<InvalidOperationException>(() => container.RegisterInstance("wick"));

        Assert.Equal("DI: Factory with tag spare and type System.String has already registered", factory.Message);
        Assert.Equal("DI: Instance with tag  and type System.String has already registered", instance.Message);
    }

    [Fact]
    public void A_circle_is_reported_and_leaves_the_container_usable()
    {
        var closed = false;
        var container = new DIContainer();
        // One factory plays both parts: while closed is false it asks for its own key, afterwards
        // it returns a plain value. The last assertion thus shows that a failed resolve leaves no
        // mark that would report a circle again.
        container.RegisterFactory(self => closed ? "wick" : self.Resolve<string>());

        var circle = Assert.Throws<InvalidOperationException>(() => container.Resolve<string>());
        var missing = Assert.Throws<InvalidOperationException>(() => container.Resolve<Lamp>("blue"));
        closed = true;

        Assert.Equal("DI: Cyclic dependency for tag  and type System.String", circle.Message);
        Assert.StartsWith("Couldn't find dependency for tag blue and type ", missing.Message);
        Assert.Equal("wick", container.Resolve<string>());
    }
}
