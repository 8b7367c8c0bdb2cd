using System.Numerics;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Finds what lies under a point: the reverse of the order in which the tree is drawn.</summary>
internal static class HitTest
{
    private static readonly List<SceneObject> Found = [];

    public static SceneObject? Topmost(Vector2 point)
    {
        Search(point, 1);
        return Found.Count == 0 ? null : Found[0];
    }

    /// <summary>Nearest first; each object once. The list is good until the next search.</summary>
    public static List<SceneObject> Search(Vector2 point, int most)
    {
        Found.Clear();
        VisitAll(PaintOrder.Roots, point, most);
        return Found;
    }

    private static void Visit(SceneObject item, Vector2 parentPoint, int most)
    {
        if (!item.IsActiveInTree || item.Destroyed) return;
        if (!Matrix3x2.Invert(item.Rect.ToParent, out var inverse)) return;
        var point = Vector2.Transform(parentPoint, inverse);

        var isCut = false;
        var isHit = false;
        foreach (var component in item.ComponentList)
        {
            if (!component.IsRunning) continue;
            if (component is FadeGroup { TakesInput: false }) return;
            if (component is ClipArea) isCut |= !item.Rect.Local.Contains(point);
            else if (component is Mask) isCut |= item.Get<Graphic>() is { } shape && !shape.Covers(point);
            else if (component is Graphic { TakesInput: true } graphic) isHit |= graphic.Covers(point);
        }

        if (!isCut) VisitAll(PaintOrder.Children(item), point, most);
        if (isHit && Found.Count < most) Found.Add(item);
    }

    private static void VisitAll(IReadOnlyList<SceneObject> items, Vector2 point, int most)
    {
        for (var i = items.Count - 1; i >= 0 && Found.Count < most; i--) Visit(items[i], point, most);
    }
}
