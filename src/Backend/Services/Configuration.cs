using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services;

/// <summary>
/// The document from which the game learns its books, prices and switches: each file of the configuration folder holds some of its
/// members, and the index of books is added to them. Files in the folder "services" are no part of it; each belongs to the service
/// that reads it. All are read anew for each request.
/// </summary>
internal sealed class Configuration(string folder, BookLibrary library)
{
    private static readonly JsonDocumentOptions Lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };

    /// <summary>What a single service answers with, from "services/NAME.json".</summary>
    public JsonObject Read(string name) => ReadFile(Path.Combine(folder, "services", name + ".json"));

    /// <summary>What the server chooses for a single player. The game goes by the usual values where there is nothing.</summary>
    public JsonObject ReadPersonal() => Sources.ReadOrNull(() => Read("personal")) ?? [];

    /// <param name="isPersonal">With the section that the server chooses for a single player.</param>
    public string Write(bool isPersonal)
    {
        var document = ReadGeneral();
        if (isPersonal) document["_personalization"] = ReadPersonal();

        var books = library.FindBooks();
        document["Books"] = new JsonArray([.. books.Select(book => JsonSerializer.SerializeToNode(Describe(book)))]);
        DropUnknownBooks(document["Genres"], "Books", books);
        DropUnknownBooks(document["StartBooks"], "books", books);

        // The first list of looks names the books that use the game's own plates and buttons.
        if (document["bookUIData"] is JsonObject screen && screen["typeUI"] is JsonObject types && types["listTypesUI"] is JsonArray and [JsonObject look, ..])
            look["namesList"] = new JsonArray([.. books.Where(book => book.Facts.HasBuiltInLook).Select(book => (JsonNode)book.Facts.Id)]);
        return document.ToJsonString(Reply.Options);
    }

    /// <summary>All that is written in files, without the books. A file with a mistake is left out: the game can do without any of them, but not without an answer.</summary>
    public JsonObject ReadGeneral()
    {
        var document = new JsonObject();
        foreach (var file in Directory.EnumerateFiles(folder, "*.json").Order(StringComparer.Ordinal))
            foreach (var (name, value) in Sources.ReadOrNull(() => ReadFile(file)) ?? []) document[name] = value?.DeepClone();

        return document;
    }

    /// <exception cref="BookException">It holds a mistake, or can't be read now.</exception>
    public static JsonObject ReadFile(string file)
    {
        using var source = new StreamReader(Sources.Open(file));
        var text = source.ReadToEnd();
        try
        {
            return JsonNode.Parse(text, documentOptions: Lenient) as JsonObject ?? throw new JsonException("All of it stands between \"{\" and \"}\".");
        }
        catch (JsonException exception)
        {
            throw new BookException(exception.LineNumber is null ? new Mistake(file, FindRepetition(text), exception.Message) : new Mistake(file, exception));
        }
    }

    /// <summary>The line of the first property that stands a second time in its object, which the parser doesn't tell; else the first line.</summary>
    private static int FindRepetition(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes, new JsonReaderOptions { CommentHandling = Lenient.CommentHandling, AllowTrailingCommas = Lenient.AllowTrailingCommas });
        var open = new Stack<HashSet<string>>();
        while (reader.Read())
        {
            if (reader.TokenType == JsonTokenType.StartObject) open.Push([]);
            else if (reader.TokenType == JsonTokenType.EndObject) open.Pop();
            else if (reader.TokenType == JsonTokenType.PropertyName && !open.Peek().Add(reader.GetString()!)) return bytes.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n') + 1;
        }

        return 1;
    }

    private static object Describe(LibraryBook book) => new
    {
        UniqueID = book.Facts.Id,
        AutherName = new { NameRu = book.Facts.Author.Texts[book.Facts.LanguageFor("ru")], NameEn = book.Facts.Author.Texts[book.Facts.LanguageFor("en")] },
        IsFullGrowthHero = book.Facts.IsFullFigure,
        book.Facts.IsNew,
        Tags = book.Facts.Tags.Select(tag => "tag_" + tag),
        DatingCategory = new { IsDating = false, GenderType = "" },
        BundleInfo = new[]
        {
            new
            {
                BinVersion = book.Versions.Bin,
                BaseResourcesVersion = book.Versions.BaseResources,
                PreviewVersion = book.Versions.Preview,
                AvailableChapters = book.ChapterCount,
                IsCoverWithoutTitle = true,
                TranslationAvailability = book.Facts.Languages.Select(language => new
                {
                    LanguageCode = language.Code,
                    IsAvailable = true,
                    language.NativeName,
                    language.EnglishName,
                }),
            },
        },
    };

    private static void DropUnknownBooks(JsonNode? lists, string member, IReadOnlyList<LibraryBook> books)
    {
        foreach (var list in (lists as JsonArray ?? []).OfType<JsonObject>())
        {
            var known = (list[member] as JsonArray ?? []).Select(id => $"{id}").Where(id => books.Any(book => book.Facts.Id == id));
            list[member] = new JsonArray([.. known.Select(id => (JsonNode)id)]);
        }
    }
}
