namespace Velmora.Game.Puzzle.Board;

/// <summary>Half a lantern on one side of a cell. It burns when the other half, on the neighbour, has its colour.</summary>
public sealed partial class Lamp : IEquatable<Lamp>
{
    public ClockDirection ClockDirection;
    public LampColor LampColor;
    public LampConnectionState LampConnectionState;

    /// <summary>The only lamp of a gate.</summary>
    public bool IsGateLamp;

    public Lamp() { }

    public Lamp(LampColor color, ClockDirection side, bool isGateLamp)
    {
        LampColor = color;
        ClockDirection = side;
        IsGateLamp = isGateLamp;
    }

    /// <summary>Shows the lamp on the board. No part of what is stored.</summary>
    internal Picture? Image { get; set; }

    /// <summary>The side of the neighbour that touches this side.</summary>
    public static ClockDirection GetJointClockDirection(ClockDirection side) => Later(side, 6);

    /// <summary>Where a lamp goes when its cell makes one turn to the right.</summary>
    public static ClockDirection Get60ZRotationClockDirection(ClockDirection side) => Later(side, 2);

    /// <summary>The same lamp, whatever it shows at the moment.</summary>
    public bool Equals(Lamp? other) =>
        other is not null && ClockDirection == other.ClockDirection && LampColor == other.LampColor && IsGateLamp == other.IsGateLamp;

    public override bool Equals(object? other) => Equals(other as Lamp);

    public override int GetHashCode() => HashCode.Combine(ClockDirection, LampColor, IsGateLamp);

    public override string ToString() => $"{ClockDirection}<=>{LampColor}";

    private static ClockDirection Later(ClockDirection side, int hours) => (ClockDirection)(((int)side + hours) % 12);
}
