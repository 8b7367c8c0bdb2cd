namespace Velmora.Game.Content.Time;

/// <summary>The local time of a zone, as the first time service tells it.</summary>
public sealed class TimeApiIoResponse
{
    public int year;
    public int month;
    public int day;
    public int hour;
    public int minute;
    public int seconds;

    /// <summary>Null when the numbers make no date.</summary>
    public DateTime? ToDateTime()
    {
        try
        {
            return new DateTime(year, month, day, hour, minute, seconds);
        }
        catch (ArgumentOutOfRangeException)
        {
            return null;
        }
    }
}
