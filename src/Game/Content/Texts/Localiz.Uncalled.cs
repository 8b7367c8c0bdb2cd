namespace Velmora.Game.Content.Texts;

public static partial class Localiz
{
    /// <summary>As <see cref="Time"/>, for the gift calendar; a footer puts words around it.</summary>
    public static string TimeGiftCalendar(float time, bool footer) => footer
        ? TimeText(time, G("CalendarTimerShort"), G("CalendarTimerLong"))
        : TimeText(time, "{0:00} : {1:00}", "{0:00} : {1:00} : {2:00}");

    /// <summary>Hours and minutes in words; minutes alone below an hour.</summary>
    public static string FDPTextTimer(float timerValue)
    {
        var minutes = (int)(timerValue / 60);
        var format = G("FDP_TextTimer");
        if (minutes < 60) format = format[Math.Max(format.IndexOf("{1}", StringComparison.Ordinal), 0)..];
        return string.Format(format, minutes / 60, minutes % 60);
    }

    /// <summary>On which one or two days of the week new chapters come.</summary>
    public static string GetUpdatesWeeklyLabel(int[] days, bool oneLine)
    {
        var names = _dict["UpdatesWeeklyArray"].Split(',');
        var when = days.Length > 1 ? string.Format(_dict["UpdatesWeeklyAddTwoDays"], names[days[0]], names[days[1]]) : names[days[0]];
        return _dict["UpdatesWeeklyBase"] + (oneLine ? " " : "\n") + when;
    }

    /// <summary>Whether a tag names the current language. Only the seven languages of the first books are known here.</summary>
    public static bool IsItCurrentLantuage(string tag) =>
        tag.ToLowerInvariant() is "en" or "pl" or "es" or "ru" or "fr" or "de" or "pt" && LanguageExtensions.FromTag(tag) == LocalizController.CurrentLanguage;
}
