/*
 * Builds the whole reading screen as one tree and puts references to its working parts into
 * UIBookInfo. Build first makes the people, the three text blocks, the counters, messages and
 * windows, then nests them so that later children lie over earlier ones: place and people at the
 * back, text above them, windows in front. The flag isFullGrowth chooses between busts and whole
 * figures, both for the people and for the windows.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Story.Screen;

/// <summary>
/// The reading screen, on a sheet of 540 × 960. Book art is drawn twice as large as it is shown here. The skin of a book finds the
/// parts by their names.
/// </summary>
[Template<UIBookInfo>(name: "UI/StandartUI/StandartUI")]
internal static class StandartUITemplate
{
    private const float TapWidth = 515;
    /// <summary>
    /// Measured from the lower edge, this leaves 960 - 850 = 110 at the top of the sheet free of
    /// the tap area; the counters end at 54, well inside that strip.
    /// </summary>
    private const float TapHeight = 850;

    private static Sprite? Plate => Resources.LoadSprite("BaseResources/Root/TextPlates/small_text_plate");

    public static SceneObject Build() => Build(isFullGrowth: false);

    /// <param name="isFullGrowth">People are seen from head to foot, without plates behind them.</param>
    public static SceneObject Build(bool isFullGrowth)
    {
        var place = new Picture { Color = Color.Black };
        var hero = Person("MainHeroRolBlock", isHero: true, isFullGrowth);
        var other = Person("SecondRoleBlock", isHero: false, isFullGrowth);
        var tapArea = new PointerArea();

        var heroText = Speech("TextBlock", hasName: true);
        var choices = ChoiceBlockTemplate.Build();
        var heroBlock = Block("MainHeroBlock");
        heroBlock.Add(heroText);
        heroBlock.Add(choices);
        heroBlock.Add(NamePlate(isLeft: true));

        var otherBlock = Block("SecondRoleBlock");
        var otherText = Speech("Speech", hasName: true);
        otherBlock.Add(otherText);
        otherBlock.Add(NamePlate(isLeft: false));

        var tellerBlock = Block("TellerBlock");
        var tellerText = Speech("Speech", hasName: false);
        tellerBlock.Add(tellerText);

        var resources = ResourcePanelTemplate.Build();
        var (changes, change) = ResourcePanelTemplate.Changes();
        var looks = LookWindowsTemplate.Looks(isFullGrowth);
        // Both variants carry a WardrobeWindow at their root, so the Need below works for either.
        var wardrobe = isFullGrowth ? LookWindowsTemplate.FullWardrobe() : LookWindowsTemplate.Wardrobe();
        var name = LookWindowsTemplate.Name(isFullGrowth);
        var notification = Message("Notification", "UI/panel");
        var consequences = Consequences();

        return new SceneObject("StandartUI", Place.Stretch())
        {
            new WorldCanvasData(),
            new UIBookInfo
            {
                LocationImage = place,
                TapArea = tapArea,
                MainCharacter = hero.GetBelow<Portrait>()!,
                SecondCharacter = other.GetBelow<Portrait>()!,
                MainHeroBlock = heroBlock,
                SecondHeroBlock = otherBlock,
                TellerBlock = tellerBlock,
                Choices = choices.Need<ChoiceBlock>(),
                ResourcePanel = resources.Need<ResourcePanel>(),
                IncreaseResBlockPattern = change,
                Notification = notification.Need<Notice>(),
                ConsequencesBlock = consequences.Need<Notice>(),
                LookWindow = looks.Need<ChooseLookWindow>(),
                NameWindow = name.Need<NameWindow>(),
                Wardrobe = wardrobe.Need<WardrobeWindow>(),
            },

            new SceneObject("TopAndCharacter", Place.Stretch())
            {
                new SceneObject("Root", Place.Stretch())
                {
                    new SceneObject("LocationBackground", Place.Stretch()) { place },
                    new SceneObject("ContinueHandlerWrapper", Place.At(0.5f, 0, TapWidth, TapHeight))
                    {
                        new Picture { Color = Color.Clear, TakesInput = true },
                        tapArea,
                    },
                    hero,
                    other,
                },
            },

            new SceneObject("TextAndChoices", Place.Stretch())
            {
                new SceneObject("WrapperBox", Place.Stretch())
                {
                    // Order decides what covers what: text at the back, then consequences, changes
                    // and counters, and in front the notification and windows, which share one
                    // FadeGroup.
                    new SceneObject("Root", Place.Stretch()) { heroBlock, otherBlock, tellerBlock, HideTextButton() },
                    consequences,
                    changes,
                    resources,
                    new SceneObject("WindowsAndNotifications", Place.Stretch()) { new FadeGroup(), notification, name, looks, wardrobe },
                },
            },
        };
    }

    /// <summary>Somebody on one side of the screen. The pictures look to the left, so the one on the left is turned around.</summary>
    private static SceneObject Person(string name, bool isHero, bool isFullGrowth)
    {
        // Serves as the sign of both offset and mirror: -1 puts the hero left of the middle and
        // turns the pictures around, 1 leaves the other person on the right as drawn.
        var side = isHero ? -1 : 1;
        var bust = PortraitTemplate.BustSize;
        // Measured from a point 500 above the sheet's lower edge. A whole figure is centred at 500
        // - 225 = 275, so its box spans -405 to 955: it ends just under the top of 960 and runs
        // off the sheet below. A bust's centre lies at 336 / 2 - 256 = -88 from the point, which
        // puts its foot 256 beneath the point, at 244.
        var figure = isFullGrowth
            ? PortraitTemplate.Figure("5Agnle", Place.Center(680, 1360, side * 70, -225))
            : PortraitTemplate.Bust("5Agnle", Place.Center(bust.X, bust.Y, side * 102, bust.Y / 2 - PortraitTemplate.BustFoot));
        figure.Rect.Scale = new Vector3(side, 1, 1);
        return new SceneObject(name, new Place(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0.5f), new(0, 500), new(540, 10))) { figure };
    }

    /// <summary>Hangs from a point that the layout of the book decides.</summary>
    private static SceneObject Block(string name) => new(name, new Place(Vector2.Zero, new(1, 0), new(0.5f, 1), new(0, 330), Vector2.Zero));

    /// <summary>
    /// Plate heights must rise, as SpeechBlock.Show walks up from the wanted plate until one is
    /// high enough: if 160 is needed, 114 and 154 are passed over and 188 is taken. PlateFor
    /// answers 3 when there are no limits, which is the last of these four.
    /// </summary>
    private static SceneObject Speech(string name, bool hasName)
    {
        var text = new Label
        {
            Font = Styles.StoryFont,
            LineHeight = 1.06f,
            MinSize = 15,
            Margin = hasName ? new Padding(26, 26, 24, 18) : new Padding(26, 26, 16, 16),
        };
        (string Name, float Height)[] sizes = [("BackgroundSmall", 114), ("BackgroundMedium", 154), ("BackgroundBig", 188), ("BackgroundHuge", 250)];
        // ToList matters: a lazy query would make new pictures on each pass, and the plates that
        // SpeechBlock switches would not be those in the tree.
        var plates = sizes.Select(size => (size.Name, size.Height, Picture: new Picture { Sprite = Plate, Mode = PictureMode.Sliced, BorderScale = 0.5f })).ToList();
        var backgrounds = new SceneObject("Backgrounds", Place.Top(0));
        foreach (var plate in plates) backgrounds.Add(new SceneObject(plate.Name, Place.Top(plate.Height)) { plate.Picture });
        return new SceneObject(name, Place.Top(0))
        {
            new SpeechBlock { Text = text, Plates = [.. plates.Select(plate => plate.Picture)] },
            backgrounds,
            new SceneObject("Text", Place.Top(95)) { text },
        };
    }

    /// <summary>
    /// The plate is 46 high and stands out 25 above the block, so 46 - 25 = 21 of it lies over the
    /// text's plate. The upper margin of 24 that Speech takes with a name keeps the first line
    /// clear of it.
    /// </summary>
    private static SceneObject NamePlate(bool isLeft) => new("CharacterNameBlock", Place.At(isLeft ? 0 : 1, 1, 200, 46, isLeft ? 16 : -16, 25))
    {
        new Picture { Sprite = Getter.GetSpriteByPath("UI/chip"), Mode = PictureMode.Sliced, BorderScale = 0.5f },
        new SceneObject("Name", Place.Stretch(26, 3, 26, 5))
        {
            new Label { Font = Styles.UiFont, Size = 21, MinSize = 12, Bold = true, MaxLines = 1, Tags = true },
        },
    };

    /// <summary>All messages have one place, so that the newest covers the one before.</summary>
    private static SceneObject Message(string name, string sprite)
    {
        var text = new Label { Font = Styles.UiFont, Size = 20, MinSize = 12 };
        // Notice fades through a FadeGroup on its own object, so the two belong together.
        return new SceneObject(name, Place.At(0.5f, 1, 430, 70, 0, -118))
        {
            new Notice { Text = text },
            new FadeGroup(),
            new Picture { Sprite = Getter.GetSpriteByPath(sprite), Mode = PictureMode.Sliced, BorderScale = 0.5f },
            new SceneObject("Text", Place.Stretch(40, 8, 40, 8)) { text },
        };
    }

    private static SceneObject Consequences()
    {
        var block = Message("WarningBlock", "UI/panel");
        var text = block.Child("Text");
        // The icon covers the left side up to 60 - 2 = 58, so the text starts at 66.
        text.Rect.Take(Place.Stretch(66, 6, 44, 6));
        text.Need<Label>().MaxLines = 1;
        block.Add(new SceneObject("WarnIcon", Place.At(0, 0.5f, 60, 60, -2)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/hint"), KeepAspect = true } });
        return block;
    }

    /// <summary>
    /// The corner of 22 is half of 44, which makes the button round.
    /// </summary>
    private static SceneObject HideTextButton() => new("HideText", Place.At(1, 1, 44, 44, 33, -10))
    {
        new ViewContextButton(),
        new Picture { Color = Palette.Night.WithAlpha(0.45f), Corner = 22, TakesInput = true },
        new SceneObject("Icon", Place.Center(26, 26)) { Looks.Icon("UI/eye") },
    };
}
