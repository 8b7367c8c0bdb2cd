/*
 * Measures all descendants by anchored position and size, then moves and sizes its own rectangle
 * to match, after which setuped ends the work for good.
 */
using System.Numerics;

namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Takes, once, the room that everything below it covers.</summary>
public sealed class MyContentSizeFitterV2 : Component
{
    public bool setuped { get; private set; }

    protected override void OnUpdate()
    {
        if (setuped) return;
        if (Owner.Children.Count == 0)
        {
            Rect.SetSize(Vector2.Zero);
            // Leaves setuped false, so the next frame looks for children again.
            return;
        }

        // Starting from the opposite extremes lets the first item replace both.
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        foreach (var item in Owner.Tree().Skip(1))
        {
            min = Vector2.Min(min, item.Rect.AnchoredPosition);
            max = Vector2.Max(max, item.Rect.AnchoredPosition + item.Rect.Size);
        }

        Rect.AnchoredPosition = min;
        Rect.SetSize(max - min);
        setuped = true;
    }
}
