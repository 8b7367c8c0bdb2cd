/*
 * Turns a .talk file into a Companion. Read finds the person by the file's name, takes status,
 * strangers and after from the top lines, and reads each remaining one as a topic. ReadTopic sorts
 * a topic's children into facts, messages and replies, and replies lead back into ReadTopic, so
 * talks can nest. A mistake is thrown as a BookException that ends the reading of the file. The
 * keys formed here are what a player's Talk remembers, so changing how they are built makes known
 * and paid topics look new.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Talks;

/// <summary>Reads what a character says outside of the story, see "Talks" in content/README.md.</summary>
internal sealed partial class TalkReader(LibraryBook book)
{
    private static readonly string[] Moods = ["angry", "happy", "sad", "surprised"];

    private int Languages => book.Facts.Languages.Count;

    /// <exception cref="BookException">The file holds a mistake.</exception>
    public static Companion Read(LibraryBook book, string file)
    {
        // Stands for the whole file in mistakes that belong to no single line.
        var top = new SourceLine(file, 1, "");
        var person = book.Facts.People.FirstOrDefault(person => person.HasPicture && person.Name == Path.GetFileNameWithoutExtension(file))
            ?? throw top.Mistake("Nobody in book.txt has the name of this file.");
        var lines = SourceLine.ReadFile(file);
        var reader = new TalkReader(book);
        var status = lines.FirstOrDefault(line => BookFactsReader.Key(line) == "status") ?? throw top.Mistake("\"status\" is missing.");
        var after = lines.FirstOrDefault(line => BookFactsReader.Key(line) == "after");
        // ToArray reads the topics at once, so a mistake inside one is thrown before the checks
        // below.
        var topics = lines.Where(line => BookFactsReader.Key(line) is not ("status" or "strangers" or "after")).Select(reader.ReadTopic).ToArray();
        // Conversation takes its greetings and its reply to what it doesn't understand from these
        // kinds. For the latter it divides by their number, which mustn't be zero.
        foreach (var kind in new[] { TopicKind.Hello, TopicKind.Back, TopicKind.Lost })
            if (!topics.Any(topic => topic.Kind == kind)) throw top.Mistake($"\"{kind.ToString().ToLowerInvariant()}\" is missing.");
        // Heard holds nothing but keys, so having heard one of two such topics would count for
        // both.
        if (topics.GroupBy(topic => topic.Key).FirstOrDefault(same => same.Count() > 1) is { } twice) throw top.Mistake($"\"{twice.Key}\" stands here twice.");
        // Strangers are welcome with exactly "strangers: yes"; other values count as no. Without
        // "after" the character talks from chapter 0 on.
        return new Companion(book, person, reader.Text(status, BookFactsReader.Value(status)), lines.Any(line => line.Text == "strangers: yes"), after is null ? 0 : Number(after, BookFactsReader.Value(after)), topics);
    }

    private Topic ReadTopic(SourceLine line)
    {
        var word = BookFactsReader.Key(line);
        // TryParse also accepts numbers, so "2" would pass as Hello without the look at the first
        // letter. An empty word fails in TryParse already, and word[0] isn't reached.
        if (!Enum.TryParse<TopicKind>(word, ignoreCase: true, out var kind) || !char.IsAsciiLetter(word[0]))
            throw line.Mistake($"A topic begins with {string.Join(", ", Enum.GetNames<TopicKind>()).ToLowerInvariant()}, not with \"{word}\".");
        // Known by how it begins, so that it stays the same when others are written above it.
        var beginning = line.Children.FirstOrDefault(child => !IsReply(child) && !Fact().IsMatch(child.Text))?.Text.Split(" | ")[0];
        // "hello" with the first message ": Good day | Guten Tag" gets the key "hello : Good day".
        // A question replaces this key in the other ReadTopic.
        return ReadTopic(line, kind, kind == TopicKind.Ask ? BookFactsReader.Value(line) : "", $"{word} {beginning}");
    }

    /// <param name="key">Stands for the topic where there is no question, and before it in a reply.</param>
    private Topic ReadTopic(SourceLine line, TopicKind kind, string question, string key)
    {
        var wording = question.Length > 0 ? Text(line, question) : null;
        // Under the topic "How are you?" the reply "* Why?" gets the key "How are you? > Why?", so
        // the same reply may stand under several topics.
        if (wording is not null) key = line.FirstWord == "*" ? $"{key} > {wording.Texts[0]}" : wording.Texts[0];
        var facts = new Dictionary<string, string>();
        foreach (var fact in line.Children.Where(child => Fact().IsMatch(child.Text)))
        {
            if (!facts.TryAdd(BookFactsReader.Key(fact), BookFactsReader.Value(fact)))
                throw fact.Mistake($"\"{BookFactsReader.Key(fact)}\" stands here twice. Perhaps the line is missing with which another topic begins, such as \"hear\".");
        }

        var price = 0;
        if (facts.TryGetValue("price", out var text))
        {
            // "price: 5 as secret" gives the price 5 and replaces the key by "secret". This has to
            // come before the replies are read, since their keys begin with this one.
            var paid = PaidName().Match(text);
            if (!paid.Success) throw line.Mistake("Players own what they have paid for by its name, so give it one that stays: \"price: 5 as NAME\".");
            (price, key) = (Number(line, paid.Groups["hearts"].Value), paid.Groups["name"].Value);
        }

        // Each child line lands in one place: facts by their first word, replies by "*" or
        // "keeps", and the rest must be messages. Words are parted by commas and bars alike, so
        // "ship, boat | Schiff" gives three.
        return new Topic
        {
            Key = key,
            Kind = kind,
            Question = wording,
            Words = [.. facts.GetValueOrDefault("words", "").Split([',', '|'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)],
            After = Number(line, facts.GetValueOrDefault("after", "0")),
            Price = price,
            Needs = facts.GetValueOrDefault("needs"),
            Answer = [.. line.Children.Where(child => !IsReply(child) && !Fact().IsMatch(child.Text)).Select(ReadRemark)],
            Replies = [.. line.Children.Where(IsReply).Select(child => ReadReply(child, key))],
        };
    }

    /// <summary>
    /// NumberStyles.None allows digits alone: a sign, a blank inside or a number too large for an
    /// int is a mistake, so no result is negative.
    /// </summary>
    private static int Number(SourceLine line, string value) =>
        int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : throw line.Mistake($"\"{value}\" is not a number.");

    private static bool IsReply(SourceLine line) => line.FirstWord is "*" or "keeps";

    /// <summary>
    /// "keeps NAME" becomes a topic without a question, so it isn't offered for tapping;
    /// Conversation.Understand picks it for whatever is typed while it is open.
    /// </summary>
    private Topic ReadReply(SourceLine line, string key) => line.FirstWord == "*"
        ? ReadTopic(line, TopicKind.Ask, line.AfterFirstWord, key)
        : ReadTopic(line, TopicKind.Hear, "", $"{key} > {line.AfterFirstWord}") with { Keeps = line.AfterFirstWord };

    private Remark ReadRemark(SourceLine line)
    {
        var match = RemarkLine().Match(line.Text);
        if (!match.Success) throw line.Mistake("Write a message as \": text\" or \"(happy): text\", a photo as \"photo PLACE (happy): text\".");
        var (mood, place) = (match.Groups["mood"].Value, match.Groups["place"].Value);
        // A group that took no part in the match is "", which means a calm face here and no photo
        // below.
        if (mood.Length > 0 && !Moods.Contains(mood)) throw line.Mistake($"There is no mood \"{mood}\".");
        if (place.Length > 0 && !book.Facts.Places.Any(known => known.Name == place)) throw line.Mistake($"The book has no place \"{place}\".");
        return new Remark(mood, Text(line, match.Groups["text"].Value), place.Length > 0 ? place : null);
    }

    private Wording Text(SourceLine line, string text) => Wording.Read(line, text, Languages);

    [GeneratedRegex("^(words|after|price|needs):")]
    private static partial Regex Fact();

    [GeneratedRegex(@"^(?<hearts>\d+) as (?<name>.+)$")]
    private static partial Regex PaidName();

    /// <summary>
    /// "photo pier (happy): Look!" gives the place "pier", the mood "happy" and the text "Look!";
    /// ": Look!" gives the text alone. A line without text after the colon doesn't match.
    /// </summary>
    [GeneratedRegex(@"^(photo (?<place>[A-Za-z0-9_]+)\s*)?(\((?<mood>[a-z]+)\))?\s*:\s*(?<text>.+)$")]
    private static partial Regex RemarkLine();
}
