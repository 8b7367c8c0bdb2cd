namespace Velmora.Game.Engagement.BattlePass;

/// <summary>Something that counts for the season. The members are sent in this order.</summary>
public sealed record TrackActionRequest(string game_player_id, string action_type, int value, long timestamp, string signature);

/// <summary>The player takes a reward. The members are sent in this order.</summary>
public sealed record ConfirmRewardRequest(string game_player_id, int reward_id, long timestamp, string signature);
