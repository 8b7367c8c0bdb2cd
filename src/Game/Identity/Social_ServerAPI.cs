namespace Velmora.Game.Identity;

/// <summary>Requests to the referral server.</summary>
public sealed partial class Social_ServerAPI : Component
{
    public void SendBalance(int hearts, int tickets)
    {
    }
}
