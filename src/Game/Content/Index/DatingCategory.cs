namespace Velmora.Game.Content.Index;

/// <summary>Whether a book is about dating, and whom.</summary>
public sealed class DatingCategory
{
    public bool IsDating;
    public string? GenderType;
}
