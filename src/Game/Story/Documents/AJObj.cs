namespace Velmora.Game.Story.Documents;

/// <summary>A node of a chapter's graph.</summary>
public sealed class AJObj
{
    /// <summary>The authoring tool's own name for the kind.</summary>
    public string? Type;

    public AJType EType;
    public AJObjProps? Properties;

    public override string ToString() => $"{Properties?.Id} {Properties?.DisplayName} {Type}";
}
