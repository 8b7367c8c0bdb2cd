using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>A part of a texture, with ready copies at the sizes at which it is shown, so that drawing is only copying.</summary>
internal sealed class Cutout(Texture texture, SKRectI? part = null)
{
    private const int MostSide = 4096;

    private readonly List<StoredPixels> _copies = [];
    private readonly List<(SKSizeI Size, long Picture)> _missed = [];

    private static int _beingMade;
    private bool _isBeingMade;

    /// <summary>Workers are still making copies that the screen waits for.</summary>
    public static bool SomeAreBeingMade => Volatile.Read(ref _beingMade) > 0;

    public Texture Texture => texture;

    public SKSizeI Size => part?.Size ?? texture.Size;

    /// <summary>
    /// A copy at a size in real pixels. While the size changes from one picture of the screen to the next, it may have
    /// another size and must be stretched. A drawing that was never shown before is made on a worker, as by <see cref="AtLater"/>; only
    /// the first picture of the screen waits for all that is on it.
    /// </summary>
    public StoredPixels? At(SKSizeI size)
    {
        size = Limited(size);
        var copy = Find(size);
        if (!Suits(copy, size))
        {
            if (PixelStore.ScreenPicture > 0 && (Volatile.Read(ref _isBeingMade) || texture.IsSlow(part, size))) return AtLater(size);
            copy = Make(size);
        }

        if (copy is not null) copy.LastUsed = PixelStore.ScreenPicture;
        return copy;
    }

    /// <summary>
    /// Like <see cref="At"/>, but never waits: a copy that is missing is made on a worker, and the screen is drawn again when it
    /// is there.
    /// </summary>
    public StoredPixels? AtLater(SKSizeI size)
    {
        size = Limited(size);
        var copy = Find(size);
        if (!Volatile.Read(ref _isBeingMade) && !Suits(copy, size))
        {
            _isBeingMade = true;
            Interlocked.Increment(ref _beingMade);
            Task.Run(() => MakeForLater(size));
        }

        if (copy is not null) copy.LastUsed = PixelStore.ScreenPicture;
        return copy;
    }

    /// <summary>Makes the copy that will probably be needed first. On any thread.</summary>
    /// <param name="onScreen">In screen pixels.</param>
    public void Prepare(Vector2 onScreen)
    {
        var size = InRealPixels(onScreen);
        if (size is { Width: > 0 and <= MostSide, Height: > 0 and <= MostSide } && Find(size)?.Size != size) Make(size);
    }

    /// <summary>Whether the copy that <see cref="Prepare"/> makes is there.</summary>
    public bool IsPrepared(Vector2 onScreen) => Find(InRealPixels(onScreen))?.Size == InRealPixels(onScreen);

    private static SKSizeI InRealPixels(Vector2 onScreen) =>
        new((int)MathF.Round(onScreen.X * Screen.PixelScale), (int)MathF.Round(onScreen.Y * Screen.PixelScale));

    private static SKSizeI Limited(SKSizeI size) => new(Math.Clamp(size.Width, 1, MostSide), Math.Clamp(size.Height, 1, MostSide));

    /// <summary>The copy is right for now; one of another size only while the size changes.</summary>
    private bool Suits(StoredPixels? copy, SKSizeI size)
    {
        if (copy is null || copy.Size == size) return copy is not null;
        if (!IsClose(copy.Size, size) || HasComeToRest(size)) return false;
        Screen.RequestDraw();
        return true;
    }

    private void MakeForLater(SKSizeI size)
    {
        try
        {
            // A picture that can't be shown stays marked, so that nobody tries again.
            if (Make(size) is not null) Volatile.Write(ref _isBeingMade, false);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "[Cutout]");
        }
        finally
        {
            Screen.RequestDraw();
            Interlocked.Decrement(ref _beingMade);
        }
    }

    private static bool IsClose(SKSizeI known, SKSizeI wanted) =>
        known.Width * 10 > wanted.Width * 7 && known.Height * 10 > wanted.Height * 7;

    /// <summary>The copy of this size, or else the largest.</summary>
    private StoredPixels? Find(SKSizeI size)
    {
        lock (_copies)
        {
            StoredPixels? best = null;
            for (var i = _copies.Count - 1; i >= 0; i--)
            {
                var copy = _copies[i];
                if (copy.Image is null) _copies.RemoveAt(i);
                else if (copy.Size == size) return copy;
                else if (best is null || copy.Size.Width > best.Size.Width) best = copy;
            }

            return best;
        }
    }

    /// <summary>Whether the last picture of the screen missed this size too.</summary>
    private bool HasComeToRest(SKSizeI size)
    {
        var now = PixelStore.ScreenPicture;
        _missed.RemoveAll(missed => missed.Picture < now - 1);
        if (!_missed.Contains((size, now))) _missed.Add((size, now));
        return _missed.Contains((size, now - 1));
    }

    private StoredPixels? Make(SKSizeI size)
    {
        lock (texture.Gate)
        {
            // A worker may have been faster.
            if (Find(size) is { } known && known.Size == size) return known;
            using var bitmap = texture.Render(part, size);
            if (bitmap is null) return null;
            var (image, inked) = Crop(bitmap);
            var copy = new StoredPixels(texture, image, size, inked);
            lock (_copies) _copies.Add(copy);
            PixelStore.AddCopy(copy);
            return copy;
        }
    }

    /// <summary>Leaves out the empty margins, and says when nothing is transparent: both make drawing cheaper.</summary>
    private static (SKImage Image, SKRectI Part) Crop(SKBitmap bitmap)
    {
        if (bitmap.AlphaType == SKAlphaType.Opaque)
        {
            // Otherwise the image would be another copy.
            bitmap.SetImmutable();
            return (SKImage.FromBitmap(bitmap), SKRectI.Create(bitmap.Info.Size));
        }

        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        var (width, height) = (bitmap.Width, bitmap.Height);
        var (left, right, top, bottom) = (width, 0, height, 0);
        for (var y = 0; y < height; y++)
        {
            var row = pixels.Slice(y * width, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }

        if (bottom == 0) (left, right, top, bottom) = (0, 1, 0, 1);
        var info = new SKImageInfo(right - left, bottom - top, bitmap.ColorType, IsOpaque(pixels) ? SKAlphaType.Opaque : SKAlphaType.Premul);
        return (SKImage.FromPixelCopy(info, bitmap.GetAddress(left, top), bitmap.RowBytes), new SKRectI(left, top, right, bottom));
    }

    private static bool IsOpaque(ReadOnlySpan<uint> pixels) => !pixels.ContainsAnyInRange(0u, 0xfeffffffu);
}
