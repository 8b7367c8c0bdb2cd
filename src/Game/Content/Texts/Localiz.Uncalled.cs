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

    /// <summary>Seconds as 05:07, or as 01:02:07 when there are more than 60 minutes.</summary>
    public static string Time(float time) => TimeText(time, "{0:00}:{1:00}", "{0:00}:{1:00}:{2:00}");

    private static string TimeText(float time, string minutesFormat, string hoursFormat)
    {
        // Rounded before it is divided, so that the seconds never show 60.
        var seconds = (int)MathF.Round(time);
        var minutes = seconds / 60;
        return minutes <= 60
            ? string.Format(minutesFormat, minutes, seconds % 60)
            : string.Format(hoursFormat, minutes / 60, minutes % 60, seconds % 60);
    }

    /// <summary>The text for a heroine (1), for a hero (2) or for anybody.</summary>
    public static string G_withGenre(int genre, string wKey, string mKey, string defaultKey) => G(ForGenre(genre, wKey, mKey, defaultKey));

    /// <inheritdoc cref="G_withGenre(int, string, string, string)"/>
    public static string G_withGenre(int genre, string wKey, string mKey, string defaultKey, params object?[] args) =>
        G(ForGenre(genre, wKey, mKey, defaultKey), args);

    /// <summary>Marks a text that is shown as it stands, in whatever language.</summary>
    public static string Native(string txt) => txt;

    private static string ForGenre(int genre, string wKey, string mKey, string defaultKey) => genre switch { 1 => wKey, 2 => mKey, _ => defaultKey };
}
