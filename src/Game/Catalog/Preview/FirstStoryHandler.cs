namespace Velmora.Game.Catalog.Preview;

/// <summary>Lets new players pick their first story. A tap on a cover opens the book at once.</summary>
public sealed partial class FirstStoryHandler : BaseUnit
{
    public static FirstStoryHandler? CreateFirstStoryUnit() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.FirstStory, PrefabFactory.parentPopUp) as FirstStoryHandler;

    /// <summary>Lets the covers enter. To be called once the picker has been shown.</summary>
    /// <param name="data">Not used.</param>
    public override Page SetValues(object? data) => this;
}
