namespace Velmora.Game.Identity.Social;

public sealed class Social_UserData
{
    /// <summary>-1 = not registered with the referral server.</summary>
    public int id = -1;

    public int subId = -1;
    public string referralCode = "";
    public string token = "";
    public bool referralRegistered;
    public long socialId;
    public string firstName = "";
    public string lastName = "";
    public string photo = "";
    public int storiesPass;
    public int chaptersPass;
    public bool authorized;
    public bool vipActivated;
    public bool groupBonusAdded;
    public bool playerHasSeenInviteWindow;
    public bool oldPlayer;

    /// <summary>Who has come through this player's code.</summary>
    public List<Social_ReferralsData> referralsData = [];
}
