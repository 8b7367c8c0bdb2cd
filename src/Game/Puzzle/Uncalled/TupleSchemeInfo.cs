/*
 * Holds a level, which may be null, together with its record.
 */
using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle.Uncalled;

public sealed record TupleSchemeInfo(SchemeSO? SchemeSo, SavedScheme SavedScheme);
