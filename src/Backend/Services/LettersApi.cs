using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services;

/// <summary>Writes to players' devices: that a book has a new chapter, and what a person has put into a player's file.</summary>
internal sealed class LettersApi(Players players, Tokens tokens, Configuration configuration, BookLibrary library) : IService
{
    /// <summary>To whom a letter went, by its number.</summary>
    private readonly ConcurrentDictionary<int, string> _sent = [];

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapPost("/api/push/register-unity.php", tokens.Open(Register));
        routes.MapPost("/api/push/letters.php", Deliver);
        routes.MapPost("/api/push/track-open.php", TrackOpen);
    }

    /// <summary>A device belongs to the player who has registered it last.</summary>
    private async ValueTask<object> Register(HttpContext context, string player)
    {
        var device = await RequestBody.Read<Device>(context);
        if (device.fcm_token is not { Length: > 0 } token) return new { success = false, error = "fcm_token" };
        var before = players.Change(token, (DeviceOwner owner) =>
        {
            var last = owner.Player;
            owner.Player = player;
            return last;
        });
        players.Change(player, (LetterBox box) =>
        {
            // Games register again after a day: what is new since then is still to be told.
            foreach (var book in library.FindBooks()) box.Chapters.TryAdd(book.Facts.Id, book.ChapterCount);
        });
        return new { success = true, reassigned_from_others = before.Length > 0 && before != player ? 1 : 0 };
    }

    private async Task Deliver(HttpContext context)
    {
        var token = (await RequestBody.Read<Device>(context)).fcm_token ?? "";
        var player = token.Length > 0 ? players.Read<DeviceOwner>(token).Player : "";
        var box = players.Read<LetterBox>(player.Length > 0 ? player : "nobody");
        var books = library.FindBooks();
        // Most of the time there is nothing, and nothing to be written.
        if (box.Waiting.Count == 0 && books.All(book => !box.Misses(book)))
        {
            await Reply.Json(context, new { letters = Array.Empty<object>() });
            return;
        }

        var letters = players.Change(player, (LetterBox current) =>
        {
            var all = current.Waiting.ToList();
            if (books.Where(current.Misses).ToArray() is { Length: > 0 } news) all.Add(AboutChapters(news, ReaderLanguage.Of(context)));
            current.Waiting.Clear();
            current.Chapters = books.ToDictionary(book => book.Facts.Id, book => book.ChapterCount);
            return all;
        });
        await Reply.Json(context, new
        {
            letters = letters.Select(letter =>
            {
                var number = RandomNumberGenerator.GetInt32(1, int.MaxValue);
                _sent[number] = player;
                return new { log_id = number, title = letter.Title, body = letter.Text, deep_link = letter.Link };
            }),
        });
    }

    private async Task TrackOpen(HttpContext context)
    {
        var opened = await RequestBody.Read<Opened>(context);
        if (_sent.TryRemove(opened.log_id, out var player)) players.Change(player, (LetterBox box) => { box.Opened++; });
        await Reply.Json(context, new { success = true });
    }

    /// <summary>One letter, however many books have gone on while the player was away.</summary>
    private LetterBox.Letter AboutChapters(LibraryBook[] books, IReadOnlyList<string> languages)
    {
        var texts = configuration.Read("letters");
        var titles = books.Select(book => book.Facts.Title.Texts[book.Facts.LanguageFor(languages)]).ToArray();
        return books is not [var only]
            ? new LetterBox.Letter { Title = (string)texts["chapters"]!.In(languages)!, Text = string.Join('\n', titles) }
            : new LetterBox.Letter
            {
                Title = (string)texts["chapter"]!["title"]!.In(languages)!,
                Text = string.Format(CultureInfo.InvariantCulture, (string)texts["chapter"]!["body"]!.In(languages)!, titles[0], only.ChapterCount),
                Link = $"book/{only.Facts.Id}",
            };
    }

    private sealed record Device(string? fcm_token);

    private sealed record Opened(int log_id);
}

/// <summary>Whose device this is.</summary>
internal sealed class DeviceOwner
{
    public string Player { get; set; } = "";
}

/// <summary>
/// What is written to a player. To send a letter, write it into the player's file; it comes within a minute:
/// <code>"LetterBox": { "Waiting": [ { "Title": "Hello", "Text": "How do you like it?", "Link": "book/harbor" } ] }</code>
/// </summary>
internal sealed class LetterBox
{
    /// <summary>How many chapters each book had when the player last heard of it.</summary>
    public Dictionary<string, int> Chapters { get; set; } = [];

    public List<Letter> Waiting { get; init; } = [];

    /// <summary>How many letters the player has opened.</summary>
    public int Opened { get; set; }

    public bool Misses(LibraryBook book) => Chapters.TryGetValue(book.Facts.Id, out var known) && known < book.ChapterCount;

    internal sealed class Letter
    {
        public string Title { get; init; } = "";
        public string Text { get; init; } = "";

        /// <summary>"book/" and a book's id, or something that the chat understands.</summary>
        public string Link { get; init; } = "";
    }
}
