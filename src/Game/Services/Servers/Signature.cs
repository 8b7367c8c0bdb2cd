using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Velmora.Game.Services.Servers;

/// <summary>Signs requests under a secret that the game shares with a server.</summary>
public static class Signature
{
    /// <summary>HMAC-SHA256 as 64 small hexadecimal digits.</summary>
    public static string Of(string text, string secret) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(text)));

    /// <summary>
    /// Signs a text, such as the player's id, with the present time right behind it. The time is the servers' own, in seconds since
    /// 1970, so that a wrong clock of the device does no harm; both go into the request.
    /// </summary>
    /// <param name="secret">Null for the one of the game's web API.</param>
    public static (long Timestamp, string Signature) Now(string text, string? secret = null)
    {
        var now = ServerClock.UnixNow;
        return (now, Of(string.Create(CultureInfo.InvariantCulture, $"{text}{now}"), secret ?? Settings.GameApiSecret));
    }
}
