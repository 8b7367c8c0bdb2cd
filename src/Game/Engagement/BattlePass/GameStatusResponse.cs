/*
 * Holds the reply to game_status until AskStatus copies its fields into a BattlePassStatus.
 */
namespace Velmora.Game.Engagement.BattlePass;

public sealed class GameStatusResponse
{
    public bool available;
    public int level;
    public bool is_premium;
    public string? season_name;
    public int days_left;
}
