namespace Velmora.Game.Story.Choices;

/// <summary>What taking an option does to the player's hearts.</summary>
/// <param name="Change">Negative when it costs.</param>
/// <param name="IsToRemember">From now on the player owns the option.</param>
internal sealed record HeartsOffer(int Change, bool IsToRemember);
