namespace Velmora.Engine.Drawing;

/// <summary>What a <see cref="Graphic"/> draws with: the own rectangle's space, y upwards, opacity applied.</summary>
public sealed partial class Painter
{
}
