using System.Security.Cryptography;
using System.Text;

namespace Velmora.Game.Save.Vault;

/// <summary>A save document as it travels: packed, written as text, and named by a hash. Meant for workers.</summary>
internal static class VaultBlob
{
    /// <summary>No save comes near that.</summary>
    private const int MostBytes = 64 << 20;

    public static (string Hash, string Base64) Pack(string text)
    {
        var data = Encoding.UTF8.GetBytes(text);
        return (HashOf(data), PackedText.Write(data));
    }

    /// <summary>Null, with a line in the log, when the text has been changed on its way or is none.</summary>
    public static string? Unpack(string base64, string hash)
    {
        try
        {
            var bytes = PackedText.Read(base64, MostBytes);
            if (HashOf(bytes) == hash) return Encoding.UTF8.GetString(bytes);
            Log.Warning("[SaveVault] The copy is not what was asked for.");
        }
        catch (Exception exception) when (exception is FormatException or InvalidDataException)
        {
            Log.Warning($"[SaveVault] The copy can't be unpacked: {exception.Message}");
        }

        return null;
    }

    // The hash only tells documents from each other; whoever may read them is decided by the token.
    private static string HashOf(byte[] data) => Convert.ToHexStringLower(SHA1.HashData(data));
}
