namespace Velmora.Game.Story;

/// <summary>The graph of one chapter.</summary>
public sealed class AJLinkerOutputChapterFlow
{
    public List<AJObj>? Objects;
}
