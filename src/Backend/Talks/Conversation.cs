using Velmora.Backend.Books;

namespace Velmora.Backend.Talks;

/// <summary>A player with a character: what can be said next, and what comes back.</summary>
/// <param name="reader">Null for a player who hasn't begun the book.</param>
/// <param name="told">What the player has told to anybody, by the name under which it is kept.</param>
/// <param name="language">The place of the player's language among those of the book.</param>
internal sealed class Conversation(Companion companion, Reader? reader, Talk talk, Dictionary<string, string> told, int language)
{
    private const int LongestKept = 80;
    private const int MostOffers = 3;

    /// <summary>After so long the character speaks first again.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromHours(6);

    public Companion Companion => companion;

    /// <summary>What the player may tap now: something new, and where that runs out, what was talked about longest ago.</summary>
    public IEnumerable<Topic> Offers => Replies.Any(reply => reply.Question is not null)
        ? Replies.Where(reply => reply.Question is not null)
        : Topics(TopicKind.Ask).OrderBy(topic => talk.Heard.IndexOf(topic.Key)).Take(MostOffers);

    private IEnumerable<Topic> Replies => companion.Find(talk.Open)?.Replies ?? [];

    public IReadOnlyList<Talk.Line> Greet()
    {
        var isFirst = talk.Lines.Count == 0;
        if (!isFirst && DateTime.UtcNow - talk.Lines[^1].Time < Pause) return [];
        var greetings = Topics(isFirst ? TopicKind.Hello : TopicKind.Back).ToArray();
        // Those that ask for more stand later, and fit better. When all are known, the one comes that was heard longest ago.
        return (greetings.LastOrDefault(topic => !talk.Heard.Contains(topic.Key)) ?? greetings.MinBy(topic => talk.Heard.IndexOf(topic.Key))) is { } greeting ? Answer(greeting) : [];
    }

    /// <summary>What the player has tapped; null for what can't be asked now.</summary>
    public Topic? Find(string key) => Offers.Concat(Topics(TopicKind.Ask)).FirstOrDefault(topic => topic.Key == key);

    public string? QuestionOf(Topic topic) => topic.Question is { } question ? Fill(question) : null;

    /// <summary>What a typed text is about.</summary>
    public Topic Understand(string text)
    {
        if (Replies.FirstOrDefault(reply => reply.Keeps is not null) is { } open) return open;
        var spoken = Plain(text) + " ";
        var (best, score) = Offers.Concat(Topics(TopicKind.Ask)).Concat(Topics(TopicKind.Hear))
            .Select(topic => (topic, Score: topic.Words.Concat(topic.Question?.Texts ?? []).Where(word => Holds(spoken, word)).Sum(word => word.Length)))
            // Something new before something known.
            .OrderByDescending(found => found.Score).ThenBy(found => talk.Heard.Contains(found.topic.Key))
            .FirstOrDefault();
        if (score > 0) return best;
        var lost = Topics(TopicKind.Lost).ToArray();
        return lost[talk.Lost++ % lost.Length];
    }

    /// <summary>Adds what the player says and what comes back.</summary>
    public IReadOnlyList<Talk.Line> Say(string text, Topic topic)
    {
        if (topic.Keeps is { } name) told[name] = text[..Math.Min(text.Length, LongestKept)];
        talk.Add([new Talk.Line(true, text, DateTime.UtcNow)]);
        return Answer(topic);
    }

    private IReadOnlyList<Talk.Line> Answer(Topic topic)
    {
        Talk.Line[] lines = [.. topic.Answer.Select(remark => new Talk.Line(false, Fill(remark.Text), DateTime.UtcNow, remark.Mood, remark.Place))];
        talk.Add(lines);
        talk.Hear(topic.Key);
        talk.Open = topic.Replies.Count > 0 ? topic.Key : null;
        return lines;
    }

    /// <summary>What has been talked about stays open when the stories begin anew: it may have been paid for.</summary>
    private IEnumerable<Topic> Topics(TopicKind kind) => companion.Topics.Where(topic =>
        topic.Kind == kind && (topic.After <= (reader?.Finished ?? 0) || talk.Heard.Contains(topic.Key)) && (topic.Needs is null || told.ContainsKey(topic.Needs)));

    private string Fill(Wording wording)
    {
        var book = companion.Book.Facts;
        var text = (book.TwoHeroes ? wording.For(reader?.IsWoman != false) : wording).Texts[language];
        var name = reader is { HeroName.Length: > 0 } ? reader.HeroName : book.HeroName.Texts[language].Split(',')[0];
        return told.Aggregate(text.Replace("%pname%", name), (filled, kept) => Quote(filled, $"%{kept.Key}%", kept.Value));
    }

    /// <summary>Whoever has ended the sentence already needs no second full stop.</summary>
    private static string Quote(string text, string name, string told)
    {
        if (told is [.., not '.', '.' or '。']) told = told[..^1];
        return (told is [.., '.' or '!' or '?' or '…'] ? text.Replace($"{name}.", told) : text).Replace(name, told);
    }

    /// <summary>Small letters and single blanks, so that words can be found by their beginnings.</summary>
    private static string Plain(string text) =>
        " " + string.Join(' ', string.Concat(text.ToLowerInvariant().Select(letter => char.IsLetterOrDigit(letter) ? letter : ' ')).Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <param name="word">The beginning of a word; with a full stop the whole word.</param>
    private static bool Holds(string spoken, string word)
    {
        var plain = Plain(word);
        if (plain.Length == 1) return false;
        if (word.EndsWith('.')) plain += ' ';
        // Some scripts have no blanks between words.
        return spoken.Contains(plain[1] > '\u2e7f' ? plain[1..] : plain, StringComparison.Ordinal);
    }
}
