using Velmora.Engine.Assets;

namespace Velmora.Backend.Bundles;

/// <summary>An encoded picture and the sprites in it.</summary>
internal sealed record DrawnPicture(byte[] Content, IReadOnlyList<SpriteRegion> Sprites)
{
    /// <summary>As browsers call the form in which the picture is.</summary>
    public string MediaType => Content is [0xFF, 0xD8, ..] ? "image/jpeg" : "image/png";
}
