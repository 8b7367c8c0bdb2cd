using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Testing;

/// <summary>A text that a player can see, and the part of the screen where it is.</summary>
internal sealed record ShownText(Label Label, string Text, Area Area)
{
    /// <summary>All of them, in drawing order. A text that another object covers counts too.</summary>
    public static List<ShownText> All()
    {
        var found = new List<ShownText>();
        foreach (var root in PaintOrder.Roots) Visit(root, new Area(0, 0, Screen.Width, Screen.Height), found);
        return found;
    }

    /// <summary>The part of an object that is on the screen and not clipped away; without size when there is none.</summary>
    public static Area Seen(SceneObject item)
    {
        var seen = Bounds(item).Common(new Area(0, 0, Screen.Width, Screen.Height));
        for (var above = item.Parent; above is not null; above = above.Parent)
            if (Clips(above)) seen = seen.Common(Bounds(above));
        return seen;
    }

    private static void Visit(SceneObject item, Area seen, List<ShownText> found)
    {
        if (!item.IsActiveInTree || item.Destroyed || item.Get<FadeGroup>() is { Enabled: true, Opacity: <= 0 }) return;
        foreach (var component in item.ComponentList)
        {
            if (component is not Label { IsRunning: true, Color.A: > 0, Tint.A: > 0 } label) continue;
            var area = Bounds(item).Common(seen);
            var text = label.PlainText.Replace("\u2060", "");
            if (area is { Width: > 0, Height: > 0 } && !string.IsNullOrWhiteSpace(text)) found.Add(new(label, text, area));
        }

        if (Clips(item)) seen = seen.Common(Bounds(item));
        foreach (var child in PaintOrder.Children(item)) Visit(child, seen, found);
    }

    private static bool Clips(SceneObject item) => item.Get<ClipArea>() is { IsRunning: true } || item.Get<Mask>() is { IsRunning: true };

    private static Area Bounds(SceneObject item) => item.Rect.Local.Through(item.Rect.ToScreen);
}
