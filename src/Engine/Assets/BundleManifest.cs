namespace Velmora.Engine.Assets;

/// <summary>
/// The table of contents of a bundle. A bundle is a zip file whose first entry, <see cref="EntryName"/>,
/// holds this record as JSON; every asset is an entry stored under its full path.
/// </summary>
public sealed record BundleManifest(IReadOnlyList<BundleAsset> Assets)
{
    public const string EntryName = "bundle.json";
}

/// <summary>One asset: its full path ("Assets/Bundles/harbor/Bin/Meta.json") and, for an atlas, its cut-outs.</summary>
/// <param name="Path">Full path, also the name of the zip entry.</param>
/// <param name="Sprites">Null for texts and sounds; for a picture that is no atlas, one region of the whole picture.</param>
public sealed record BundleAsset(string Path, IReadOnlyList<SpriteRegion>? Sprites = null);

/// <summary>A named region of a picture, in pixels from its top left corner.</summary>
/// <param name="PivotX">0 = left edge, 1 = right edge.</param>
/// <param name="PivotY">0 = bottom edge, 1 = top edge.</param>
/// <param name="Border">Left, bottom, right and top border for nine-slicing; null for none.</param>
public sealed record SpriteRegion(
    string Name,
    int X,
    int Y,
    int Width,
    int Height,
    float PivotX = 0.5f,
    float PivotY = 0.5f,
    float PixelsPerUnit = 100,
    int[]? Border = null);
