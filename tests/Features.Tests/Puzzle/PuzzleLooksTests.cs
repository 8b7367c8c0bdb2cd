/*
 * Walks through the puzzle once in each language and has Screens.Check look at the board and its
 * pop-ups. The steps build on one another: the lesson has to end before the question about leaving
 * can come, and the level has to be solved before the reward. Each pop-up is destroyed after its
 * check, so the next one stands alone.
 */
using Velmora.Game.Puzzle.Board;

namespace Velmora.Features.Tests.Puzzle;

public sealed class PuzzleLooksTests
{
    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Board_and_pop_ups_have_room_for_every_language(string language)
    {
        using var game = TestGame.Start(language);
        game.EnterMenu();
        SLS.ResourcesR3.LivesR3.Value = 3;
        SLS.Data.PuzzleSaveData.Timer = GlobalTime.CurrentLocalDateTime;
        CogmereRunner.ToShowBackToReading = true;
        game.Stage.Tap(World.Find("Puzzle")!);
        game.Stage.Run(2.5f);
        Look("lesson");
        // The key appears when the lesson is over. Until then Home isn't tapped.
        game.Stage.Until(() => Preferences.Has("SwapTutorial"), 10);
        game.Stage.Tap(World.Find("BottomMenuPanel")!.Child("Home"));
        game.Stage.Run(0.5f);
        Look("question");
        PuzzlePopUpHandler.Installed!.Owner.Destroy();

        // Solves the level by the game's own routine, so the look of a won board can be checked.
        GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
        game.Stage.Until(() => CellUtils.IsMatchState, 10);
        game.Stage.Run(0.5f);
        Look("won");
        CogmereRunner.OnButtonNextClick();
        game.Stage.Run(0.5f);
        Look("reward");
        PuzzlePopUpHandler.Installed!.Owner.Destroy();

        Show(popUp => popUp.SetBuyLives(), "lives");
        Show(popUp => popUp.ToShowFinish(), "end");

        // Empties the lives before the pop-up is set up, shows it, checks it and removes it. The
        // setup is passed in because each kind of pop-up is prepared by its own method.
        void Show(Func<PuzzlePopUpHandler, Page> setUp, string name)
        {
            SLS.ResourcesR3.LivesR3.Value = 0;
            setUp(PuzzlePopUpHandler.CreatePuzzlePopUp()!).Show();
            game.Stage.Run(0.5f);
            Look(name);
            PuzzlePopUpHandler.Installed!.Owner.Destroy();
        }

        void Look(string name) => Screens.Check(game.Stage, $"puzzle_{name}_{language}");
    }
}
