namespace Velmora.Game.Shell.SettingsScreen;

/// <summary>Where the player sets the game up and speaks to the support team.</summary>
public sealed partial class SettingsPopUp : BaseUnit
{
    public static SettingsPopUp? CreateSettingsPopUp() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.Settings, PrefabFactory.parentPopUp) as SettingsPopUp;

    /// <param name="data">Not used.</param>
    public override Page SetValues(object? data) => this;
}
