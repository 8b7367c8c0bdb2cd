/*
 * Builds the scene of a store card, in one form for packs that are paid and one for packs earned
 * by watching films. Both templates call StoreCard.Build, which creates the pictures and labels
 * first, gives them to a StorePacksHandler and places the same objects in the tree. The handler
 * later writes prices, amounts and progress into them. Some of its code reaches a part's owner or
 * parent to hide it, so the nesting here matters as well as the look.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.Screens;

[Template<StorePacksHandler>(UIUnitsNames.StorePack)]
internal static class StorePackTemplate
{
    public static SceneObject Build() => StoreCard.Build("StorePack", isForFilms: false);
}

/// <summary>
/// A template of its own, because the handler's film code uses the bar, its text and the hint
/// without null checks, and the other card leaves them null.
/// </summary>
[Template<StorePacksHandler>(UIUnitsNames.StoreAdsPack)]
internal static class StoreAdsPackTemplate
{
    public static SceneObject Build() => StoreCard.Build("StoreAdsPack", isForFilms: true);
}

/// <summary>The look of all packs. Its parts lie in shares of the card, which is larger in some sections.</summary>
internal static class StoreCard
{
    /// <summary>
    /// Shapes around or inside the card adjust this by their distance from its edge: the frame lies
    /// 5 outside and adds 5, the hint panel lies 8 inside and takes 8 off. That keeps the curves
    /// parallel, so change radius and margin together.
    /// </summary>
    private const float Corner = 36;

    private static readonly TextStyle PriceStyle = Styles.Button with { Size = 38, Color = Palette.Cream };

    /// <summary>
    /// Bands are measured from the bottom of the card. Film cards have amounts and crossed text
    /// slightly higher than the others, which frees the strip from 0.25 to 0.31 for the progress
    /// bar, above the buy button that ends at 0.235.
    /// </summary>
    public static SceneObject Build(string name, bool isForFilms)
    {
        var frame = new Picture { Color = Palette.Amber, Corner = Corner + 5 };
        var art = new Picture { KeepAspect = true };
        var button = new Picture { Mode = PictureMode.Sliced };
        var (hearts, tickets) = (Amount(), Amount());
        // Kept in a variable because the handler needs it; the ticket icon below isn't handed
        // over.
        var heartsImage = Looks.Icon("heart_icon");
        var price = new Label { Style = PriceStyle, MinSize = 22, MaxLines = 1 };
        var adImage = Looks.Icon("UI/ad_mark");
        var crossed = new Label { Style = Styles.Small, MinSize = 18, MaxLines = 1 };
        // Its band is measured against the price text that it is put over, not against the card: a
        // thin line from 46% to 54% of that height, over the full width.
        var strike = new SceneObject("Strike", Band(0.46f, 0.54f, side: 0)) { new Picture { Color = Palette.Rose } };
        var noAds = new SceneObject("NoAds", Band(0.455f, 0.515f, side: 0.08f)) { new Label { Text = Localiz.G("StoreNoAds"), Style = Styles.Small with { Color = Palette.Mint }, MinSize = 16, MaxLines = 1 } };
        // Ends at 1.04, so the badge stands out over the top edge by 4% of the card's height.
        var best = new SceneObject("Best", Band(0.945f, 1.04f, side: 0.06f))
        {
            new Picture { Color = Palette.Amber, Corner = 25, TakesInput = true },
            new SceneObject("Text", Place.Stretch(14, 2, 14, 2)) { new Label { Text = Localiz.G("StoreBest"), Style = Styles.Small with { Color = Palette.Ink, Bold = true }, MinSize = 16, MaxLines = 1 } },
        };
        // The film parts are created for both kinds of card, but on a paid card they are neither
        // given to the handler nor added to the tree.
        var (press, bar, barText, hint, hintButton) = (new OnClickButtonAnimation { scaleSizeForAnimation = 0.95f }, Looks.BarFill(), new Label(), new Label(), new Button());
        var hintPanel = new SceneObject("Hint", Place.Stretch(8))
        {
            new Picture { Color = Palette.Night, Corner = Corner - 8 },
            new SceneObject("Text", Place.Stretch(16)) { hint },
        };
        (barText.Style, barText.MinSize, hint.Style, hint.MinSize) = (Styles.Small with { Size = 24, Color = Palette.Cream }, 16, Styles.Body with { Size = 34 }, 18);

        var card = new SceneObject(name, Place.Stretch())
        {
            new StorePacksHandler
            {
                // From here on the handler gets the very objects that are placed below. A part
                // that is replaced in one spot but not the other would be updated without being
                // seen.
                packImage = art,
                buttonImage = button,
                heartsValueTMP = hearts,
                ticketsValueTMP = tickets,
                heartsImage = heartsImage,
                priceValueTMP = price,
                adImage = adImage,
                crossedPriceValueTMP = crossed,
                strikeLine = strike,
                noAdsRibbon = noAds,
                theBest = best,
                frame = frame,
                press = press,
                scrollbar = isForFilms ? bar : null,
                scrollbarTextTMP = isForFilms ? barText : null,
                hintTMP = isForFilms ? hint : null,
                hintButton = isForFilms ? hintButton : null,
                hintPanel = isForFilms ? hintPanel : null,
                EntryMode = EntryMode.SLIDE,
            },
            new Button(),
            new Deliberate { Enabled = !isForFilms },
            new ButtonSound(GameSoundE.M_ShopItemClickLow),
            press,
            new SceneObject("Frame", Place.Stretch(-5)) { frame },
            new SceneObject("Ground", Place.Stretch()) { new Picture { Color = Palette.PlumLight, Corner = Corner, TakesInput = true } },
            new SceneObject("Art", Band(0.5f, 0.95f, side: 0.04f)) { art },
            noAds,
            new SceneObject("Amounts", isForFilms ? Band(0.375f, 0.47f, side: 0.02f) : Band(0.345f, 0.45f, side: 0.02f))
            {
                new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center },
                Group(heartsImage, hearts),
                Group(Looks.Icon("ticket_icon"), tickets),
            },
            new SceneObject("Crossed", isForFilms ? Band(0.315f, 0.37f, side: 0.06f) : Band(0.255f, 0.335f, side: 0.06f))
            {
                new Row { Alignment = Alignment.Center },
                new SceneObject("Price") { crossed, Over(strike) },
            },
            new SceneObject("Buy", Band(0.045f, 0.235f, side: 0.055f))
            {
                button,
                new SceneObject("Content", Place.Stretch(20, 10, 20, 14))
                {
                    new Row { Spacing = 8, Alignment = Alignment.Center },
                    new SceneObject("AdImage") { Square(44), adImage },
                    new SceneObject("Price") { new LayoutElement { MinWidth = 0 }, price },
                },
            },
            best,
        };
        // Paid cards are complete here; what follows needs the film parts.
        if (!isForFilms) return card;
        // The handler hides the progress by switching off the parent of the text's owner, which is
        // this object. Another level between the two would leave the track and the fill visible on
        // programmes of a single day.
        card.Add(new SceneObject("Programme", Band(0.25f, 0.31f, side: 0.08f))
        {
            Looks.BarTrack(),
            new SceneObject("Fill", Place.Stretch(Looks.BarMargin)) { bar },
            new SceneObject("Text", Place.Stretch()) { barText },
        });
        // Left active here; the handler's ShowProgramme switches it off and the hint button
        // toggles it. It is added after the other contents, since it covers nearly the whole card.
        card.Add(hintPanel);
        // The clear picture takes input over 84 by 84 while the visible mark measures 50, so the
        // button is easier to hit. The button sits directly on this object because the handler
        // hides its owner, and the mark must vanish with it.
        card.Add(new SceneObject("HintButton", Place.At(1, 1, 84, 84))
        {
            new Picture { Color = Color.Clear, TakesInput = true },
            hintButton,
            new SceneObject("Ground", Place.Center(50, 50)) { new Picture { Color = Palette.Line, Corner = 25 } },
            new SceneObject("Mark", Place.Center(50, 50)) { new Label { Text = "?", Style = Styles.Number with { Size = 32 } } },
        });
        return card;
    }

    /// <summary>From one share of the card's height to another.</summary>
    private static Place Band(float from, float to, float side) =>
        Place.Stretch() with { AnchorMin = new Vector2(side, from), AnchorMax = new Vector2(1 - side, to) };

    /// <summary>
    /// Gives a new label at each call, as hearts and tickets need one apiece.
    /// </summary>
    private static Label Amount() => new() { Style = Styles.Number with { Size = 40 }, MinSize = 24, MaxLines = 1 };

    /// <summary>
    /// Icon and amount get separate objects, so the row can set them side by side and the square
    /// sizes the icon alone.
    /// </summary>
    private static SceneObject Group(Picture icon, Label amount) => new("Group")
    {
        new Row { Spacing = 8, Alignment = Alignment.Center },
        new SceneObject("Icon") { Square(46), icon },
        new SceneObject("Amount") { amount },
    };

    /// <summary>
    /// Takes the line out of the row's layout, so that it keeps its band across the price instead
    /// of standing next to it. It changes the object it is given and returns that same object,
    /// which lets the call stand inside the initializer.
    /// </summary>
    private static SceneObject Over(SceneObject line)
    {
        line.Add(new LayoutElement { Ignored = true });
        return line;
    }

    /// <summary>
    /// The minimum holds for the width alone, so a crowded row has a lower bound for the icon's
    /// width but none for its height.
    /// </summary>
    private static LayoutElement Square(float size) => new() { MinWidth = size, PreferredWidth = size, PreferredHeight = size };
}
