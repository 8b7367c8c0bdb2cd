using System.Numerics;

namespace Velmora.Game.Shell.Framework;

/// <summary>Keeps its object below the strip at the screen's upper edge that the device needs for itself.</summary>
public sealed class SafeAreaUI : Component
{
    /// <summary>Height of that strip in canvas units; the game's screen has none.</summary>
    public static float safeOffset { get; private set; }

    protected override void OnCreated()
    {
        safeOffset = 0;
        Rect.OffsetMax = Vector2.Zero with { Y = -safeOffset };
    }
}
