/*
 * Walks the object tree against paint order and returns the first object hit, or null. Among tries
 * siblings from last to first, In tries one object, and they call each other to go deeper. Each
 * level turns the point from its parent's space into its own.
 */
using System.Numerics;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Finds what lies under a point: the reverse of the order in which the tree is drawn.</summary>
internal static class HitTest
{
    public static SceneObject? Topmost(Vector2 point) => Among(PaintOrder.Roots, point);

    private static SceneObject? Among(IReadOnlyList<SceneObject> items, Vector2 point)
    {
        for (var i = items.Count - 1; i >= 0; i--)
            if (In(items[i], point) is { } found) return found;
        return null;
    }

    /// <summary>The object itself, or what lies on it.</summary>
    private static SceneObject? In(SceneObject item, Vector2 parentPoint)
    {
        if (!item.IsActiveInTree || item.Destroyed) return null;
        // A transform without an inverse, such as a scale of zero, drops the whole branch.
        if (!Matrix3x2.Invert(item.Rect.ToParent, out var inverse)) return null;
        var point = Vector2.Transform(parentPoint, inverse);

        var isCut = false;
        var isHit = false;
        foreach (var component in item.ComponentList)
        {
            if (!component.IsRunning) continue;
            if (component is FadeGroup { TakesInput: false }) return null;
            if (component is ClipArea) isCut |= !item.Rect.Local.Contains(point);
            else if (component is Mask) isCut |= item.Get<Graphic>() is { } shape && !shape.Covers(point);
            else if (component is Graphic { TakesInput: true } graphic) isHit |= graphic.Covers(point);
        }

        // Children are tried before the object's own graphic. A cut shuts out only them; the
        // object itself can still be hit.
        var above = isCut ? null : Among(PaintOrder.Children(item), point);
        return above ?? (isHit ? item : null);
    }
}
