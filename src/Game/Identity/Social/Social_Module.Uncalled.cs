namespace Velmora.Game.Identity.Social;

public sealed partial class Social_Module
{
    /// <summary>Asks new players whether they agree to the privacy policy.</summary>
    public void ShowPolicy(bool firstEntryMade, Action callback)
    {
        if (firstEntryMade) callback();
        else UIController.ShowWelcomUIPolicy(callback);
    }
}
