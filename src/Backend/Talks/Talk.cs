namespace Velmora.Backend.Talks;

/// <summary>What a player and a character have said to each other. Kept in the player's file.</summary>
internal sealed class Talk
{
    private const int MostLines = 300;

    public List<Line> Lines { get; set; } = [];

    /// <summary>Topics that have been talked about, and paid for where they cost something. The last one at the end.</summary>
    public List<string> Heard { get; init; } = [];

    /// <summary>The topic to which the player may reply now.</summary>
    public string? Open { get; set; }

    /// <summary>How often the character has understood nothing.</summary>
    public int Lost { get; set; }

    public void Hear(string topic)
    {
        Heard.Remove(topic);
        Heard.Add(topic);
    }

    public void Add(IEnumerable<Line> lines) => Lines = [.. Lines.Concat(lines).TakeLast(MostLines)];

    /// <param name="Place">Where the photo was taken, when the message is one.</param>
    internal sealed record Line(bool IsMine, string Text, DateTime Time, string Mood = "", string? Place = null);
}

/// <summary>All talks of a player.</summary>
internal sealed class PlayerTalks
{
    /// <summary>By the character's id.</summary>
    public Dictionary<string, Talk> Talks { get; init; } = [];

    /// <summary>What the player has told. Characters pass it on.</summary>
    public Dictionary<string, string> Told { get; init; } = [];

    /// <summary>Takes what the player's game knows to be bought: other computers have servers of their own, and these may have lost their record.</summary>
    /// <param name="bought">As <see cref="Companion.NameOf"/> has named it.</param>
    public void Learn(IEnumerable<string> bought)
    {
        foreach (var name in bought)
        {
            if (name.Split('/', 3) is not [var book, var person, var topic]) continue;
            if (!Talks.TryGetValue($"{book}/{person}", out var talk)) Talks[$"{book}/{person}"] = talk = new Talk();
            // As if it had been heard long ago: what is new is offered first.
            if (!talk.Heard.Contains(topic)) talk.Heard.Insert(0, topic);
        }
    }
}
