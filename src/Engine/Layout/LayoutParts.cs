/*
 * Sorts an object's layout components by kind in one pass; the result is a snapshot, so later
 * switching shows only after another call to Of.
 */
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>The components of one object that have a say in layout and are switched on.</summary>
internal sealed class LayoutParts
{
    public LayoutGroup? Group { get; }
    public LayoutElement? Element { get; }
    public SizeFitter? Fitter { get; }
    public AspectFitter? Aspect { get; }

    /// <summary>
    /// Can be shared by objects without layout components, since its properties are never set after
    /// construction.
    /// </summary>
    private static readonly LayoutParts None = new([]);

    public static LayoutParts Of(SceneObject item)
    {
        foreach (var component in item.ComponentList)
            if (component is LayoutComponent) return new LayoutParts(item.ComponentList);
        return None;
    }

    private LayoutParts(List<Component> components)
    {
        foreach (var component in components)
        {
            // Skipped before ??= picks the first of a kind: of two groups with the first disabled,
            // the second becomes Group.
            if (!component.Enabled || component.Destroyed) continue;
            if (component is LayoutGroup group) Group ??= group;
            else if (component is LayoutElement element) Element ??= element;
            else if (component is SizeFitter fitter) Fitter ??= fitter;
            else if (component is AspectFitter aspect) Aspect ??= aspect;
        }
    }
}
