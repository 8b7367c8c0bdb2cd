namespace Velmora.Game.Shell.Framework;

/// <summary>Finds templates and shared sprites.</summary>
public static class Getter
{
    private const string SpriteFolder = "VelmoraSprites/";

    /// <summary>Names that stand for several sprites, of which only the folder search may pick one.</summary>
    private static readonly HashSet<string> DuplicateSpriteNames = ["buttonGreen"];

    public static Template GetPrefab(UIUnitsNames unit) =>
        Template.All.FirstOrDefault(template => template.Unit == unit && unit != UIUnitsNames.None)
        ?? throw new InvalidOperationException($"UIMenuUnits {unit} not found!");

    public static Template GetPrefab(string name) =>
        Template.All.FirstOrDefault(template => template.Name == name)
        ?? throw new InvalidOperationException($"Prefab {name} not found!");

    public static Template? GetPrefab<T>() => Template.All.FirstOrDefault(template => typeof(T).IsAssignableFrom(template.Component));

    /// <summary>A sprite by its bare name: from the root of the shared sprites, else from anywhere below.</summary>
    public static Sprite? GetSprite(string? spriteName) =>
        LoadRootSprite(spriteName) ?? (string.IsNullOrEmpty(spriteName) ? null : Resources.FindSprite(SpriteFolder, spriteName));

    public static Sprite? LoadRootSprite(string? spriteName) =>
        string.IsNullOrEmpty(spriteName) || DuplicateSpriteNames.Contains(spriteName) ? null : Resources.LoadSprite(SpriteFolder + spriteName);

    /// <summary>A shared sprite by its path with subfolders.</summary>
    public static Sprite? GetSpriteByPath(string path) => Resources.LoadSprite(SpriteFolder + path);
}
