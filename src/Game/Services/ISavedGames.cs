namespace Velmora.Game.Services;

/// <summary>
/// Where the platform keeps a player's documents, so that the player's next computer finds them. Called on workers, one call at a
/// time; an <see cref="IOException"/> says why something can't be done.
/// </summary>
public interface ISavedGames
{
    /// <summary>False when there is no such place for this player now.</summary>
    bool SignIn();

    /// <summary>Null when there is no document of this name.</summary>
    byte[]? Read(string name);

    void Write(string name, byte[] data);

    void Delete(string name);
}
