/*
 * Rests on the enum's order: Calendar and values below it are no pop-ups.
 */
namespace Velmora.Game.Shell.Uncalled;

public static class MenuNameExtension
{
    public static bool IsPopUp(this UIUnitsNames id) => id > UIUnitsNames.Calendar;
}
