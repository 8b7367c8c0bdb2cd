/*
 * Spoils single spots in a TestContent folder and checks that the mistake is reported with its
 * line, or that only the spoiled item drops out. Slip makes most of the changes by replacing text
 * in a file. After that a test runs a check, asks a library, shop or talk reader directly, or
 * starts a whole game on the spoiled content. Where something is created before the change, the
 * test is also about noticing the change later.
 */
using Microsoft.AspNetCore.Http;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;
using Velmora.Backend.Services;
using Velmora.Backend.Services.FreeStories;
using Velmora.Backend.Services.Payments;
using Velmora.Backend.Services.Sections;
using Velmora.Backend.Talks;

namespace Velmora.Game.Tests.Backend;

/// <summary>What an author gets wrong is named with its line, and closes only what it stands in.</summary>
public sealed class SlipTests
{
    /// <summary>
    /// xUnit creates the class anew for each test, so a slip in one test doesn't reach the
    /// TestContent object of another.
    /// </summary>
    private readonly TestContent _content = new();

    [Theory]
    [InlineData("books/sampler", "pictures/locations/roof.svg", "</svg>", "", 2)]
    [InlineData("books/sampler", "talks/Pip.talk", "hear\n", "", 33)]
    [InlineData("books/sampler", "talks/Pip.talk", "lost\n", "lots\n", 8)]
    [InlineData("books/sampler", "book.txt", "title: ", "title ", 3)]
    [InlineData("books/sampler", "book.txt", "Образцы", "\uFFFD", 3)]
    [InlineData("books/sampler", "book.txt", "bad below", "bad", 28)]
    [InlineData("books/sampler", "chapters/1.story", "[Tomas +1]", "[Tomas 1]", 15)]
    [InlineData("web", "books/echo/en.txt", "author: ", "author ", 2)]
    [InlineData("web", "series/fog/ru.txt", "about: ", "about ", 2)]
    [InlineData("web", "series/fog/ru.txt", "Мод: Дымите?", "Мод (sat): Дымите?", 13)]
    [InlineData("web", "stories/aquarium/en.txt", "-> office", "-> ofice", 11)]
    [InlineData("web", "stories/aquarium/en.txt", "== sea | Four hundred metres", "== sea", 62)]
    [InlineData("config", "services/versions.json", "},", "}", 5)]
    [InlineData("config", "services/versions.json", "\"minversion_android\",", "\"minversion_android\",\n\"key\": \"twice\",", 5)]
    [InlineData("texts", "vip.txt", "en: Go VIP", "en Go VIP", 5)]
    [InlineData("texts", "vip.txt", "de: Werde VIP", "en: Werde VIP", 6)]
    [InlineData("texts", "vip.txt", "  en: Go VIP", "en: Go VIP", 5)]
    public void A_check_names_the_line(string folder, string file, string was, string slip, int line)
    {
        folder = Path.Combine(_content.Folder, folder);
        var output = new StringWriter();
        // The untouched folder must pass first; otherwise a mistake that was there before could be
        // taken for the slip.
        Assert.Equal(0, Check());

        file = Slip(Path.Combine(folder, file), was, slip);

        Assert.Equal(1, Check());
        Assert.Contains($"{file}:{line}: ", output.ToString());

        // Picks the check by asking which one knows the folder. BookCheck comes last because it
        // takes whatever the other two don't claim.
        int Check() => SiteCheck.Knows(folder) ? SiteCheck.Run(folder, output)
            : ConfigurationCheck.Knows(folder) ? ConfigurationCheck.Run(folder, output)
            : BookCheck.Run(folder, isDraft: true, output);
    }

    /// <summary>
    /// The chapter ends in .story.txt here, and the report must give the name as it is on disk, so
    /// that an author can find the file.
    /// </summary>
    [Fact]
    public void A_check_finds_a_chapter_under_the_name_that_a_program_has_given_it()
    {
        var folder = Path.Combine(_content.Folder, "books/sampler");
        File.Move(Path.Combine(folder, "chapters/1.story"), Path.Combine(folder, "chapters/1.story.txt"));

        var output = new StringWriter();
        BookCheck.Run(folder, isDraft: true, output);

        Assert.Contains("1.story.txt:1: ", output.ToString());
    }

    [Fact]
    public void A_chapter_can_be_read_without_its_broken_drawing()
    {
        Slip(Path.Combine(_content.Folder, "books/sampler/pictures/locations/roof.svg"), "</svg>", "");
        var library = new BookLibrary(Path.Combine(_content.Folder, "books"), _content.Cache);

        // The name of a bundle contains the version of its book, so the version is asked from the
        // library after the slip. Single holds because the content has one book.
        using var chapter = Bundle.Open(library.FindBundle("sampler", $"sampler_chapter1_v{library.FindBooks().Single().Versions.Bin}")!.File)!;

        // The broken drawing is missing from the bundle while another one loads, so the chapter
        // was built without it rather than refused.
        Assert.Null(chapter.LoadSprite("roof"));
        Assert.NotNull(chapter.LoadSprite("Tomas_Base"));
    }

    [Theory]
    [InlineData("book.txt")]
    [InlineData("pictures/cover.svg")]
    public void A_file_that_cant_be_read_now_closes_its_book_for_no_longer(string file)
    {
        // Both readers are created before the file is locked and are asked again afterwards. A
        // failure that they remembered would keep the counts at zero.
        var (library, companions) = (new BookLibrary(Path.Combine(_content.Folder, "books"), _content.Cache), new Companions(Path.Combine(_content.Folder, "books")));
        // FileShare.None keeps others from opening the file until the stream is disposed.
        // Meanwhile the book and both of its talks are gone, even if only the cover is locked.
        using (new FileStream(Path.Combine(_content.Folder, "books", "sampler", file), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Equal((0, 0), (library.FindBooks().Count, companions.All.Count()));
        Assert.Equal((1, 2), (library.FindBooks().Count, companions.All.Count()));
    }

    [Fact]
    public void The_game_starts_with_what_is_left_of_its_configuration()
    {
        // Cutting off the last character leaves the JSON files unclosed. store.json stays whole,
        // and the pack looked up at the end must still be known.
        foreach (var file in Directory.GetFiles(Path.Combine(_content.Folder, "config"), "*.json", SearchOption.AllDirectories).Where(file => Path.GetFileName(file) != "store.json"))
            File.WriteAllText(file, File.ReadAllText(file).TrimEnd()[..^1]);
        // This one is closed properly but names the same key twice, which is another way for a
        // configuration to be wrong.
        File.WriteAllText(Path.Combine(_content.Folder, "config", "shelves.json"), """{ "Genres": [], "Genres": [] }""");

        using var game = TestGame.Start(own: _content);
        game.EnterMenu();

        Assert.NotNull(Purchaser.GetItemDataByMarketID("hearts_20"));
    }

    [Fact]
    public void The_game_starts_without_the_broken_picture_of_a_genre()
    {
        var configuration = new Configuration(Path.Combine(_content.Folder, "config"), new BookLibrary(Path.Combine(_content.Folder, "books"), _content.Cache));
        var general = configuration.ReadGeneral();
        // The file takes the key of the first entry in GenreNames, so it stands for a genre that
        // the configuration really has.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_content.Folder, "genres")).FullName, general["GenreNames"]!.AsObject().First().Key + ".svg"), "<svg");

        // The bundle is asked for by a name that contains the configured version, and must be
        // built despite the broken picture.
        Assert.NotNull(new GenreBundle(configuration, _content.Folder, _content.Cache).Find($"newgenres_v{general["NewGenresVersion"]}"));
    }

    [Fact]
    public void A_page_shows_all_its_other_words()
    {
        Slip(Path.Combine(_content.Folder, "texts/web.txt"), "en: Who’s still awake", "en Who’s still awake");

        // The context carries no language header, and the words come in English.
        var words = new WebPages(_content.Folder).WordsFor(new DefaultHttpContext());

        // A word that couldn't be read shows as "#" and its key, and the others are unaffected.
        Assert.Equal(("#WebChatTitle", "Send"), (words["WebChatTitle"], words["WebChatSend"]));
    }

    [Fact]
    public void Another_chapter_is_free_than_that_of_a_story_that_wouldnt_open()
    {
        var books = Path.Combine(_content.Folder, "books");
        Directory.CreateDirectory(Path.Combine(books, "tale", "chapters"));
        // The second book shares its text with the first, so both would qualify until the chapter
        // of "sampler" is spoiled.
        foreach (var file in (string[])["book.txt", "chapters/1.story"]) File.Copy(Path.Combine(books, "sampler", file), Path.Combine(books, "tale", file));
        Slip(Path.Combine(books, "sampler/chapters/1.story"), "[Tomas +1]", "[Tomas 1]");

        var free = new FreeChapters(new BookLibrary(books, _content.Cache));
        // Two days in a row are tried, so a choice that changes from day to day can't hit "tale"
        // by luck alone. A null result fails as well.
        foreach (var day in (DateTime[])[DateTime.UnixEpoch, DateTime.UnixEpoch.AddDays(1)]) Assert.Equal("tale", free.Choose("", "sampler:1", day, ["en"])?.book_id);
    }

    [Fact]
    public void A_skin_that_nobody_has_drawn_is_missing()
    {
        var folder = Path.Combine(_content.Folder, "books/sampler");
        Slip(Path.Combine(folder, "book.txt"), "skins: Warm", "skins: Worm");

        // The renamed skin asks for a drawing called Worm_Base, and the message must name it.
        Assert.Contains(BookPictures.FindMissing(CompiledBook.FromFolder(folder)), mistake => mistake.Message.Contains("Worm_Base"));
    }

    /// <summary>
    /// The rows spoil the price and the amount of one pack: a value of the wrong type, a misspelt
    /// key and a missing entry.
    /// </summary>
    [Theory]
    [InlineData("payments.json", "\"hearts_60\", \"price\": 249", "\"hearts_60\", \"price\": \"2,49\"")]
    [InlineData("payments.json", "\"hearts_60\", \"price\"", "\"hearts_60\", \"prise\"")]
    [InlineData("store.json", "\"heartsAmount\": 60,", "\"heartsAmount\": \"sixty\",")]
    [InlineData("store.json", "\"heartsAmount\": 60,", "")]
    public void A_slip_in_a_pack_closes_the_store_for_no_other(string file, string was, string slip)
    {
        var products = new PaidProducts(new Configuration(Path.Combine(_content.Folder, "config"), new BookLibrary(Path.Combine(_content.Folder, "books"), _content.Cache)), _content.Folder);
        // Select is lazy, so without ToArray the ids would only be read after the slip and the
        // comparison would find no difference.
        var sold = products.All.Select(product => product.Id).ToArray();

        Slip(Path.Combine(_content.Folder, "config", file), was, slip);

        // The same PaidProducts object is asked again, so it has to take in the changed file.
        // Exactly one id may have gone.
        Assert.Equal(["hearts_60"], sold.Except(products.All.Select(product => product.Id)));
    }

    [Fact]
    public void News_stay_beside_one_with_a_slip()
    {
        // Puts an item with a date written day first in front of the existing news, leaving the
        // rest of the array in place.
        Slip(Path.Combine(_content.Folder, "config/services/inbox.json"), "\"news\": [", """
            "news": [{ "id": 2, "created_at": "24.12.2026", "title": { "en": "Later" }, "body": { "en": "Later." } },
            """);
        using var game = TestGame.Start(own: _content);
        game.EnterMenu();

        // Waits for exactly one item: the spoiled one must be left out and the good one kept. The
        // pattern doesn't match while nothing is cached yet.
        game.Stage.Until(() => InboxClient.Cached is { items.Length: 1 }, what: "The news");
    }

    [Fact]
    public void Others_go_on_talking()
    {
        // Without this line the talk of Pip can't be used, while Tomas in the same book stays.
        Slip(Path.Combine(_content.Folder, "books/sampler/talks/Pip.talk"), "hear\n", "");

        Assert.Equal(["sampler/Tomas"], new Companions(Path.Combine(_content.Folder, "books")).All.Select(companion => companion.Id));
    }

    [Fact]
    public void Readers_books_stay_on_their_shelf_beside_one_with_a_slip()
    {
        // Two slips at once: an author entry without its colon in a book, and a date written day
        // first in the library's configuration. The shelf must open in spite of both.
        Slip(Path.Combine(_content.Folder, "web/books/echo/en.txt"), "author: ", "author ");
        Slip(Path.Combine(_content.Folder, "config/services/library.json"), "2026-12-18", "18.12.2026");
        using var game = TestGame.Start(own: _content);
        game.EnterMenu();
        game.Stage.UntilText("Books");
        game.Stage.Tap("Books");

        // Of the contest's three books the second has the slip.
        game.Stage.UntilText("All contest books · 2", 10);
        Assert.Contains("Window Seat\nLena Oriel", game.Stage.Texts);
    }

    /// <summary>
    /// Replaces all occurrences and returns the path for use in the expected message. The assertion
    /// makes a test fail when its text is no longer in the content, instead of running on an
    /// unspoiled file.
    /// </summary>
    private static string Slip(string file, string was, string slip)
    {
        var text = File.ReadAllText(file);
        Assert.Contains(was, text);
        File.WriteAllText(file, text.Replace(was, slip));
        return file;
    }
}
