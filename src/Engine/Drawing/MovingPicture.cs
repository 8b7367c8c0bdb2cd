using System.Collections;
using Velmora.Engine.Routines;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>Plays an animated WebP or GIF in its object's <see cref="Picture"/>, over and over.</summary>
public sealed class MovingPicture : Component
{
    public required Texture Film { get; init; }

    protected internal override void OnEnabled() => StartRoutine(Play());

    /// <summary>Each frame is made ready on a worker while the one before is shown, so that only two of them need room.</summary>
    private IEnumerator Play()
    {
        var picture = Owner.Need<Picture>();
        var reading = Task.Run(Film.ReadFrameTimes);
        yield return reading;
        var times = reading.Result;
        Texture? shown = null;
        var stay = 0f;
        try
        {
            for (var frame = 0; times.Length > 0; frame = (frame + 1) % times.Length)
            {
                var next = new Sprite(Film.Frame(frame), picture.Sprite?.Name ?? "");
                var preparing = next.Prepare(Rect.Size);
                yield return Wait.Seconds(stay);
                yield return preparing;
                (picture.Sprite, stay) = (next, times[frame]);
                shown?.Dispose();
                shown = next.Texture;
            }
        }
        finally
        {
            shown?.Dispose();
        }
    }
}
