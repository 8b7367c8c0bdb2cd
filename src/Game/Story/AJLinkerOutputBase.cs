namespace Velmora.Game.Story;

/// <summary>What all chapters of a book share.</summary>
public sealed class AJLinkerOutputBase
{
    public List<AJNamespace> GlobalVariables = [];
    public List<AJObj>? SharedObjs;
}
