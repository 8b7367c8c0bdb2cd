/*
 * Checks the reading screen through real taps and keys: the questions about the hero, the pace of
 * lines, when an option may be chosen and what it costs, and the clothes, colours and sounds
 * around the text. Begin brings most story tests to the first line of the sampler, from where each
 * reads on to its own moment. Time is the stage's, so a test decides how long something has been
 * visible before it taps. A few tests skip the story and try one part alone.
 */
using System.Numerics;
using Velmora.Game.Story.Screen;

namespace Velmora.Game.Tests.Story;

public sealed class ReadingScreenTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    /// <summary>
    /// Looked up anew at each use, so it doesn't hold on to a block from a screen that has gone.
    /// </summary>
    private SpeechBlock Speech => World.FindComponent<SpeechBlock>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_a_player_types_as_a_name_is_shown_as_it_is()
    {
        // The name looks like the start of a bold tag; if it were read as markup, the tag would be
        // missing from the shown line.
        Begin("<b>Jo-2");
        _game.ReadUntil("You came");
        Assert.Contains("You came, <b>Jo-2.", Stage.Texts);
    }

    [Fact]
    public void A_name_can_be_typed_at_once_and_given_with_enter()
    {
        _game.OpenBook("sampler");
        _game.TakeLooks();
        // Nothing is tapped before the typing, so the name field must already have the focus.
        Stage.Type("Ada");
        Stage.Press(Key.Enter);
        Stage.Until(() => _game.Reader.isIntroModeFinished, what: "The beginning of the story");
        Assert.Equal("Ada", _game.Reader.PlayerName);
    }

    [Fact]
    public void No_more_looks_are_offered_than_a_book_has()
    {
        _game.OpenBook("sampler");
        _game.Reader.BundlesC.Meta!.CustomHairCount = 2;
        var offered = new List<int>();
        // The second that passes between rounds lets the next question arrive, or the window go,
        // before the loop looks again. The book is cut to two hairstyles beforehand, so the third
        // round must count two boxes.
        for (; World.Find("ChooseYourLook") is not null; Stage.Run(1))
        {
            offered.Add(Enumerable.Range(1, 3).Count(number => World.Find($"Box{number}") is not null));
            Stage.Tap("Choose");
        }

        // Woman or man, skin, hair.
        Assert.Equal([2, 3, 2], offered);
    }

    [Fact]
    public void Looks_are_not_taken_by_a_tap_that_was_meant_for_the_loading_picture()
    {
        _game.EnterMenu();
        UIManager.Instance!.OpenBook("sampler", BookOpening.Next("sampler"));
        Stage.Until(() => World.FindComponent<BookLoadingScreenController>() is { HasLeft: true }, what: "The first question");
        var window = World.FindComponent<ChooseLookWindow>()!;
        var question = window.Title.Text;
        // The first tap comes half a second after the loading picture has left and must be
        // ignored. The second comes at 1.5 seconds and must bring the next question, which shows
        // as a changed title.
        foreach (var isTaken in (bool[])[false, true])
        {
            Stage.Run(0.5f);
            Stage.Tap(window.AcceptButton.Rect.ScreenPosition);
            Stage.Run(0.5f);
            Assert.Equal(isTaken, window.Title.Text != question);
        }
    }

    [Fact]
    public void A_tap_passes_no_line_unread()
    {
        Begin();
        Stage.Tap(TestGame.Anywhere);
        Stage.Run(0.2f);
        // Tomas has come, but hasn't spoken yet.
        Stage.Tap(TestGame.Anywhere);
        Assert.Contains("You came, Ada.", Stage.Texts);
        // This tap only finishes the typing and leaves the line in place; it takes another tap, a
        // moment later, to go on.
        Stage.Tap(TestGame.Anywhere);
        Assert.False(Speech.IsTyping);
        Assert.Contains("You came, Ada.", Stage.Texts);
        Stage.Run(0.2f);
        Stage.Tap(TestGame.Anywhere);
        Assert.DoesNotContain("You came, Ada.", Stage.Texts);
    }

    [Fact]
    public void An_option_is_chosen_only_when_it_has_been_seen_and_is_open()
    {
        Begin();
        _game.ReadUntil("Which way?");
        _game.Tap();
        // The list has come with this tap; the next one was meant for the line.
        Stage.Tap(World.FindComponents<Label>().First(label => label.Text == "To the cellar.").Owner.Rect.ScreenPosition);
        Assert.Contains("To the cellar.", Stage.Texts);
        // A locked option stays in the list when it is chosen; an open one makes the list go away.
        _game.Choose("Ask for trust.");
        Assert.Contains("Ask for trust.", Stage.Texts);
        _game.Choose("Pay with embers.");
        Assert.DoesNotContain("Pay with embers.", Stage.Texts);
        Assert.Contains("2", Stage.Texts);
    }

    [Fact]
    public void Whoever_aims_at_a_price_pays_it_as_soon_as_it_can_have_been_read()
    {
        Begin();
        _game.ReadUntil("Which way?");
        _game.Tap();
        var place = World.FindComponents<Label>().First(label => label.Text == "Pay with embers.").Owner.Rect.ScreenPosition;
        // A tap 0.6 seconds after the list has come is too early to pay; the one at about 1.1
        // seconds counts.
        Stage.Run(0.6f);
        Stage.Tap(place);
        Assert.Contains("Pay with embers.", Stage.Texts);
        Stage.Run(0.5f);
        Stage.Tap(place);
        Assert.DoesNotContain("Pay with embers.", Stage.Texts);
    }

    /// <summary>
    /// The same spot is tapped at a steady pace, quickly or slowly, through the whole chapter, as
    /// by somebody who doesn't look.
    /// </summary>
    [Theory]
    [InlineData(0.4f)]
    [InlineData(0.9f)]
    public void Whoever_taps_on_and_on_pays_nothing_that_they_cannot_have_seen(float pause)
    {
        Begin();
        _game.Hearts = 15;
        var place = Vector2.Zero;
        foreach (var option in (string[])["Play the lamp puzzle", "Up, for hearts."])
        {
            _game.ReadUntil(option);
            // A first reading finds out where the option will appear; the chapter is then opened
            // again and tapped at that very place from its beginning.
            place = World.FindComponents<Label>().First(label => label.Text == option).Owner.Rect.ScreenPosition;
            _game.OpenBook("sampler", chapter: 1);
            while (!Stage.Texts.Contains(option)) TapOn();
            // Starts no round later than 1.8 seconds less one pause, so the last one ends at about
            // 1.8 seconds. Until then no hearts may go and no puzzle may open.
            for (var seen = Clock.RealTime; Clock.RealTime - seen < 1.8 - pause;) TapOn();

            Assert.Equal((15, MenuStates.OnReadingStories), (_game.Hearts, UIManager.Instance!.currentMenuState));
            Assert.Contains(option, Stage.Texts);
        }

        // Whoever goes on means it.
        for (var tap = 0; tap < 3; tap++) TapOn();
        // The option costs 10, so 15 hearts become 5; the three taps together may pay only once.
        Assert.Equal(5, _game.Hearts);

        void TapOn()
        {
            Stage.Tap(place);
            Stage.Run(pause);
        }
    }

    /// <summary>
    /// A tap falls every 0.4 seconds, so the ranges each allow a single one: the first, at 0.4, for
    /// whoever tapped elsewhere before, and the fifth, at 2.0, for whoever has been tapping this
    /// spot all along.
    /// </summary>
    [Theory]
    [InlineData(true, 0.3f, 0.7f)]
    [InlineData(false, 1.7f, 2.3f)]
    public void A_free_answer_is_for_whoever_aims_at_it_and_a_little_later_for_whoever_taps_on(bool aims, float earliest, float latest)
    {
        const string answer = "To the cellar.";
        Begin();
        _game.ReadUntil(answer);
        var place = World.FindComponents<Label>().First(label => label.Text == answer).Owner.Rect.ScreenPosition;
        _game.OpenBook("sampler", chapter: 1);
        while (!Stage.Texts.Contains(answer)) TapOn(aims ? TestGame.Anywhere : place);
        // The clock starts with the tap that brought the answers.
        var start = Clock.RealTime;
        while (Stage.Texts.Contains(answer)) TapOn(place);
        Assert.InRange(Clock.RealTime - start, earliest, latest);

        void TapOn(Vector2 point)
        {
            Stage.Run(0.4f);
            Stage.Tap(point);
        }
    }

    [Fact]
    public void A_bought_option_costs_nothing_the_next_time()
    {
        Begin();
        _game.ReadUntil("Up, for hearts.");
        _game.Hearts = 15;
        Stage.Frames();
        _game.Choose("Up, for hearts.");
        Assert.Equal(5, _game.Hearts);

        _game.OpenBook("sampler", chapter: 1);
        _game.ReadUntil("Up, for hearts.");
        // The price has gone from the option, and the 5 hearts that are left would not have paid
        // it.
        Assert.DoesNotContain("10", Stage.Texts);
        _game.Choose("Up, for hearts.");
        Assert.Equal(5, _game.Hearts);
        Assert.DoesNotContain("Up, for hearts.", Stage.Texts);
    }

    [Fact]
    public void A_question_that_was_left_open_does_not_lie_over_another_playthrough()
    {
        Begin();
        _game.LeaveBook();
        // The second slot has no hero yet, so opening it brings up the question about looks. The
        // book is left with that question unanswered.
        BookSlots.SetActiveSlot("sampler", 2);
        _game.OpenBook("sampler");
        Assert.NotNull(World.Find("ChooseYourLook"));
        _game.LeaveBook();

        BookSlots.SetActiveSlot("sampler", 1);
        _game.OpenBook("sampler");
        Stage.UntilText("The ferry leaves.", 2);
        Assert.Null(World.Find("ChooseYourLook"));
    }

    [Fact]
    public void A_book_on_light_paper_writes_in_black()
    {
        Begin();
        var meta = _game.Reader.BundlesC.Meta!;
        (meta.UIOverridedTextColor, meta.UITextColor, meta.UIOutlineColor) = (true, [0, 0, 0], [0, 0, 0, 0]);
        // An outline with an alpha of zero counts as none, so the text has no outline component at
        // all.
        Assert.Equal((Color.Black, null), Dress());

        meta.UIOutlineColor = [0, 0, 0, 128];
        // 128 of 255 is about 0.502, within the tolerance of a half.
        Assert.Equal(0.5f, Dress().Outline!.Value.A, 0.01f);

        (Color Text, Color? Outline) Dress()
        {
            // The screen is built again for each look at it, so that it takes up the colours just
            // changed in the book's facts.
            _game.Reader.UIC.BuildUI("sampler");
            var line = UIBookInfo.Instance!.TellerBlock.GetBelow<SpeechBlock>()!.Text;
            return (line.Color, line.Owner.Get<Outline>()?.Color);
        }
    }

    /// <summary>
    /// The limits are scaled by 0.8 to 32, 64 and 96, and a text must stay below one to fit its
    /// plate: 31 gets plate 0, 32 already plate 1, and 96 the last, 3. Without any limits the last
    /// plate is taken too.
    /// </summary>
    [Theory]
    [InlineData(10, new[] { 40, 80, 120 }, 0)]
    [InlineData(31, new[] { 40, 80, 120 }, 0)]
    [InlineData(32, new[] { 40, 80, 120 }, 1)]
    [InlineData(95, new[] { 40, 80, 120 }, 2)]
    [InlineData(96, new[] { 40, 80, 120 }, 3)]
    [InlineData(5, new int[0], 3)]
    public void A_text_gets_the_smallest_plate_that_holds_it(int length, int[] limits, int plate) =>
        Assert.Equal(plate, SpeechBlock.PlateFor(length, limits, 0.8f));

    /// <summary>
    /// The gender picks from the names between commas, so 1 gives "Ada". A book without genders
    /// keeps the text whole, a single name serves for either, and a blank one becomes "Hero".
    /// </summary>
    [Theory]
    [InlineData("Adam, Ada", true, 1, "Ada")]
    [InlineData("Adam, Ada", false, 1, "Adam, Ada")]
    [InlineData("Kim", true, 1, "Kim")]
    [InlineData(" ", true, 0, "Hero")]
    public void A_book_suggests_a_name(string names, bool hasGenders, int gender, string suggested) =>
        Assert.Equal(suggested, NameWindow.Suggested(names, hasGenders, gender));

    [Fact]
    public void A_text_is_typed_in_the_same_time_at_any_frame_rate()
    {
        foreach (var rate in new[] { 30, 1000 })
        {
            using var stage = new TestStage(rate);
            var text = new Label();
            var plate = new Picture();
            var speech = new SpeechBlock { Text = text, Plates = [plate] };
            World.Add(new SceneObject("Speech") { speech, new SceneObject("Plate") { plate }, new SceneObject("Text") { text } });
            speech.Show(new string('a', 150), 0, 0, 0);
            stage.Run(0.5f);
            // About half of the 150 characters after half a second means some 150 a second, at 30
            // frames as at 1000. After 1.1 seconds all have been typed.
            Assert.InRange(text.VisibleCharacters, 70, 80);
            stage.Run(0.6f);
            Assert.False(speech.IsTyping);
        }
    }

    [Fact]
    public void Music_fades_over_and_the_same_music_goes_on()
    {
        var (first, second) = (Resources.LoadSound("Sounds/M_CalendarGetReward")!, Resources.LoadSound("Sounds/B_PhraseClick")!);
        var sound = new FadingSound();
        World.Add(new SceneObject("Music") { sound });
        sound.Play(first);
        Stage.Run(1);
        var source = sound.Owner.Need<SoundSource>();
        Assert.Equal((first, 1f, true), (source.Clip, source.Volume, source.IsPlaying));

        sound.Play(second);
        Stage.Run(0.1f);
        // One source plays both: the old music fades out first and the clip changes afterwards, so
        // shortly after the call it is still the first one, only quieter.
        Assert.Same(first, source.Clip);
        Assert.InRange(source.Volume, 0.1f, 0.9f);
        // Changed in the middle of the fade, to show that the second music ends at the new volume
        // and not at the one from the start.
        sound.Volume = 0.5f;
        Stage.Run(1);
        Assert.Equal((second, 0.5f), (source.Clip, source.Volume));

        sound.Play(null);
        Stage.Run(1.2f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void An_outfit_stays_chosen_when_it_becomes_free()
    {
        Begin();
        _game.ReadUntil("Choose your outfit");
        var outfits = World.Find("Wardrobe")!.GetBelow<Variants>()!;
        outfits.Select(2);
        var hearts = _game.Hearts;

        // Makes today the day of free choices and the player a VIP while the wardrobe is open,
        // then has the prices refreshed. The selection must outlast that, and the choice must cost
        // nothing.
        ServerManager.JsonData!.valuesBox!.vipFreeChoiceWeekday = (int)GlobalTime.CurrentLocalDateTime.DayOfWeek;
        SLS.Data.VipUntilUnix = int.MaxValue;
        UIManager.Instance!.RefreshVipStatus();
        Stage.Run(1);
        Assert.Equal(2, outfits.Selected);

        Stage.Tap("Choose");
        _game.ReadUntil("Splendid.");
        Assert.Equal(hearts, _game.Hearts);
    }

    [Fact]
    public void The_price_of_an_outfit_that_has_just_come_is_read_first()
    {
        _game.EnterMenu();
        ServerBookData.GetBook("sampler")!.IsFullGrowthHero = true;
        Begin();
        _game.ReadUntil("Choose your outfit");
        var hearts = _game.Hearts;
        var wardrobe = World.Find("Wardrobe")!;
        // The place is taken before the outfit is changed, so both later taps hit the same point.
        var place = wardrobe.Child("AcceptButton").Child("Text").Rect.ScreenPosition;
        Stage.Tap(wardrobe.FindBelow("Left")!);
        // The first tap, 0.4 seconds after the other outfit has come, pays nothing. The second, at
        // 0.8 seconds, pays its 25 hearts.
        foreach (var paid in (int[])[0, 25])
        {
            Stage.Run(0.4f);
            Stage.Tap(place);
            Assert.Equal(hearts - paid, _game.Hearts);
        }
    }

    private void Begin(string name = "Ada")
    {
        _game.OpenBook("sampler");
        _game.BeginAs(name);
        // Ends at the first line with looks and name already given, so callers start from the same
        // place.
        _game.ReadUntil("The ferry leaves.");
    }
}
