namespace Velmora.Engine.Drawing;

/// <summary>Keeps ready pixels as long as there is room, and drops those first that were not drawn for longest.</summary>
internal static class PixelStore
{
    private const long Room = 96L << 20;

    private static readonly List<StoredPixels> Held = [];
    private static long _bytes;
    private static bool _someEnded;

    static PixelStore()
    {
        if (OperatingSystem.IsLinux()) LargeBlocks.GiveBackWhenFreed();
    }

    /// <summary>Counts the pictures of the screen.</summary>
    public static long ScreenPicture { get; private set; }

    public static void Add(StoredPixels pixels)
    {
        lock (Held)
        {
            Held.Add(pixels);
            _bytes += pixels.Bytes;
        }
    }

    /// <summary>A texture was given back; its pixels go as soon as they are not shown.</summary>
    public static void TextureEnded() => _someEnded = true;

    /// <summary>Called on the main thread after each picture of the screen.</summary>
    public static void EndPicture()
    {
        lock (Held)
        {
            if (_someEnded) _someEnded = Drop(static pixels => !pixels.Owner.IsAlive);
            if (_bytes > Room)
            {
                Held.Sort(static (a, b) => a.LastUsed.CompareTo(b.LastUsed));
                Drop(static _ => _bytes > Room * 3 / 4);
            }
        }

        ScreenPicture++;
    }

    /// <summary>Drops what is not on the screen; true when something that should go must stay for now.</summary>
    private static bool Drop(Predicate<StoredPixels> shouldGo)
    {
        var someStay = false;
        Held.RemoveAll(pixels =>
        {
            if (!shouldGo(pixels)) return false;
            if (pixels.LastUsed < ScreenPicture && pixels.Owner.Gate.TryEnter())
            {
                pixels.Drop();
                pixels.Owner.Gate.Exit();
                _bytes -= pixels.Bytes;
                return true;
            }

            someStay = true;
            return false;
        });
        return someStay;
    }
}
