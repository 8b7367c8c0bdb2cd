using System.Numerics;
using SkiaSharp;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Tests.Drawing;

/// <summary>A live black canvas of 1080 × 1920 units whose pixels can be looked at, one for each unit.</summary>
internal sealed class Paper : IDisposable
{
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);

    public Paper()
    {
        World.Reset();
        World.Add(Root);
    }

    public SceneObject Root { get; } = new("Paper") { new Canvas(), new Picture { Color = Color.Black } };

    /// <summary>Adds an object with its lower left corner at a point.</summary>
    public SceneObject Add(float x, float y, float width, float height, params Component[] components)
    {
        var item = Item(x, y, width, height, components);
        Root.Add(item);
        return item;
    }

    public static SceneObject Item(float x, float y, float width, float height, params Component[] components)
    {
        var item = new SceneObject("Item", Place.At(0, 0, width, height, x, y));
        foreach (var component in components) item.Add(component);
        return item;
    }

    public SKBitmap Draw(int width = 1080, int height = 1920)
    {
        var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        Renderer.Draw(canvas, width, height);
        return bitmap;
    }

    /// <summary>The colours at some points, y upwards, as in "f00 0f0".</summary>
    public string At(params Vector2[] points)
    {
        using var bitmap = Draw();
        return string.Join(' ', points.Select(point => Name(bitmap.GetPixel((int)point.X, 1919 - (int)point.Y))));
    }

    public static string Name(SKColor color) => $"{color.Red / 17:x}{color.Green / 17:x}{color.Blue / 17:x}";

    public void Dispose() => World.Reset();
}
