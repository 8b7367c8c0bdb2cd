using System.Numerics;

namespace Velmora.Game.Shell.Menu;

/// <summary>What the menu's round buttons are made of. The shapes are grey, to be tinted by their pictures, and are drawn once in a run.</summary>
public static partial class RoundMenuButtonSkin
{
    private const int TEX = 256;
    private const float R = 116;
    private const float CY = 132;
    private const float SHADOW_DY = 7;
    private const float PAD = TEX / (2 * R);

    private static readonly Color Rim = new(0.06f, 0.05f, 0.09f);

    private static Sprite? _skin;
    private static Sprite? _plain;

    /// <summary>The size of the picture that shows a button of a diameter with room for its shadow.</summary>
    public static Vector2 SizeFor(float diameter) => new(diameter * PAD);

    /// <summary>A round button with a soft shadow.</summary>
    public static Sprite Get() => _skin ??= Draw(TEX, TEX, RoundButton);

    /// <summary>A white disc.</summary>
    public static Sprite GetPlainCircle() => _plain ??= Draw(128, 128, (x, y) => Color.White.WithAlpha(Clamp01((64 - Vector2.Distance(new(x, y), new(64))) / 1.5f)));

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

    private static Sprite Draw(int width, int height, Func<int, int, Color> colorAt, Vector4 border = default)
    {
        var pixels = new Color[width * height];
        for (var i = 0; i < pixels.Length; i++) pixels[i] = colorAt(i % width, i / width);
        return new Sprite(Texture.FromPixels(width, height, pixels), border: border);
    }

    private static Color Grey(float value) => new(value, value, value);

    private static float Clamp01(float value) => Math.Clamp(value, 0, 1);
}
