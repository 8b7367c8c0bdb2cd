namespace Velmora.Game.Story.Documents;

/// <summary>A way into or out of a node.</summary>
public sealed class AJPin
{
    public string? Text;
    public string? Id;
    public string? Owner;
    public List<AJConnection>? Connections;
}
