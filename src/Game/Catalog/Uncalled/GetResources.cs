namespace Velmora.Game.Catalog.Uncalled;

/// <summary>Finds what the catalog is made of by its bare name.</summary>
public static class GetResources
{
    public static Sprite? GetSprite(string? name) => Getter.GetSprite(name);

    public static Template? GetPrefab(string name) => Template.All.FirstOrDefault(template => template.Name == name);

    public static Template? GetPrefab<T>() => Getter.GetPrefab<T>();
}
