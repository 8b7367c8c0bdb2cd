using System.Numerics;
using Velmora.Backend.Server;
using Velmora.Game.Story.Ending;
using Velmora.Game.Story.Switching;

namespace Velmora.Game.Tests.Story;

/// <summary>What happens when a chapter is over, and when a reader doesn't want to wait for that.</summary>
public sealed class ChapterEndTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private static int Tickets => SLS.ResourcesR3.TicketsR3.Value;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_chapter_brings_its_reward_and_the_next_one_costs_a_ticket_once_it_is_open()
    {
        ReadChapter(1);
        var (hearts, tickets) = (_game.Hearts, Tickets);
        _game.ReadUntil("Chapter 1 complete");
        Screens.Check(_game.Stage, "end_of_chapter");
        Assert.Contains(_game.Stage.Texts, text => text.Contains("Next: somebody is still here.", StringComparison.Ordinal));
        Assert.Equal(hearts + 5, _game.Hearts);

        _game.Server.Faults["chapter2"] = new Fault.Status(500);
        _game.Stage.Tap("Continue");
        _game.Stage.Until(() => _game.Stage.Texts.Contains("OK"), 60);
        Assert.Equal(tickets, Tickets);

        _game.Stage.Tap("OK");
        _game.Server.Faults.Clear();
        _game.Stage.Run(1);
        _game.Stage.Tap("Continue");
        _game.ReadUntil("Still here?");
        Assert.Equal(tickets - 1, Tickets);
        Assert.Equal(2, _game.Reader.GetCurrentChapterN());

        _game.ReadUntil("The end of");
        Screens.Check(_game.Stage, "end_of_book");
        Assert.DoesNotContain("Continue", _game.Stage.Texts);
        _game.Stage.Tap("To the menu");
        _game.Stage.Until(() => UIManager.Instance!.currentMenuState == MenuStates.Home);
        Assert.Equal(ReadingProgress.Finished, BookInfo.GetReadingProgress("sampler"));
    }

    [Fact]
    public void One_tap_too_many_at_the_end_of_a_chapter_pays_for_nothing()
    {
        ReadChapter(1);
        var tickets = Tickets;
        _game.Reader.EndCurrentChapter(isEndBook: false);
        _game.Stage.UntilText("Continue");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap(World.FindComponents<Label>().Single(label => label.Text == "Continue").Owner.Rect.ScreenPosition);
        _game.Stage.Run(3);
        Assert.Equal(tickets, Tickets);
        _game.Stage.Tap("Continue");
        _game.Stage.Until(() => Tickets == tickets - 1, what: "The next chapter");
    }

    [Fact]
    public void Whoever_taps_on_at_the_end_of_a_chapter_goes_on_when_they_have_seen_it()
    {
        // Where "Continue" comes.
        var place = new Vector2(540, 497);
        ReadChapter(1);
        var tickets = Tickets;
        for (var tap = 0; tap < 3; tap++) _game.Stage.Tap(place);
        _game.Reader.EndCurrentChapter(isEndBook: false);
        while (!_game.Stage.Texts.Contains("Continue")) TapOn();
        for (var seen = Clock.RealTime; Clock.RealTime - seen < 1.4;) TapOn();

        Assert.Contains("Continue", _game.Stage.Texts);
        Assert.Equal(tickets, Tickets);
        for (var tap = 0; tap < 3; tap++) TapOn();
        _game.Stage.Until(() => Tickets == tickets - 1, what: "The next chapter");

        void TapOn()
        {
            _game.Stage.Tap(place);
            _game.Stage.Run(0.4f);
        }
    }

    [Fact]
    public void Whoever_is_too_young_for_the_chat_stays_at_the_end_of_the_chapter()
    {
        _game.Stage.Browser = new StageBrowser();
        ReadChapter(1);
        _game.Reader.EndCurrentChapter(isEndBook: false);
        _game.Stage.Run(4);
        foreach (var answer in (string[])["No", "Yes"])
        {
            _game.Stage.Tap(World.FindComponent<EndChapterHandler>()!.chatOnlineButton.Owner);
            _game.Stage.Run(1);
            _game.Stage.Tap(Localiz.G($"chat_age_gate_{answer.ToLowerInvariant()}"));
            _game.Stage.Run(2);
            Assert.Equal(answer == "No", World.FindComponent<EndChapterHandler>() is not null);
        }

        _game.Stage.Until(() => AIChatWebView.CurrentInstance is not null, 60, "The chat");
    }

    [Theory]
    [InlineData(1, "Next chapter")]
    [InlineData(2, "Start reading")]
    public void A_finished_book_that_goes_on_after_all_offers_its_next_chapter(int chaptersThen, string offered)
    {
        ReadChapter(1);
        ServerBookData.GetBook("sampler")!.MaxAvailableChaptersBundle!.AvailableChapters = chaptersThen;
        _game.Reader.EndCurrentChapter(isEndBook: true);
        _game.Stage.Run(3);
        _game.Stage.Tap("To the menu");
        Assert.Equal(ReadingProgress.Finished, BookInfo.GetReadingProgress("sampler"));
        Assert.True(_game.Stage.Close());

        _game.Restart();
        _game.EnterMenu();
        PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)!.SetValues("sampler").Show();
        _game.Stage.Run(1);
        _game.Stage.Tap(offered);
        _game.Stage.Run(1);
        if (chaptersThen == 2) _game.Stage.Tap("Yes");
        _game.Stage.Until(() => UIManager.Instance!.currentMenuState == MenuStates.OnReadingStories, 60);
        Assert.Equal(chaptersThen == 1 ? 2 : 1, _game.Reader.GetCurrentChapterN());
        if (chaptersThen == 1) _game.ReadUntil("Still here?");
    }

    [Fact]
    public void Whoever_reads_an_old_chapter_again_can_go_on_from_there_and_pays_once()
    {
        ReadBook();
        _game.OpenBook("sampler", chapter: 1);
        _game.ReadUntil("Chapter 1 complete");
        // Nothing on this page tells of the chapter's reward, which could be doubled.
        _game.Stage.UntilText("Watch a video: +5");
        _game.Stage.Tap("Continue");
        _game.ReadUntil("Still here?");
        _game.LeaveBook();

        var next = BookOpening.Of(BookInfo.GetBookLoadData("sampler"), published: 2);
        Assert.Equal((OpeningWay.GoOn, 2), (next.Way, next.Chapter));
    }

    [Fact]
    public void The_thank_you_gift_is_not_lost_on_whoever_closes_it()
    {
        ReadChapter(1);
        SLS.Data.Stats.TotalChaptersCount = 2;
        _game.ReadUntil("Chapter 1 complete");
        var (hearts, tickets) = (_game.Hearts, Tickets);
        _game.Stage.Until(() => _game.Stage.Texts.Contains("A GIFT FOR YOU"));

        _game.Stage.Run(1);
        _game.Stage.Press(Key.Escape);
        _game.Stage.Until(() => !_game.Stage.Texts.Contains("A GIFT FOR YOU"));
        Assert.Equal((hearts + 10, tickets + 1), (_game.Hearts, Tickets));
    }

    [Fact]
    public void The_thank_you_gift_waits_in_the_menu_for_whoever_reads_on_at_once()
    {
        ReadChapter(1);
        SLS.Data.Stats.TotalChaptersCount = 2;
        _game.ReadUntil("Chapter 1 complete");
        _game.Stage.UntilText("Continue");
        _game.Stage.Tap("Continue");
        _game.ReadUntil("Still here?");
        Assert.False(SLS.Data.Stats.RateGiftReceived);

        UIManager.Instance!.ExitReadingState();
        _game.Stage.UntilText("A GIFT FOR YOU");
    }

    [Fact]
    public void Restarting_a_chapter_costs_hearts_once_and_nothing_when_it_fails()
    {
        ReadChapter(1);
        _game.Hearts = 40;
        var panel = World.FindComponent<ChapterSwitcherPanel>()!;
        panel.ToSwitchPanel();
        _game.Stage.Run(1);
        Screens.Check(_game.Stage, "chapter_switcher");

        _game.Server.Faults["/"] = new Fault.Close();
        _game.Stage.Tap("Restart chapter");
        _game.Stage.UntilText("OK", 60);
        Assert.Equal(40, _game.Hearts);

        _game.Stage.Tap("OK");
        _game.Server.Faults.Clear();
        _game.Stage.Run(1);
        panel.ToSwitchPanel();
        _game.Stage.Run(1);
        _game.Stage.Tap("Restart chapter");
        _game.Stage.Tap("Restart chapter");
        _game.Stage.Until(() => _game.Hearts < 40, 60, "The payment");
        _game.Stage.Run(3);
        Assert.Equal(25, _game.Hearts);
    }

    [Fact]
    public void A_second_tap_on_the_handle_of_the_chapter_switcher_closes_it_and_costs_nothing()
    {
        ReadChapter(1);
        _game.Hearts = 40;
        var panel = World.FindComponent<ChapterSwitcherPanel>()!;
        var closed = panel._root.Rect.AnchoredPosition;
        var handle = panel._switchButton.Rect.Local.Through(panel._switchButton.Rect.ToScreen).Center with { X = Screen.Width - 40 };
        _game.Stage.Tap(handle);
        _game.Stage.Run(1);
        Assert.NotEqual(closed, panel._root.Rect.AnchoredPosition);
        _game.Stage.Tap(handle);
        _game.Stage.Run(1);
        Assert.Equal((40, closed), (_game.Hearts, panel._root.Rect.AnchoredPosition));
    }

    [Fact]
    public void Nothing_in_the_chapter_switcher_is_bought_before_it_can_have_been_read()
    {
        ReadChapter(1);
        _game.Hearts = 40;
        var panel = World.FindComponent<ChapterSwitcherPanel>()!;
        panel.ToSwitchPanel();
        _game.Stage.Run(0.5f);
        var restart = panel._restartChapterButton.Owner.Rect;
        _game.Stage.Tap(restart.Local.Through(restart.ToScreen).Center);
        _game.Stage.Run(3);
        Assert.Equal(40, _game.Hearts);
        _game.Stage.Tap("Restart chapter");
        _game.Stage.Until(() => _game.Hearts < 40, 60, "The payment");
    }

    [Fact]
    public void Whoever_taps_where_the_chapter_switcher_shows_itself_reads_on_and_pays_nothing()
    {
        _game.OpenBook("sampler", 1);
        _game.BeginAs("Wren");
        _game.Hearts = 40;
        _game.Stage.Run(1);
        var restart = World.FindComponent<ChapterSwitcherPanel>()!._restartChapterButton.Owner.Rect;
        var place = restart.Local.Through(restart.ToScreen).Center;
        Assert.InRange(place.X, 0, Screen.Width);

        var first = _game.Reader.FlowPlayer.GetCurrentObjectId();
        for (var taps = 0; taps < 2; taps++)
        {
            _game.Stage.Tap(place);
            _game.Stage.Run(0.3f);
        }

        Assert.NotEqual(first, _game.Reader.FlowPlayer.GetCurrentObjectId());
        _game.Stage.Run(3);
        Assert.Equal(40, _game.Hearts);
    }

    [Fact]
    public void Whoever_goes_on_and_changes_their_mind_at_once_reads_on_for_a_ticket()
    {
        ReadChapter(1);
        _game.ReadUntil("Chapter 1 complete");
        var tickets = Tickets;
        _game.Server.Faults["chapter2"] = new Fault.Slow(TimeSpan.FromSeconds(1));

        _game.Stage.Tap("Continue");
        _game.Stage.Tap("To the menu");
        _game.ReadUntil("Still here?");

        Assert.Equal(MenuStates.OnReadingStories, UIManager.Instance!.currentMenuState);
        Assert.Equal(tickets - 1, Tickets);
    }

    [Theory]
    [InlineData(1, "You made it.")]
    [InlineData(2, "The end.")]
    public void A_chapter_that_is_skipped_at_its_last_line_ends_once_and_costs_nothing(int chapter, string lastLine)
    {
        ReadAgain(chapter, lastLine);
        var hearts = _game.Hearts = 100;

        _game.Stage.Tap("Skip to the end");
        _game.Stage.Tap(TestGame.Anywhere);
        _game.Stage.Run(3);

        Assert.Single(World.Roots.SelectMany(root => root.AllBelow<EndChapterHandler>()));
        Assert.Equal(hearts + 5, _game.Hearts);
    }

    [Fact]
    public void A_story_that_is_over_stays_so_when_its_last_chapter_is_skipped()
    {
        ReadAgain(2, "Still here?");
        _game.Hearts = 100;
        _game.Stage.Tap("Skip to the end");
        _game.Stage.Run(3);

        Assert.Contains(_game.Stage.Texts, text => text.StartsWith("The end of", StringComparison.Ordinal));
        Assert.True(SLS.Instance!.IsBookFinished("sampler"));
    }

    [Fact]
    public void A_chapter_begun_again_knows_nothing_of_the_try_before()
    {
        ReadChapter(1);
        _game.ReadUntil("Which way?");
        Assert.Equal(5, Embers);

        _game.OpenBook("sampler", chapter: 1);
        _game.ReadUntil("Which way?");

        Assert.Equal(5, Embers);
    }

    private int Embers => _game.Reader.FlowPlayer.GetVariableValueByName("Currency.Embers");

    /// <summary>Up to a line of a chapter whose book has been read to its end, with the panel out that skips the rest.</summary>
    private void ReadAgain(int chapter, string line)
    {
        ReadBook();
        _game.OpenBook("sampler", chapter);
        _game.ReadUntil(line);
        World.FindComponent<ChapterSwitcherPanel>()!.ToSwitchPanel();
        _game.Stage.Run(1);
    }

    /// <summary>From its first line to its last, and back to the bare menu.</summary>
    private void ReadBook()
    {
        ReadChapter(1);
        _game.ReadUntil("Chapter 1 complete");
        _game.Stage.Tap("Continue");
        _game.ReadUntil("The end of");
        _game.Stage.Tap("To the menu");
        _game.Stage.Run(3);
        UIManager.Instance!.popUpParent.DestroyChildren();
    }

    private void ReadChapter(int chapter)
    {
        _game.OpenBook("sampler", chapter);
        _game.BeginAs("Wren");
        _game.Stage.Run(3);
    }
}
