namespace Velmora.Game.Save.Support;

/// <summary>A player's message to the support team, as the server expects it.</summary>
public sealed class FeedbackPayload
{
    public string user_id = "";
    public string message = "";
    public string device_info = "";
    public string save_data = "";
    public string app_version = "";
    public string platform = "";
    public string country = "";
    public string tz = "";
    public long timestamp;
    public string signature = "";
}
