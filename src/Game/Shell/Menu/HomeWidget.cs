namespace Velmora.Game.Shell.Menu;

/// <summary>
/// Something that stands below the catalog and is to be seen on the home tab alone. Make one where the feature lives and put it
/// on the list; the menu does the rest.
/// </summary>
/// <param name="name">Of its object, and in reports.</param>
public abstract class HomeWidget(string name)
{
    private SceneObject? _built;

    /// <summary>From left to right.</summary>
    public static IReadOnlyList<HomeWidget> All => [FreeStoryHomeWidget.Widget, VezHubButton.Widget, SlotsButton.Widget, InboxMenuButton.Widget, CalendarMenuButton.Widget];

    public string Name { get; } = name;

    /// <summary>The feature is there for this player. Asked each time the widget is brought up to date.</summary>
    public Func<bool> IsOffered { get; init; } = () => true;

    /// <summary>Builds the widget, brings it up to date, or takes it away.</summary>
    public void ShowOrUpdate()
    {
        try
        {
            if (!IsOffered()) Remove();
            else if (World.FindPath(MainScene.HomePath) is { } home)
            {
                if (!_built.IsAlive()) Stand(home.Child(MainScene.Dock));
                MenuWidgetGate.AfterBuild(Name, _built);
                Refresh();
            }
        }
        catch (Exception exception)
        {
            Log.Warning($"[{Name}] build failed: {exception.Message}");
            Remove();
        }
    }

    /// <summary>For a widget that is ready by itself: it joins the others, or waits to come with them.</summary>
    public void Join()
    {
        if (All.Any(widget => widget._built.IsAlive())) ShowOrUpdate();
    }

    public void SetVisible(bool visible)
    {
        var isVisible = MenuWidgetGate.Allow(Name, visible);
        if (!_built.IsAlive()) return;
        _built.Active = isVisible;
        if (isVisible) RefreshBadge();
    }

    public void Remove()
    {
        if (_built.IsAlive()) _built.Destroy();
        _built = null;
    }

    /// <summary>Whichever comes first, each has its place.</summary>
    private void Stand(SceneObject dock)
    {
        dock.Add(_built = Build());
        foreach (var widget in All)
            if (widget._built.IsAlive()) widget._built.MoveLast();
    }

    protected abstract SceneObject Build();

    /// <summary>Shows how much waits there by now.</summary>
    public virtual void RefreshBadge() { }

    /// <summary>Shows the present state of what has been built.</summary>
    protected virtual void Refresh() { }
}
