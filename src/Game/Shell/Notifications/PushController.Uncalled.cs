/*
 * Schedules local reminders through Notifications, all by way of Send. The fixed ones use their
 * hours as id, so each keeps its own slot, and the daily ones repeat after one day. CancelAll in
 * the other half of the class withdraws them at the first update and on each pause event.
 */
namespace Velmora.Game.Shell.Notifications;

/// <summary>Reminders for players who stay away. The game sends none: letters come from the servers.</summary>
public sealed partial class PushController
{
    /// <summary>
    /// Stores the 0 that the next start reads into ItsFirstTimePlay; the property keeps its value
    /// in this run.
    /// </summary>
    public void NotificationFirst_3hours()
    {
        Preferences.SetInt(FirstTimeKey, 0);
        Remind(hours: 3, "Notification_Messages_1");
    }

    public void NotificationFirst_6hours() => Remind(hours: 6, "Notification_Messages_2");

    public void NotificationFirst_9hours() => Remind(hours: 9, "Notification_Messages_3");

    public void NotificationFirst_24hours() => Remind(hours: 24, "Notification_Messages_1", isDaily: true);

    public void NotificationFirst_27hours() => Remind(hours: 27, "Notification_Messages_2", isDaily: true);

    public void NotificationFirst_30hours() => Remind(hours: 30, "Notification_Messages_3", isDaily: true);

    /// <summary>
    /// The id is the delay in whole seconds: 24 hours give 86400, well apart from the ids 3 to 30
    /// above.
    /// </summary>
    public void Notification_24hours_repeat(TimeSpan delay, string key) => Send((int)delay.TotalSeconds, delay, key, isDaily: true);

    private static void Remind(int hours, string key, bool isDaily = false) => Send(hours, TimeSpan.FromHours(hours), key, isDaily);

    /// <summary>
    /// Without Notifications nothing happens. The texts are looked up now, so a reminder keeps the
    /// language of the moment it was scheduled.
    /// </summary>
    private static void Send(int id, TimeSpan delay, string key, bool isDaily) =>
        Notifications?.Send(new LocalNotification(id, delay, isDaily ? TimeSpan.FromDays(1) : null, Localiz.G("Notification_Title"), Localiz.G(key)));
}
