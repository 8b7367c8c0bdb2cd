using Velmora.Engine.Drawing;
using Velmora.Engine.Sounds;

namespace Velmora.Engine.Assets;

/// <summary>
/// What ships with the game, by path without extension, as in "VelmoraSprites/tickets.0". Names are indexed once,
/// contents are read on first use, and a miss is remembered.
/// </summary>
public static class Resources
{
    /// <summary>Makes the files below a folder available under a prefix: ("VelmoraSprites/", "content/sprites").</summary>
    public static void Mount(string prefix, string folder) => throw new NotImplementedException();

    public static bool Exists(string path) => throw new NotImplementedException();

    public static Sprite? LoadSprite(string path) => throw new NotImplementedException();

    /// <summary>All sprites of a folder and the folders below it, ordered by path.</summary>
    public static IReadOnlyList<Sprite> LoadSprites(string folder) => throw new NotImplementedException();

    /// <summary>The first sprite with a name below a folder, in the order of the paths.</summary>
    public static Sprite? FindSprite(string folder, string name) => throw new NotImplementedException();

    public static string? LoadText(string path) => throw new NotImplementedException();

    public static SoundClip? LoadSound(string path) => throw new NotImplementedException();

    /// <summary>Paths below a folder, ordered.</summary>
    public static IReadOnlyList<string> List(string folder) => throw new NotImplementedException();
}
