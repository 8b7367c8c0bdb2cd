using System.Collections;

namespace Velmora.Game.Shell.Boot;

/// <summary>
/// What comes before the main scene: consent, connection, the oldest version that may still run. Consent is asked for once;
/// afterwards the player sees little more of this scene than its picture.
/// </summary>
public sealed partial class InitStart : Component
{
    public const string ShowPolicyNewKey = "ShowPolicyNew";
    public const string GameSceneName = "game_release";

    internal const string FirstLoadKey = "FirstLoad";
    private const string TrackingKey = "LicenseIDFAAgree";
    private const string CachedVersionKey = "VM_LastCachedVersion";
    private const int PluginsTimeout = 5;

    private SceneLoad? _sceneLoadOperation;
    private InfoPopUpHandler? _infoPop;
    private bool _isWaiting;

    /// <summary>Asks to accept the privacy policy.</summary>
    public required Page licensePopUp { get; init; }

    /// <summary>Asks for consent to tracking, where the system wants that.</summary>
    public required Page licensePopupPageIOS { get; init; }

    /// <summary>Says that this version is too old.</summary>
    public required Page needUpdatePopUp { get; init; }

    public required LocalizController LocalizC { get; init; }

    public required SoundController SoundC { get; init; }

    private static bool IsOffline => Http.Network == NetworkState.NotReachable;

    private static bool IsPolicyAccepted => Preferences.GetInt(ShowPolicyNewKey) == 1;

    private static bool IsTrackingSettled => Platform.IsAndroid || Preferences.GetInt(TrackingKey, 1) == 1;

    /// <summary>The player accepts the privacy policy.</summary>
    public void LicenseAgree()
    {
        licensePopUp.Hide();
        Preferences.SetInt(ShowPolicyNewKey, 1);
        Preferences.SetInt(FirstLoadKey, 1);
        FtueFunnel.Step("policy_accepted");
    }

    public void LicenseReject() => Device.Quit();

    public void LicenseIDFAAgree()
    {
        licensePopupPageIOS.Hide();
        Preferences.SetInt(TrackingKey, 1);
    }

    protected override void OnCreated()
    {
        ForgetBundlesOfOtherVersion();
        FtueFunnel.BootAndAppOpen();
        GlobalTime.UpdateTimeAndIpInfo();
        Device.TargetFrameRate = GameController.TARGET_FRAME_RATE;
        Device.KeepsScreenOn = true;
        LocalizC.Init();
        SoundC.Init();
    }

    protected override void OnFirstUpdate()
    {
        BeginScenePreload();
        // Not on this object, which ends with the scene.
        CoroutineRunner.StartRoutine(Boot());
    }

    /// <summary>Tells the player, whatever else goes on, that there is no connection.</summary>
    protected override void OnUpdate()
    {
        if (IsOffline && !_infoPop.IsAlive())
        {
            // The message must not lie below the overlay.
            WaitDisplay.Hide();
            _infoPop = InfoPopUpHandler.CreateInfoPopUp(Owner);
            _infoPop?.SetValues(new InfoConfig(Localiz.G("NoConnectionLoadingText"), Localiz.G("NoConnectionTitle")));
        }
        else if (!IsOffline && _infoPop is not null)
        {
            if (_infoPop.IsAlive()) _infoPop.Hide();
            _infoPop = null;
            if (_isWaiting) WaitDisplay.Show();
        }
    }

    protected override void OnDisabled() => WaitDisplay.Hide();

    private IEnumerator Boot()
    {
        if (!IsPolicyAccepted)
        {
            while (IsOffline) yield return null;
            licensePopUp.Show();
            FtueFunnel.Step("policy_shown");
            while (!IsPolicyAccepted) yield return null;
        }

        if (!IsTrackingSettled)
        {
            yield return Wait.Seconds(0.5f);
            licensePopupPageIOS.Show();
            while (!IsTrackingSettled) yield return null;
        }

        while (IsOffline) yield return null;
        ShowWaiting(true);
        FtueFunnel.Step("spinner_start");

        string? minimum = null;
        yield return FetchMinimumVersion(version => minimum = version);
        if (minimum is not null && NeedUpdate(Device.AppVersion, minimum))
        {
            Log.Info($"Need update. min version {minimum}");
            ShowWaiting(false);
            needUpdatePopUp.Show();
        }
        else yield return LoadNextScene();
    }

    private void ShowWaiting(bool isWaiting)
    {
        _isWaiting = isWaiting;
        if (isWaiting) WaitDisplay.Show();
        else WaitDisplay.Hide();
    }

    private void BeginScenePreload()
    {
        if (_sceneLoadOperation is not null) return;
        _sceneLoadOperation = SceneLoader.LoadInBackground(GameSceneName);
        if (_sceneLoadOperation is not null) _sceneLoadOperation.MayStart = false;
        else Log.Error($"[InitStart] Failed to start async loading for scene '{GameSceneName}'. Loading will fall back to a synchronous path.");
    }

    private IEnumerator LoadNextScene()
    {
        for (var end = Clock.RealTime + PluginsTimeout; !PluginsStarter.isDone && Clock.RealTime < end;) yield return null;
        BeginScenePreload();
        if (_sceneLoadOperation is not null) _sceneLoadOperation.MayStart = true;
        else SceneLoader.Load(GameSceneName);
    }

    /// <summary>Another version of the game may want other content under the same names.</summary>
    private static void ForgetBundlesOfOtherVersion()
    {
        var known = Preferences.GetText(CachedVersionKey);
        if (known == Device.AppVersion) return;
        Log.Info($"[InitStart] Version changed ({known} → {Device.AppVersion}), clearing AssetBundle cache");
        BundleCache.ClearAll();
        Preferences.SetText(CachedVersionKey, Device.AppVersion);
    }
}
