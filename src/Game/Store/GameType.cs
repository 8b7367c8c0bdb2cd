/*
 * Numbers the kinds of game explicitly, so reordering the members changes no value.
 */
namespace Velmora.Game.Store;

public enum GameType
{
    Stories = 0,
    Puzzle = 1,
    Decoration = 2,
}
