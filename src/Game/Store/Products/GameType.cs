/*
 * InAppData picks it from the market id; left unset, it is Stories.
 */
namespace Velmora.Game.Store.Products;

public enum GameType
{
    Stories = 0,
    Puzzle = 1,
    Decoration = 2,
}
