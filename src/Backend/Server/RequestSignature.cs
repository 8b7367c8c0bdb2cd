using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Velmora.Backend.Server;

/// <summary>Checks that a request comes from the game, and that it is not an old one.</summary>
internal sealed class RequestSignature(string secret)
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    /// <param name="signed">The text that the game has signed.</param>
    public bool IsGood(string signed, long timestamp, string? signature)
    {
        if (Math.Abs(DateTimeOffset.UtcNow.ToUnixTimeSeconds() - timestamp) > Patience.TotalSeconds) return false;
        var expected = Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(signed)));
        return CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(expected), Encoding.ASCII.GetBytes(signature ?? ""));
    }

    /// <summary>For the requests that sign the player's id and the time, one after the other.</summary>
    public bool IsGood(string userId, string? timestamp, string? signature) =>
        userId.Length > 0
        && long.TryParse(timestamp, CultureInfo.InvariantCulture, out var seconds)
        && IsGood($"{userId}{seconds}", seconds, signature);
}
