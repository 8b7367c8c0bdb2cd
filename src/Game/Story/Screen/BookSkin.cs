namespace Velmora.Game.Story.Screen;

/// <summary>The plates and buttons of one book's reading screen: its own, or the game's for a book that brings none.</summary>
internal sealed class BookSkin
{
    private const string BuiltIn = "BaseResources/Root/";
    private const string BaseButtons = "VelmoraSprites/AllBookBaseButtons";
    private const string HeartButtons = "VelmoraSprites/HeartsButtons";

    private readonly string _book;
    private readonly string _root;
    private readonly Bundle? _bundle;

    public BookSkin(string book, BundlesController content)
    {
        _book = BookSlots.BaseId(book);
        _bundle = content.Content?.Look;
        _root = $"Assets/Bundles/{_book}/BaseResources/UI/Root/";
        isBookBaseUI = ListTypesUI?.FirstOrDefault()?.namesList.Contains(_book) == true;
        var own = content.GetBookCurrenciesVars().Skip(2).Select(name => name[BookCurrency.Prefix.Length..].ToLowerInvariant()).ToList();
        Currencies = own;
        Karma = content.Meta is { HasKarma: true, KarmaCurrency: { } karma } ? karma.ToLowerInvariant() : null;
        if (_bundle is null) Log.Warning($"[BookSkin] {book} has no interface bundle; the screen keeps the game's own plates.");
    }

    /// <summary>The book uses the game's own plates.</summary>
    public bool isBookBaseUI { get; }

    /// <summary>The book's own currencies in the order of their plates; the karma comes last.</summary>
    public IReadOnlyList<string> Currencies { get; }

    /// <summary>The currency that shows a face; null in a book without one.</summary>
    public string? Karma { get; }

    private static List<StoriesNames>? ListTypesUI => ServerManager.JsonData?.bookUIData?.typeUI?.listTypesUI;

    /// <summary>A picture of the book, as in "TextPlates/small_text_plate"; null when it has none.</summary>
    public Sprite? Find(string asset) => _bundle?.LoadSprite($"{_root}{asset}.png");

    /// <summary>The plate behind a speaker.</summary>
    public Sprite? EmotionPlate(EChEmotion emotion)
    {
        var colour = emotion.ToString().Split('_') is [_, var name] ? name : "blue";
        return Plate("CharacterPlates", $"{colour}_character_plate", colour);
    }

    /// <summary>The counter of a currency.</summary>
    public Sprite? ResourcePlate(string currency) => Settings.LegacyBooksB.Contains(_book)
        ? BuiltInPlate("Others/RecourcesPlates", currency == "money" ? "greenBacks" : currency)
        : Plate("Others/RecourcesPlates", $"resources_{currency}_plate", currency);

    /// <summary>What announces that a currency has changed.</summary>
    public Sprite? ChangePlate(string currency) => Plate("Others/ChangingResourcesPopups", $"changing_{currency}_popup", currency);

    /// <summary>The karma's faces: bad, normal, good.</summary>
    public IReadOnlyList<Sprite?> KarmaFaces() => isBookBaseUI
        ? [.. Resources.LoadSprites(BuiltIn + "Others/RecourcesPlates/reputation/")]
        : [.. new[] { "bad", "normal", "good" }.Select(face => Find($"Others/RecourcesPlates/{Karma}/dynamic_{face}"))];

    /// <summary>The button for an option.</summary>
    /// <param name="currency">What it costs or needs, as in "embers"; empty for a free one.</param>
    public Sprite? ChoiceButton(string currency)
    {
        var name = currency.ToLowerInvariant();
        if (name.Length == 0) return (isBookBaseUI ? BaseButton("Normal") : null) ?? Button("default");
        if (name == "premium") return HeartsButton() ?? Button("premium");
        if (((isBookBaseUI ? BaseButton(name) : null) ?? Button(name)) is { } own) return own;
        if (name == "keys") return Button("premium");
        Log.Warning($"[BookSkin] {_book} has no button for \"{currency}\".");
        return Button("default");
    }

    private Sprite? Button(string set) => Find($"Choice/ChoiceButtons/{set}/btn_idle");

    private static Sprite? BaseButton(string word) => Resources.LoadSprites(BaseButtons).FirstOrDefault(sprite => Has(sprite, word));

    /// <summary>Each list of books has a heart button of its own.</summary>
    private Sprite? HeartsButton() =>
        ListTypesUI?.FindIndex(type => type.namesList.Contains(_book)) is { } set and >= 0 ? Resources.LoadSprites(HeartButtons).ElementAtOrDefault(set) : null;

    /// <summary>The game's own plates are made for the commonest currencies alone.</summary>
    private Sprite? Plate(string folder, string asset, string word) => isBookBaseUI
        ? BuiltInPlate(folder, word) ?? Find($"{folder}/{asset}")
        : Find($"{folder}/{asset}") ?? BuiltInPlate(folder, word);

    private static Sprite? BuiltInPlate(string folder, string word) =>
        Resources.LoadSprites(BuiltIn + folder).FirstOrDefault(sprite => Has(sprite, word));

    private static bool Has(Sprite sprite, string word) => sprite.Name.Contains(word, StringComparison.OrdinalIgnoreCase);
}
