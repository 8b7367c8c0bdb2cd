/*
 * Plays the lamp puzzle in a started game whose menu the constructor has entered. Open or
 * CogmereRunner.Run brings up a board, which may be touched once its level is ready. CollectScheme
 * or the hints of FindCellsToSwap then solve it, and CellUtils.IsMatchState tells that it is won.
 * Progress, lives and coins sit in static members and in the save, so several tests restart or
 * kill the game and compare Board's text or the balances before and after.
 */
using System.Numerics;
using System.Text;
using Velmora.Game.Puzzle.Board;
using Velmora.Game.Puzzle.Levels;

namespace Velmora.Features.Tests.Puzzle;

/// <summary>Playing with the lamps.</summary>
public sealed class PuzzleTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public PuzzleTests() => _game.EnterMenu();

    private TestStage Stage => _game.Stage;

    private static int Coins => SLS.ResourcesR3.PuzzleCoinsR3.Value;

    private static int Lives => SLS.ResourcesR3.LivesR3.Value;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_new_player_is_shown_how_it_goes_wins_and_goes_on()
    {
        var (hearts, coins) = (_game.Hearts, Coins);
        Open();
        Stage.Tap(new Vector2(200, 1600));
        Stage.Until(() => Preferences.Has("SwapTutorial"), 10, "The lesson");
        // The tap during the lesson must not have opened another page: the puzzle is the sole one
        // in the list.
        Assert.Equal([UIUnitsNames.Cogmere], UIManager.PagesList.Select(page => page.unitName));
        Stage.Run(1);
        // In the first level one swap is enough, and the hint names the two cells for it.
        var (from, to) = (CogmereRunner.FindCellsToSwap()[0], CogmereRunner.FindCellsToSwap()[1]);
        Stage.Drag(from.Rect.ScreenPosition, to.Rect.ScreenPosition);
        Stage.Run(1);
        Assert.Equal((hearts + 1, coins + 100), (_game.Hearts, Coins));
        // The reward has to be reported once, so a second matching line would fail here.
        Assert.Single(Reports.Sent(_game), line => line.StartsWith("currency_change") && line.Contains("puzzle"));

        Stage.Tap("Continue");
        // A second tap in quick succession must not bring up a second pop-up, which the check for
        // a single one below would find.
        Stage.Tap("Continue");
        Stage.Run(1);
        Assert.Single(World.FindComponents<PuzzlePopUpHandler>());
        Stage.Tap("Next level");
        Stage.Run(1);
        Assert.Contains("Level № 2", Stage.Texts);

        // Paid once, also after another start.
        Assert.Equal((hearts + 1, coins + 100), (_game.Hearts, Coins));
        // The restart shows two things: the reward isn't paid again, and the player stands at
        // level 2 and not at the level already won.
        _game.Restart();
        _game.EnterMenu();
        Open();
        Assert.Equal((hearts + 1, coins + 100), (_game.Hearts, Coins));
        Assert.Contains("Level № 2", Stage.Texts);
    }

    [Fact]
    public void Every_level_begins_unsolved_and_its_hints_lead_to_the_end()
    {
        KnowHow();
        for (var level = 1; level <= SchemesLoader.MaxLevelId; level++)
        {
            CogmereRunner.Run(level);
            Stage.Until(() => CogmereRunner.Installed!._level.IsReady, 20, $"Level {level}");
            // A lamp on a side without a neighbour could never meet another one, so such a level
            // could not be solved.
            Assert.True(Level.Template.TrueForAll(cell => cell.LampList.TrueForAll(lamp => cell.NeighborAddresses!.Exists(neighbour => neighbour.ClockDirection == lamp.ClockDirection))), $"A lamp of level {level} looks outwards.");
            Stage.Run(0.2f);
            // The board is looked at shortly after it is ready, before any move. A level that is
            // matched already would be won without playing.
            Assert.False(CellUtils.IsMatchState, $"Level {level} solves itself.");

            GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
            Stage.Until(() => CellUtils.IsMatchState, 30, $"The end of level {level}");
            // The match state alone isn't trusted here: each active cell is also asked whether its
            // lamps meet lamps of the same colour.
            Assert.True(Level.ActiveCellsList.TrueForAll(cell => cell.AreAllLampsConnectedByColor()), $"Lamps of level {level} don't meet.");
        }

        // With -1 the game picks the level itself. All of them have been won, so a window with a
        // Close button comes, and closing it removes the puzzle.
        CogmereRunner.Run(-1);
        Stage.Run(1);
        Stage.Tap("Close");
        Stage.Run(1);
        Assert.Null(CogmereRunner.Installed);
    }

    [Fact]
    public void Starting_over_begins_the_first_level_on_the_open_page_and_costs_nothing()
    {
        KnowHow();
        // Levels 1 to 5 are won and 6 has been begun, so the board opens at 6.
        SLS.Data.PuzzleSaveData.PuzzleProgressList = [.. Enumerable.Range(1, 5).Select(level => new PuzzleProgress(level) { FinishTime = DateTime.UnixEpoch }), new PuzzleProgress(6)];
        Open();
        Assert.Contains("Level № 6", Stage.Texts);
        // The goal counts as not reached again, so that StartOver has something to pay out before
        // the progress is dropped.
        SLS.Data.ReachedGoals!.Remove("FiveLamps");
        var (lives, coins) = (Lives, Coins);
        CogmereRunner.StartOver();
        Stage.UntilText("Level № 1");
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        // Five levels have earned something that nobody had taken yet.
        Assert.Equal((lives, coins + 300), (Lives, Coins));
        // The old progress is gone as a whole, and level 1 is the one record left.
        Assert.Equal([1], SLS.Data.PuzzleSaveData.PuzzleProgressList.Select(level => level.LevelNumber));
    }

    [Theory]
    [InlineData("comes back", true)]
    [InlineData("comes back with a newer version", true)]
    [InlineData("starts over", false)]
    [InlineData("starts over on the other computer", false)]
    public void A_board_waits_for_the_player_until_the_lamps_are_started_over(string player, bool isKept)
    {
        KnowHow();
        // Level 12 is reached by writing progress, not by playing. The same is done after each way
        // of starting over, so the number of the level agrees and the board is what can differ.
        ReachTwelve(SLS.Data);
        Open();
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        var board = Board();
        // The game is closed in the regular way here, and the board has to be kept by that.
        Assert.True(Stage.Close());
        _game.Restart();
        if (player.EndsWith("other computer"))
        {
            // Plays the other computer: the stored save is read, its lamps are started over, and
            // it is written back for this game to find at its next entrance.
            var other = SaveText.Read(Encoding.UTF8.GetString(GameServices.SavedGames.Read("regularsave")!), out _)!;
            other.Journal.Lamps = other.Journal.Lamps.Anew();
            // The other save has to be the later one of the two.
            other.TimeSave += 100;
            ReachTwelve(other);
            GameServices.SavedGames.Write("regularsave", Encoding.UTF8.GetBytes(SaveText.Write(other)));
        }

        _game.EnterMenu();
        // Puts a name that this game doesn't know into the stored board. The arrangement must
        // still be read and not be thrown away because of it.
        if (player.EndsWith("newer version")) Preferences.SetText("KeySavedLevel_12", Preferences.GetText("KeySavedLevel_12").Replace("Beginnings", "Unknown"));
        if (player == "starts over")
        {
            CogmereRunner.StartOver();
            ReachTwelve(SLS.Data);
        }

        Open();
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        Assert.Contains("Level № 12", Stage.Texts);
        // A board that was kept is the same down to each lamp. After starting over the old
        // arrangement of level 12 must not come back.
        Assert.Equal(isKept, board == Board());

        static void ReachTwelve(SaveLoadData save) =>
            save.PuzzleSaveData.PuzzleProgressList = [.. Enumerable.Range(1, 11).Select(level => new PuzzleProgress(level) { FinishTime = DateTime.UnixEpoch }), new PuzzleProgress(12)];
    }

    [Fact]
    public void A_double_Escape_stays_in_the_level_and_asks_again()
    {
        KnowHow();
        Open();
        // The first Escape asks whether to leave. Of the quick pair that follows, one answers the
        // question and the other asks it again, so the pop-up is there at the end and the player
        // is still in the puzzle.
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.NotNull(PuzzlePopUpHandler.Installed);
        Assert.Equal("puzzle", TriggerMediator.ActiveTabName);
    }

    [Fact]
    public void A_turned_cell_in_the_place_of_a_stiff_one_is_no_dead_end()
    {
        KnowHow();
        CogmereRunner.Run(-1);
        CogmereRunner.Run(24);
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady, 20);
        // Solves the level by following the hints until there are none: two cells mean a swap, a
        // single one means a turn.
        while (CogmereRunner.FindCellsToSwap() is [var first, ..] hint)
        {
            if (hint.Count == 2) first.SwapProperties(hint[1]);
            else first.UpdateRotationZ();
        }

        var movable = Level.ActiveCellsList.FindAll(cell => cell.IsMovable);
        // Looks for a stiff cell and a turnable one whose lamps could fit the stiff one's place
        // after turning, while the stiff one would not fit in exchange. First throws if the level
        // has no such pair.
        var (one, other) = movable.SelectMany(_ => movable, (one, other) => (one, other)).First(pair =>
            !pair.one.IsRotatable && pair.other.IsRotatable && !pair.one.IsRightAt(pair.other) && Lamp.CanMatchAfterRotation(pair.other.LampList, pair.one.LampList));
        while (!other.IsRightAt(one)) other.UpdateRotationZ();
        one.SwapProperties(other);

        Assert.Equal([one], Level.ActiveCellsList.Where(cell => !cell.HasPlacedCorrectly()));
        // The stiff cell is the one that is wrong, and turning can't help it. The hint therefore
        // has to name both cells for a swap, although the other one counts as placed correctly.
        Assert.Equal([one, other], CogmereRunner.FindCellsToSwap());
    }

    [Fact]
    public void Light_runs_through_a_won_board_from_entrance_to_exit()
    {
        KnowHow();
        Open();
        CogmereRunner.Run(12);
        Stage.Run(1);
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
        Stage.Until(() => CellUtils.IsMatchState);
        Stage.Until(() => IsLit(CellType.Enter));
        // The entrance is lit and the exit is still dark, so the light travels and doesn't come on
        // everywhere at once. It has one second to arrive.
        Assert.False(IsLit(CellType.Exit));
        Stage.Until(() => IsLit(CellType.Exit), seconds: 1);
        Assert.True(IsLit(CellType.Enter));

        // A gate is judged by its first lamp. The cell is looked up anew at each call, so the test
        // follows the current board.
        static bool IsLit(CellType gate) => Level.ActiveCellsList.Find(cell => cell.CellType == gate)!.LampList[0].LampConnectionState == LampConnectionState.FullyLit;
    }

    [Fact]
    public void Leaving_a_level_costs_one_life_and_its_board_waits()
    {
        KnowHow();
        Open();
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        Stage.Run(0.2f);
        var board = Board();

        Stage.Tap(World.Find("BottomMenuPanel")!.Child("Home"));
        Stage.Run(0.5f);
        // Escape answers the question with staying, which costs nothing: all five lives are left.
        Stage.Press(Key.Escape);
        Stage.Run(0.5f);
        Assert.Null(PuzzlePopUpHandler.Installed);
        Assert.Equal(5, Lives);

        Stage.Tap(World.Find("BottomMenuPanel")!.Child("Home"));
        Stage.Run(0.5f);
        Stage.Tap("Leave");
        // The second tap on Leave must not cost a second life, as the 4 lives and the single one
        // spent show.
        Stage.Tap("Leave");
        Stage.Run(1);
        Assert.Equal((4, 1), (Lives, CogmereRunner.CurrentPuzzleProgress!.LivesSpent));
        Assert.Null(CogmereRunner.Installed);

        Open();
        Stage.Run(0.5f);
        // The board that was left is found as it was, although the life was paid.
        Assert.Equal(board, Board());
        // Thirty seconds bring the lost life back.
        Stage.Run(30);
        Assert.Equal(5, Lives);
    }

    [Fact]
    public void Moves_and_wins_outlive_a_killed_game()
    {
        KnowHow();
        Open();
        GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
        Stage.Until(() => CellUtils.IsMatchState);
        CogmereRunner.Run(-1);
        // Waits for the next level and not merely for a ready one, because the won board can still
        // be there at first.
        Stage.Until(() => !CellUtils.IsMatchState && CogmereRunner.Installed!._level.IsReady);
        var cells = Level.ActiveCellsList;
        // Dragging one cell onto another is the move that has to survive the kill.
        Stage.Drag(cells[0].Rect.ScreenPosition, cells[1].Rect.ScreenPosition);
        Stage.Run(0.5f);
        var (board, coins) = (Board(), Coins);

        Again();
        Assert.Equal(board, Board());

        GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
        Stage.Until(() => CellUtils.IsMatchState);
        // Two frames after the win the game is killed, so the win and its reward must be stored
        // almost at once.
        Stage.Frames(2);
        Assert.Equal(coins + 100, Coins);
        Again();
        // The coins were already counted before the kill. The new start must neither lose them nor
        // pay them again.
        Assert.Equal(coins + 100, Coins);
        Assert.Contains("Level № 3", Stage.Texts);

        // Kills the game, so nothing can be saved on the way out, and comes back to the open
        // board.
        void Again()
        {
            _game.Kill();
            _game.EnterMenu();
            Open();
            Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Out_of_a_story_and_back(bool isNothingLeftToSolve)
    {
        KnowHow();
        // One finished record of the last level is enough for the game to find nothing more to
        // solve.
        if (isNothingLeftToSolve) SLS.Data.PuzzleSaveData.PuzzleProgressList = [new PuzzleProgress(SchemesLoader.MaxLevelId) { FinishTime = DateTime.UnixEpoch }];
        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        UIManager.Instance!.StartRoutine(UIManager.Instance.ExitReadingRunCogmere());
        if (isNothingLeftToSolve)
        {
            Stage.UntilText("Close");
            Stage.Tap("Close");
        }
        else
        {
            // The pattern also covers the time before the puzzle exists: a null Installed simply
            // doesn't match, and the wait goes on.
            Stage.Until(() => CogmereRunner.Installed is { _level.IsReady: true });
            GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
            Stage.Until(() => CellUtils.IsMatchState);
            Stage.Run(0.5f);
            Stage.Tap("Back to the story");
        }

        // The way back is complete when the menu's state and the reader agree. The puzzle must
        // then be gone and the flag for the way back cleared.
        Stage.Until(() => UIManager.Instance.currentMenuState == MenuStates.OnReadingStories && _game.Reader.IsOpeningRightNow);
        Stage.Run(1);
        Assert.Null(CogmereRunner.Installed);
        Assert.False(CogmereRunner.ToShowBackToReading);
    }

    [Fact]
    public void Without_lives_the_game_waits_for_the_first_one()
    {
        KnowHow();
        SLS.ResourcesR3.LivesR3.Value = 0;
        // The wait for the next life begins now, so the 31 seconds below are just enough for one
        // life and not for two.
        SLS.Data.PuzzleSaveData.Timer = GlobalTime.CurrentLocalDateTime;
        Open();
        Assert.Contains("You’re out of lives", Stage.Texts);
        Stage.Run(31);
        Assert.DoesNotContain("You’re out of lives", Stage.Texts);
        Assert.Equal(1, Lives);
    }

    [Fact]
    public void Quick_taps_turn_a_cell_as_often_and_lamps_follow()
    {
        KnowHow();
        CogmereRunner.Run(-1);
        CogmereRunner.Run(4);
        // Besides being ready, the level must have a cell that can be turned, or there would be
        // nothing to tap.
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady && Level.ActiveCellsList.Exists(cell => cell.IsRotatable), 20);
        Stage.Run(0.2f);
        var cell = Level.ActiveCellsList.First(cell => cell.IsRotatable);
        var (sides, angle) = (cell.LampList.ConvertAll(lamp => (int)lamp.ClockDirection), cell.CellLampsHandler._cellTypeImage.Rect.Rotation);
        // The three taps come without a pause, while the first turn can still be seen, and each
        // has to count.
        for (var tap = 0; tap < 3; tap++) Stage.Tap(cell.Rect.ScreenPosition);
        Stage.Run(1);
        // One tap moves a lamp by two hours of the clock, 60 degrees. Three taps move it by six,
        // so a lamp at 8 ends at 2, and the picture has turned by 180 degrees.
        Assert.Equal(sides.ConvertAll(side => (side + 6) % 12), cell.LampList.ConvertAll(lamp => (int)lamp.ClockDirection));
        Assert.Equal(angle - 180, cell.CellLampsHandler._cellTypeImage.Rect.Rotation);

        // One that can't be turned says so.
        var stiff = Level.ActiveCellsList.First(cell => cell is { IsRotatable: false, IsGate: false });
        Stage.Tap(stiff.Rect.ScreenPosition);
        Stage.Frames();
        // The stiff cell moves for a moment in answer to the tap and is back at 0 half a second
        // later.
        Assert.NotEqual(0, stiff.CellLampsHandler._cellTypeImage.Rect.Rotation);
        Stage.Run(0.5f);
        Assert.Equal(0, stiff.CellLampsHandler._cellTypeImage.Rect.Rotation);
    }

    [Fact]
    public void A_hint_is_paid_for_once()
    {
        KnowHow();
        Open();
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        Stage.Run(0.2f);
        SLS.ResourcesR3.PromptR3.Value = 1;
        // The second tap comes while the hint is still to be seen, the third one when it isn't any more.
        foreach (var pause in new[] { 1, 3, 1 })
        {
            Stage.Tap(World.Find("Hint")!);
            Stage.Run(pause);
            // The same hint may be seen again for nothing as long as the board hasn't changed: one
            // hint is spent in all three rounds.
            Assert.Equal((0, 1), (SLS.ResourcesR3.PromptR3.Value, CogmereRunner.CurrentPuzzleProgress!.PromptsSpent));
        }

        var cells = CogmereRunner.FindCellsToSwap();
        // Carrying out the hinted swap uses the hint up. The next tap asks for a new one, and
        // since none is left, the window about it comes.
        CoroutineRunner.StartRoutine(cells[0].SwapMixing(cells[1]));
        Stage.Run(3);
        Stage.Tap(World.Find("Hint")!);
        Stage.Run(1);
        Assert.Contains(Stage.Texts, text => text.StartsWith("You’re out of hints", StringComparison.Ordinal));
    }

    /// <summary>
    /// Opens the puzzle from the menu and gives it half a second. That doesn't promise a ready
    /// level, so tests that touch the cells wait for IsReady themselves.
    /// </summary>
    private void Open()
    {
        Stage.Tap(World.Find("Puzzle")!);
        Stage.Run(0.5f);
    }

    /// <summary>The player needs no lessons.</summary>
    private static string Board() =>
        string.Join(" ", Level.AllCellsList.OrderBy(cell => cell.CellAddress![0]).ThenBy(cell => cell.CellAddress![1]).Select(cell => string.Join(",", cell.LampList)));

    /// <summary>
    /// Marks both lessons as done by setting their keys. It has to be called before a board is
    /// opened, or the lesson would come between the test and the cells.
    /// </summary>
    private static void KnowHow()
    {
        Preferences.SetText("SwapTutorial", "");
        Preferences.SetText("RotateTutorial", "");
    }
}
