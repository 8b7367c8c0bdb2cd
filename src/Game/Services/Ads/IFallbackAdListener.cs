namespace Velmora.Game.Services.Ads;

/// <summary>Hears from the second network, on the main thread. The reward may be told after the film was closed.</summary>
public interface IFallbackAdListener
{
    void OnFallbackLoaded(IFallbackAd? ad);

    void OnFallbackFailedToLoad(string? message);

    void OnFallbackShown();

    void OnFallbackFailedToShow(string? message);

    void OnFallbackDismissed();

    /// <param name="data">What the film earned, as JSON.</param>
    void OnFallbackImpression(string? data);

    void OnFallbackRewarded();
}
