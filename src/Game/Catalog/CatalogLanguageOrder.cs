namespace Velmora.Game.Catalog;

/// <summary>Which books the catalog shows to players of a language, and in which order.</summary>
public static partial class CatalogLanguageOrder
{
    public static bool IsHidden(string bookId) => false;
}
