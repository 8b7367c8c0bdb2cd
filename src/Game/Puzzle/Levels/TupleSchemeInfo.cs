/*
 * Pairs a level's playable copy, null when its id is unknown, with its record.
 */
using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle.Levels;

public sealed record TupleSchemeInfo(SchemeSO? SchemeSo, SavedScheme SavedScheme);
