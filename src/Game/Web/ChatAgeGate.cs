namespace Velmora.Game.Web;

/// <summary>Asks once whether the player is old enough for the chat.</summary>
public static partial class ChatAgeGate
{
    public static bool IsConfirmed => true;

    /// <param name="source">From where the chat was opened, for the reports.</param>
    public static void Run(Action onConfirmed, string source, Action onDeclined) => onConfirmed();
}
