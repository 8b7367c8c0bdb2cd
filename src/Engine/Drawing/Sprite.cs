using System.Numerics;
using SkiaSharp;
using Velmora.Engine.Assets;

namespace Velmora.Engine.Drawing;

/// <summary>A named cut-out of a picture, with pivot and nine-slice border. Pixels are decoded when first needed.</summary>
public sealed partial class Sprite
{
    public string Name { get; }

    /// <summary>Size in picture pixels.</summary>
    public Vector2 Size => new(Cutout.Size.Width, Cutout.Size.Height);

    /// <summary>0, 0 = lower left; 1, 1 = upper right.</summary>
    public Vector2 Pivot { get; }

    public float PixelsPerUnit { get; }

    /// <summary>Left, bottom, right, top; zero for none.</summary>
    public Vector4 Border { get; }

    /// <summary>The texture that it is cut from.</summary>
    public Texture Texture => Cutout.Texture;

    /// <summary>False once the texture was given back.</summary>
    public bool IsAlive => Texture.IsAlive;

    internal Cutout Cutout { get; }

    public Sprite(Texture texture, string name = "", Vector2? pivot = null, float pixelsPerUnit = 100, Vector4 border = default)
    {
        Cutout = new Cutout(texture);
        Name = name;
        Pivot = pivot ?? new Vector2(0.5f, 0.5f);
        PixelsPerUnit = pixelsPerUnit;
        Border = border;
    }

    /// <summary>A cut-out as a bundle describes it. Its texture is not read before it is shown.</summary>
    public Sprite(Texture texture, SpriteRegion region)
    {
        Cutout = new Cutout(texture, SKRectI.Create(region.X, region.Y, region.Width, region.Height));
        Name = region.Name;
        Pivot = new Vector2(region.PivotX, region.PivotY);
        PixelsPerUnit = region.PixelsPerUnit;
        if (region.Border is [var left, var bottom, var right, var top]) Border = new Vector4(left, bottom, right, top);
    }

    /// <summary>Reads and decodes the picture on a worker, so that its first appearance costs nothing.</summary>
    /// <param name="size">How large it will appear, in screen pixels; its own size when null.</param>
    public Task Prepare(Vector2? size = null) => Cutout.IsPrepared(size ?? Size) ? Task.CompletedTask : Task.Run(() => Cutout.Prepare(size ?? Size));
}
