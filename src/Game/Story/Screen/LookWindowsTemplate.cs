/*
 * Builds the object trees for the windows in which the reader picks looks, tries on clothes or
 * types a name. Each public method makes its parts, hands them to one window component and returns
 * the finished root. Looks and the plain Wardrobe share a row of busts, while FullWardrobe has
 * whole figures that two arrows step through; both wardrobes end in the private Wardrobe overload.
 * Title and Accept make new objects with each call, so a caller may move them or add to them.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;
using Theme = Velmora.Game.Shell.Theme;

namespace Velmora.Game.Story.Screen;

/// <summary>The windows in which the reader shapes the hero.</summary>
internal static class LookWindowsTemplate
{
    /// <summary>
    /// ChooseLookWindow.Show takes Portraits[i] for each look it is given, so this must not be less
    /// than the longest list: a fourth look would have no portrait.
    /// </summary>
    private const int MostVariants = 3;
    private const int MostFigures = 6;

    /// <summary>How far variants lie over each other.</summary>
    private const float Overlap = 30;

    /// <summary>The windows stand in the lower part, where a place is dark, as a conversation does.</summary>
    private const float Middle = -90;

    public static SceneObject Looks(bool isFullGrowth)
    {
        var (title, accept) = (Title(), Accept());
        var panel = VariantPanel(withPrices: false, isFullGrowth);
        return new SceneObject("ChooseYourLook", Place.Stretch())
        {
            new ChooseLookWindow { Title = title.GetBelow<Label>()!, AcceptButton = accept.Need<PointerArea>(), AcceptText = TextOf(accept), Variants = panel.Need<Variants>() },
            title,
            panel,
            accept,
        };
    }

    public static SceneObject Wardrobe()
    {
        var (title, accept) = (Title(), Accept());
        var panel = VariantPanel(withPrices: true);
        return Wardrobe(title, accept, panel.Need<Variants>(), panel);
    }

    /// <summary>One figure at a time, from head to foot.</summary>
    public static SceneObject FullWardrobe()
    {
        var (title, accept) = (Title(), Accept());
        // The usual places, at Middle + 240 = 150 and Middle - 200 = -290, lie within the figure's
        // 390 above and below the centre, so title and button move to the edges here.
        title.Rect.Take(Place.At(0.5f, 1, 390, 62, 0, -12));
        accept.Rect.Take(Place.At(0.5f, 0, 430, 70, 0, 36));
        var figures = new SceneObject("Figures", Place.Stretch()) { new FadeGroup() };
        var portraits = new List<Portrait>();
        for (var i = 0; i < MostFigures; i++)
        {
            var figure = PortraitTemplate.Figure("Figure", Place.Center(390, 780));
            portraits.Add(figure.Need<Portrait>());
            figures.Add(new SceneObject($"Clothes_{i}", Place.Stretch()) { new FadeGroup(), figure });
        }

        var variants = new Variants { Portraits = portraits, ShowsOne = true };
        figures.Add(variants);
        // The strip is 500 wide and a figure 390, which leaves (500 - 390) / 2 = 55 on each side
        // for arrows of 56. It follows the figures among the parts and so lies above them.
        return Wardrobe(title, accept, variants, figures, new SceneObject("SelectionPanel", Place.Center(500, 80))
        {
            Arrow("Left", 0, "UI/back", () => variants.Move(-1)),
            Arrow("Right", 1, "UI/arrow_right", () => variants.Move(1)),
        });
    }

    public static SceneObject Name(bool isFullGrowth)
    {
        var (title, accept) = (new Label { Font = Styles.StoryFont, Size = 24, MinSize = 14 }, Accept());
        accept.Rect.Take(Place.Center(300, 70, 0, Middle - 196));
        // The bust reaches from 80 - 168 = -88 up to 248, and the input panel's upper edge is at
        // -150 + 90 = -60. The panel is added later, so it covers the lowest 28 of the bust.
        var hero = PortraitTemplate.Bust("Hero", Place.Center(PortraitTemplate.BustSize.X, PortraitTemplate.BustSize.Y, 0, Middle + 170), isFullGrowth);
        // The pictures look to the left; mirrored, the hero looks to the right.
        hero.Rect.Scale = new Vector3(-1, 1, 1);
        var text = new Label { Font = Styles.UiFont, Size = 24, Bold = true, MaxLines = 1 };
        // NameWindow puts the suggested name here and falls back on it when nothing is typed. It
        // has the same insets as the typed text, so both start at one spot.
        var suggestion = new Label { Font = Styles.UiFont, Size = 24, MaxLines = 1, Tint = Color.White.WithAlpha(0.55f) };
        var field = new TextField { Label = text, Placeholder = suggestion, MaxLength = 20 };
        return new SceneObject("TypeYourName", Place.Stretch())
        {
            new NameWindow { Title = title, AcceptText = TextOf(accept), AcceptButton = accept.Need<PointerArea>(), Input = field, Hero = hero.Need<Portrait>() },
            hero,
            new SceneObject("InputParent", Place.Center(450, 180, 0, Middle - 60))
            {
                Plate("UI/panel"),
                new SceneObject("TypeNameLabel", Place.Top(60, margin: 16, side: 24)) { title },
                new SceneObject("InputField", Place.Bottom(68, margin: 22, side: 30))
                {
                    Plate("UI/field"),
                    field,
                    new SceneObject("Placeholder", Place.Stretch(24, 4, 24, 4)) { suggestion },
                    new SceneObject("Text", Place.Stretch(24, 4, 24, 4)) { text },
                },
            },
            accept,
        };
    }

    private static SceneObject Wardrobe(SceneObject title, SceneObject accept, Variants variants, params ReadOnlySpan<SceneObject> parts)
    {
        var price = new Label { Font = Styles.UiFont, Size = 22, Bold = true, MaxLines = 1 };
        // From here on the button has two labels, so its caption is found through the child named
        // Text and not as the first label below.
        accept.Add(new SceneObject("PremiumValue", Place.At(1, 0.5f, 48, 40, -46, 2)) { price });
        var window = new SceneObject("Wardrobe", Place.Stretch())
        {
            new WardrobeWindow
            {
                Title = title.GetBelow<Label>()!,
                AcceptButton = accept.Need<PointerArea>(),
                AcceptPicture = accept.Need<Picture>(),
                AcceptText = TextOf(accept),
                PremiumValue = price,
                Variants = variants,
            },
        };
        foreach (var part in parts) window.Add(part);
        window.Add(title);
        window.Add(accept);
        return window;
    }

    private static SceneObject VariantPanel(bool withPrices, bool isFullGrowth = false)
    {
        // Boxes of 150 with -30 between them take 3 * 150 - 2 * 30 = 390 of the 430, or 507 once
        // the panel is scaled by 1.3, which still fits a sheet of 540.
        var panel = new SceneObject("VariantPanel", Place.Center(430, 240, 0, Middle + 10)) { new FadeGroup(), new Row { Alignment = Alignment.Bottom, ControlHeight = false, Spacing = -Overlap } };
        panel.Rect.Scale = new Vector3(1.3f);
        var portraits = new List<Portrait>();
        for (var i = 1; i <= MostVariants; i++)
        {
            var place = Place.At(0.5f, 0, PortraitTemplate.BustSize.X, PortraitTemplate.BustSize.Y);
            var variant = withPrices ? PortraitTemplate.Dressed($"{i}Variant", place) : PortraitTemplate.Bust($"{i}Variant", place, isFullGrowth);
            // The plate is the only Picture here so far. PricePlate brings another, and Portrait
            // adds its layers when it draws, so this search has to come first.
            variant.GetBelow<Picture>()!.TakesInput = true;
            if (withPrices) variant.Add(PricePlate());
            // Names count from 1 but the list from 0: 1Variant is Portraits[0].
            portraits.Add(variant.Need<Portrait>());
            panel.Add(new SceneObject($"Box{i}", Place.Sized(150, 240)) { new LayoutElement(), variant });
        }

        panel.Add(new Variants { Portraits = portraits });
        return panel;
    }

    /// <summary>Variants are mirrored; a price must not be.</summary>
    private static SceneObject PricePlate()
    {
        var plate = new SceneObject("WardrobePricePlate", Place.At(0.5f, 0, 150, 61, 0, -16))
        {
            new Picture { Sprite = Getter.GetSpriteByPath("UI/chip") },
            new SceneObject("Value", Place.Stretch(14, 4, 62, 6)) { new Label { Font = Styles.UiFont, Size = 30, MinSize = 16, Bold = true, MaxLines = 1 } },
        };
        plate.Rect.Scale = new Vector3(-1, 1, 1);
        return plate;
    }

    private static SceneObject Title() => new("TextBlock", Place.Center(450, 65, 0, Middle + 240))
    {
        Plate("UI/panel"),
        new SceneObject("Text", Place.Stretch(70, 6, 70, 8)) { new Label { Font = Styles.StoryFont, Size = 24, MinSize = 12, MaxLines = 1 } },
    };

    private static SceneObject Accept() => new("AcceptButton", Place.Center(300, 70, 0, Middle - 200))
    {
        Plate("UI/button_side"),
        new PointerArea(),
        new Deliberate(),
        new ButtonScaleStates(),
        new SceneObject("Text", Place.Stretch(24, 6, 24, 8)) { new Label { Font = Styles.UiFont, Size = 24, MinSize = 13, Bold = true, MaxLines = 1 } },
    };

    private static SceneObject Arrow(string name, float side, string icon, Action click)
    {
        var button = new Button();
        button.Clicked.Add(click);
        // Looks alone would mean this class's own method, hence the name through Theme. A side of
        // 0 puts the arrow at the parent's left edge, 1 at its right.
        return new SceneObject(name, Place.At(side, 0.5f, 56, 56)) { Plate("UI/chip"), button, new SceneObject("Icon", Place.Center(30, 30)) { Theme.Looks.Icon(icon) } };
    }

    private static Label TextOf(SceneObject button) => button.Child("Text").Need<Label>();

    private static Picture Plate(string sprite) => new() { Sprite = Getter.GetSpriteByPath(sprite), Mode = PictureMode.Sliced, BorderScale = 0.5f, TakesInput = true };
}
