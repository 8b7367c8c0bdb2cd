using System.Collections;
using System.Numerics;

namespace Velmora.Game.Shell.Framework;

/// <summary>
/// The six ways in which pages come and go. Each raises its end event when it has finished. A page that leaves while it is still
/// coming goes from where it is, so that it doesn't flash up.
/// </summary>
public static class AnimationHelper
{
    public static IEnumerator ZoomIn(Placement rect, float Speed, Signal<Page>? OnEnd, Page page) =>
        Run(t => Zoom(rect, t), Speed, OnEnd, page);

    public static IEnumerator ZoomOut(Placement rect, float Speed, Signal<Page>? OnEnd, Page page)
    {
        var start = rect.Scale.X;
        return Run(t => Zoom(rect, start * (1 - t)), Speed, OnEnd, page);
    }

    public static IEnumerator FadeIn(FadeGroup group, float Speed, Signal<Page>? OnEnd, Page page)
    {
        group.Interactable = group.TakesInput = true;
        return Run(t => group.Opacity = t, Speed, OnEnd, page);
    }

    public static IEnumerator FadeOut(FadeGroup group, float Speed, Signal<Page>? OnEnd, Page page)
    {
        group.Interactable = group.TakesInput = false;
        var start = group.Opacity;
        return Run(t => group.Opacity = start * (1 - t), Speed, OnEnd, page);
    }

    public static IEnumerator SlideIn(Placement rect, DirectionEnum Direction, float Speed, Signal<Page>? OnEnd, Page page)
    {
        var start = -Way(Direction);
        return Run(Move, Speed, OnEnd, page);

        void Move(float t)
        {
            rect.AnchoredPosition = start * (1 - t);
            page.Owner.ComeInSight();
        }
    }

    public static IEnumerator SlideOut(Placement rect, DirectionEnum Direction, float Speed, Signal<Page>? OnEnd, Page page)
    {
        var (start, end) = (rect.AnchoredPosition, Way(Direction));
        return Run(t => rect.AnchoredPosition = Vector2.Lerp(start, end, t), Speed, OnEnd, page);
    }

    private static void Zoom(Placement rect, float scale) => rect.Scale = new Vector3(scale);

    /// <summary>One screen in the direction of the movement.</summary>
    private static Vector2 Way(DirectionEnum direction) => direction switch
    {
        DirectionEnum.RIGHT => new(Screen.Width, 0),
        DirectionEnum.LEFT => new(-Screen.Width, 0),
        DirectionEnum.DOWN => new(0, -Screen.Height),
        _ => new(0, Screen.Height),
    };

    private static IEnumerator Run(Action<float> apply, float speed, Signal<Page>? onEnd, Page page)
    {
        try
        {
            for (var t = 0f; t < 1; t += Clock.Delta * speed)
            {
                apply(t);
                yield return null;
            }
        }
        finally
        {
            // Who leaves a tab while its pages still come in finds them there later.
            apply(1);
        }

        onEnd?.Raise(page);
    }
}
