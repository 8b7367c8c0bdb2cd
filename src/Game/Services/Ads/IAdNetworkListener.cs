/*
 * Callbacks by which an ad network reports how initialization, loading and showing went, the last
 * two by placement.
 */
namespace Velmora.Game.Services.Ads;

/// <summary>Hears from an <see cref="IAdNetwork"/>, on the main thread.</summary>
public interface IAdNetworkListener
{
    void OnInitializationComplete();

    void OnInitializationFailed(string error, string message);

    void OnPrimaryAdLoaded(string placement);

    void OnPrimaryAdFailedToLoad(string placement, string error, string message);

    void OnPrimaryShowFailure(string placement, string error, string message);

    void OnPrimaryShowStart(string placement);

    void OnPrimaryShowClick(string placement);

    /// <summary>
    /// The film's end alone earns nothing: state has to be Completed, not Skipped.
    /// </summary>
    void OnPrimaryShowComplete(string placement, AdShowState state);
}
