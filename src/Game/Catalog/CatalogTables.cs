namespace Velmora.Game.Catalog;

/// <summary>What the catalog knows about single books: one text for each book's id, in <c>content/tables</c>.</summary>
internal static class CatalogTables
{
    /// <summary>Empty when there is no such table.</summary>
    public static Dictionary<string, string> Read(string name)
    {
        try
        {
            return JsonMapper.Read<Dictionary<string, string>>(Resources.LoadText(name) ?? "{}") ?? [];
        }
        catch (FormatException exception)
        {
            Log.Warning($"[Catalog] {name}: {exception.Message}");
            return [];
        }
    }
}
