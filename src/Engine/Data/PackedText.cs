using System.IO.Compression;

namespace Velmora.Engine.Data;

/// <summary>Data as it travels inside of a document: packed, and written as letters. Meant for workers.</summary>
public static class PackedText
{
    public static string Write(ReadOnlySpan<byte> data)
    {
        using var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionLevel.Optimal)) zip.Write(data);
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>Throws a <see cref="FormatException"/> or an <see cref="InvalidDataException"/> for a text that isn't one.</summary>
    /// <param name="most">Bytes that it may have: a few kilobytes can be made to unpack to gigabytes.</param>
    public static byte[] Read(string text, int most)
    {
        using var zip = new GZipStream(new MemoryStream(Convert.FromBase64String(text)), CompressionMode.Decompress);
        using var data = new MemoryStream();
        var buffer = new byte[64 * 1024];
        while (zip.Read(buffer) is var count and > 0)
        {
            data.Write(buffer, 0, count);
            if (data.Length > most) throw new InvalidDataException($"More than {most} bytes are packed in it.");
        }

        return data.ToArray();
    }
}
