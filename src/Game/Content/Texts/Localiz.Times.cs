namespace Velmora.Game.Content.Texts;

public static partial class Localiz
{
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
}
