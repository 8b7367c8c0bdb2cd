namespace Velmora.Game.Catalog;

/// <summary>What the catalog knows about single books: one text for each book's id, in <c>content/tables</c>.</summary>
internal static class CatalogTables
{
    /// <summary>Empty when there is no such table.</summary>
    public static Dictionary<string, string> Read(string name) => JsonMapper.ReadOrNull<Dictionary<string, string>>(Resources.LoadText(name) ?? "", $"[Catalog] {name}") ?? [];
}
