/*
 * Tells the catalog's tabs apart; Stories, the default, means the shelves.
 */
namespace Velmora.Game.Catalog.Sections;

public enum CatalogSection { Stories, Series, Web, Books }
