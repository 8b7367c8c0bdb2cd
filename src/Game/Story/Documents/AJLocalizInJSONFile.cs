namespace Velmora.Game.Story.Documents;

/// <summary>Texts of a book in one language, by key.</summary>
public sealed class AJLocalizInJSONFile
{
    public Dictionary<string, string> Data = [];
}
