using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Reacts to a click on its object's graphics.</summary>
public sealed partial class Button : Component
{
    public Signal Clicked { get; } = new();

    public bool Interactable { get; set; } = true;

    /// <summary>Darkens <see cref="Target"/> while pressed.</summary>
    public bool ShowsPress { get; set; } = true;

    /// <summary>The graphic that shows the press; the object's own when null.</summary>
    public Graphic? Target { get; set; }

    /// <summary>Does what a click does.</summary>
    public void Click()
    {
        if (Interactable && IsRunning) Clicked.Raise();
    }
}
