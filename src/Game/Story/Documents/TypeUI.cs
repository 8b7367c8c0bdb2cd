namespace Velmora.Game.Story.Documents;

public sealed class TypeUI
{
    /// <summary>One list of books for each set of heart buttons. Those in the first use the game's own plates.</summary>
    public List<StoriesNames>? listTypesUI;
}
