using System.Numerics;

namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Stretches its panel over the usable part of the screen, which is all of it.</summary>
public sealed class SafeRect : Component
{
    protected override void OnCreated()
    {
        Rect.AnchorMin = Vector2.Zero;
        Rect.AnchorMax = Vector2.One;
    }
}
