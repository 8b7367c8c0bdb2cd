namespace Velmora.Engine.Scenes;

public sealed partial class SceneObject
{
    /// <summary>Position among the siblings; setting it moves the object there.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings) return;
            var target = Math.Clamp(value, 0, siblings.Count - 1);
            if (siblings.IndexOf(this) == target) return;
            siblings.Remove(this);
            siblings.Insert(target, this);
            Parent?.MarkLayout();
            Screen.RequestDraw();
        }
    }

    private List<SceneObject>? Siblings => Parent?._children ?? (IsLive ? World.RootList : null);

    public void MoveFirst() => SiblingIndex = 0;

    public void MoveLast() => SiblingIndex = int.MaxValue;

    /// <summary>Adds a child at the end; it keeps its own placement values. A live child moves here from its old parent.</summary>
    public void Add(SceneObject child)
    {
        for (var above = this; above is not null; above = above.Parent)
            if (above == child) throw new InvalidOperationException($"\"{child.Name}\" can't become a child of \"{Name}\", which is below it.");

        child.Leave();
        child.Parent = this;
        _children.Add(child);
        child.Rect.Invalidate();
        Life.Refresh(child);
        MarkLayout();
        Screen.RequestDraw();
    }

    /// <summary>Moves the object under another parent so that it stays where it is on the screen.</summary>
    public void MoveTo(SceneObject parent)
    {
        var placed = Rect.OnScreen;
        parent.Add(this);
        Rect.OnScreen = placed;
    }

    internal void Leave()
    {
        if (Parent is { } parent)
        {
            parent._children.Remove(this);
            Parent = null;
            parent.MarkLayout();
        }
        else World.RootList.Remove(this);
    }
}
