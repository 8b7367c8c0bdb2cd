/*
 * Runs the chat between a player and the companions: a page, a list of people, their pictures, and
 * the talks themselves. Visit and Say both go through Converse, which finds the companion, checks
 * that the reader may talk to it and runs the exchange inside one change of the player's talks.
 * Tell then shapes the answer, with new lines, offers and what was spent. Topics may cost hearts,
 * which are taken before the companion answers.
 */
using Velmora.Backend.Talks;

namespace Velmora.Backend.Services;

/// <summary>The chat: characters of the books answer with what is written for them.</summary>
internal sealed class TalksApi(Players players, Tokens tokens, HeartsApi hearts, Companions companions, Portraits portraits, WebPages pages) : IService
{
    /// <summary>
    /// Counted in characters after trimming; a longer text is cut, not refused.
    /// </summary>
    private const int LongestText = 500;

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/tvlane/mobile.php", context => Reply.Html(context, pages.Write("chat", context)));
        routes.MapGet("/tvlane/people", tokens.Open(ListPeople));
        routes.MapGet("/tvlane/talk/{book}/{person}", tokens.Open(Visit));
        routes.MapPost("/tvlane/talk/{book}/{person}", tokens.Open(Say));
        // Book and person aren't parameters here, since Find takes them from the route values by
        // these names. Renaming them in a route would break the lookup.
        routes.MapGet("/tvlane/face/{book}/{person}/{mood?}", (HttpContext context, string? mood) =>
            Reply.Picture(context, Find(context) is { } companion ? portraits.Face(companion, mood) : null));
        routes.MapGet("/tvlane/photo/{book}/{person}/{place}/{mood?}", (HttpContext context, string place, string? mood) =>
            Reply.Picture(context, Find(context) is { } companion ? portraits.Photo(companion, place, mood) : null));
    }

    /// <summary>
    /// A position in the book's own languages, used as an index into its texts, so it is only good
    /// for this companion's book.
    /// </summary>
    private static int LanguageOf(HttpContext context, Companion companion) => companion.Book.Facts.LanguageFor(ReaderLanguage.Of(context));

    private Companion? Find(HttpContext context) => companions.Find($"{context.Request.RouteValues["book"]}/{context.Request.RouteValues["person"]}");

    private object ListPeople(HttpContext context, string player)
    {
        var readers = Reader.Of(players.Read<SaveVault>(player));
        var talks = players.Read<PlayerTalks>(player).Talks;
        var people = companions.All.Select(companion =>
        {
            // The reader is null where the player's saves hold nothing for this book, and the talk
            // is null before the first visit.
            var (language, reader) = (LanguageOf(context, companion), readers.GetValueOrDefault(companion.Book.Facts.Id));
            var talk = talks.GetValueOrDefault(companion.Id);
            var last = talk?.Lines.LastOrDefault();
            return new
            {
                id = companion.Id,
                name = companion.Person.ShownName.Texts[language],
                book = companion.Book.Facts.Title.Texts[language],
                status = WebPages.KeepTogether(companion.Status.Texts[language]),
                isOpen = companion.TalksWith(reader, talk),
                after = reader is null ? 0 : companion.After,
                last = last is null ? null : WebPages.KeepTogether(last.Text),
                time = last?.Time,
            };
        });
        // People who can be talked to come first, then those with the latest line. Whoever has no
        // line yet has no time, and null sorts last in descending order.
        return new { success = true, people = people.OrderByDescending(person => person.isOpen).ThenByDescending(person => person.time).ThenByDescending(person => person.after > 0) };
    }

    private object Visit(HttpContext context, string player) => Converse(context, player, (talk, conversation) =>
    {
        var old = talk.Lines;
        return Tell(player, talk, conversation, conversation.Greet(), old: old);
    });

    private async ValueTask<object> Say(HttpContext context, string player)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        var (text, choice) = (form["text"].ToString().Trim(), form["choice"].ToString());
        text = text[..Math.Min(text.Length, LongestText)];
        if (text.Length == 0) return Refuse("text");

        return Converse(context, player, (talk, conversation) =>
        {
            // A choice is the key of a topic and is looked up; without one, the typed words are
            // matched to a topic.
            var topic = choice.Length > 0 ? conversation.Find(choice) : conversation.Understand(text);
            if (topic is null) return Refuse("choice");
            // Worked out before anything is said, because a topic that has been heard is free.
            var price = PriceOf(topic, player, talk);
            // Typed words may have been meant otherwise: what costs something is offered first.
            if (price > 0 && choice.Length == 0) return Tell(player, talk, conversation, [], topic);
            // Hearts are spent before Say runs, so a player who can't pay hears nothing. A free
            // topic never reaches Spend.
            if (price > 0 && !hearts.Spend(player, price)) return Refuse("hearts");
            // The topic counts as sold only if it had a price just now; hearing a paid one again
            // reports 0 spent.
            return Tell(player, talk, conversation, conversation.Say(text, topic), sold: price > 0 ? topic : null);
        });
    }

    /// <summary>Has a conversation and keeps what it has changed.</summary>
    private object Converse(HttpContext context, string player, Func<Talk, Conversation, object> have)
    {
        if (Find(context) is not { } companion) return Refuse("person");
        var reader = Reader.Of(players.Read<SaveVault>(player)).GetValueOrDefault(companion.Book.Facts.Id);
        return players.Change(player, (PlayerTalks all) =>
        {
            var talk = all.Talks.GetValueOrDefault(companion.Id);
            if (!companion.TalksWith(reader, talk)) return Refuse("book");
            // Stored only once the companion is willing to talk, so a refusal for the book leaves
            // no empty talk behind.
            all.Talks[companion.Id] = talk ??= new Talk();
            // What has been told is kept for the player as a whole, not for each talk, so
            // conversations with different companions share it.
            return have(talk, new Conversation(companion, reader, talk, all.Told, LanguageOf(context, companion)));
        });
    }

    /// <summary>
    /// The topic in "first" leads the offers. Where it is also among the conversation's own,
    /// DistinctBy keeps the one in front, and OfType drops it when it is null.
    /// </summary>
    private object Tell(string player, Talk talk, Conversation conversation, IReadOnlyList<Talk.Line> lines, Topic? first = null, Topic? sold = null, IReadOnlyList<Talk.Line>? old = null) => new
    {
        success = true,
        old,
        lines,
        offers = conversation.Offers.Prepend(first).OfType<Topic>().DistinctBy(topic => topic.Key)
            .Select(topic => new { key = topic.Key, text = conversation.QuestionOf(topic), price = PriceOf(topic, player, talk) }),
        spent = sold?.Price ?? 0,
        bought = sold is null ? null : conversation.Companion.NameOf(sold),
    };

    /// <summary>Nothing for what has been paid, and where the game has opened no purse to pay from.</summary>
    private int PriceOf(Topic topic, string player, Talk talk) => talk.Heard.Contains(topic.Key) || hearts.HeartsOf(player) is null ? 0 : topic.Price;

    private static object Refuse(string error) => new { success = false, error };
}
