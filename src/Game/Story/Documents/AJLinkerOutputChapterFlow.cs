namespace Velmora.Game.Story.Documents;

/// <summary>The graph of one chapter.</summary>
public sealed class AJLinkerOutputChapterFlow
{
    public List<AJObj>? Objects;
}
