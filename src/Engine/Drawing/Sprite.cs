using System.Numerics;
using Velmora.Engine.Assets;

namespace Velmora.Engine.Drawing;

/// <summary>A named cut-out of a picture, with pivot and nine-slice border. Pixels are decoded when first needed.</summary>
public sealed partial class Sprite
{
    public string Name { get; }

    /// <summary>Size in picture pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>0, 0 = lower left; 1, 1 = upper right.</summary>
    public Vector2 Pivot { get; }

    public float PixelsPerUnit { get; }

    /// <summary>Left, bottom, right, top; zero for none.</summary>
    public Vector4 Border { get; }

    /// <summary>False once the texture or bundle it came from was given back.</summary>
    public bool IsAlive => throw new NotImplementedException();

    public Sprite(Texture texture, string name = "", Vector2? pivot = null, float pixelsPerUnit = 100, Vector4 border = default)
    {
        throw new NotImplementedException();
    }

    /// <summary>A cut-out as a bundle describes it. Its texture is not read before it is shown.</summary>
    public Sprite(Texture texture, SpriteRegion region)
    {
        throw new NotImplementedException();
    }

    /// <summary>Reads and decodes the picture on a worker, so that its first appearance costs nothing.</summary>
    public Task Prepare() => throw new NotImplementedException();
}
