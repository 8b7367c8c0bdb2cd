namespace Velmora.Game.Story.Documents;

/// <summary>What all chapters of a book share.</summary>
public sealed class AJLinkerOutputBase
{
    public List<AJNamespace> GlobalVariables = [];
    public List<AJObj>? SharedObjs;
}
