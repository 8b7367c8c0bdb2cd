using Velmora.Engine.Drawing;
using Velmora.Engine.Sounds;

namespace Velmora.Engine.Assets;

/// <summary>
/// An open bundle file, see <see cref="BundleManifest"/>. An asset is found by its full path or by its bare name without
/// extension, in any letter case. Contents are read when asked for; sprites already handed out live on after
/// <see cref="Dispose"/>, as long as something shows them.
/// </summary>
public sealed class Bundle : IDisposable
{
    public string Name { get; }

    public bool IsAlive { get; private set; } = true;

    /// <summary>Full paths of all assets.</summary>
    public IReadOnlyList<string> Paths => throw new NotImplementedException();

    private Bundle(string name) => Name = name;

    /// <summary>Null, with a log line, when the file is missing, cut or no bundle.</summary>
    public static Bundle? Open(string file) => throw new NotImplementedException();

    public bool Contains(string asset) => throw new NotImplementedException();

    public string? LoadText(string asset) => throw new NotImplementedException();

    public byte[]? LoadBytes(string asset) => throw new NotImplementedException();

    /// <summary>A picture, or a cut-out of an atlas by its own name.</summary>
    public Sprite? LoadSprite(string asset) => throw new NotImplementedException();

    /// <summary>All cut-outs of an atlas.</summary>
    public IReadOnlyList<Sprite> LoadSprites(string atlas) => throw new NotImplementedException();

    public SoundClip? LoadSound(string asset) => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
