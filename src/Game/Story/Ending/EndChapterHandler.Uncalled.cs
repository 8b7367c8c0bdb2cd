namespace Velmora.Game.Story.Ending;

public sealed partial class EndChapterHandler
{
    /// <summary>Leaves after an advert; for templates that want one on their exit.</summary>
    public void ToWatchAdsAndExit()
    {
        if (ServerManager.JsonData?.valuesBox is { toSkipWatchAds: true }) HideAndExit(requestReview: true);
        else AdController.CheckAdAndShowAdType(AdType.Interstitial, AdPlaycement.EndChapter, _ => HideAndExit(requestReview: true));
    }
}
