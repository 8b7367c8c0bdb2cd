using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>What the pointer did, in screen pixels with y upwards.</summary>
/// <param name="Target">The object that gets the event: the one that was hit, or the nearest above it that listens.</param>
/// <param name="Moved">Since the last event.</param>
/// <param name="PressedAt">Where the pointer last went down.</param>
public sealed record PointerEvent(SceneObject Target, Vector2 Position, Vector2 Moved, Vector2 PressedAt);
