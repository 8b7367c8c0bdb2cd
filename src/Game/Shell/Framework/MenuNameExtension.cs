/*
 * Sorts units by enum order: only values after Calendar are pop-ups.
 */
namespace Velmora.Game.Shell.Framework;

public static class MenuNameExtension
{
    public static bool IsPopUp(this UIUnitsNames id) => id > UIUnitsNames.Calendar;
}
