namespace Velmora.Backend.Services;

/// <summary>What a player wrote to the support team, and which messages the player has seen.</summary>
internal sealed class Mailbox
{
    /// <summary>The last at the end.</summary>
    public List<Letter> Letters { get; init; } = [];

    public HashSet<string> Seen { get; init; } = [];

    public void Add(string text) => Letters.Add(new Letter(Letters.Select(letter => letter.Id).DefaultIfEmpty().Max() + 1, text, DateTime.UtcNow));

    public sealed record Letter(long Id, string Text, DateTime Written);
}
