namespace Velmora.Game.Identity.Push;

/// <summary>Brings messages of the game's servers to this device. Everything here is asked on the main thread.</summary>
public interface IPushService
{
    /// <summary>The player lets the game show messages.</summary>
    bool IsAllowed { get; }

    /// <summary>Where messages for this device go, as it is now; empty until there is such a place. Looked at in every frame.</summary>
    string Token { get; }

    /// <summary>Begins to take messages. Asks the player first where the system wants that.</summary>
    void Connect();

    /// <summary>
    /// A message that the player has opened, each of them once: its number, "|" and what it leads to. Null when there is none.
    /// Looked at in every frame, and so also when the message has started the game.
    /// </summary>
    string? TakeOpened();
}
