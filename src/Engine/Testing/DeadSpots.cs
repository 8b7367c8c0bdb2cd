using System.Numerics;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Testing;

/// <summary>Where a player sees part of a button, taps on it, and the button doesn't answer.</summary>
internal static class DeadSpots
{
    /// <summary>Leaves out round corners and the soft edges of pictures.</summary>
    private static readonly float[] Along = [0.15f, 0.5f, 0.85f];

    public static IEnumerable<string> OnScreen() =>
        from button in World.ActiveObjects()
        where (button.Get<Button>() is { Reacts: true } || button.Get<Toggle>() is { Interactable: true }) && Answers(button, ShownText.Seen(button).Center)
        from part in Parts(button)
        where Spots(ShownText.Seen(part)).Any(spot => !Answers(button, spot) && IsSeen(part, spot))
        select part.Path;

    private static bool Answers(SceneObject button, Vector2 spot) => HitTest.Topmost(spot) is { } top && button.Holds(top);

    private static bool IsSeen(SceneObject part, Vector2 spot) => HitTest.Topmost(spot) is not { } top || TestStage.LiesBehind(top, part);

    private static IEnumerable<Vector2> Spots(Area seen) =>
        seen is { Width: > 4, Height: > 4 } ? from x in Along from y in Along select new Vector2(seen.X + seen.Width * x, seen.Y + seen.Height * y) : [];

    /// <summary>The button and what is drawn on it. A button on it answers for itself.</summary>
    private static IEnumerable<SceneObject> Parts(SceneObject item)
    {
        if (item.Components.Any(part => part is Graphic { IsRunning: true, Color.A: > 0 } and not Label { Text: "" })) yield return item;
        foreach (var part in item.Children.Where(child => child.IsActiveInTree && child.Get<Button>() is null).SelectMany(Parts)) yield return part;
    }
}
