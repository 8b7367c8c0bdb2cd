/*
 * Draws a long grey button pixel by pixel from each point's distance to a rounded rectangle, and
 * picks a shop section's icon.
 */
using System.Numerics;

namespace Velmora.Game.Shell.Menu;

public static partial class RoundMenuButtonSkin
{
    private static Sprite? _pill;

    /// <summary>A long button, to be stretched.</summary>
    public static Sprite GetPill() => _pill ??= Draw(160, 80, LongButton, new Vector4(36, 26, 36, 26));

    public static Sprite? LoadCurrencyIcon(EShopSection section) => Getter.GetSpriteByPath(section == EShopSection.Tickets ? "tickets.0" : "heart_icon");

    private static Color LongButton(int column, int row)
    {
        var body = RoundRectDist(column, row - 5, 160, 75, 30);
        // The shadow is the same shape five rows nearer row 0, fading from 0.4 at its edge to
        // nothing four pixels out.
        if (body > 0) return Color.Black.WithAlpha(Clamp01(1 - 0.25f * RoundRectDist(column, row, 160, 75, 30)) * 0.4f);

        var shine = (row - 57.6f) / 17.6f;
        var grey = float.Lerp(0.74f + 0.42f * Clamp01((row - 5) / 75f), 1.5f, Clamp01(1 - shine * shine) * 0.42f);
        // Body is at most 0 here; the rim begins 4 pixels inside the edge and is full at 0.5.
        return Color.Lerp(Grey(grey), Rim, Clamp01((body + 4) / 3.5f));
    }

    /// <summary>How far a point lies outside a rectangle with round corners; negative inside.</summary>
    private static float RoundRectDist(float x, float y, float width, float height, float radius)
    {
        var beyond = new Vector2(MathF.Abs(x - width / 2) - (width / 2 - radius), MathF.Abs(y - height / 2) - (height / 2 - radius));
        // For the centre of 160 by 75 with radius 30, beyond is (-50, -7.5), giving -7.5 + 0 - 30
        // = -37.5.
        return MathF.Min(MathF.Max(beyond.X, beyond.Y), 0) + Vector2.Max(beyond, Vector2.Zero).Length() - radius;
    }
}
