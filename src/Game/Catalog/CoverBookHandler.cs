namespace Velmora.Game.Catalog;

/// <summary>A book's cover on a shelf: what it is, how far the player has read it, and the way into it.</summary>
public sealed partial class CoverBookHandler : BaseUnit
{
    /// <summary>The covers of the present catalog. Those of shelves that have left stay until it is built again.</summary>
    public static List<CoverBookHandler> AllCoverBooks { get; set; } = [];

    /// <summary>A tap opens the book itself rather than its preview. Set before <see cref="SetValues"/>.</summary>
    public bool isStartBook { get; set; }

    public static CoverBookHandler? CreateCoverBookUnit(SceneObject parent) => PrefabFactory.CreateBaseUnit(UIUnitsNames.Cover, parent) as CoverBookHandler;

    public static (LayoutElement box, BaseUnit? unit) CreateCoverBookUnitInsideBox(SceneObject parent) =>
        PrefabFactory.CreateUnitInsideBox(UIUnitsNames.Cover, parent);

    /// <summary>All covers of the book that was opened last; null when none was.</summary>
    public static IEnumerable<CoverBookHandler>? GetCurrentBook() => null;

    /// <summary>Gives the covers of a book their picture once it has been loaded.</summary>
    public static void RefreshCoverFor(string bookId)
    {
    }

    /// <param name="data">The book's id.</param>
    public override Page SetValues(object? data) => this;

    /// <summary>Shows how far the book has been read by now.</summary>
    public void UpdateReadingProgress()
    {
    }
}
