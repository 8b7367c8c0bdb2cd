using System.Collections;

namespace Velmora.Game.Shell;

/// <summary>What begins with the start but nobody waits for. None of it may keep the player from the menu.</summary>
public sealed partial class GameController
{
    private const float BattlePassDelay = 5;
    private const float RoomDelay = 20;

    /// <summary>The player's id for the battle pass; null when there is none.</summary>
    public static string? GetGamePlayerId() => AIChatWebView.GetGamePlayerId(BattlePassManager.IdentityHost);

    /// <summary>Runs something later. The caller starts the routine on its own object.</summary>
    public static IEnumerator DelaySmth(Action action, float seconds)
    {
        yield return Wait.Seconds(seconds);
        action();
        yield return null;
    }

    /// <summary>Where the social module leads players without a network of their own. There is nothing left to ask them, so they go on at once.</summary>
    public static void OpenGDPRWindow(Action callback) => callback();

    private void InitZIRerarerir()
    {
        FtueFunnel.MarkAnalyticsReady();
        StartRoutine(DelaySmth(StartBattlePass, BattlePassDelay));
    }

    private static void StartBattlePass() => Guard.Run("[GameController] BattlePass init error", () =>
    {
        if (GetGamePlayerId() is not { Length: > 0 } id) return;
        BattlePassManager.Initialize(id);
        BattlePassManager.TrackGameLogin();
        BattlePassManager.CheckPendingRewards();
    });

    private static void ReportRestoredId()
    {
        if (string.IsNullOrEmpty(PlayerIdentity.RestoredFrom)) return;
        ZIRerarerir.userId = PlayerIdentity.UserId;
        ZIRerarerir.TrackEvent(
            "player_id_restored", "system", ("source", PlayerIdentity.RestoredFrom), ("had_temp_id", !string.IsNullOrEmpty(PlayerIdentity.ReplacedId)));
    }

    private static void InitializeDependencyInjection()
    {
        var storage = new StorageRoomDecorR3(() => SLS.Data.StorageRoomDecor);
        SaveLoadSystem.OnLoadData.Add(storage.ShowAnew);
        var container = new DIContainer();
        container.RegisterFactory(_ => new DecorResourcesProvider()).AsSingle();
        container.RegisterInstance(storage);
        container.RegisterInstance(new DecorAnalyticsData());
        container.RegisterFactory(made => new RoomDecorationViewModel(made.Resolve<DecorResourcesProvider>(), storage));
        DiContainer = container;
    }

    /// <summary>Players who use the room find it ready.</summary>
    private static IEnumerator PreloadRoom()
    {
        yield return Wait.RealSeconds(RoomDelay);
        Guard.Run("[GameController] room decor preload skipped", () =>
        {
            var room = SLS.Data.StorageRoomDecor;
            var isUsed = Preferences.GetInt(RoomOpenedPrefKey) == 1
                || room is { PurchasedList.Count: > 0 } or { InstalledList.Count: > 0 } or { DecorAnalyticsList.Count: > 0 };
            if (isUsed) DecorResourcesProvider.PreloadInBackground();
        });
    }
}
