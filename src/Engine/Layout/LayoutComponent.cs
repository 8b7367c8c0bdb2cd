using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>A component whose settings decide sizes; each change asks for a new layout.</summary>
public abstract class LayoutComponent : Component
{
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (HasOwner) Owner.MarkLayout();
    }
}
