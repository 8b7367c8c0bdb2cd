using System.Globalization;

namespace Velmora.Game.Story.Screen;

/// <summary>Offers outfits, some of them for hearts.</summary>
internal sealed class WardrobeWindow : Component
{
    private IReadOnlyList<WardrobeEntry> _outfits = [];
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
        (_outfits, _skin) = (outfits, skin);
        Owner.Active = true;
        Title.Text = Localiz.G("InBookChooseClothesTitle");
        AcceptText.Text = Localiz.G("InBookChooseLookAcceptButton");
        Variants.Show(looks.Count);
        for (var i = 0; i < looks.Count; i++)
        {
            var portrait = Variants.Portraits[i];
            portrait.Show(Variants.ShowsOne ? null : Plate(outfits[i]), looks[i]);
            if (portrait.Owner.Find("WardrobePricePlate") is not { } price) continue;
            price.Active = HasPrice(outfits[i]);
            price.Need<Picture>().Sprite = skin.Find("Others/Wardrobe/price_plate") ?? price.Need<Picture>().Sprite;
            price.Child("Value").Need<Label>().Text = Price(outfits[i]);
        }
    }

    protected override void OnCreated() => Variants.Picked.Add(ShowPrice);

    private Sprite? Plate(WardrobeEntry outfit) =>
        (outfit.IsItPremium ? _skin!.Find("CharacterPlates/premium_character_plate") : null) ?? _skin!.EmotionPlate(EChEmotion.Standart_blue);

    /// <summary>The button looks like an option that costs as much.</summary>
    private void ShowPrice(int index)
    {
        if (_outfits.ElementAtOrDefault(index) is not { } outfit) return;
        AcceptPicture.Sprite = _skin!.ChoiceButton(HasPrice(outfit) ? "premium" : "") ?? AcceptPicture.Sprite;
        PremiumValue.Text = HasPrice(outfit) ? Price(outfit) : "";
        AcceptText.Rect.OffsetMax = AcceptText.Rect.OffsetMax with { X = HasPrice(outfit) ? -104 : -24 };
    }

    private static bool HasPrice(WardrobeEntry outfit) => outfit is { IsItPremium: true, WasPaid: false };

    private static string Price(WardrobeEntry outfit) => outfit.PriceInPremium.ToString(CultureInfo.InvariantCulture);
}
