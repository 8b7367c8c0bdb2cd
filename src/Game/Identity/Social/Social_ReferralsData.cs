namespace Velmora.Game.Identity.Social;

/// <summary>Somebody who plays because this player has invited them.</summary>
public sealed class Social_ReferralsData
{
    public int id = -1;
    public string first_name = "";
    public string last_name = "";

    /// <summary>Address of a picture.</summary>
    public string photo = "";

    /// <summary>"female" chooses the words of texts about them.</summary>
    public string gender = "";

    public bool storyPassed;
    public bool firstPurchaseMade;
}
