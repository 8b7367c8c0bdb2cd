/*
 * Runs the start as one coroutine that alternates guarded stages with waits for the connection,
 * the server index, the cloud save, the player's identity and the social module. The order carries
 * the data: the identity is settled before the save is initialised, and the later stages read that
 * save. A missing index or an unreadable save ends the start with a message, while the waits for
 * the cloud save and the social module merely run out.
 */
using System.Collections;

namespace Velmora.Game.Shell;

/// <summary>The way from the loading screen to the menu, stage by stage.</summary>
public sealed partial class GameController
{
    private const float IndexTimeout = 120;
    private const float LongIndexWait = 30;
    private const float CloudTimeout = 15;
    private const float SocialTimeout = 15;
    /// <summary>
    /// Used twice, for the identity lookup and for the check of a pending save, so the two waits
    /// can add up.
    /// </summary>
    private const float DeviceLookupTimeout = 5;

    /// <summary>Shows what has gone wrong. The game can't go on from there, so it ends with the message.</summary>
    public static void ErrorHandler(string error)
    {
        FtueFunnel.Step("load_error");
        Log.Error($"[GameController] {error}");
        // The error text is escaped because it stands inside markup, where its own characters
        // could otherwise be read as tags.
        UIManager.CreateInfoPopUp(new InfoConfig($"{Localiz.G("StoriesDidNotArrive")}\n\n<size=75%>{Label.Escape(error)}</size>", Device.Quit));
    }

    private IEnumerator StartMainCycle_Async()
    {
        FtueFunnel.BootAndAppOpen();
        Stage("startup_begin", SoundC.Init);
        yield return WaitForConnection();

        GameloadingScreenHandler.SetLoadingProgress(0.1f);
        FtueFunnel.Step("loading_start");
        var save = SLS.Instance!;
        Stage("cloud_save_init", () =>
        {
            // Cleared first, so that data from before can't pass for this start's cloud save when
            // the owner is read below.
            save.CloudData = null;
            cloudSaveController.Initialize(save.CloudSaveLoaded);
        });

        var index = new Awaited();
        Stage("server_index_and_previews", () =>
        {
            BundlesC.BM.onLoadBookPreview.Add(covers => GameloadingScreenHandler.UpdateLoadingProgress(covers.Target, covers.Processed));
            ServerM.GetIndexBooksData(_ => index.IsThere = true, ErrorHandler);
        });
        yield return index.WaitFor(IndexTimeout);
        if (!index.IsThere)
        {
            FtueFunnel.Step("load_timeout_fatal");
            ErrorHandler("Server data loading timeout");
            yield break;
        }

        ReportLongWait(index.Waited);
        // Once the time is up, the start goes on with whatever has arrived.
        for (var waited = 0f; cloudSaveController.IsLoadingProgress() && waited < CloudTimeout; waited += Clock.Delta) yield return null;

        ErrorReporter.Stage("player_identity");
        save.ForgetDeletedPlayer();
        PlayerIdentity.TakeBack(save.StoredOwner);
        // Cloud data without Stats counts as no save, so its owner is ignored.
        var cloudOwner = save.CloudData?.Stats is null ? null : save.CloudData.OwnerUserId;
        yield return PlayerIdentity.ResolveAtStartup(cloudOwner, SaveVaultClient.FetchPreviousUserId, DeviceLookupTimeout);
        SaveVaultClient.EnsurePendingChecked();

        Stage("shop_init", purchaser.StartInit);

        var social = new Awaited();
        Stage("save_load", () =>
        {
            save.Init(BookC, Social_ModuleC, cloudSaveController);
            Social_ModuleC.Init(save.Data.Social_Data!, ServerManager.JsonData?.socialData, () => social.IsThere = true);
        });
        // Stage doesn't pass a failure on, so this flag is what tells whether the save was read.
        // The stages below use save.Data and must not run without it.
        if (!save.Initialized)
        {
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("SaveUnreadable"), Device.Quit));
            yield break;
        }

        // Ends at once if the callback came during Init; after the timeout the start goes on
        // without it.
        yield return social.WaitFor(SocialTimeout);

        Stage("ads_init", () =>
        {
            AdController.Instance?.Init();
            EngagementController.ToAddNewSession(save.Data.Stats.SessionJournalList);
            SoundC.UpdateSoundStatesFromSettings(save.Data.Settings.SoundIsEnable);
            GameloadingScreenHandler.SetLoadingProgress(0.9f);
            AnalyticsC.Init();
            InitZIRerarerir();
            ReportRestoredId();
        });
        Stage("book_controller_init", () =>
        {
            GameloadingScreenHandler.SetLoadingProgress(0.99f);
            Identity.Server.ServerManager.Instance?.SetStatistics("", 0, 0, 0, 0);
            ShopInfo.SetReadyStateToRecoveringPurchases();
        });

        // Whoever has played here before is asked whether they want their old game back, rather than led into a first story.
        var mayComeBack = save.IsFirstLoad && PlayerIdentity.RestoredFrom is not null;
        // Other players skip this without losing a frame, as mayComeBack is false for them. The
        // check has to be done, or given up, before the pop-up chain starts.
        for (var waited = 0f; mayComeBack && !SaveVaultClient.PendingCheckDone && waited < DeviceLookupTimeout; waited += Clock.Delta) yield return null;

        WaitDisplay.Hide();
        Stage("loading_finished", GameloadingScreenHandler.OnFinishedLoading);
        Stage("main_menu_popups", () => FirstScreenAb.RunFirstScreen(MainMenuPopupOrchestrator.RunMainMenuPopupChain));

        Stage("dependency_injection", InitializeDependencyInjection);
        // Raised after the container is set up, so that listeners can find it in DiContainer if
        // that stage succeeded.
        OnInit.Raise();
        Log.Info($"[GameController] The menu is open after {Clock.RealTime:0.0} s.");
        StartRoutine(PreloadRoom());
    }

    /// <summary>One stage of the start. When it fails, the player still gets what the others make.</summary>
    private static void Stage(string name, Action work)
    {
        // Named before the work begins, so that an error is reported under the right stage. The
        // work is a plain Action and can't yield, which is why the waits stand between the stages.
        ErrorReporter.Stage(name);
        Guard.Run($"[GameController] {name}", work);
    }

    /// <summary>Ends when a server answers. Until then the player may try again as often as they like.</summary>
    private static IEnumerator WaitForConnection()
    {
        while (true)
        {
            yield return InternetConnectionChecker.CheckInternetConnection();
            // Any result but ConnectionError lets the start go on; otherwise the next check waits
            // until the message is closed.
            if (InternetConnectionChecker.connectionResult != ConnectionResult.ConnectionError) yield break;
            var isClosed = false;
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle"), () => isClosed = true));
            while (!isClosed) yield return null;
        }
    }

    private static void ReportLongWait(float waited)
    {
        // Exactly 30 seconds reports nothing; 42.6 is reported as 43.
        if (waited > LongIndexWait) ZIRerarerir.TrackEvent("load_rescued_by_timeout_raise", "system", ("waited_sec", (int)MathF.Round(waited)));
    }

    /// <summary>Something that another part of the game brings, or doesn't.</summary>
    private sealed class Awaited
    {
        public bool IsThere { get; set; }

        /// <summary>In seconds of game time.</summary>
        public float Waited { get; private set; }

        public IEnumerator WaitFor(float seconds)
        {
            // Takes no frame if the thing is already there. The last frame may overshoot: with a
            // limit of 15, a wait at 14.99 and a frame of 0.02 end at 15.01. Waited keeps its
            // value, so it can be reported afterwards, and a second call would count on from it.
            for (; !IsThere && Waited < seconds; Waited += Clock.Delta) yield return null;
        }
    }
}
