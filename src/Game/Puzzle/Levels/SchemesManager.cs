using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle.Levels;

/// <summary>Hands out levels to play on.</summary>
public static partial class SchemesManager
{
    /// <summary>A copy of a level, so that playing leaves the original alone; null when there is no such level.</summary>
    public static SchemeSO? GetDeepCopy(int id) => SchemesLoader.GetById(id) is { } scheme ? JsonMapper.Read<SchemeSO>(JsonMapper.Write(scheme)) : null;
}
