/*
 * Holds the amounts one reward brings; a new one brings nothing.
 */
namespace Velmora.Game.Identity.Social;

public sealed class Social_RewardData
{
    /// <summary>Hearts.</summary>
    public int diamonds;

    public int tickets;
    public int tokens;
}
