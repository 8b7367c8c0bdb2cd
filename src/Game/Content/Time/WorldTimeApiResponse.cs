namespace Velmora.Game.Content.Time;

/// <summary>The time of a zone, as the second time service tells it.</summary>
public sealed class WorldTimeApiResponse
{
    public string datetime = "";
    public int day_of_week;
    public int day_of_year;
    public string timezone = "";
    public long unixtime;
}
