namespace Velmora.Game.Shell.Notifications;

/// <summary>The device's own reminders.</summary>
public interface ILocalNotifications
{
    void Send(LocalNotification notification);

    void CancelAll();
}
