using System.Text;

namespace Velmora.Backend.Server;

/// <summary>A text as a part of a token: whatever it holds, it fits into an address and hides no full stop.</summary>
internal static class TokenText
{
    public static string Write(string text) => Convert.ToHexStringLower(Encoding.UTF8.GetBytes(text));

    /// <summary>Null for anything that isn't written so.</summary>
    public static string? Read(string part) =>
        part.Length % 2 == 0 && part.All(char.IsAsciiHexDigitLower) ? Encoding.UTF8.GetString(Convert.FromHexString(part)) : null;
}
