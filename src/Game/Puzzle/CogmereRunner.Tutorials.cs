using System.Collections;
using System.Numerics;
using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle;

/// <summary>A hand shows new players how cells are exchanged and turned, each once.</summary>
public sealed partial class CogmereRunner
{
    private const string _keyNameSwapTutorial = "SwapTutorial";
    private const string _keyNameRotateTutorial = "RotateTutorial";

    private const float PressedScale = 0.85f;
    private const float PressDuration = 0.25f;

    /// <summary>Neither a window nor the store lies over the board.</summary>
    private bool IsInSight => Overlays.Top is null && UIManager.Instance!.OpenPages.LastOrDefault() == this;

    /// <summary>Shows what the player hasn't seen yet. The page takes input afterwards.</summary>
    public IEnumerator CheckToShowTutorials()
    {
        yield return Teach(_keyNameSwapTutorial, ShowSwapTutorial);
        yield return Teach(_keyNameRotateTutorial, ShowRotateTutorial);
        SetCanvasGroupIntractableState(true);
    }

    private IEnumerator Teach(string keyName, Func<IEnumerator> show)
    {
        if (Preferences.Has(keyName)) yield break;
        while (!IsInSight) yield return null;
        yield return show();
    }

    private IEnumerator ShowSwapTutorial()
    {
        // A board that only has to be turned can't show it; the next one may.
        if (FindCellsToSwap() is not [var first, var second]) yield break;
        // The last exchange is the player's own.
        if (Level.ActiveCellsList.Count(cell => !cell.HasPlacedCorrectly()) <= 2) yield break;
        StartRoutine(BlinkObjects([first, second]));
        PointAt(first);
        yield return Wait.RealSeconds(0.5f);
        yield return PressHand(true);
        yield return MoveSmoothly(first, second, 1);
        yield return PressHand(false);
        first.Swap(second);
        FinishTutorial(_keyNameSwapTutorial);
        yield return Wait.RealSeconds(0.5f);
    }

    private IEnumerator ShowRotateTutorial()
    {
        if (Level.ActiveCellsList.Find(cell => cell.IsRotatable && !cell.HasPlacedCorrectly()) is not { } cell) yield break;
        PointAt(cell);
        yield return Wait.RealSeconds(0.5f);
        yield return PressHand(true);
        yield return PressHand(false);
        yield return cell.CellLampsHandler.SmoothRotationCoroutine(false);
        yield return Wait.RealSeconds(0.3f);
        FinishTutorial(_keyNameRotateTutorial);
    }

    private void PointAt(Cell cell)
    {
        _pointHand.Rect.ScreenPosition = cell.Rect.ScreenPosition;
        _pointHand.Active = true;
    }

    private IEnumerator PressHand(bool isDown)
    {
        var (start, end) = isDown ? (1f, PressedScale) : (PressedScale, 1f);
        for (var elapsed = 0f; elapsed < PressDuration; elapsed += Clock.UnscaledDelta)
        {
            _pointHand.Rect.Scale = new Vector3(float.Lerp(start, end, elapsed / PressDuration));
            yield return null;
        }

        _pointHand.Rect.Scale = new Vector3(end);
    }

    /// <summary>The hand carries one cell to another.</summary>
    private IEnumerator MoveSmoothly(Cell carried, Cell target, float duration)
    {
        var (start, goal) = (carried.Rect.ScreenPosition, target.Rect.ScreenPosition);
        carried.Lift();
        for (var elapsed = 0f; elapsed < duration; elapsed += Clock.UnscaledDelta)
        {
            var share = elapsed / duration;
            carried.Rect.ScreenPosition = _pointHand.Rect.ScreenPosition = Vector2.Lerp(start, goal, share * share * (3 - 2 * share));
            yield return null;
        }
    }

    private void FinishTutorial(string keyName)
    {
        _pointHand.Active = false;
        // Behind a window that has opened meanwhile, nobody has seen the end: it comes again.
        if (IsInSight) Preferences.SetText(keyName, "");
    }
}
