/*
 * Plain data for a login: its texts start as empty strings rather than null, its numbers at 0.
 */
namespace Velmora.Game.Web.Accounts;

/// <summary>The short form of a <see cref="GameAuthRequest"/>.</summary>
public sealed class WebVnAuthRequest
{
    public string game_player_id = "";
    public int expected_user_id;
    public string player_name = "";
    public string signature = "";
    public long timestamp;
    public string source = "";
    public string sdk_player_id = "";
}
