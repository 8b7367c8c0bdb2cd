namespace Velmora.Game.Identity;

/// <summary>Asks a server to delete the player's account.</summary>
public sealed class DeleteRequest
{
    public string device_id = "";
    public string user_id = "";
    public string game_player_id = "";
    public string platform = "";
    public string app_version = "";
    public long timestamp;
    public string signature = "";
}
