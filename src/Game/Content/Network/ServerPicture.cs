using System.Collections;

namespace Velmora.Game.Content.Network;

/// <summary>
/// A picture from a server: the first of several addresses that has one. A routine waits for <see cref="Load"/>; what comes is decoded
/// on a worker, and refused when it is larger than a picture may be.
/// </summary>
/// <param name="seconds">How long each address may take.</param>
public sealed class ServerPicture(IEnumerable<string> addresses, int seconds)
{
    /// <summary>Null when no address had a picture.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>The picture as the server has sent it.</summary>
    public byte[] File { get; private set; } = [];

    /// <summary>Why the last address had none.</summary>
    public string Error { get; private set; } = "";

    /// <summary>What the last address has answered; 0 for nothing.</summary>
    public int Status { get; private set; }

    /// <summary>How many addresses were asked.</summary>
    public int Attempts { get; private set; }

    /// <summary>One that was kept on the disk; null when there is none. A broken file makes room for a new one. For workers.</summary>
    /// <param name="log">Begins the line that says why a file can't be read.</param>
    public static Texture? ReadKept(string file, string log)
    {
        try
        {
            if (!System.IO.File.Exists(file)) return null;
            if (Texture.Decode(System.IO.File.ReadAllBytes(file)) is { } texture) return texture;
            System.IO.File.Delete(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{log}: {exception.Message}");
        }

        return null;
    }

    public IEnumerator Load()
    {
        foreach (var address in addresses)
        {
            Attempts++;
            using var call = Http.Get(address, seconds, most: Http.LargestPicture);
            yield return call;
            (Status, Error) = (call.Status, call.Error);
            if (!call.Succeeded) continue;

            File = call.Bytes;
            var decoding = Task.Run(() => Texture.Decode(File));
            yield return decoding;
            Texture = decoding.Result;
            if (Texture is not null) yield break;
            Error = "this is no picture";
        }
    }
}
