/*
 * Builds a bare cover, an object that carries just its CoverBookHandler.
 */
namespace Velmora.Game.Catalog;

[Template<CoverBookHandler>(UIUnitsNames.Cover)]
internal static class CoverTemplate
{
    public static SceneObject Build() => new("Cover") { new CoverBookHandler() };
}
