using System.Numerics;

namespace Velmora.Game.Puzzle.Board;

/// <summary>
/// A cell on the board. Its lamps and type are its own and go where it goes; address and neighbours belong to the place that it
/// stands in.
/// </summary>
public sealed partial class Cell : Component
{
    /// <summary>The mark that says "this one".</summary>
    public required SceneObject _prompt { get; init; }

    public required CellEventTrigger CellEventTrigger { get; init; }
    public required CellLampsHandler CellLampsHandler { get; init; }

    /// <summary>The cell's own copy of its record.</summary>
    public CellData Data { get; private set; } = new();

    /// <summary>The column that the cell stands in, also while it is on its way there.</summary>
    public SceneObject Parent { get; private set; } = null!;

    /// <summary>In the column.</summary>
    public Vector2 LocalPosition { get; private set; }

    public int SiblingIndex { get; private set; }

    public List<Lamp> LampList { get => Data.LampList; set => Data.LampList = value; }

    public CellType CellType => Data.CellType;

    public int[]? CellAddress { get => Data.CellAddress; set => Data.CellAddress = value; }

    public List<NeighbourCellAddress> _neighbourCellsData { get => Data.NeighborAddresses ?? []; set => Data.NeighborAddresses = value; }

    public bool IsRotatable => CellType is CellType.FixedRotatable or CellType.MobileRotatable;

    public bool IsMovable => CellType is CellType.Mobile or CellType.MobileRotatable;

    public bool IsGate => CellType is CellType.Enter or CellType.Exit;

    public bool IsAddressEqual(int[]? address) => CellData.ArraysEqual(CellAddress, address);

    public void SetPromptState(bool visible) => _prompt.Active = visible;

    /// <summary>Sets a new cell up.</summary>
    public void SetData(CellData data, SceneObject parent, int siblingIndex)
    {
        Data = JsonMapper.Read<CellData>(JsonMapper.Write(data))!;
        Parent = parent;
        SiblingIndex = siblingIndex;
        CellLampsHandler.InitValues(this);
        CellEventTrigger.Init(this);
    }

    /// <summary>Remembers where the layout has put the cell.</summary>
    public void InitLocalPosition() => LocalPosition = Rect.LocalPosition;
}
