namespace Velmora.Game.Content.Time;

/// <summary>Where an internet address belongs, as the geolocation service tells it.</summary>
public sealed class IpInfoData
{
    public string ip = "";
    public string hostname = "";
    public string city = "";
    public string region = "";
    public string country = "";
    public string loc = "";
    public string org = "";
    public string postal = "";
    public string timezone = "";
    public string readme = "";
}
