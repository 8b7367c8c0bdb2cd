/*
 * Follows the player's resources from creation to destruction: each change reads the current
 * hearts and tickets and hands both to the public SendBalance.
 */
namespace Velmora.Game.Identity;

/// <summary>Requests to the referral server.</summary>
public sealed partial class Social_ServerAPI : Component
{
    public void SendBalance(int hearts, int tickets)
    {
    }

    protected override void OnCreated() => ResourcesR3.Changed.Add(SendBalance);

    protected override void OnDestroyed() => ResourcesR3.Changed.Remove(SendBalance);

    private void SendBalance() => SendBalance(SLS.ResourcesR3.HeartsR3.Value, SLS.ResourcesR3.TicketsR3.Value);
}
