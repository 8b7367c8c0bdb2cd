namespace Velmora.Game.Content;

/// <summary>The server's book index and game configuration.</summary>
public sealed class ServerStoriesJSONData
{
    public ValuesBox? valuesBox;
    public CogmereVars? CogmereVars;
}
