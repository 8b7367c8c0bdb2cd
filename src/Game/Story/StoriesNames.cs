namespace Velmora.Game.Story;

public sealed class StoriesNames
{
    /// <summary>Ids of books.</summary>
    public List<string> namesList = [];
}
