namespace Velmora.Game.Story.Documents;

/// <summary>A group of book variables; its name and theirs make "Currency.Premium".</summary>
public sealed class AJNamespace
{
    public string Namespace = "";
    public string? Description;
    public List<AJVariable> Variables = [];
}
