namespace Velmora.Game.Story.Documents;

public sealed class StoriesNames
{
    /// <summary>Ids of books.</summary>
    public List<string> namesList = [];
}
