using System.Collections;
using System.Numerics;

namespace Velmora.Game.Puzzle.Board;

/// <summary>The board: builds a level's cells, shuffles them and clears them away.</summary>
public sealed class Level : Component
{
    /// <summary>Of the room that the board may fill.</summary>
    private const float Share = 0.95f;

    /// <summary>Small levels would otherwise look clumsy.</summary>
    private const float LargestScale = 0.8f;

    /// <summary>So long the player sees how the level will look when it is solved.</summary>
    private const float Preview = 1;

    private static List<Cell>? _active;
    private static SchemeSO _cloneSchemes = new();

    private ExtendedSchemeData? _extendedSchemeData;

    /// <summary>All cells of the board, gaps included, column by column.</summary>
    public static List<Cell> AllCellsList { get; private set; } = [];

    /// <summary>The cells without the gaps.</summary>
    public static List<Cell> ActiveCellsList => _active ??= AllCellsList.FindAll(cell => cell.CellType != CellType.None);

    /// <summary>The cells of the solved level.</summary>
    public static List<CellData> Template => _cloneSchemes.SchemeActiveCellData;

    /// <summary>Holds the columns.</summary>
    public required SceneObject _content { get; init; }

    /// <summary>Holds cells that are on their way, over all others.</summary>
    public required SceneObject _lifted { get; init; }

    /// <summary>The board stands and has been shuffled.</summary>
    public bool IsReady { get; private set; }

    /// <param name="extendedSchemeData">How the player left the level, or null.</param>
    public void AssignVars(SchemeSO cloneSchemeSo, ExtendedSchemeData? extendedSchemeData)
    {
        _cloneSchemes = cloneSchemeSo;
        _extendedSchemeData = extendedSchemeData;
    }

    /// <summary>Builds the board and makes it ready to play.</summary>
    public IEnumerator RunScheme(bool toMix)
    {
        IsReady = false;
        CreateLevelList();
        ScaleSize();
        WaitDisplay.Hide();
        CogmereRunner.Installed!.MakeCanvasVisible();
        UpdateJoints();
        if (toMix)
        {
            yield return Wait.Seconds(Preview);
            foreach (var lamp in ActiveCellsList.SelectMany(cell => cell.LampList)) CellLampsHandler.UpdateLampColor(LampConnectionState.NotConnected, lamp);
            yield return CellUtils.MixCell();
            yield return RotateCell();
            UpdateJoints();
        }

        IsReady = true;
        CellUtils.IsMatchState = false;
        CellUtils.FinishSwapOrRotation();
        yield return CogmereRunner.Installed.CheckToShowTutorials();
    }

    /// <summary>The board as it stands, column by column.</summary>
    public static SchemeSO.Schemes[] GetCurrentLevel() =>
    [
        .. AllCellsList.Select(cell => cell.Data).GroupBy(cell => cell.CellAddress![0]).OrderBy(column => column.Key)
            .Select(column => new SchemeSO.Schemes { SchemeElementArray = [.. column.OrderBy(cell => cell.CellAddress![1])] }),
    ];

    public static IEnumerator Fade(FadeGroup canvasGroup, float targetAlpha, float duration)
    {
        var start = canvasGroup.Opacity;
        for (var t = 0f; t < duration; t += Clock.Delta)
        {
            canvasGroup.Opacity = float.Lerp(start, targetAlpha, t / duration);
            yield return null;
        }

        canvasGroup.Opacity = targetAlpha;
    }

    /// <summary>Clears the board away for the next level.</summary>
    public IEnumerator CleanCoroutineWithFade()
    {
        IsReady = false;
        var group = _content.Need<FadeGroup>();
        yield return Fade(group, 0, 0.5f);
        _content.DestroyChildren();
        _lifted.DestroyChildren();
        yield return null;
        group.Opacity = 1;
    }

    private void CreateLevelList()
    {
        AllCellsList = [];
        _active = null;
        foreach (var column in (_extendedSchemeData?.Schemes ?? _cloneSchemes.SchemeArray).Select(column => column.SchemeElementArray))
        {
            var container = new SceneObject($"VLG_{column[0].CellAddress![0]}") { new Column() };
            _content.Add(container);
            for (var row = 0; row < column.Length; row++)
            {
                var cell = PrefabFactory.CreatePrefab<Cell>(container);
                cell.SetData(column[row], container, row);
                AllCellsList.Add(cell);
            }
        }
    }

    /// <summary>Lets the layout place the cells once, fits them into the page, and then lets go of them.</summary>
    private void ScaleSize()
    {
        var board = _content.Rect;
        SetLayout(true);
        board.LayOutNow();
        board.Scale = new Vector3(MathF.Min(LargestScale, Share * MathF.Min(Rect.Width / board.Width, Rect.Height / board.Height)));
        SetLayout(false);
        foreach (var cell in AllCellsList)
        {
            cell.InitLocalPosition();
            if (cell.CellType == CellType.None) cell.Owner.Active = false;
        }
    }

    private void SetLayout(bool isOn)
    {
        foreach (var group in _content.AllBelow<LayoutGroup>()) group.Enabled = isOn;
        _content.Need<SizeFitter>().Enabled = isOn;
    }

    private static void UpdateJoints()
    {
        foreach (var cell in ActiveCellsList) cell.UpdateJoins();
    }

    /// <summary>Turns all cells that can be turned at the same time.</summary>
    private static IEnumerator RotateCell()
    {
        Routine[] turns = [.. ActiveCellsList.Where(cell => cell.IsRotatable).Select(cell => cell.StartRoutine(cell.CellLampsHandler.RotateCellOnInit()))];
        foreach (var turn in turns) yield return turn;
    }
}
