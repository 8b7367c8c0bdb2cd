namespace Velmora.Game.Shell.Menu;

/// <summary>Turns the player away, with a kind word, from rooms of the game that are not furnished yet.</summary>
public static class ClosedRooms
{
    public static bool IsOpen(UIUnitsNames unit) => Template.All.Any(template => template.Unit == unit);

    /// <summary>True when there is no such screen; the player has been told.</summary>
    public static bool TurnAway(UIUnitsNames unit)
    {
        if (IsOpen(unit)) return false;
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("RoomOpensLaterText"), Localiz.G("RoomOpensLaterTitle")));
        return true;
    }
}
