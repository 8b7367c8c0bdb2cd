namespace Velmora.Game.Story.Screen;

/// <summary>The reading screen of books that draw their people from head to foot.</summary>
[Template<UIBookInfo>(name: "UI/StandartUI/StandartUI_2")]
internal static class StandartUI2Template
{
    public static SceneObject Build() => StandartUITemplate.Build(isFullGrowth: true);
}
