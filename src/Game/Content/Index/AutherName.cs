/*
 * Holds a name in two languages; either may be null.
 */
namespace Velmora.Game.Content.Index;

public sealed class AutherName
{
    public string? NameRu;
    public string? NameEn;
}
