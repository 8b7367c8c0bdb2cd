/*
 * Makes units from templates and returns their Page, or null when the root has none; a boxed
 * page's layout box is created first.
 */
namespace Velmora.Game.Shell.Framework;

public static partial class PrefabFactory
{
    public static Page? CreateUnitPage(UIUnitsNames unit, SceneObject parent) => Getter.GetPrefab(unit).Instantiate(parent).Get<Page>();

    public static (LayoutElement box, Page? page) CreatePrefabInsideBox(string name, SceneObject parent)
    {
        var box = CreateBox(parent);
        return (box, CreatePrefab(name, box.Owner).Get<Page>());
    }
}
