namespace Velmora.Game.Identity.Social;

/// <summary>Writes a player's number so that a referral server sees at once which requests were not made by the game.</summary>
public sealed class Token
{
    private const string Letters = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>A random digit, and a letter for each of the number's eight digits, moved along by that digit and its place.</summary>
    public string GenerateSecretToken(int tokenId)
    {
        var lead = Chance.Range(0, 10);
        var digits = $"{Math.Abs((long)tokenId) % 100_000_000:00000000}";
        return lead + string.Concat(digits.Select((digit, place) => Letters[((digit - '0') * 6 + lead + place) % Letters.Length]));
    }
}
