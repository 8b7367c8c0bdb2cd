using System.Numerics;

namespace Velmora.Game.Shell.Menu;

/// <summary>
/// What the buttons that float over the menu are made of. The shapes are grey, to be tinted by their pictures, and are drawn
/// once in a run.
/// </summary>
public static class RoundMenuButtonSkin
{
    private const int TEX = 256;
    private const float R = 116;
    private const float CY = 132;
    private const float SHADOW_DY = 7;
    private const float PAD = TEX / (2 * R);

    private static readonly Color Rim = new(0.06f, 0.05f, 0.09f);

    private static Sprite? _skin;
    private static Sprite? _pill;
    private static Sprite? _plain;

    /// <summary>The size of the picture that shows a button of a diameter with room for its shadow.</summary>
    public static Vector2 SizeFor(float diameter) => new(diameter * PAD);

    /// <summary>A round button with a soft shadow.</summary>
    public static Sprite Get() => _skin ??= Draw(TEX, TEX, RoundButton);

    /// <summary>A long button, to be stretched.</summary>
    public static Sprite GetPill() => _pill ??= Draw(160, 80, LongButton, new Vector4(36, 26, 36, 26));

    /// <summary>A white disc.</summary>
    public static Sprite GetPlainCircle() => _plain ??= Draw(128, 128, (x, y) => Color.White.WithAlpha(Clamp01((64 - Vector2.Distance(new(x, y), new(64))) / 1.5f)));

    public static Sprite? LoadCurrencyIcon(EShopSection section) => Getter.GetSpriteByPath(section == EShopSection.Tickets ? "tickets.0" : "heart_icon");

    public static Sprite? LoadIcon(string fileName) => Getter.GetSpriteByPath("UI/MenuIcons/" + fileName);

    /// <summary>Puts an icon in the middle of a button; null when there is no such icon.</summary>
    public static SceneObject? AddIcon(SceneObject button, string fileName, float size, float y)
    {
        if (LoadIcon(fileName) is not { } sprite) return null;
        var icon = new SceneObject("Icon", Place.Center(size, size, y: y)) { new Picture { Sprite = sprite, KeepAspect = true } };
        button.Add(icon);
        return icon;
    }

    private static Color RoundButton(int column, int row)
    {
        var (x, y) = (column - TEX / 2f, row - CY);
        var distance = MathF.Sqrt(x * x + y * y);
        if (distance > R)
        {
            var fromShadow = Vector2.Distance(new(column, row), new(TEX / 2f, CY - SHADOW_DY));
            return Color.Black.WithAlpha(Clamp01((R + 3 - fromShadow) / 7) * 0.42f);
        }

        var grey = 0.72f + 0.46f * Clamp01((row - (CY - R)) / (2 * R));
        grey *= 1 + 0.045f * MathF.Cos(12 * MathF.Atan2(y, x));
        var (shineX, shineY) = (x / (0.62f * R), (row - (CY + 0.44f * R)) / (0.3f * R));
        grey = float.Lerp(grey, 1.55f, Clamp01(1 - (shineX * shineX + shineY * shineY)) * 0.55f);
        if (y < 0) grey *= 0.8f + 0.2f * Clamp01((R - distance) / 14);
        return Color.Lerp(Grey(grey), Rim, Clamp01((distance - (R - 5)) * 0.25f)).WithAlpha(Clamp01((R - distance) / 1.5f + 0.5f));
    }

    private static Color LongButton(int column, int row)
    {
        var body = RoundRectDist(column, row - 5, 160, 75, 30);
        if (body > 0) return Color.Black.WithAlpha(Clamp01(1 - 0.25f * RoundRectDist(column, row, 160, 75, 30)) * 0.4f);

        var shine = (row - 57.6f) / 17.6f;
        var grey = float.Lerp(0.74f + 0.42f * Clamp01((row - 5) / 75f), 1.5f, Clamp01(1 - shine * shine) * 0.42f);
        return Color.Lerp(Grey(grey), Rim, Clamp01((body + 4) / 3.5f));
    }

    /// <summary>How far a point lies outside a rectangle with round corners; negative inside.</summary>
    private static float RoundRectDist(float x, float y, float width, float height, float radius)
    {
        var beyond = new Vector2(MathF.Abs(x - width / 2) - (width / 2 - radius), MathF.Abs(y - height / 2) - (height / 2 - radius));
        return MathF.Min(MathF.Max(beyond.X, beyond.Y), 0) + Vector2.Max(beyond, Vector2.Zero).Length() - radius;
    }

    private static Sprite Draw(int width, int height, Func<int, int, Color> colorAt, Vector4 border = default)
    {
        var pixels = new Color[width * height];
        for (var i = 0; i < pixels.Length; i++) pixels[i] = colorAt(i % width, i / width);
        return new Sprite(Texture.FromPixels(width, height, pixels), border: border);
    }

    private static Color Grey(float value) => new(value, value, value);

    private static float Clamp01(float value) => Math.Clamp(value, 0, 1);
}
