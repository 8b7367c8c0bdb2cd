using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Velmora.Backend.Server;

/// <summary>Checks that a request comes from the game, and that it is not an old one.</summary>
internal sealed class RequestSignature(string secret, ServerCalendar calendar)
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    /// <param name="text">What the game has signed together with the time, which stands right behind it.</param>
    /// <param name="timestamp">In seconds since 1970.</param>
    public bool IsGood(string text, long timestamp, string? signature)
    {
        if (Math.Abs((decimal)calendar.Now.ToUnixTimeSeconds() - timestamp) > (decimal)Patience.TotalSeconds) return false;
        var signed = string.Create(CultureInfo.InvariantCulture, $"{text}{timestamp}");
        var expected = Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(signed)));
        return CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(expected), Encoding.ASCII.GetBytes(signature ?? ""));
    }

    /// <summary>For requests that carry time and signature in their address.</summary>
    public bool IsGood(string text, IQueryCollection query) =>
        long.TryParse(query["timestamp"], CultureInfo.InvariantCulture, out var timestamp) && IsGood(text, timestamp, query["signature"]);
}
