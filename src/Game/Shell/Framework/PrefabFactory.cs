namespace Velmora.Game.Shell.Framework;

/// <summary>Makes live units from templates.</summary>
public static partial class PrefabFactory
{
    /// <summary>The layer that holds all pop-ups.</summary>
    public static SceneObject parentPopUp => UIManager.Instance!.popUpParent;

    /// <summary>Below the pop-ups and between the menu's bars: the balances stay in view.</summary>
    public static SceneObject parentPreviewBook => UIManager.Instance!.createdPageParent;

    /// <summary>Null when the template's root is no <see cref="BaseUnit"/>.</summary>
    public static BaseUnit? CreateBaseUnit(UIUnitsNames unit, SceneObject parent) => Getter.GetPrefab(unit).Instantiate(parent).Get<BaseUnit>();

    /// <summary>Makes a unit in a layout box of its own, which takes part in the parent's layout.</summary>
    public static (LayoutElement box, BaseUnit? unit) CreateUnitInsideBox(UIUnitsNames unit, SceneObject parent)
    {
        var box = CreateBox(parent);
        return (box, CreateBaseUnit(unit, box.Owner));
    }

    public static SceneObject CreatePrefab(string name, SceneObject parent) => Getter.GetPrefab(name).Instantiate(parent);

    public static T CreatePrefab<T>(SceneObject parent) where T : Component
    {
        var template = Getter.GetPrefab<T>() ?? throw new InvalidOperationException($"There is no template with a {typeof(T).Name}.");
        return template.Instantiate(parent).Need<T>();
    }

    private static LayoutElement CreateBox(SceneObject parent) => CreatePrefab(LayoutBoxTemplate.Name, parent).Need<LayoutElement>();
}
