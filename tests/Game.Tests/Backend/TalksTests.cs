/*
 * Plays conversations with the talks of the shipped books and checks greetings, offered questions,
 * understanding and replies. A Conversation is short-lived and made anew for each step; what has
 * been said is carried from one to the next by the Talk object. Tests that share a Talk therefore
 * depend on the order of their steps, while those that pass a new one start from nothing. Find
 * turns the path of a talk file into its Companion.
 */
using Velmora.Backend.Bundles;
using Velmora.Backend.Talks;

namespace Velmora.Game.Tests.Backend;

/// <summary>What the people of the books say to a reader who comes back, with the talks that the game ships with.</summary>
public sealed class TalksTests
{
    private static readonly string Books = Path.Combine(TestContent.Repository, "content", "books");

    /// <summary>
    /// The paths are relative and use forward slashes, so cases have the same names on all systems
    /// and Find can split them.
    /// </summary>
    public static TheoryData<string> People => [.. Directory.GetFiles(Books, "*.talk", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(Books, file).Replace('\\', '/')).Order()];

    [Theory]
    [MemberData(nameof(People))]
    public void Nobody_greets_twice_running_with_the_same_words_and_news_comes_first(string file)
    {
        var companion = Find(file);
        var talk = new Talk();
        // Over the twelve visits the finished chapters run 1, 1, 2, 2, 3, 3 and then stay at 4.
        // ToArray matters because Greet changes the talk, and a lazy sequence would greet again
        // each time it is read.
        var visits = Enumerable.Range(0, 12).Select(visit => Greet(finished: Math.Min(4, 1 + visit / 2))).ToArray();

        Assert.All(visits.Zip(visits.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        // After the last chapter at least the greetings for the third and the fourth are new, and then others come round again.
        Assert.True(visits[4..].Distinct().Count() >= 3, string.Join('\n', visits));

        string Greet(int finished)
        {
            var said = new Conversation(companion, new Reader("Ada", true, finished), talk, [], 0).Greet();
            // Moves what was said back by one day, so that the next visit comes a day later
            // without a clock to set.
            talk.Lines = [.. talk.Lines.Select(line => line with { Time = line.Time.AddDays(-1) })];
            return string.Join(' ', said.Select(line => line.Text));
        }
    }

    [Theory]
    [MemberData(nameof(People))]
    public void There_is_always_something_to_ask_the_new_first(string file)
    {
        var (companion, talk) = (Find(file), new Talk());
        var asked = new List<string>();
        for (var taps = 0; taps < 40; taps++)
        {
            // The first offer is taken on each tap, as by a reader who always touches the top one.
            // Say changes the talk, which the next conversation starts from.
            var topic = new Conversation(companion, new Reader("Ada", true, 4), talk, [], 0).Offers.First();
            new Conversation(companion, new Reader("Ada", true, 4), talk, [], 0).Say("", topic);
            // Offers can also hold topics that aren't among the companion's own; these are tapped
            // but not counted.
            if (companion.Topics.Contains(topic)) asked.Add(topic.Key);
        }

        var all = companion.Topics.Count(topic => topic is { Kind: TopicKind.Ask, Needs: null });
        // With three such questions, the first three asked must all differ and the fourth must be
        // the first again. The 40 taps have to yield more than that number, or the index below is
        // out of range.
        Assert.Equal(all, asked.Take(all).Distinct().Count());
        Assert.Equal(asked[0], asked[all]);
    }

    /// <summary>
    /// Lost is the kind of topic that stands for words not understood. The texts are English,
    /// German and Russian, though the conversation itself is held in language 0.
    /// </summary>
    [Theory]
    [MemberData(nameof(People))]
    public void Nobody_takes_one_word_for_another_that_begins_like_it(string file) => Assert.All(
        ["Really?", "What is his name?", "Both!", "How lovely!", "Are you ready?", "Es ist in der Nähe.", "Ты сказал, что придёшь."],
        text => Assert.Equal(TopicKind.Lost, new Conversation(Find(file), new Reader("Ada", true, 4), new Talk(), [], 0).Understand(text).Kind));

    /// <summary>
    /// The question is compared in its first language, so a German, Spanish or Russian text must
    /// lead to the same topic as an English one.
    /// </summary>
    [Theory]
    [InlineData("cake/talks/Gino.talk", "Wie läuft das Eheleben?", "How’s married life?")]
    [InlineData("cake/talks/Gino.talk", "¿Qué panes haces hoy?", "What’s the secret of good bread?")]
    [InlineData("teahouse/talks/Kettle.talk", "Ещё пару глав", "One more chapter, and then I’ll go to bed.")]
    [InlineData("teahouse/talks/Tilda.talk", "Who's been here today?", "Who’s been in tonight?")]
    public void A_word_is_understood_in_each_of_its_forms(string file, string text, string question) =>
        Assert.Equal(question, new Conversation(Find(file), new Reader("Ada", true, 4), new Talk(), [], 0).Understand(text).Question?.Texts[0]);

    [Fact]
    public void What_was_paid_for_stays_in_reach_when_all_stories_begin_anew()
    {
        var irena = Find("harbor/talks/Irena.talk");
        var paid = irena.Topics.Where(topic => topic.Price > 0).Select(topic => topic.Key).ToList();
        // The paid topics are recorded as heard and there is no reader, hence no progress in any
        // story. They must be found all the same.
        Assert.All(paid, key => Assert.NotNull(new Conversation(irena, null, new Talk { Heard = paid }, [], 0).Find(key)));
    }

    /// <summary>
    /// A missing full stop is added and an existing one isn't doubled, while "!" and "..." stay as
    /// they are. In Russian and Japanese the full stop moves behind the closing quotation mark.
    /// </summary>
    [Theory]
    [InlineData("en", "My cat came home", "“My cat came home.”")]
    [InlineData("en", "My cat came home.", "“My cat came home.”")]
    [InlineData("en", "My cat came home!", "“My cat came home!”")]
    [InlineData("en", "...", "“...”")]
    [InlineData("ru", "Кот вернулся.", "«Кот вернулся».")]
    [InlineData("ja", "猫が帰った。", "「猫が帰った」。")]
    public void What_was_told_is_passed_on_with_one_full_stop(string language, string told, string expected)
    {
        // The talk starts with a question already open, and the words told are passed to Say as
        // the reply to it.
        var (tilda, talk) = (Find("teahouse/talks/Tilda.talk"), new Talk { Open = "What does a cup of tea cost?" });
        var conversation = new Conversation(tilda, null, talk, [], tilda.Book.Facts.LanguageFor([language]));
        // The answer begins with the quoted words; what the companion adds after them is left
        // unchecked.
        Assert.StartsWith(expected, conversation.Say(told, conversation.Understand(told))[0].Text);
    }

    /// <summary>
    /// The first part of the path is the book and the file name is the person, so
    /// "cake/talks/Gino.talk" gives Gino of cake. Mistakes go into a list that is dropped, and
    /// Single throws if nobody has that name.
    /// </summary>
    private static Companion Find(string file) =>
        Companion.FindIn(LibraryBook.Read(Path.Combine(Books, file.Split('/')[0])), []).Single(companion => companion.Person.Name == Path.GetFileNameWithoutExtension(file));
}
