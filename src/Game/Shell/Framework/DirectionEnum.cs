namespace Velmora.Game.Shell.Framework;

/// <summary>The way a sliding page moves.</summary>
public enum DirectionEnum { NONE, UP, RIGHT, DOWN, LEFT }
