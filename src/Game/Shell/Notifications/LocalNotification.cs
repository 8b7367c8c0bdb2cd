namespace Velmora.Game.Shell.Notifications;

/// <summary>A reminder that the device shows by itself, with sound, vibration and light. A new one takes the place of an earlier one with its id.</summary>
/// <param name="Repeat">Null when it comes only once.</param>
public sealed record LocalNotification(int Id, TimeSpan Delay, TimeSpan? Repeat, string Title, string Message)
{
    public string Ticker => "Ticker";

    /// <summary>Behind the small icon.</summary>
    public Color Tint => new(0, 0.5f, 0);

    public string LargeIcon => "app_icon";
}
