/*
 * Creates a card under the given parent from the plain or the ads template and fills it through
 * SetValues; the result is null when the unit made isn't a StorePacksHandler.
 */
namespace Velmora.Game.Store.Screens;

public sealed partial class StorePacksHandler
{
    public static StorePacksHandler? CreatePack(InAppData data, SceneObject parent) => Create(UIUnitsNames.StorePack, data, parent);

    public static StorePacksHandler? CreateAdsPack(InAppData data, SceneObject parent) => Create(UIUnitsNames.StoreAdsPack, data, parent);

    private static StorePacksHandler? Create(UIUnitsNames unit, InAppData data, SceneObject parent)
    {
        var card = PrefabFactory.CreateBaseUnit(unit, parent) as StorePacksHandler;
        card?.SetValues(data);
        return card;
    }
}
