/*
 * Keys that Input tracks; None is the default for other events.
 */
namespace Velmora.Engine.Controls;

public enum Key { None, Escape, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, A, C, E, I, R, V, X, Y, Z }
