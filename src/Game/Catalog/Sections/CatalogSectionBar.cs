namespace Velmora.Game.Catalog.Sections;

/// <summary>The tabs above the catalog: stories, series, web stories and books.</summary>
public static partial class CatalogSectionBar
{
    /// <summary>Puts the tabs above the shelves, when there is more than the stories.</summary>
    public static void Install(SceneObject? bookModulesParent, Component? host)
    {
    }

    /// <summary>Goes back to the shelves.</summary>
    public static void SelectStories()
    {
    }

    public static void Remove()
    {
    }
}
