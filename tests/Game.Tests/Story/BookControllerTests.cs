using Velmora.Backend.Books;
using Velmora.Game.Tests.Backend;

namespace Velmora.Game.Tests.Story;

public sealed class BookControllerTests : IDisposable
{
    private const string PaidOption = "Up, for hearts.";

    private readonly TemporaryBook _tale = new();
    private Reader? _reader;

    public void Dispose() => _reader?.Dispose();

    [Fact]
    public void A_paid_option_is_refused_when_hearts_are_short_charged_as_shown_and_free_ever_after()
    {
        var reader = Read(Sampler.Compiled, hearts: 11);
        ServerManager.JsonData!.FactorsSchedule = new FactorsSchedule { DefaultHeartsFactor = 1.5f };
        ServerManager.JsonData._personalization = new PersonalizationData { chapter_cost_discount = 20 };
        reader.Open();
        reader.ReadTo(PaidOption);
        var option = Assert.IsType<ChoiceEntryWithPrice>(reader.Screen.Choice!.Entries[1]);
        Assert.Equal((12, false), (option.PriceValue, option.EnoughResources));

        reader.Pick(PaidOption);
        Assert.Equal(11, reader.Hearts);
        Assert.NotNull(reader.Screen.Choice);

        StoreHandler.UseCurrencies(EShopSection.Hearts, 14);
        reader.Controller.ReloadChoiceIfItsActive();
        Assert.True(((ChoiceEntryWithPrice)reader.Screen.Choice!.Entries[1]).EnoughResources);
        reader.Pick(PaidOption);
        Assert.Equal("Up it is!", reader.Screen.Line);
        Assert.Equal(13, reader.Hearts);

        // Another save slot of the same book, read from its start.
        reader.Leave();
        BookSlots.SetActiveSlot(reader.Book.Id, 2);
        reader.Open();
        reader.ReadTo(PaidOption);
        reader.Pick(PaidOption);
        Assert.Equal("Up it is!", reader.Screen.Line);
        Assert.Equal(13, reader.Hearts);
        Assert.Single(SLS.Data.PremiumChoicesData);
    }

    /// <summary>Whoever is short of hearts for an option is offered a subscription.</summary>
    [Fact]
    public void A_subscription_that_is_bought_on_its_free_day_counts_for_the_question_that_is_open()
    {
        var reader = Read(Sampler.Compiled, hearts: 3);
        ServerManager.JsonData!.valuesBox!.vipFreeChoiceWeekday = (int)GlobalTime.CurrentLocalDateTime.DayOfWeek;
        reader.Open();
        reader.ReadTo(PaidOption);
        SLS.Data.VIPSubscriptionState = true;
        StoryPrices.Changed.Raise();
        Assert.Equal(0, ((ChoiceEntryWithPrice)reader.Screen.Choice!.Entries[1]).PriceValue);
        reader.Pick(PaidOption);
        Assert.Equal(("Up it is!", 3), (reader.Screen.Line, reader.Hearts));
    }

    [Theory]
    [InlineData(true, false, false)]
    [InlineData(false, true, true)]
    public void A_subscriber_s_day_and_an_owned_card_make_an_option_free(bool isVipDay, bool ownsCard, bool isBoughtThen)
    {
        var reader = Read(Sampler.Compiled, hearts: 3);
        if (isVipDay) ServerManager.JsonData!.valuesBox!.vipFreeChoiceWeekday = (int)GlobalTime.CurrentLocalDateTime.DayOfWeek;
        SLS.Data.VIPSubscriptionState = isVipDay;
        reader.Open();
        reader.ReadTo(PaidOption);
        if (ownsCard)
        {
            CardsController.card_Instructions.Add(new(reader.Book.Id.ToUpperInvariant(), reader.Controller.FlowPlayer.CurrentObjBranches[1].Properties!.BoughtAs![0].RootID, "Cards.sunrise"));
            CardsController.SetStateCard("Cards.sunrise", true);
        }

        Assert.Equal(ownsCard, reader.Controller.IsPaidFor(reader.Screen.Choice!.Entries[1], 1));
        reader.Pick(PaidOption);

        Assert.Equal("Up it is!", reader.Screen.Line);
        Assert.Equal(3, reader.Hearts);
        Assert.Equal(isBoughtThen, SLS.Data.PremiumChoicesData.Count == 1);
    }

    [Fact]
    public void A_free_option_does_not_pay_for_a_later_one()
    {
        var reader = Read("""
            scene quay
            ? Hero: First?
              * Owned. [4 hearts]
              * No.
            ? Hero: Second?
              * Paid. [7 hearts]
              * No.
            """);
        reader.Open();
        reader.ReadToChoice();
        reader.Controller.AddPremiumChoiceToSaved(0);
        // A book can forget to charge for what it offers.
        foreach (var node in reader.Controller.FlowPlayer.ObjectsList.Values) node.Properties!.Expression = node.Properties.Expression?.Replace("Currency.Premium -= 4", "");

        reader.Pick("Owned.");
        reader.ReadTo("Paid.");
        reader.Pick("Paid.");

        Assert.Equal(93, reader.Hearts);
    }

    [Fact]
    public void Promised_hearts_are_given_once()
    {
        var reader = Read("""
            scene quay
            ? Hero: Look down?
              * Yes. [earns 5 hearts]
              * No.
            : Done.
            """);
        for (var time = 0; time < 2; time++)
        {
            reader.Open(reread: time);
            reader.ReadTo("Yes.");
            reader.Pick("Yes.");
            Assert.Equal(105, reader.Hearts);
        }
    }

    [Fact]
    public void A_book_left_in_the_dark_after_a_payment_does_not_charge_again()
    {
        var reader = Read("""
            scene quay
            ? Hero: Go up?
              * Yes. [10 hearts]
              * No.
            scene roof
            : The wind is cold.
            """);
        reader.Open();
        reader.ReadTo("Yes.");
        reader.Pick("Yes.");
        Assert.NotNull(reader.Screen.WhenDark);
        Assert.Equal(90, reader.Hearts);

        reader.Reopen();
        reader.ReadTo("The wind is cold.");
        Assert.Equal(90, reader.Hearts);
    }

    [Fact]
    public void A_place_that_an_earlier_game_has_saved_is_found_in_a_book_of_today()
    {
        var reader = Read("""
            scene quay
            : One.
            : Two.
            """);
        reader.Open();
        reader.ReadTo("One.");
        var record = BookInfo.GetBookLoadData(reader.Book.Id);
        record.SetSnapshot(ESnapshotType.LastDialogPhrase, record.GetSnapshot(ESnapshotType.LastDialogPhrase)! with { EntryObjectID = "chapter1.quay.201a9a3f3e15" });

        reader.Reopen();

        Assert.Equal("Two.", reader.Screen.Line);
    }

    [Fact]
    public void A_wardrobe_waits_for_a_reader_who_left_and_sells_an_outfit_once()
    {
        var reader = Read(Sampler.Compiled, hearts: 20);
        reader.Open();
        reader.ReadToChoice();
        reader.Pick("To the cellar.");
        reader.ReadToChoice();
        reader.Reopen();
        Assert.Equal([(-1, -1), (1, -1), (2, 25)], reader.Screen.Wardrobe!.Select(outfit => (outfit.ClothID, outfit.PriceInPremium)));

        // Behind the wardrobe lies the tap area.
        reader.Tap();
        reader.Controller.WardrobeAcceptHandler(2);
        Assert.NotNull(reader.Screen.Wardrobe);
        Assert.Equal(20, reader.Hearts);

        reader.Hearts = 30;
        reader.Controller.WardrobeAcceptHandler(2);
        Assert.Null(reader.Screen.Wardrobe);
        Assert.Equal((5, 2, "Splendid."), (reader.Hearts, reader["Clothes.Main"], reader.Screen.Line));

        reader.Open(reread: 1);
        reader.ReadToChoice();
        reader.Pick("To the cellar.");
        reader.ReadToChoice();
        reader.Controller.WardrobeAcceptHandler(2);
        Assert.Equal((5, "Splendid."), (reader.Hearts, reader.Screen.Line));
    }

    [Fact]
    public void An_outfit_for_a_currency_of_the_book_takes_that_one_and_no_hearts()
    {
        var reader = Read(Sampler.Compiled);
        TakeIt(embers: 2);
        Assert.NotNull(reader.Screen.Wardrobe);

        TakeIt(embers: 4);
        Assert.Null(reader.Screen.Wardrobe);
        Assert.Equal((1, 100, 1), (reader["Currency.Embers"], reader.Hearts, reader["Clothes.Main"]));

        void TakeIt(int embers)
        {
            reader.Open(reread: 1);
            reader.ReadToChoice();
            reader.Pick("To the cellar.");
            reader["Currency.Embers"] = embers;
            reader.ReadToChoice();
            reader.Controller.WardrobeAcceptHandler(1);
        }
    }

    [Fact]
    public void A_checkpoint_and_a_restart_bring_back_the_story_but_not_the_hearts()
    {
        var reader = Read(Sampler.Compiled);
        reader.Open();
        Assert.Equal("The ferry leaves.", reader.Screen.Line);
        reader.ReadToChoice();
        Assert.Equal([5, 5], reader.Screen.Currencies);
        reader["Currency.Trust"] = 1;
        reader.Pick("Pay with embers.");
        Assert.Equal("Nobody trusts you.", reader.Screen.Line);
        Assert.Equal([2, 1], reader.Screen.Currencies);

        reader.Tap();
        Assert.Contains("Which way?", reader.Screen.Line);
        Assert.Equal([5, 5], reader.Screen.Currencies);
        Assert.Equal(2, reader.Controller.GetLastPointSnapshot()!.Lines);

        reader.ReadToChoice();
        reader.Pick(PaidOption);
        reader.ReadToChoice();
        reader.Controller.WardrobeAcceptHandler(0);
        reader.ReadTo("Stay.");
        Assert.Equal(1, reader["Facts.went_up"]);
        reader.Pick("Stay.");
        reader.ReadTo("The ferry leaves.");
        Assert.Equal((0, 90), (reader["Facts.went_up"], reader.Hearts));
        Assert.Equal([2, 5], reader.Screen.Currencies);
    }

    [Fact]
    public void Chance_answers_a_timed_choice_in_the_end()
    {
        var reader = Read(Sampler.Compiled);
        reader.Open();
        reader.ReadToChoice();
        reader.Pick("To the cellar.");
        reader.ReadToChoice();
        reader.Controller.WardrobeAcceptHandler(0);
        reader.ReadTo("Stay.");
        reader.Wait(9.5f);
        Assert.Equal(1, reader.Screen.Seconds);

        // Somebody who buys hearts meanwhile, or reads a message, can't answer.
        var window = new SceneObject("Window");
        PopUpLayer.Build().Add(window);
        reader.Wait(5);
        Assert.NotNull(reader.Screen.Choice);
        window.Destroy();

        Chance.Source = new Random(1);
        reader.Wait(1);
        Assert.Null(reader.Screen.Choice);
    }

    [Fact]
    public void A_chapter_ends_once_and_the_book_goes_on_with_the_next()
    {
        var reader = Read(Sampler.Compiled);
        reader.Open();
        reader.Controller.EndCurrentChapter();
        reader.Controller.EndCurrentChapter();
        Assert.Single(reader.Screen.Shown, "end of the chapter");
        reader.Controller.FinishCurrentChapter();
        Assert.Equal(1, SLS.Data.Stats.TotalChaptersCount);

        reader.Reopen();
        Assert.Equal((2, "Still here?"), (reader.Controller.GetCurrentChapterN(), reader.Screen.Line));
        reader.ReadToChoice();
        reader.Pick("Yes.");
        reader.ReadTo("The end.");
        reader.Tap();
        Assert.Equal("end of the book", reader.Screen.Shown[^1]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_chapter_that_is_read_again_knows_what_came_before_it_and_nothing_of_what_came_later(bool isFromOlderVersion)
    {
        var reader = Read(_tale.Compile(
            """
            scene quay
            ? Hero: Swim?
              * Yes.
                  note wet
              * No.
            """,
            """
            scene quay
            if burnt
              : The letter is gone.
            else if wet
              : The letter is wet.
            else
              : The letter is dry.
            ? Hero: Burn it?
              * Burn it.
                  note burnt
              * Keep it.
            """,
            """
            scene quay
            if burnt
              : Nobody knows.
            else
              : Everybody has read it.
            """));
        ReadChapter(0, "Swim?", "Yes.");
        ReadChapter(0, "The letter is wet.", "Burn it.");
        var record = reader.Controller.LoadData;
        record.StartedAndFinishedChapters = [2, 2];
        if (isFromOlderVersion)
        {
            record.SnapshotsByChapters = null;
            record.SetSnapshot(ESnapshotType.LastDialogPhrase, reader.Controller.GetLastPointSnapshot()! with { Lines = null });
        }

        // Whoever has been further comes back to where they were.
        ReadChapter(1, "Swim?", "No.");
        reader.Open();
        Assert.Equal("Nobody knows.", reader.Screen.Line);

        ReadChapter(2, "The letter is dry.", "Keep it.");
        reader.Open();
        Assert.Equal("Everybody has read it.", reader.Screen.Line);

        void ReadChapter(int again, string line, string answer)
        {
            reader.Open(again, load: again > 0 ? again : null);
            Assert.Equal(line, reader.Screen.Line);
            reader.ReadToChoice();
            reader.Pick(answer);
            Assert.True(reader.IsAtEnd);
        }
    }

    /// <summary>On a second computer, say: its note of how the next chapter begins is of an earlier reading.</summary>
    [Fact]
    public void What_was_answered_in_an_older_version_counts_in_the_next_chapter()
    {
        var reader = Read(_tale.Compile(
            """
            scene quay
            ? Hero: Swim?
              * Yes.
                  note wet
              * No.
            """,
            """
            scene quay
            if wet
              : The letter is wet.
            else
              : The letter is dry.
            """));
        reader.Open();
        reader.ReadToChoice();
        reader.Pick("Yes.");
        var record = reader.Controller.LoadData;
        record.SnapshotsByChapters![1] = new StorySnapshot { Type = ESnapshotType.LastChapterStart, CurrentChapterIndex = 1 };
        record.SetSnapshot(ESnapshotType.LastDialogPhrase, reader.Controller.GetLastPointSnapshot()! with { Lines = null });
        reader.Open();
        Assert.Equal("The letter is wet.", reader.Screen.Line);
    }

    /// <summary>Another answer in the first chapter, and on to the third: at once, or through the second, which is skipped.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_answered_anew_counts_later_beside_what_was_answered_there(bool skips)
    {
        var reader = Read(_tale.Compile(
            """
            scene quay
            ? Hero: Swim?
              * No.
                  note dry
              * Yes.
                  note wet
                  set Tomas +2
            """,
            """
            scene quay
            ? Hero: Burn it?
              * Burn it.
                  note burnt
                  set Tomas +1
              * Keep it.
            """,
            """
            scene quay
            : The end of the night.
            """));
        foreach (var (again, answer) in ((int, string)[])[(0, "No."), (0, "Burn it."), (1, "Yes.")])
        {
            reader.Open(again, load: again > 0 ? again : null);
            reader.ReadToChoice();
            reader.Pick(answer);
        }

        if (skips)
        {
            reader.Open();
            reader.Controller.SkipChapter();
        }
        else reader.Controller.LoadData.StartedAndFinishedChapters = [2, 2];

        reader.Open();
        Assert.Equal("The end of the night.", reader.Screen.Line);
        Assert.Equal((0, 1, 1, 3), (reader["Facts.dry"], reader["Facts.wet"], reader["Facts.burnt"], reader["Numbers.Tomas"]));
    }

    [Theory]
    [InlineData("No.")]
    [InlineData("Yes.")]
    public void A_skipped_chapter_leads_to_what_it_has_led_to_before(string answer)
    {
        var reader = Read(_tale.Compile(
            """
            scene quay
            : The lamp is burning.
            note lamp
            set Tomas +3
            """,
            """
            scene quay
            ? Hero: Cold?
              * Yes.
                  note cold
              * No.
            : The wind blows.
            forget lamp
            set Tomas -2
            """,
            """
            scene quay
            : The end of the night.
            """));
        reader.Open();
        reader.Tap();
        reader.Open();
        reader.ReadToChoice();
        reader.Pick("No.");
        reader.Tap();

        reader.Open(reread: 2);
        reader.ReadToChoice();
        reader.Pick(answer);
        reader.Controller.SkipChapter();
        reader.Open();
        Assert.Equal(("The end of the night.", 0, 1), (reader.Screen.Line, reader["Facts.lamp"], reader["Numbers.Tomas"]));
    }

    [Theory]
    [InlineData("-1", "+1")]
    [InlineData("+1", "-1")]
    public void The_same_answers_lead_to_the_same_although_the_rest_of_their_chapter_is_skipped(string first, string then)
    {
        var reader = Read(_tale.Compile(
            $"""
            scene quay
            wear Hero 3
            set Tomas {first}
            : Three hours by sledge.
            wear Hero 0
            set Tomas {then}
            wardrobe
              * current
              * outfit 2 [20 hearts as gown]
            """,
            """
            scene quay
            : The next day.
            """));
        reader.Open();
        reader.ReadToChoice();
        reader.Controller.WardrobeAcceptHandler(1);

        reader.Open(reread: 1, load: 1);
        SLS.ResourcesR3.TicketsR3.Value += 3;
        reader.Controller.SkipChapter();
        reader.Open();
        Assert.Equal(("The next day.", 2, 0), (reader.Screen.Line, reader["Clothes.Main"], reader["Numbers.Tomas"]));
    }

    /// <summary>Somebody wonders how it might have ended, and then reads on where the story went on.</summary>
    [Fact]
    public void An_early_end_counts_in_no_other_chapter()
    {
        var reader = Read(_tale.Compile(
            """
            scene quay
            ? Hero: Jump?
              * No.
                  note alive
              * Yes.
                  end book
            """,
            """
            scene quay
            : The wind is cold.
            """));
        ServerManager.JsonData = new ServerStoriesJSONData { valuesBox = new ValuesBox(), Books = [Bookshop.Book(reader.Book.Id, chapters: 2)] };
        foreach (var (again, answer) in ((int, string)[])[(0, "No."), (1, "Yes.")])
        {
            reader.Open(again, load: 1);
            reader.ReadToChoice();
            reader.Pick(answer);
        }

        Assert.Equal("end of the book", reader.Screen.Shown[^1]);
        reader.Open(reread: 2, load: 2);
        Assert.Equal(1, reader["Facts.alive"]);
    }

    [Theory]
    [InlineData("She leaves.")]
    [InlineData("A night goes by.")]
    public void Another_answer_counts_although_the_rest_of_its_chapter_is_skipped(string lastLine)
    {
        var reader = Read(_tale.Compile(
            """
            scene quay
            ? Hero: Forgive her?
              * Yes.
                  note forgave
              * No.
                  wear Hero 1
                  set Tomas +2
                  : She leaves.
                  if wet
                    end book
                  note accused
            : A night goes by.
            ? Hero: Swim?
              * Yes.
                  note wet
                  set Tomas +1
              * No.
                  wear Hero 3
              * To the other side.
                  : Not in these shoes.
                  restart
            """,
            """
            scene quay
            : The morning.
            """));
        reader.Open();
        for (var question = 0; question < 2; question++)
        {
            reader.ReadToChoice();
            reader.Pick("Yes.");
        }

        reader.Open(reread: 1, load: 1);
        reader.ReadToChoice();
        reader.Pick("No.");
        reader.ReadTo(lastLine);
        reader.Controller.SkipChapter();
        reader.Open();
        Assert.Equal((0, 1, 1), (reader["Facts.forgave"], reader["Facts.accused"], reader["Facts.wet"]));
        Assert.Equal((1, 2), (reader["Clothes.Main"], reader["Numbers.Tomas"]));
    }

    [Fact]
    public void A_skipped_chapter_in_which_the_story_can_end_early_leads_on()
    {
        var reader = Read("""
            scene quay
            ? Hero: Jump?
              * Yes.
                  end book
              * No.
            : Well.
            """);
        reader.Open();
        reader.Controller.SkipChapter();
        Assert.Equal("end of the chapter", reader.Screen.Shown[^1]);
    }

    [Fact]
    public void Nothing_goes_on_behind_the_page_after_a_skipped_chapter()
    {
        var reader = Read("""
            scene quay
            ? [timed] Hero: Run?
              * Run!
              * Stay.
            : Well.
            """);
        reader.Open();
        reader.ReadToChoice();
        reader.Controller.EndCurrentChapter();
        var place = reader.Controller.GetLastPointSnapshot();
        reader.Wait(11);
        reader.Controller.ResaveSnapshotAfterPurchase();
        Assert.Same(place, reader.Controller.GetLastPointSnapshot());
    }

    [Theory]
    [InlineData("no way on")]
    [InlineData("a circle in which nobody speaks")]
    [InlineData("a line that can't be shown")]
    public void A_mistake_in_the_book_leaves_nobody_stuck(string mistake)
    {
        var reader = Read("""
            scene quay
            : One.
            note passed
            : Two.
            """);
        reader.Open();
        reader.ReadTo("One.");
        var note = reader.Controller.FlowPlayer.CurrentObjBranches[0].Properties!;
        if (mistake == "no way on") note.OutputPins = null;
        if (mistake == "a circle in which nobody speaks") note.OutputPins![0].Connections![0].Target = note.Id;
        if (mistake == "a line that can't be shown") reader.Screen.Spoken += () => throw new InvalidOperationException(mistake);

        reader.Tap();
        reader.Tap();

        Assert.Single(reader.Screen.Shown, "dead end");
    }

    [Fact]
    public void A_question_that_the_reader_cant_answer_leaves_nobody_stuck()
    {
        var reader = Read(Sampler.Compiled);
        reader.Open();
        reader.ReadTo("Which way?");
        var options = reader.Controller.FlowPlayer.CurrentObjBranches;
        foreach (var option in options) option.Properties!.StageDirections = options[^1].Properties!.StageDirections;

        reader.Tap();

        Assert.Single(reader.Screen.Shown, "dead end");
        Assert.Null(reader.Screen.Choice);
    }

    [Fact]
    public void A_chapter_that_ever_comes_back_to_the_same_line_has_no_end()
    {
        var reader = Read("""
            scene quay
            : One.
            : Two.
            """);
        reader.Open();
        reader.ReadTo("One.");
        var story = reader.Controller.FlowPlayer;
        Assert.True(StoryGraph.HasEnd(story.ObjectsList, "chapter1"));

        var line = story.CurrentObj!.Properties!;
        line.OutputPins![0].Connections![0].Target = line.Id;
        Assert.False(StoryGraph.HasEnd(story.ObjectsList, "chapter1"));
    }

    [Fact]
    public void A_double_click_on_an_answer_skips_no_line()
    {
        var reader = Read("""
            scene quay
            ? Tomas: Well?
              * Yes.
                  : One.
              * No.
            : Two.
            """);
        reader.Open();
        reader.ReadToChoice();
        reader.Controller.ChooseChoiceEntryHandler(0);
        reader.Wait(0.2f);
        reader.Controller.Continue();
        Assert.Equal("One.", reader.Screen.Line);

        reader.Wait(0.1f);
        reader.Controller.Continue();
        Assert.Equal("Two.", reader.Screen.Line);
    }

    [Fact]
    public void Hasty_taps_and_taps_in_the_dark_skip_nothing()
    {
        var reader = Read("""
            scene quay
            : One.
            : Two.
            : Three.
            scene roof
            : Four.
            : Five.
            """);
        reader.Open();
        reader.Tap();
        reader.Wait(0.1f);
        reader.Controller.Continue();
        Assert.Equal("Two.", reader.Screen.Line);

        reader.ReadTo("Three.");
        reader.Tap();
        reader.Wait(0.2f);
        reader.Controller.Continue();
        reader.Screen.GoDark();
        Assert.Equal("Four.", reader.Screen.Line);
        Assert.Equal("roof", BundlesController.Instance!.GetLocationMetaDataByAID(reader.Screen.Place)!.DisplayName);
    }

    [Fact]
    public void A_chapter_may_begin_with_its_first_scene()
    {
        var reader = Read("""
            scene quay
            : One.
            """);
        reader.Open();
        reader.Leave();
        SLS.Data.Books.Clear();
        var nodes = reader.Controller.FlowPlayer.ObjectsList.Values;
        reader.FirstNode = nodes.First(node => node.EType == AJType.Dialogue).Properties!.Id;

        reader.Open();

        Assert.Equal("One.", reader.Screen.Line);
        Assert.Equal(reader.FirstNode, BookInfo.GetBookLoadData(reader.Book.Id).GetSnapshot(ESnapshotType.LastChapterStart)?.EntryObjectID);
    }

    [Fact]
    public void A_chapter_without_its_first_node_does_not_open()
    {
        var reader = Read(Sampler.Compiled);
        reader.Open();
        reader.ReadTo("You came, Wren.");
        var place = reader.Controller.GetLastPointSnapshot();
        reader.Leave();

        Assert.Throws<InvalidOperationException>(() => reader.Open(reread: 3, load: 2));
        Assert.False(reader.Controller.IsOpeningRightNow);
        Assert.Same(place, reader.Controller.GetLastPointSnapshot());

        reader.Open();
        Assert.Equal("You came, Wren.", reader.Screen.Line);
    }

    private Reader Read(string story, int hearts = 100) => Read(_tale.Compile(story), hearts);

    private Reader Read(CompiledBook book, int hearts = 100) => _reader = new Reader(book, hearts);
}
