using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>What the pointer did, in screen pixels with y upwards.</summary>
/// <param name="Target">The object that was hit or, for up and drags, the one that was pressed.</param>
/// <param name="Moved">Since the last event.</param>
public sealed record PointerEvent(SceneObject Target, Vector2 Position, Vector2 Moved, Vector2 PressedAt);
