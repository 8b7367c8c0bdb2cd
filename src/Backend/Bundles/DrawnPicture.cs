using Velmora.Engine.Assets;

namespace Velmora.Backend.Bundles;

/// <summary>An encoded picture and the sprites in it.</summary>
internal sealed record DrawnPicture(byte[] Content, IReadOnlyList<SpriteRegion> Sprites);
