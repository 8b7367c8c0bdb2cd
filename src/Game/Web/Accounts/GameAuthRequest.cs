namespace Velmora.Game.Web.Accounts;

/// <summary>A login at one of the game's websites, with its members in the order in which they are sent.</summary>
public sealed class GameAuthRequest
{
    public string game_player_id = "";
    public int expected_user_id;
    public string player_name = "";
    public string signature = "";
    public long timestamp;
    public string avatar_url = "";
    public int hearts;
    public string lang = "";
    public string source = "";
    public string sdk_player_id = "";
    public string country = "";
    public string platform = "";
    public string app_version = "";
    public string ui_lang = "";
    public string caps = "";
    public int age_confirmed;
    public int vip_active;
    public long vip_until;
    public string vip_product = "";
    public string vip_store = "";
    public string vip_token = "";
}
