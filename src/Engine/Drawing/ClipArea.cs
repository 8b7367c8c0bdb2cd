using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>Everything below the object is cut off, for the eye and the pointer, at its rectangle.</summary>
public sealed class ClipArea : Component
{
    /// <summary>Radius of the area's corners.</summary>
    public float Corner { get; set; }
}
