namespace Velmora.Game.Puzzle.Board;

/// <summary>A side of a six-sided cell, named after the hour that lies there on a clock.</summary>
public enum ClockDirection { Twelve = 0, Two = 2, Four = 4, Six = 6, Eight = 8, Ten = 10 }
