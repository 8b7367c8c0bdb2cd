using System.Collections;
using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>
/// The reading screen of one book: the place, the people in it, what they say and what the reader can answer. It never steps the
/// story; taps and choices go back to the <see cref="BookController"/>.
/// </summary>
internal sealed partial class UIBookInfo : Component
{
    /// <summary>Above the lower edge, for a choice that is higher than the usual place of the text.</summary>
    private const float ChoiceMargin = 50;

    private const float LiftSpeed = 16;
    private const float FullGrowthHeight = 410;
    private const float PortraitHeight = 0.6f;

    /// <summary>The book's counters hang there. The picture of a bust has a little air above the head.</summary>
    private const float CountersHeight = 40;

    private const float SmallestBust = 0.4f;

    private BookSkin _skin = null!;
    private CharacterLayers _people = null!;
    private float _portraitY;
    private float _lift;
    private float _wantedLift;

    /// <summary>The screen that was built last.</summary>
    public static UIBookInfo? Instance { get; private set; }

    public required Picture LocationImage { get; init; }

    /// <summary>A tap on it leads on.</summary>
    public required PointerArea TapArea { get; init; }

    public required Portrait MainCharacter { get; init; }
    public required Portrait SecondCharacter { get; init; }
    public required SceneObject MainHeroBlock { get; init; }
    public required SceneObject SecondHeroBlock { get; init; }

    /// <summary>What nobody says.</summary>
    public required SceneObject TellerBlock { get; init; }

    public required ChoiceBlock Choices { get; init; }
    public required ResourcePanel ResourcePanel { get; init; }
    public required SceneObject IncreaseResBlockPattern { get; init; }
    public required Notice Notification { get; init; }
    public required Notice ConsequencesBlock { get; init; }
    public required ChooseLookWindow LookWindow { get; init; }
    public required NameWindow NameWindow { get; init; }
    public required WardrobeWindow Wardrobe { get; init; }

    public string BookID { get; private set; } = "";

    public BookController BookC { get; private set; } = null!;

    /// <summary>Where the hero's text hangs when nothing is too high for it.</summary>
    public Vector2 baseTextAndChoisesPosition { get; private set; }

    private SubchapterDivider Divider { get; set; } = null!;

    private AJLinkerMeta Meta => BookC.BundlesC.Meta!;

    private SceneObject MainCharacterRoot => MainCharacter.Owner.Parent!;

    private SceneObject SecondCharacterRoot => SecondCharacter.Owner.Parent!;

    /// <summary>Everything that is said and asked.</summary>
    private SceneObject TextRoot => MainHeroBlock.Parent!;

    public void Init(string book, BookController reader, SubchapterDivider divider)
    {
        (BookID, BookC, Divider) = (book, reader, divider);
        _skin = new BookSkin(book, reader.BundlesC);
        _people = new CharacterLayers(reader.BundlesC, reader.FlowPlayer, reader.GetRacesList);

        Dress();
        ListenToReader();
        HideDialogueFragments();
        HideAllWindows();
        ConsequencesBlock.Hide();
        Choices.Clear();
        StartRoutine(SetBasePosition());
    }

    public void Hide()
    {
        HideDialogueFragments();
        // What was about to be said belongs to a place in the story that may not be the next one.
        (_bareTimer, _afterPlace) = (0, null);
        Owner.Active = false;
    }

    public void HideAllWindows()
    {
        foreach (var window in Notification.Owner.Parent!.Children) window.Active = false;
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnUpdate()
    {
        UpdatePlace();
        if (_lift != _wantedLift) Lift();
        if (!GameController.BuildForTesters || Input.IsTyping) return;
        if (Input.WasReleased(Key.R)) BookC.EndCurrentChapter();
        if (Input.WasReleased(Key.E)) BookC.EndCurrentChapter(isEndBook: true);
    }

    /// <summary>Puts texts and people where this book wants them, as soon as the screen's size is known.</summary>
    private IEnumerator SetBasePosition()
    {
        while (WorldCanvasData.WrapperBoxHeight == 0) yield return null;

        var height = WorldCanvasData.WrapperBoxHeight;
        var look = ServerManager.JsonData?.bookUIData ?? new BookUIData();
        var own = look.textBlockPositionData?.Find(position => position.bookName == BookSlots.BaseId(BookID));
        baseTextAndChoisesPosition = new(0, height * (own?.shiftKoefficient ?? look.standartTextBlockShiftCoefficient));
        MainHeroBlock.Rect.AnchoredPosition = SecondHeroBlock.Rect.AnchoredPosition = baseTextAndChoisesPosition;
        TellerBlock.Rect.AnchoredPosition = new(0, height * (own?.tellerBlockShiftKoefficient ?? look.standartTextBlockShiftCoefficient));
        _portraitY = BookInfo.IsFullGrowthHero(BookID) ? FullGrowthHeight : PortraitHeight * height;
        PlaceText();
    }

    /// <summary>Lifts a choice that would not fit, and with it whoever asks.</summary>
    private void PlaceText()
    {
        _wantedLift = 0;
        if (Choices.Owner.IsActiveInTree)
        {
            Rect.LayOutNow();
            var missing = Choices.Rect.Height - baseTextAndChoisesPosition.Y;
            if (missing > 0) _wantedLift = missing + ChoiceMargin;
        }

        Lift();
    }

    /// <summary>Glides rather than jumps.</summary>
    private void Lift()
    {
        var missing = _wantedLift - _lift;
        _lift = MathF.Abs(missing) < 1 ? _wantedLift : _lift + missing * Math.Min(1, Clock.Delta * LiftSpeed);
        MainHeroBlock.Rect.AnchoredPosition = baseTextAndChoisesPosition + new Vector2(0, _lift);

        // A figure stands behind the choice, and is tall enough for it; lifted, it would lose its head.
        if (BookInfo.IsFullGrowthHero(BookID)) PlacePeople(_portraitY, 1);
        else PlaceBusts(_portraitY + _lift - PortraitTemplate.BustFoot);
    }

    /// <summary>They stand on the text, and become smaller before they reach the counters.</summary>
    private void PlaceBusts(float foot)
    {
        var room = WorldCanvasData.WrapperBoxHeight - CountersHeight - foot;
        var scale = Math.Clamp(room / PortraitTemplate.BustSize.Y, SmallestBust, 1);
        PlacePeople(foot + PortraitTemplate.BustFoot * scale, scale);
    }

    private void PlacePeople(float y, float scale)
    {
        MainCharacterRoot.Rect.AnchoredPosition = SecondCharacterRoot.Rect.AnchoredPosition = new(0, y);
        MainCharacterRoot.Rect.Scale = SecondCharacterRoot.Rect.Scale = new(scale, scale, 1);
    }
}
