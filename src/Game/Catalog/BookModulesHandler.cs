using System.Collections;

namespace Velmora.Game.Catalog;

/// <summary>A shelf of the catalog, and the catalog itself: a column of shelves.</summary>
public sealed partial class BookModulesHandler : BaseUnit
{
    /// <summary>Fills the home screen with shelves.</summary>
    /// <param name="parent">The contents of the catalog's scroll view.</param>
    public static IEnumerator InstallAllModulesCouratine(SceneObject parent)
    {
        yield break;
    }

    /// <summary>Puts one shelf below a parent and lets it enter.</summary>
    public static (LayoutElement box, BaseUnit? unit) InstallAModule(SceneObject parent, ServerGenreData genre)
    {
        var module = PrefabFactory.CreateUnitInsideBox(UIUnitsNames.BookModule, parent);
        module.unit?.SetValues(genre);
        return module;
    }

    /// <param name="data">A <see cref="ServerGenreData"/>.</param>
    public override Page SetValues(object? data) => this;
}
