using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>
/// Everything below the object shows only where its picture is opaque. A <see cref="Shape"/> costs least, and may reach beyond
/// the object's rectangle.
/// </summary>
public sealed class Mask : Component
{
    /// <summary>Draw the masking picture too.</summary>
    public bool ShowPicture { get; set; } = true;
}
