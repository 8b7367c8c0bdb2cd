using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>Fades an object with everything below it and says whether it takes input.</summary>
public sealed class FadeGroup : Component
{
    private float _opacity = 1;

    public float Opacity
    {
        get => _opacity;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_opacity == value) return;
            _opacity = value;
            Screen.RequestDraw();
        }
    }

    /// <summary>Controls below react.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Pictures below stop the pointer; otherwise it reaches what lies behind.</summary>
    public bool TakesInput { get; set; } = true;
}
