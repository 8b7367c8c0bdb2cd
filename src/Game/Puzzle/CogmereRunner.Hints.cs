using System.Collections;
using System.Numerics;
using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle;

/// <summary>Showing the next useful move.</summary>
public sealed partial class CogmereRunner
{
    private const int _blinkCount = 5;
    private const float _scaleFactor = 0.9f;

    private List<Cell> _hint = [];
    private Routine? _hintBlinks;

    /// <summary>The cells to exchange, or the one to turn; empty when nothing is left to do.</summary>
    public static List<Cell> FindCellsToSwap()
    {
        var misplaced = Level.ActiveCellsList.FindAll(cell => !cell.HasPlacedCorrectly());
        if (misplaced is [{ IsRotatable: true }]) return misplaced;

        var choices = misplaced.ConvertAll(cell => (Cell: cell, Candidates: cell.GetMatchingCellsForThisAddress()));

        // Best of all are two cells of which each belongs where the other is.
        foreach (var (cell, candidates) in choices)
            if (candidates.Find(cell.IsRightAt) is { } partner) return [cell, partner];
        // One that can be turned may look right where only a stiff one can be, which then has no other place.
        foreach (var stiff in misplaced.FindAll(cell => !cell.IsRotatable))
            if (Level.ActiveCellsList.Find(cell => cell is { IsRotatable: true, IsMovable: true } && stiff.IsRightAt(cell)) is { } guest) return [stiff, guest];
        foreach (var (cell, candidates) in choices)
            if (candidates is [var first, ..] && !first.Data.Equals(cell.Data)) return [cell, first];
        return choices.Find(choice => choice.Candidates.Count > 0).Cell is { } turned ? [turned] : [];
    }

    /// <summary>Solves the board move by move, for people who make levels.</summary>
    public static IEnumerator CollectScheme()
    {
        while (!CellUtils.IsMatch())
        {
            var cells = FindCellsToSwap();
            if (cells is [var one, var other]) yield return one.SwapMixing(other);
            else if (cells is [var cell]) yield return cell.CellLampsHandler.SmoothRotationCoroutine(false);
            yield return null;
        }

        CellUtils.FinishSwapOrRotation();
    }

    private void OnButtonPromptClick()
    {
        StartRoutine(ButtonClickAnimation(_promptButton.Owner));
        var cells = FindCellsToSwap();
        if (cells.Count == 0) return;
        // What has been paid for can be seen again.
        var isKnown = cells.SequenceEqual(_hint);
        if (isKnown ? _hintBlinks is { IsDone: false } : !PayForHint()) return;
        (_hint, _hintBlinks) = (cells, StartRoutine(BlinkObjects(cells)));
    }

    private static bool PayForHint()
    {
        if (SLS.ResourcesR3.PromptR3.Value <= 0)
        {
            StoreHandler.CreateStorePopUp(EShopSection.PromptsCount, PurchaseSourceEnum.Puzzle, 0);
            return false;
        }

        SLS.ResourcesR3.PromptR3.Value--;
        CurrentPuzzleProgress!.PromptsSpent++;
        SLS.Save();
        return true;
    }

    private static IEnumerator BlinkObjects(List<Cell> targetObjects)
    {
        try
        {
            for (var cycle = 0; cycle < _blinkCount; cycle++)
            {
                foreach (var cell in targetObjects)
                {
                    cell.SetPromptState(true);
                    yield return Wait.RealSeconds(0.25f);
                    cell.SetPromptState(false);
                }

                if (targetObjects.Count == 1) yield return Wait.RealSeconds(0.25f);
            }
        }
        finally
        {
            foreach (var cell in targetObjects) cell.SetPromptState(false);
        }
    }

    private static IEnumerator ButtonClickAnimation(SceneObject button)
    {
        button.Rect.Scale = new Vector3(_scaleFactor);
        yield return Wait.RealSeconds(0.5f);
        button.Rect.Scale = Vector3.One;
    }
}
