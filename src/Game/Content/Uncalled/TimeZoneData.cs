namespace Velmora.Game.Content.Uncalled;

/// <summary>All that the second time service can tell. The game reads less of it.</summary>
public sealed class TimeZoneData
{
    public string? abbreviation;
    public string? client_ip;
    public DateTime datetime;
    public int day_of_week;
    public int day_of_year;
    public bool dst;
    public string? dst_from;
    public int dst_offset;
    public string? dst_until;
    public int raw_offset;
    public string? timezone;
    public long unixtime;
    public DateTime utc_datetime;
    public string? utc_offset;
    public int week_number;
}
