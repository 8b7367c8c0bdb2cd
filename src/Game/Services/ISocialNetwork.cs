namespace Velmora.Game.Services;

/// <summary>Where people know each other by name, and the game has a group of its readers.</summary>
public interface ISocialNetwork
{
    /// <summary>Leads the player there, to sign in or to join the group.</summary>
    /// <param name="back">Called when the player has come back, where the game can notice that; whatever they did there.</param>
    void Visit(Action back);

    /// <summary>Asks for what the network knows of the player.</summary>
    /// <param name="method">Such as "users.get?fields=photo_100".</param>
    /// <param name="answer">Gets a document; an empty text when none came.</param>
    void Ask(string method, Action<string> answer);
}
