/*
 * Turns a compiled book into JSON texts by serialising anonymous objects, whose member names
 * become the names in the document. Meta builds a tree of nodes first, so that the book's own
 * settings can replace members before it becomes text; the other documents go straight through
 * Write. Node gives story nodes one shape, both for the shared people and places in Base and for a
 * chapter's nodes in Flow. The documents refer to each other by node ids, so an id must be spelled
 * alike in all of them.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Velmora.Backend.Books;

/// <summary>Writes a compiled book as the JSON documents that the game reads. Their member names are the game's.</summary>
internal static class BookDocuments
{
    private static readonly JsonSerializerOptions Options = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>
    /// Every member has its default here or a value from the book's facts. A book without karma
    /// gets "-" as its name and 0 for its borders and limit. A setting can only be changed by
    /// book.txt if it has a member here, because Turn refuses unknown names.
    /// </summary>
    public static string Meta(BookFacts book, BookVersions versions, IReadOnlyList<Chapter> chapters, bool hasHairLayer)
    {
        // The currencies keep a fixed order: with a currency "Embers" and a karma "Honour" the
        // list is keys, premium, embers, honour. The wardrobe counts as enabled as soon as one
        // node of any chapter has an expression that begins with "Actions.OpenWardrobe", so that
        // text must stay the same as in the chapter compiler.
        var meta = JsonSerializer.SerializeToNode(new
        {
            UniqueID = book.Id,
            SpritePrefix = "",
            Version = new { BinVersion = versions.Bin, PreviewVersion = versions.Preview, BaseResourcesVersion = versions.BaseResources, OffersVersion = "" },
            ClothesSpriteNames = Array.Empty<string>(),
            UndefinedClothesFuncVariant = 1,
            ExceptionsWeaponLayer = false,
            StandartizedUI = !book.HasBuiltInLook,
            KarmaCurrency = book.Karma?.Name ?? "-",
            FirstClothesIsWithHat = false,
            UITextBlockFontSize = 44,
            UIChoiceBlockFontSize = 38,
            KarmaGoodBorder = book.Karma?.GoodAbove ?? 0,
            KarmaBadBorder = book.Karma?.BadBelow ?? 0,
            KarmaTopLimit = book.Karma?.Top ?? 0,
            UITextPlateLimits = new[] { 60, 130, 220 },
            UIPaintFirstLetterInRedException = false,
            UITextPlateOffset = 0,
            UIOverridedTextColor = false,
            UITextColor = new[] { 255, 232, 185, 255 },
            UIBlockedTextColor = new[] { 160, 160, 160, 255 },
            UIOutlineColor = new[] { 0, 0, 0, 0 },
            UIChNameTextColor = Array.Empty<int>(),
            UIResTextColor = Array.Empty<int>(),
            MainHeroHasDifferentGenders = book.TwoHeroes,
            MainHeroHasSplittedHairSprite = hasHairLayer,
            ChooseGenderEnabled = book.TwoHeroes,
            WardrobeEnabled = chapters.Any(chapter => chapter.Nodes.Any(node => node.Expression?.StartsWith("Actions.OpenWardrobe", StringComparison.Ordinal) == true)),
            IntroLocation = book.Intro.Number,
            CustomClothesCount = 0,
            CustomHairCount = book.Hairs,
            RacesList = book.Skins,
            CurrenciesInOrderOfUI = (string[])["keys", "premium", .. book.Currencies.Select(currency => currency.Name.ToLowerInvariant()), .. book.Karma is { } karma ? [karma.Name.ToLowerInvariant()] : Array.Empty<string>()],
            ChaptersEntryPoints = chapters.Select(chapter => chapter.Start.Id),
            Characters = SpeakingAndSilent(book).Select(person => new
            {
                AID = person.NodeId,
                DisplayName = person.Name,
                ClothesVariableName = person.Key,
                AtlasFileName = string.Join(',', Atlases(book, person)),
                BaseNameInAtlas = person.Key,
            }),
            Locations = book.Places.Select(place => new
            {
                AID = place.NodeId,
                ID = place.Number,
                DisplayName = place.Name,
                SpriteName = place.Name,
                SoundIdleName = SoundName(place.Sound),
            }),
        }, Options)!.AsObject();

        // The settings come last because Turn takes the form of a new value from the member that
        // already stands there.
        foreach (var screw in book.Screws) Turn(meta, screw);
        return meta.ToJsonString(Options);
    }

    /// <summary>The folders that hold a person's pictures; none for the narrator.</summary>
    public static IReadOnlyList<string> Atlases(BookFacts book, Person person) =>
        !person.HasPicture ? []
        : person.Key == BookFacts.Hero && book.TwoHeroes ? ["MainFemale", "MainMale"]
        : [person.Key];

    /// <summary>Places and their sounds often share a word, but assets are found by their bare names.</summary>
    public static string SoundName(string sound) => sound.Length > 0 ? "sound_" + sound : "";

    /// <summary>
    /// Start values are written as text, whatever their type: a fact begins as "false", a number as
    /// its start in invariant digits. The shared objects are the people, their silent doubles with
    /// an empty name, and the places; Node gives them the shape that a chapter's nodes have.
    /// </summary>
    public static string Base(BookFacts book, Vocabulary words) => Write(new
    {
        GlobalVariables = words.Variables.GroupBy(variable => variable.Namespace).Select(group => new
        {
            Namespace = group.Key,
            Variables = group.Select(variable => new
            {
                Variable = variable.Name,
                Type = variable.IsTruth ? "Boolean" : "Integer",
                Value = variable.IsTruth ? "false" : variable.Start.ToString(System.Globalization.CultureInfo.InvariantCulture),
            }),
        }),
        SharedObjs = SpeakingAndSilent(book).Select(person => Node(new StoryNode(NodeKind.Entity, person.NodeId) { DisplayName = person.IsSilent ? "" : person.NodeId }))
            .Concat(book.Places.Select(place => Node(new StoryNode(NodeKind.Location, place.NodeId) { DisplayName = place.Name }))),
    });

    /// <summary>
    /// No chapter number is written, so a chapter is known only by its position: the list must be
    /// in reading order.
    /// </summary>
    public static string AssetsByChapters(BookFacts book, IReadOnlyList<Chapter> chapters) => Write(new
    {
        Chapters = chapters.Select(chapter => new
        {
            CharactersIDs = chapter.People.Select(person => person.NodeId),
            LocationsIDs = chapter.Places.Select(place => place.NodeId),
        }),
    });

    /// <summary>
    /// The nodes keep the order in which the compiler added them; their connections are ids, not
    /// positions.
    /// </summary>
    public static string Flow(Chapter chapter) => Write(new { Objects = chapter.Nodes.Select(Node) });

    public static string Strings(IReadOnlyDictionary<string, string> texts) => Write(new { Data = texts });

    public static string Preview(string name, string description) => Write(new { Data = new { BookName = name, BookDescription = description } });

    /// <summary>
    /// Somebody with pictures is listed twice, for example as "person.Tomas" and "seen.Tomas", so
    /// that a line can show them while the narrator speaks. The narrator has no picture and
    /// therefore no double.
    /// </summary>
    private static IEnumerable<Person> SpeakingAndSilent(BookFacts book) =>
        book.People.Concat(book.People.Where(person => person.HasPicture).Select(person => person with { IsSilent = true }));

    /// <summary>
    /// A container's ways lead inside and are written as input pins, while its one output pin leads
    /// to its exit and stays without connections if there is none. Any other node has its ways as
    /// output pins and no input pins at all.
    /// </summary>
    private static object Node(StoryNode node) => new
    {
        Type = node.Kind.ToString(),
        EType = (int)node.Kind,
        Properties = new
        {
            node.TechnicalName,
            node.Id,
            ExternalId = node.FormerId,
            node.DisplayName,
            Parent = node.Parent?.Id,
            Attachments = node.Kind == NodeKind.Dialogue ? node.Attachments : null,
            DetectedEmotion = (int?)node.Mood,
            node.Text,
            node.MenuText,
            node.StageDirections,
            node.BoughtAs,
            node.Speaker,
            node.Expression,
            Target = node.Target?.Id,
            InputPins = node.IsContainer ? Pins(node.Ways) : null,
            OutputPins = Pins(node.IsContainer ? [node.Exit is { } exit ? [exit] : []] : node.Ways),
        },
    };

    /// <summary>
    /// Each way gives a pin even when it leads nowhere, so that the position of a pin stays the
    /// position of its way.
    /// </summary>
    private static IEnumerable<object> Pins(IReadOnlyList<List<StoryNode>> ways) =>
        ways.Select(way => new { Connections = way.Select(target => new { Target = target.Id }) });

    /// <summary>
    /// The parameter is an object, for which the serialiser goes by the runtime type; the anonymous
    /// members are written because of that.
    /// </summary>
    private static string Write(object document) => JsonSerializer.Serialize(document, Options);

    /// <summary>Replaces a member of the document by what book.txt says, in the member's own form.</summary>
    private static void Turn(JsonObject meta, SourceLine screw)
    {
        // Key and value are split just as for the other lines of book.txt. The name must match the
        // member's case exactly here, although the reader finds its own keys in any case.
        var (name, value) = (BookFactsReader.Key(screw), BookFactsReader.Value(screw));
        if (!meta.TryGetPropertyValue(name, out var present)) throw screw.Mistake($"The reading screen has no setting \"{name}\".");
        try
        {
            // The old value decides how the text is read. For a list, "60, 130" becomes two
            // numbers, and a part that is no number stays text. A truth takes "yes", "true" or
            // "false", a text is taken as it is, and a member that is an object, such as Version,
            // can't be replaced.
            meta[name] = present switch
            {
                JsonArray => new JsonArray([.. value.Split(',', StringSplitOptions.TrimEntries).Select(part => int.TryParse(part, out var number) ? JsonValue.Create(number) : (JsonNode)JsonValue.Create(part))]),
                JsonValue old when old.GetValueKind() == JsonValueKind.Number => int.Parse(value, System.Globalization.CultureInfo.InvariantCulture),
                JsonValue old when old.GetValueKind() is JsonValueKind.True or JsonValueKind.False => value == "yes" || bool.Parse(value),
                JsonValue => value,
                _ => throw new FormatException(),
            };
        }
        catch (FormatException)
        {
            // Parsing knows nothing of book.txt; the format error becomes a mistake here that
            // names the line.
            throw screw.Mistake($"\"{value}\" doesn't suit the setting \"{name}\".");
        }
    }
}
