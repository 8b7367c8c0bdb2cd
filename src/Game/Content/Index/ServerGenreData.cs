namespace Velmora.Game.Content.Index;

/// <summary>A shelf of the catalog.</summary>
public sealed class ServerGenreData
{
    public string ID = "";
    public List<string> Books = [];
}
