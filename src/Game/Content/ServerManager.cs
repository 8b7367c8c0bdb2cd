namespace Velmora.Game.Content;

/// <summary>Fetches the book index and the game's configuration.</summary>
public sealed class ServerManager : Component
{
    /// <summary>Null until the configuration has been loaded.</summary>
    public static ServerStoriesJSONData? JsonData { get; set; }
}
