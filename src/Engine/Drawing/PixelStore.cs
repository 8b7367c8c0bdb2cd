namespace Velmora.Engine.Drawing;

/// <summary>Keeps ready pixels as long as there is room.</summary>
internal static class PixelStore
{
    /// <summary>How often the whole screen could be filled with what is ready to be shown.</summary>
    private const int Screens = 9;

    /// <summary>Atlases as their files hold them. Most are never looked at again once their parts were copied at the size that is shown.</summary>
    private static readonly PixelShelf Originals = new(() => 16L << 20);

    /// <summary>What the screen is drawn with: the larger the window, the more.</summary>
    private static readonly PixelShelf Copies = new(() => (long)(Screens * 4 * Screen.Width * Screen.Height * Screen.PixelScale * Screen.PixelScale));

    private static readonly Lock Gate = new();
    private static bool _isDrawing;
    private static volatile bool _someEnded;

    /// <summary>Counts the pictures of the screen.</summary>
    public static long ScreenPicture { get; private set; }

    public static void AddOriginal(StoredPixels pixels) => Add(pixels, Originals);

    public static void AddCopy(StoredPixels pixels) => Add(pixels, Copies);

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
            if (_someEnded) _someEnded = Originals.Drop(HasEnded, ScreenPicture) | Copies.Drop(HasEnded, ScreenPicture);
            Originals.MakeRoom(shown: ScreenPicture);
            Copies.MakeRoom(shown: ScreenPicture);
            _isDrawing = false;
            ScreenPicture++;
        }
    }

    /// <summary>Also makes room: pictures are prepared by the hundred while nothing is drawn.</summary>
    private static void Add(StoredPixels pixels, PixelShelf shelf)
    {
        lock (Gate)
        {
            shelf.Add(pixels);
            // The main thread draws without holding each picture's gate.
            if (!_isDrawing) shelf.MakeRoom(shown: ScreenPicture - 1);
        }
    }

    private static bool HasEnded(StoredPixels pixels) => !pixels.Owner.IsAlive;
}
