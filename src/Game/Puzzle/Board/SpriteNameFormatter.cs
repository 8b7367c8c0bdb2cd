using System.Globalization;

namespace Velmora.Game.Puzzle.Board;

/// <summary>What the pictures of lamps and cells are called.</summary>
public static class SpriteNameFormatter
{
    /// <param name="state">The number of a <see cref="LampConnectionState"/>.</param>
    public static string GetLampSpriteName(bool isGateLamp, LampColor lampColor, int state) =>
        $"{(isGateLamp ? "gate_" : "")}{lampColor.ToString().ToLowerInvariant()}_{state.ToString(CultureInfo.InvariantCulture)}";

    public static string GetCelTypeSpriteName(Cell cell) =>
        cell is { CellType: CellType.Mobile, LampList.Count: 0 } ? "cell_MobileEmpty"
        : cell.IsGate ? "gate_cell"
        : $"cell_{cell.CellType}";
}
