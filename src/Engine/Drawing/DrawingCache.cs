using System.Security.Cryptography;
using SkiaSharp;
using Velmora.Engine.Storage;

namespace Velmora.Engine.Drawing;

/// <summary>
/// Drawings as they were shown before, on disk. Reading one back is much faster than drawing it, above all in the first
/// moments of the program. Files are named by a hash of all that decides what they look like.
/// </summary>
internal static class DrawingCache
{
    private const long MostBytes = 64L << 20;

    private static bool _isTidy;
    private static volatile bool _isRefused;

    private static string Folder => Path.Combine(Folders.Cache, "drawings");

    public static bool Has(byte[] drawing, SKRectI part, SKSizeI size) => File.Exists(FileOf(drawing, part, size));

    public static SKBitmap? Find(byte[] drawing, SKRectI part, SKSizeI size)
    {
        var file = FileOf(drawing, part, size);
        if (!File.Exists(file)) return null;
        var bitmap = SKBitmap.Decode(file);
        if (bitmap?.Info.Size == size && bitmap.ColorType == SKImageInfo.PlatformColorType) return bitmap;
        bitmap?.Dispose();
        return null;
    }

    /// <summary>Writes on a worker; the bitmap may be changed or freed meanwhile.</summary>
    public static void Keep(byte[] drawing, SKRectI part, SKBitmap bitmap)
    {
        if (_isRefused) return;
        var copy = bitmap.Copy();
        var folder = Folder;
        var file = FileOf(drawing, part, bitmap.Info.Size);
        Task.Run(() =>
        {
            try
            {
                if (!_isTidy) Tidy(folder);
                using var pixels = copy.PeekPixels();
                if (pixels is not null) SafeFile.Write(file, Png.Encode(pixels));
            }
            catch (IOException exception)
            {
                if (_isRefused) return;
                _isRefused = true;
                Log.Warning($"[DrawingCache] Drawings are not kept in this run: {exception.Message}");
            }
            finally
            {
                copy.Dispose();
            }
        });
    }

    private static string FileOf(byte[] drawing, SKRectI part, SKSizeI size)
    {
        var hash = Convert.ToHexString(SHA256.HashData(drawing), 0, 16);
        return Path.Combine(Folder, $"{hash}-{part.Left}-{part.Top}-{part.Width}-{part.Height}-{size.Width}x{size.Height}.png");
    }

    /// <summary>Once a run: every size of the window leaves files of its own, so the oldest have to go.</summary>
    private static void Tidy(string folder)
    {
        _isTidy = true;
        if (!Directory.Exists(folder)) return;
        var bytes = 0L;
        foreach (var file in new DirectoryInfo(folder).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc))
        {
            // One that was just being written has another name now.
            if (file.Exists) bytes += file.Length;
            if (bytes > MostBytes) SafeFile.Remove(file.FullName);
        }
    }
}
