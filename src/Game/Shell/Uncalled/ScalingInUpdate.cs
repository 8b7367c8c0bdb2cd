using System.Collections;
using System.Numerics;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>A steady pulse around the normal size. Its owner starts <see cref="Scaling"/>.</summary>
public sealed class ScalingInUpdate : Component
{
    /// <summary>How far the scale goes from 1, both ways.</summary>
    public float scaleValue { get; set; }

    /// <summary>Change of scale a second.</summary>
    public float speed { get; set; }

    public IEnumerator Scaling()
    {
        var direction = 1;
        while (true)
        {
            var scale = Rect.Scale.X + direction * speed * Clock.Delta;
            if (scale >= 1 + scaleValue) (direction, scale) = (-1, 1 + scaleValue);
            else if (scale <= 1 - scaleValue) (direction, scale) = (1, 1 - scaleValue);
            Rect.Scale = new Vector3(scale, scale, 1);
            yield return null;
        }
    }
}
