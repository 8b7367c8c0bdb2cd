/*
 * Builds a shelf's scene object around a new, still unfilled BookModulesHandler.
 */
namespace Velmora.Game.Catalog;

[Template<BookModulesHandler>(UIUnitsNames.BookModule)]
internal static class BookModuleTemplate
{
    public static SceneObject Build() => new("BookModule") { new BookModulesHandler() };
}
