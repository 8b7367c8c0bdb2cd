namespace Velmora.Engine.Drawing;

/// <summary>Keeps ready pixels as long as there is room.</summary>
internal static class PixelStore
{
    /// <summary>Pictures as large as their files hold them. Most are never looked at again once they were copied at the size that is shown.</summary>
    private static readonly PixelShelf Originals = new(24L << 20);

    /// <summary>What the screen is drawn with.</summary>
    private static readonly PixelShelf Copies = new(72L << 20);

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
