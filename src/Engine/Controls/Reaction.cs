using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

internal static class Reaction
{
    /// <summary>What has just come takes no click for so long: the second half of a double click was meant for what lay there before.</summary>
    public const double Surprise = 0.3;

    /// <summary>The object is there long enough for a click to be meant for it, and reacts.</summary>
    public static bool TakesClicks(this SceneObject item) => Clock.RealTime - item.InSightSince >= Surprise && item.Reacts();

    /// <summary>No group around the object keeps its controls from reacting.</summary>
    public static bool Reacts(this SceneObject item)
    {
        for (var above = item; above is not null; above = above.Parent)
            if (above.Get<FadeGroup>() is { Interactable: false, Enabled: true }) return false;
        return true;
    }
}
