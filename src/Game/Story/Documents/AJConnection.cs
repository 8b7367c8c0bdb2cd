namespace Velmora.Game.Story.Documents;

public sealed class AJConnection
{
    public string? Label;
    public string? TargetPin;

    /// <summary>Id of the node it leads to.</summary>
    public string? Target;
}
