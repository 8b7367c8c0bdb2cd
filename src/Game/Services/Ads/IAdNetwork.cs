namespace Velmora.Game.Services.Ads;

/// <summary>A network that lends films which players are rewarded for watching. Asked first.</summary>
public interface IAdNetwork
{
    bool IsSupported { get; }

    bool IsInitialized { get; }

    void Initialize(string gameId, bool testMode, IAdNetworkListener listener);

    void Load(string placement, IAdNetworkListener listener);

    /// <summary>Shows the film that was loaded. The listener hears of its end, or that it failed.</summary>
    void Show(string placement, IAdNetworkListener listener);
}
