using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>Everything below the object shows only where its picture is opaque.</summary>
public sealed class Mask : Component
{
    /// <summary>Draw the masking picture too.</summary>
    public bool ShowPicture { get; set; } = true;
}
