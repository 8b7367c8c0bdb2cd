namespace Velmora.Game.Catalog.Preview;

[Template<PreviewBookHandler>(UIUnitsNames.BookPreview)]
internal static class PreviewTemplate
{
    public static SceneObject Build() => new("BookPreview", Place.Stretch())
    {
        new PreviewBookHandler { toDestroyUnitOnHide = true, ToAddRemoveUnitIntoPagesList = true },
    };
}
