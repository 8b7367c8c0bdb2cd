using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

internal static class FadeGroupExtensions
{
    /// <summary>No group around the object keeps its controls from reacting.</summary>
    public static bool Reacts(this SceneObject item)
    {
        for (var above = item; above is not null; above = above.Parent)
            if (above.Get<FadeGroup>() is { Interactable: false, Enabled: true }) return false;
        return true;
    }
}
