using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Shows a share of 1 by the width or the fill of a picture.</summary>
public sealed class ProgressBar : Component
{
    private float _value;

    public required Picture Bar { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, 1);
            Bar.Mode = PictureMode.Filled;
            Bar.Fill = _value;
        }
    }
}
