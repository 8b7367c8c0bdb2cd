namespace Velmora.Game.Shell.Buttons;

/// <summary>Turns its object without end.</summary>
public sealed class RotateImage : Component
{
    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float Speed { get; set; } = 60;

    protected override void OnUpdate() => Rect.Rotation += Speed * Clock.Delta;
}
