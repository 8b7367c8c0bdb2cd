using System.Collections;

namespace Velmora.Game.Puzzle.Board;

/// <summary>What concerns all cells of the board: finding them, and telling when they are solved.</summary>
public static partial class CellUtils
{
    public const float cellWidth = 374;
    public const float cellHeight = 324;

    /// <summary>The board has been won.</summary>
    public static bool IsMatchState { get; set; }

    public static CellData? GetTemplateCellData(int[]? address) => Level.Template.Find(cell => CellData.ArraysEqual(cell.CellAddress, address));

    public static Cell? GetCellFromActiveCellList(int[] address) => Level.ActiveCellsList.Find(cell => cell.IsAddressEqual(address));

    /// <summary>Every cell is where the level wants it, or all lamps have met their like in another way.</summary>
    public static bool IsMatch() =>
        Level.ActiveCellsList.TrueForAll(cell => cell.HasPlacedCorrectly()) || Level.ActiveCellsList.TrueForAll(cell => cell.AreAllLampsConnectedByColor());

    /// <summary>Ends every move: shows which lamps have met, and looks whether the level is won.</summary>
    /// <param name="moved">The cells that were moved or turned.</param>
    public static void FinishSwapOrRotation(params IReadOnlyList<Cell> moved)
    {
        var before = CountJoined();
        foreach (var cell in moved) cell.UpdateJoins();
        if (CountJoined() > before) CogmereRunner.Installed?.PlayMeeting();
        // On the game's own object: a player who leaves at this moment has won all the same.
        GameController.instance!.StartRoutine(CheckMatch());
    }

    /// <summary>The board takes no more drags and taps.</summary>
    public static void SetAllCellTriggerOFF()
    {
        foreach (var cell in Level.ActiveCellsList.Where(cell => cell.IsAlive())) cell.CellEventTrigger.Enabled = false;
    }

    /// <summary>Lets light run through the board from each entrance.</summary>
    public static IEnumerator RunChainLights()
    {
        var reached = new HashSet<(Cell, LampColor)>();
        foreach (var entrance in Level.ActiveCellsList.FindAll(cell => cell.CellType == CellType.Enter))
            yield return entrance.RunChainLight(entrance.LampList[0].ClockDirection, reached);
        if (reached.Count > 0) yield return Wait.Seconds(0.5f);
    }

    /// <summary>Lets light run through a won board, and then its colours shine in turn, calmly: quick flashes hurt some eyes.</summary>
    public static IEnumerator RunWinLight()
    {
        yield return RunChainLights();
        LampColor[] colors = [.. Level.ActiveCellsList.SelectMany(cell => cell.LampList).Select(lamp => lamp.LampColor).Distinct()];
        for (var turn = 0; colors.Length > 0; turn++)
        {
            // With one colour alone, every second turn is dark.
            var bright = colors.Length > 1 || turn % 2 == 0 ? colors[turn % colors.Length] : LampColor.None;
            foreach (var cell in Level.ActiveCellsList)
                foreach (var color in colors) cell.SetLampState(color == bright ? LampConnectionState.FullyLit : LampConnectionState.PartiallyConnected, color);
            yield return Wait.Seconds(0.5f);
        }
    }

    private static int CountJoined() =>
        Level.ActiveCellsList.Sum(cell => cell.LampList.Count(lamp => lamp.LampConnectionState == LampConnectionState.PartiallyConnected));

    private static IEnumerator CheckMatch()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        if (IsMatchState) yield break;
        if (!IsMatch())
        {
            if (CogmereRunner.Installed.IsAlive()) CogmereRunner.Installed.SaveLevel();
            yield break;
        }

        IsMatchState = true;
        SetAllCellTriggerOFF();
        // On a cell, so that the light ends with the board.
        if (Level.ActiveCellsList[0].IsAlive()) Level.ActiveCellsList[0].StartRoutine(RunWinLight());
        CogmereRunner.OnSuccessfulInvoke();
    }
}
