namespace Velmora.Game.Shell.Notifications;

/// <summary>Keeps the device free of reminders that older versions of the game have scheduled.</summary>
public sealed partial class PushController : Component
{
    private const string FirstTimeKey = "ItsMyFirstTimeNotification";

    /// <summary>The device's reminders; a desktop has none.</summary>
    public static ILocalNotifications? Notifications { get; set; }

    /// <summary>1 until the player was reminded for the first time.</summary>
    public int ItsFirstTimePlay { get; private set; }

    protected override void OnFirstUpdate()
    {
        CancelAll();
        ItsFirstTimePlay = Preferences.GetInt(FirstTimeKey, 1);
    }

    protected override void OnAppPause(bool paused) => CancelAll();

    private static void CancelAll() => Guard.Run("[PushController] Notification scheduling failed", () => Notifications?.CancelAll());
}
