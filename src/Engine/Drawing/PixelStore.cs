namespace Velmora.Engine.Drawing;

/// <summary>Keeps ready pixels as long as there is room, and drops those first that were not drawn for longest.</summary>
internal static class PixelStore
{
    private const long Room = 96L << 20;

    private static List<StoredPixels> _held = [];
    private static readonly Lock Gate = new();
    private static long _bytes;
    private static bool _isDrawing;
    private static volatile bool _someEnded;

    static PixelStore()
    {
        if (OperatingSystem.IsLinux()) LargeBlocks.GiveBackWhenFreed();
    }

    /// <summary>Counts the pictures of the screen.</summary>
    public static long ScreenPicture { get; private set; }

    /// <summary>Also makes room: pictures are prepared by the hundred while nothing is drawn.</summary>
    public static void Add(StoredPixels pixels)
    {
        lock (Gate)
        {
            _held.Add(pixels);
            _bytes += pixels.Bytes;
            // The main thread draws without holding each picture's gate.
            if (!_isDrawing) MakeRoom(shown: ScreenPicture - 1);
        }
    }

    /// <summary>A texture was given back; its pixels go as soon as they are not shown.</summary>
    public static void TextureEnded() => _someEnded = true;

    /// <summary>Called on the main thread before each picture of the screen.</summary>
    public static void BeginPicture()
    {
        lock (Gate) _isDrawing = true;
    }

    /// <summary>Called on the main thread after each picture of the screen.</summary>
    public static void EndPicture()
    {
        lock (Gate)
        {
            if (_someEnded) _someEnded = Drop(static pixels => !pixels.Owner.IsAlive, ScreenPicture);
            MakeRoom(shown: ScreenPicture);
            _isDrawing = false;
            ScreenPicture++;
        }
    }

    private static void MakeRoom(long shown)
    {
        if (_bytes <= Room) return;
        _held = [.. _held.OrderBy(static pixels => pixels.LastUsed)];
        Drop(static _ => _bytes > Room * 3 / 4, shown);
    }

    /// <summary>Drops what is not in the picture <paramref name="shown"/>; true when something that should go must stay for now.</summary>
    private static bool Drop(Predicate<StoredPixels> shouldGo, long shown)
    {
        var someStay = false;
        _held.RemoveAll(pixels =>
        {
            if (!shouldGo(pixels)) return false;
            var gate = pixels.Owner.Gate;
            // Whoever adds pixels holds their owner's gate, and is about to use them.
            if (pixels.LastUsed != shown && !gate.IsHeldByCurrentThread && gate.TryEnter())
            {
                pixels.Drop();
                gate.Exit();
                _bytes -= pixels.Bytes;
                return true;
            }

            someStay = true;
            return false;
        });
        return someStay;
    }
}
