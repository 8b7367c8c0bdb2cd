namespace Velmora.Game.Catalog;

/// <summary>A book's cover in the catalog.</summary>
public sealed partial class CoverBookHandler : Component
{
    /// <summary>Gives the covers of a book their picture once it has been loaded.</summary>
    public static void RefreshCoverFor(string bookId)
    {
    }
}
