namespace Velmora.Game.Content.Bundles;

/// <summary>The bundles of a book.</summary>
public enum BundleTypeE
{
    /// <summary>Covers, name and description, for the catalog.</summary>
    Preview = 0,

    /// <summary>Music, and the plates and buttons of the reading screen.</summary>
    BaseResources = 1,

    /// <summary>What all chapters share.</summary>
    Bin = 2,

    /// <summary>One chapter: its story, and the pictures and sounds that no earlier chapter has brought.</summary>
    Chapter = 3,

    Offers = 4,
}
