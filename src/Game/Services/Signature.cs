using System.Security.Cryptography;
using System.Text;

namespace Velmora.Game.Services;

/// <summary>Signs requests under a secret that the game shares with a server.</summary>
public static class Signature
{
    /// <summary>HMAC-SHA256 as 64 small hexadecimal digits.</summary>
    public static string Of(string text, string secret) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(text)));
}
