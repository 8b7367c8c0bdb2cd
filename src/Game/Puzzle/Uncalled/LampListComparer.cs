/*
 * Compares lists of lamps by content rather than by reference.
 */
using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle.Uncalled;

/// <summary>Lists with equal lamps in the same order.</summary>
public sealed class LampListComparer : IEqualityComparer<List<Lamp>>
{
    public bool Equals(List<Lamp>? x, List<Lamp>? y) => x == y || (x is not null && y is not null && x.SequenceEqual(y));

    /// <summary>
    /// XOR ignores order, so reordered lists share a hash and Equals must tell them apart.
    /// </summary>
    public int GetHashCode(List<Lamp> list) => list.Aggregate(0, (hash, lamp) => hash ^ lamp.GetHashCode());
}
