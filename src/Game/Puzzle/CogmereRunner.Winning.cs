using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle;

/// <summary>The end of a level, and a board that waits for the player to come back.</summary>
public sealed partial class CogmereRunner
{
    private static string KeySavedLevel => $"KeySavedLevel_{_copySchemeSO.UniqueID}";

    /// <summary>The level is won.</summary>
    public static void OnSuccessfulInvoke()
    {
        CurrentPuzzleProgress!.FinishTime = Clock.UtcNow;
        // A solved board that comes back would be won, and paid, at once.
        Preferences.Delete(KeySavedLevel);
        WinLevelCalculator.UpdateWinBonus(startLevel);
        SLS.Instance?.Save(forceOnCloud: true);
        AnalyticsC.SendPuzzleProgress(CurrentPuzzleProgress);
        if (Installed.IsAlive()) Installed.ShowWin();
    }

    /// <summary>Shows what the level has brought. A double click must not offer to double it twice.</summary>
    public static void OnButtonNextClick()
    {
        if (!PuzzlePopUpHandler.Installed.IsAlive()) PuzzlePopUpHandler.CreatePuzzlePopUp()?.SetValues(null).Show();
    }

    private void ShowWin()
    {
        PlayWin();
        StopRoutine(_hintBlinks);
        _promptButton.SetInactive();
        _nextButton.SetActive();
        _backToReadingButton.Owner.Active = ToShowBackToReading;
    }

    /// <summary>Keeps the board of an unfinished level as it stands.</summary>
    internal void SaveLevel()
    {
        if (!_level.IsReady || CurrentPuzzleProgress is not { FinishTime: null }) return;
        var board = new ExtendedSchemeData { UniqueID = _copySchemeSO.UniqueID, Schemes = Level.GetCurrentLevel(), Beginnings = SLS.Data.Journal.Lamps.Present };
        Preferences.SetText(KeySavedLevel, JsonMapper.Write(board));
    }

    /// <summary>Null when there is none, or when the level or the whole game of lamps is another one since.</summary>
    private static ExtendedSchemeData? GetSavedLevel() =>
        JsonMapper.ReadOrNull<ExtendedSchemeData>(Preferences.GetText(KeySavedLevel), "[CogmereRunner] saved board") is { } saved
        && _copySchemeSO.CanBecome(saved.Schemes) && !HasBegunAnewSince(saved) ? saved : null;

    /// <summary>Here or on another computer. A board that doesn't know may be from before.</summary>
    private static bool HasBegunAnewSince(ExtendedSchemeData saved)
    {
        var ended = SLS.Data.Journal.Lamps.Ended;
        return saved.Beginnings?.Intersect(ended).Any() ?? ended.Count > 0;
    }
}
