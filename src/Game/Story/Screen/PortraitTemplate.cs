using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>A place for a character.</summary>
internal static class PortraitTemplate
{
    public static Vector2 BustSize { get; } = new(300, 336);

    /// <summary>From the point at which a speaker hangs down to the lower edge of the bust.</summary>
    public const float BustFoot = 256;

    /// <summary>Head and shoulders, before the plate of the mood.</summary>
    /// <param name="isFullGrowth">The pictures show people from head to foot: they come nearer, until the face is where it is on a bust.</param>
    public static SceneObject Bust(string name, Place place, bool isFullGrowth = false)
    {
        var (y, scale) = isFullGrowth ? (-410, 0.62f) : (-55, 0.4f);
        return Build(name, place, new PortraitWindow(), new Mask { ShowPicture = false }, y, scale);
    }

    /// <summary>Smaller, so that the clothes can be seen.</summary>
    public static SceneObject Dressed(string name, Place place) => Build(name, place, new PortraitWindow(), new Mask { ShowPicture = false }, -10, 0.34f);

    /// <summary>Somebody from head to foot.</summary>
    public static SceneObject Figure(string name, Place place) => Build(name, place, null, null, 0, place.SizeDelta.Y / 1800);

    private static SceneObject Build(string name, Place place, PortraitWindow? window, Mask? mask, float y, float scale)
    {
        var layer = new SceneObject("Layer", Place.Center(0, 0, 0, y));
        layer.Rect.Scale = new Vector3(scale, scale, 1);
        var plate = new Picture { Enabled = false };
        var character = new SceneObject("Character", Place.Stretch()) { layer };
        if (window is not null) character.Add(window);
        if (mask is not null) character.Add(mask);
        layer.Active = false;
        return new SceneObject(name, place)
        {
            new Portrait { Plate = plate, Character = character },
            new SceneObject("Emotion5Angle", Place.Stretch()) { plate },
            character,
        };
    }
}
