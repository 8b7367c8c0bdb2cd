namespace Velmora.Game.Catalog.Preview;

[Template<FirstStoryHandler>(UIUnitsNames.FirstStory)]
internal static class FirstStoryTemplate
{
    public static SceneObject Build() => new("FirstStory", Place.Stretch())
    {
        new FirstStoryHandler { toDestroyUnitOnHide = true, ToAddRemoveUnitIntoPagesList = true },
    };
}
