using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>
/// Finds out which layout groups a change concerns and arranges only those, once a frame. First, from the leaves up, who
/// asks for another size than before; then, from the roots down, who gets which place.
/// </summary>
internal static class LayoutPass
{
    /// <summary>Groups and fitters that disagree without end get no more rounds than this in one frame.</summary>
    private const int MostRounds = 8;

    private static readonly DepthQueue Asking = new();
    private static readonly DepthQueue Placing = new();
    private static readonly List<SceneObject> Marked = [];
    private static readonly List<SceneObject> Sized = [];
    private static SceneObject? _arranging;
    private static bool _running;

    /// <summary>The size that the object asks for may have changed.</summary>
    public static void Mark(SceneObject item)
    {
        // An object that is not active is looked at as a whole when it wakes.
        if (!item.IsActiveInTree || item.Rect.IsMarked) return;
        item.Rect.IsMarked = true;
        Marked.Add(item);
    }

    /// <summary>The object became active in the tree: nothing that was known about it counts any more.</summary>
    public static void Woke(SceneObject item)
    {
        item.Rect.Wishes.Forget();
        Sized.Add(item);
    }

    /// <summary>The object got another size.</summary>
    public static void Resized(SceneObject item)
    {
        if (!item.IsActiveInTree) return;
        Sized.Add(item);
        if (item.Parent is not { } parent || parent == _arranging || parent.Rect.Wishes.Parts.Group is null) return;
        if (item.Rect.Wishes.Parts.Element is { Ignored: true }) return;
        Mark(item);
        Mark(parent);
    }

    public static void Run()
    {
        if (_running) return;
        _running = true;
        for (var round = 0; round < MostRounds && Marked.Count + Sized.Count > 0; round++)
        {
            AskAll();
            PlaceAll();
        }

        _running = false;
    }

    public static void Reset()
    {
        Marked.Clear();
        Sized.Clear();
    }

    private static void AskAll()
    {
        foreach (var item in Marked)
        {
            item.Rect.IsMarked = false;
            if (item.IsActiveInTree) Asking.Add(item);
        }

        Marked.Clear();
        for (var depth = Asking.Deepest; depth >= 0; depth--)
        {
            foreach (var item in Asking.At(depth)) Guard.Run(Ask, item);
        }

        Asking.Clear();
    }

    private static void Ask(SceneObject item)
    {
        Placing.Add(item);
        if (item.Rect.Wishes.Changed() && item.Parent is { } parent) Asking.Add(parent);
    }

    private static void PlaceAll()
    {
        TakeSized();
        for (var depth = 0; depth <= Placing.Deepest; depth++)
        {
            foreach (var item in Placing.At(depth)) Guard.Run(Place, item);
            TakeSized();
        }

        Placing.Clear();
    }

    /// <summary>Whoever got a size by the placing itself lies deeper, and so is still to come.</summary>
    private static void TakeSized()
    {
        foreach (var item in Sized)
            if (item.IsActiveInTree) Placing.Add(item);
        Sized.Clear();
    }

    private static void Place(SceneObject item)
    {
        // A group decides about its children's fitters too.
        if (item.Parent?.Rect.Wishes.Parts.Group is null || !item.Rect.Wishes.TakesPart)
        {
            item.Rect.Wishes.Parts.Fitter?.Fit();
            item.Rect.Wishes.Parts.Aspect?.Fit();
        }

        // Reading the size also makes the placement report its next change.
        var size = item.Rect.Size;
        if (item.Rect.Wishes.Parts.Group is not { } group) return;
        _arranging = item;
        try
        {
            group.Arrange(size);
        }
        finally
        {
            _arranging = null;
        }
    }
}
