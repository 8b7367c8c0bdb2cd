/*
 * Answers requests for interstitials and banners without showing either: an interstitial's handler
 * gets false at once, and banner calls only log a warning.
 */
namespace Velmora.Game.Analytics.Ads;

public sealed partial class AdController
{
    /// <summary>Adverts without a reward are not shown.</summary>
    public bool CheckInterstitial() => false;

    /// <inheritdoc cref="CheckInterstitial"/>
    public void ShowInterstitial(Action<bool>? handler) => handler?.Invoke(false);

    public void LoadInterstitial()
    {
    }

    public void ShowBanner() => Log.Warning("Banner ads not implemented");

    public void HideBanner() => Log.Warning("Banner ads not implemented");
}
