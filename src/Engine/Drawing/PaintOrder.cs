using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>Who lies over whom: what comes later covers what came before, and is hit first.</summary>
internal static class PaintOrder
{
    public static IReadOnlyList<SceneObject> Roots => Sorted(World.Roots, static root => root.Get<Canvas>()?.Order ?? 0);

    public static IReadOnlyList<SceneObject> Children(SceneObject parent) => Sorted(parent.Children, static child => child.DrawOrder);

    private static IReadOnlyList<SceneObject> Sorted(IReadOnlyList<SceneObject> items, Func<SceneObject, int> order)
    {
        for (var i = 1; i < items.Count; i++)
            if (order(items[i]) < order(items[i - 1])) return [.. items.OrderBy(order)];
        return items;
    }
}
