namespace Velmora.Game.Puzzle;

/// <summary>The puzzle's own pop-up: results, rewards, and the question before a level is given up.</summary>
public sealed partial class PuzzlePopUpHandler : BaseUnit
{
    /// <summary>The open one, or null.</summary>
    public static PuzzlePopUpHandler? Installed { get; private set; }

    public static PuzzlePopUpHandler? CreatePuzzlePopUp(SceneObject parent) => PrefabFactory.CreateBaseUnit(UIUnitsNames.PuzzlePopUp, parent) as PuzzlePopUpHandler;

    /// <summary>Lets the pop-up ask whether the player gives up the level, which costs a life.</summary>
    public void SetToExitPopUp()
    {
    }

    public override Page SetValues(object? data) => this;
}
