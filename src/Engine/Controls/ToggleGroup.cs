using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Toggles of which at most one is on.</summary>
public sealed partial class ToggleGroup : Component
{
    /// <summary>The one that is on may be switched off.</summary>
    public bool AllowsNone { get; set; }
}
