/*
 * Names the lamp colours; SetSingleLampColor reads None as no override.
 */
namespace Velmora.Game.Puzzle.Board;

public enum LampColor { None = 0, Red = 1, Yellow = 2, Green = 3, Blue = 4 }
