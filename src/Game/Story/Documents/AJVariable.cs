namespace Velmora.Game.Story.Documents;

public sealed class AJVariable
{
    public string Variable = "";

    /// <summary>"Integer" or "Boolean".</summary>
    public string Type = "";

    /// <summary>What it is when the book begins.</summary>
    public string Value = "";

    public string? Description;
}
