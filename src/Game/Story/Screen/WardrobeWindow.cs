namespace Velmora.Game.Story.Screen;

/// <summary>Offers outfits, some of them for hearts or a currency of the book.</summary>
internal sealed class WardrobeWindow : Component
{
    private const float Margin = 14;
    private const float SignWidth = 62;

    private IReadOnlyList<OptionLook> _offers = [];
    private BookSkin? _skin;

    public required Label Title { get; init; }
    public required Label AcceptText { get; init; }
    public required PointerArea AcceptButton { get; init; }
    public required Picture AcceptPicture { get; init; }

    /// <summary>The price of the chosen outfit.</summary>
    public required Label PremiumValue { get; init; }

    public required Variants Variants { get; init; }

    /// <param name="looks">The hero's layers in each outfit.</param>
    public void Show(IReadOnlyList<WardrobeEntry> outfits, BookSkin skin, IReadOnlyList<List<Sprite>> looks)
    {
        // Prices may change while the player looks at an outfit.
        var chosen = Owner.Active ? Variants.Selected : 0;
        _skin = skin;
        _offers = [.. outfits.Select(outfit => new OptionLook(outfit.Option, outfit.WasPaid, skin))];
        Owner.Active = true;
        Title.Text = Localiz.G("InBookChooseClothesTitle");
        AcceptText.Text = Localiz.G("InBookChooseLookAcceptButton");
        Variants.Show(looks.Count, chosen);
        for (var i = 0; i < looks.Count; i++)
        {
            var portrait = Variants.Portraits[i];
            portrait.Show(Variants.ShowsOne ? null : Plate(outfits[i]), looks[i]);
            if (portrait.Owner.Find("WardrobePricePlate") is { } price) ShowPrice(price, _offers[i]);
        }
    }

    protected override void OnCreated() => Variants.Picked.Add(ShowChosen);

    private Sprite? Plate(WardrobeEntry outfit) =>
        (outfit.IsItPremium ? _skin!.Find("CharacterPlates/premium_character_plate") : null) ?? _skin!.EmotionPlate(EChEmotion.Standart_blue);

    /// <summary>The heart stands behind the number, the sign of a book's currency before it.</summary>
    private void ShowPrice(SceneObject plate, OptionLook offer)
    {
        plate.Active = offer.Number.Length > 0;
        var isOwn = offer.Currency.Length > 0 && !offer.IsPremium;
        plate.Need<Picture>().Sprite = (isOwn ? _skin!.ResourcePlate(offer.Currency.ToLowerInvariant()) : _skin!.Find("Others/Wardrobe/price_plate")) ?? plate.Need<Picture>().Sprite;
        var number = plate.Child("Value");
        number.Need<Label>().Text = offer.Number;
        var (left, right) = isOwn ? (SignWidth, Margin) : (Margin, SignWidth);
        (number.Rect.OffsetMin, number.Rect.OffsetMax) = (number.Rect.OffsetMin with { X = left }, number.Rect.OffsetMax with { X = -right });
    }

    /// <summary>The button looks like an option that costs as much.</summary>
    private void ShowChosen(int index)
    {
        if (_offers.ElementAtOrDefault(index) is not { } offer) return;
        AcceptPicture.Sprite = _skin!.ChoiceButton(offer.Currency) ?? AcceptPicture.Sprite;
        AcceptPicture.Color = offer.IsLocked ? ChoiceOption.Locked : Color.White;
        PremiumValue.Text = offer.Number;
        // With more than one outfit in sight, all prices are.
        if (offer.Number.Length > 0 && Variants.ShowsOne) AcceptButton.Owner.ComeInSight();
        AcceptText.Rect.OffsetMax = AcceptText.Rect.OffsetMax with { X = offer.Number.Length > 0 ? -104 : -24 };
    }
}
