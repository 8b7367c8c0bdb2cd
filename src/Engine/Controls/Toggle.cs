using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>A switch. In a group, switching one on switches the others off, each with its event.</summary>
public sealed partial class Toggle : Component
{
    /// <summary>Raised on every change, also by code.</summary>
    public Signal<bool> Changed { get; } = new();

    public bool Interactable { get; set; } = true;

    /// <summary>Shown while the toggle is on.</summary>
    public Graphic? Mark { get; set; }

    public ToggleGroup? Group { get; set; }

    public bool IsOn { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
