namespace Velmora.Game.Decor;

/// <summary>Identity of a piece of furniture; equal when all four parts are.</summary>
public sealed record DecorItemDefinition
{
    public int InteriorID;
    public int SetID;
    public RoomDecorCategory RoomDecorCategory;
    public int ColorID;
}
