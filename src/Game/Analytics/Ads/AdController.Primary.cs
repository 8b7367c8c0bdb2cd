/*
 * Starts the first advertising network, keeps it loading rewarded films and handles its answers.
 * Init picks the ids for the platform, then starts the network or, if it runs, loads at once;
 * OnInitializationComplete leads to the same LoadRewardedAd. When a show ends or fails, the next
 * load begins before the show is wrapped up. A failed start or load calls on the second network
 * and is tried again after a delay. isAdLoaded also tells the fallback code whether it is needed.
 */
namespace Velmora.Game.Analytics.Ads;

/// <summary>The first network, which always holds one film ready.</summary>
public sealed partial class AdController
{
    private const string PrimaryNetwork = "unity_ads";
    private const string Format = "rewarded";
    private const string AndroidRewardedAdUnitId = "Rewarded_Android";
    private const string IOSRewardedAdUnitId = "Rewarded_iOS";
    private const float LoadRetryDelay = 5;
    private const float InitRetryDelay = 10;

    private string gameId = "";
    /// <summary>
    /// Empty until Init has run; answers about a loaded or completed film count if they name this
    /// id.
    /// </summary>
    private string rewardedAdUnitId = "";
    private bool isAdLoaded;
    private bool _adLoading;
    private Routine? _primaryRetry;
    private string _primaryLastError = "";

    /// <summary>Starts the first network, or has it load a film when it runs already.</summary>
    public new void Init()
    {
        (gameId, rewardedAdUnitId) = Platform.IsIOS ? (Settings.IOSGameId, IOSRewardedAdUnitId) : (Settings.AndroidGameId, AndroidRewardedAdUnitId);
        try
        {
            // Init is also its own retry, so the network may be running by now. If it neither runs
            // nor is supported, nothing is started and no answer follows.
            var network = AdNetworks.Primary;
            if (network.IsInitialized)
            {
                Log.Info("[Ads] The first network runs already.");
                LoadRewardedAd();
            }
            else if (network.IsSupported)
            {
                Log.Info($"[Ads] Starting the first network for game \"{gameId}\".");
                network.Initialize(gameId, GameController.BuildForTesters, this);
            }
        }
        catch (Exception exception)
        {
            Log.Error($"[Ads] The first network can't start: {exception.Message}");
        }
    }

    public void OnInitializationComplete() => LoadRewardedAd();

    public void OnInitializationFailed(string error, string message)
    {
        Log.Error($"[Ads] The first network didn't start: {error}, {message}");
        _primaryLastError = $"init_{error}";
        EnsureFallbackLoading(userTap: false);
        // Init and not LoadRewardedAd, which gives up while the network isn't initialised.
        After(InitRetryDelay, Init);
    }

    public void OnPrimaryAdLoaded(string placement)
    {
        if (placement == rewardedAdUnitId) (_adLoading, isAdLoaded) = (false, true);
    }

    public void OnPrimaryAdFailedToLoad(string placement, string error, string message)
    {
        Log.Error($"[Ads] \"{placement}\" didn't load: {error}, {message}");
        (_adLoading, isAdLoaded, _primaryLastError) = (false, false, error);
        EnsureFallbackLoading(userTap: false);
        // Two failures close together would otherwise leave two loads planned.
        _primaryRetry?.Stop();
        _primaryRetry = After(LoadRetryDelay, LoadRewardedAd);
    }

    public void OnPrimaryShowStart(string placement) => PartnerProgram.Tell(partner => partner.AdShown(placement, Format, PrimaryNetwork));

    public void OnPrimaryShowClick(string placement) => Log.Info($"[Ads] \"{placement}\" was tapped.");

    public void OnPrimaryShowComplete(string placement, AdShowState state)
    {
        if (placement != rewardedAdUnitId) return;
        if (state == AdShowState.Completed)
        {
            // Set for a completed film alone. A skipped one leaves the flag as it was, yet still
            // goes through FinishRewardedShow.
            hasRewardedVideoRunToTheEnd = true;
            // This callback brings no amount, so 0 is reported.
            PartnerProgram.Tell(partner => partner.AdRevenue(0, "USD", Format, PrimaryNetwork, placement));
            PartnerProgram.Tell(partner => partner.AdCompleted(placement, rewarded: true));
        }

        // Comes first because it clears isAdLoaded: the film just used no longer counts as ready
        // when the show is finished.
        LoadRewardedAd();
        FinishRewardedShow();
    }

    public void OnPrimaryShowFailure(string placement, string error, string message)
    {
        Log.Error($"[Ads] \"{placement}\" can't be shown: {error}, {message}");
        LoadRewardedAd();
        EndShow(watched: false);
    }

    private void LoadRewardedAd()
    {
        // Leaves the flags untouched; the load follows from OnInitializationComplete once the
        // network has started.
        if (!AdNetworks.Primary.IsInitialized)
        {
            Log.Warning("[Ads] The first network isn't ready to load.");
            return;
        }

        (isAdLoaded, _adLoading) = (false, true);
        Log.Info($"[Ads] Loading \"{rewardedAdUnitId}\".");
        // Called after the flags are set, so that an answer during the call has the last word.
        AdNetworks.Primary.Load(rewardedAdUnitId, this);
    }

    private void ShowPrimary()
    {
        (LastShownNetwork, LastShownSource) = (PrimaryNetwork, null);
        Log.Info("[Ads] The first network shows a film.");
        try
        {
            AdNetworks.Primary.Show(rewardedAdUnitId, this);
        }
        catch (Exception exception)
        {
            // A show that throws ends like one that the network reports as failed, so the next
            // film is loaded and the caller isn't left waiting.
            OnPrimaryShowFailure(rewardedAdUnitId, "exception", exception.Message);
        }
    }
}
