using System.Security.Cryptography;
using System.Text;

namespace Velmora.Game.Services;

/// <summary>Signs requests under a secret that the game shares with a server.</summary>
public static class Signature
{
    /// <summary>HMAC-SHA256 as 64 small hexadecimal digits.</summary>
    public static string Of(string text, string secret) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(text)));

    /// <summary>Shows the game's server which player asks, and when: by the device's clock, in seconds since 1970.</summary>
    public static (long Timestamp, string Signature) OfPlayer(string userId)
    {
        var timestamp = new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();
        return (timestamp, Of($"{userId}{timestamp}", Settings.GameApiSecret));
    }
}
