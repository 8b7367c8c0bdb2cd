using System.Globalization;
using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>Dresses the screen in the book's own art and colours, and lets it react.</summary>
internal sealed partial class UIBookInfo
{
    /// <summary>Book art, and the font sizes that belong to it, are drawn twice as large as they are shown.</summary>
    private const float ArtScale = 0.5f;

    private const float ChangeSeconds = 3;
    private const string Windows = "TextAndChoices/WrapperBox/WindowsAndNotifications/";

    private static readonly Color TextColor = Color.Hex("#FFE8B9");

    /// <summary>Where each picture of a book belongs: names of objects, anywhere below the path.</summary>
    private static readonly (string Below, string Name, string Asset)[] Parts =
    [
        ("TextAndChoices", "BackgroundSmall", "TextPlates/small_text_plate"),
        ("TextAndChoices", "BackgroundMedium", "TextPlates/medium_text_plate"),
        ("TextAndChoices", "BackgroundBig", "TextPlates/big_text_plate"),
        ("TextAndChoices", "BackgroundHuge", "TextPlates/huge_text_plate"),
        ("TextAndChoices", "TextBackground", "TextPlates/small_text_plate"),
        ("TextAndChoices", "CharacterNameBlock", "TextPlates/character_name_plate"),
        ("TextAndChoices", "ChoiceWith2Lines", "Choice/ChoiceBackgrounds/choice_2_variants_background"),
        ("TextAndChoices", "ChoiceWith3Lines", "Choice/ChoiceBackgrounds/choice_3_variants_background"),
        ("TextAndChoices", "ChoiceWith4Lines", "Choice/ChoiceBackgrounds/choice_4_variants_background"),
        ("TextAndChoices", "LockIcon", "Choice/Lock/choice_lock"),
        ("TextAndChoices", "TimerIcon", "Choice/Timer/choice_timer_background"),
        ("TextAndChoices", "WarningBlock", "Others/MessagePopups/message_popup_background"),
        ("TextAndChoices", "WarnIcon", "Others/ConsequensesIcon/consequences_icon"),
        ("TextAndChoices", "Notification", "Others/MessagePopups/message_popup_background"),
        ("TextAndChoices", "AcceptButton", "Choice/ChoiceButtons/default/btn_idle"),
        (Windows + "TypeYourName", "InputParent", "TextPlates/small_text_plate"),
        (Windows + "TypeYourName", "InputField", "Others/InputField/input_bar_background"),
        (Windows + "ChooseYourLook", "TextBlock", "Others/Wardrobe/text_plate"),
        (Windows + "Wardrobe", "TextBlock", "Others/Wardrobe/text_plate"),
    ];

    private bool IsLegacyA => Settings.LegacyBooksA.Any(BookID.Contains);

    private bool IsLegacyB => Settings.LegacyBooksB.Any(BookID.Contains);

    private float LineSize => Meta.UITextBlockFontSize * ArtScale;

    /// <summary>Announces a change of one of the book's own currencies.</summary>
    public void ShowIncreaseResourcesBlock(int index, int amount)
    {
        if (_skin.Currencies.ElementAtOrDefault(index) is not { } currency) return;
        var plate = IncreaseResBlockPattern.Copy();
        plate.Need<Picture>().Sprite = _skin.ChangePlate(currency);
        plate.Child("Value").Need<Label>().Text = amount.ToString("+0;-0;0", CultureInfo.InvariantCulture);
        plate.MoveFirst();
        plate.Need<Notice>().Show(ChangeSeconds);
    }

    private Sprite? PlateFor(EChEmotion emotion) => BookInfo.IsFullGrowthHero(BookID) ? null : _skin.EmotionPlate(emotion);

    private void Dress()
    {
        if (!_skin.isBookBaseUI)
        {
            foreach (var (below, name, asset) in Parts)
            {
                if (_skin.Find(asset) is not { } sprite) continue;
                // Workers decode it now, so that no line waits for its plate.
                sprite.Prepare();
                foreach (var part in Owner.Child(below).Tree().Where(part => part.Name == name))
                    if (part.Get<Picture>() is { } picture) picture.Sprite = sprite;
            }
        }

        PaintTexts();
        ResourcePanel.Build(_skin, Meta);
        ConsequencesBlock.Text!.Text = Localiz.G("InBookWarBlockLabel");

        // Plates with a wide ornament at their left end.
        if (!Settings.NamePlateBooks.Contains(BookSlots.BaseId(BookID)) || BookInfo.IsFullGrowthHero(BookID)) return;
        MainHeroBlock.Child("CharacterNameBlock").Rect.AnchoredPosition += new Vector2(9, 0);
    }

    private void PaintTexts()
    {
        var main = Meta.UIOverridedTextColor ? ColorOf(Meta.UITextColor) ?? TextColor : TextColor;
        var outline = Meta.UIOverridedTextColor ? ColorOf(Meta.UIOutlineColor) : null;
        foreach (var label in Owner.AllBelow<Label>())
        {
            var isAmount = label.Owner.Name is "ResCountText" or "value" or "Value";
            var isName = label.Owner.Parent!.Name == "CharacterNameBlock";
            label.Color = (isAmount ? ColorUnlessBlack(Meta.UIResTextColor) : isName ? ColorUnlessBlack(Meta.UIChNameTextColor) : null) ?? main;
            if (outline is { A: > 0 } color && !isAmount && !isName) label.Owner.Add(new Outline { Color = color, Width = 1 });
        }
    }

    private void ListenToReader()
    {
        // Pressed when the window went away: that was no tap.
        TapArea.Released.Add(_ =>
        {
            if (Input.PointerReleased) ContinueNext();
        });
        LookWindow.AcceptButton.Clicked.Add(_ => Accept(AcceptLook));
        NameWindow.Accepted.Add(() => Accept(AcceptName));
        Wardrobe.AcceptButton.Clicked.Add(_ => Accept(() => BookC.WardrobeAcceptHandler(Wardrobe.Variants.Selected)));
        Choices.Puzzle.GetBelow<Button>()!.Clicked.Add(() => UIManager.Instance!.StartRoutine(UIManager.Instance.ExitReadingRunCogmere()));

        static void Accept(Action action)
        {
            SoundC.Play(GameSoundE.M_DefaultClick);
            action();
        }
    }

    /// <summary>Red, green, blue and alpha, each 0..255; null when the book names none.</summary>
    private static Color? ColorOf(List<int> channels) =>
        channels is [var red, var green, var blue, ..] ? new Color(red / 255f, green / 255f, blue / 255f, channels is [_, _, _, var alpha, ..] ? alpha / 255f : 1) : null;

    /// <summary>By black a book leaves the colour of names and amounts to the game.</summary>
    private static Color? ColorUnlessBlack(List<int> channels) => channels.Take(3).Any(channel => channel > 0) ? ColorOf(channels) : null;
}
