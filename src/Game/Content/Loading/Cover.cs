namespace Velmora.Game.Content.Loading;

/// <summary>The picture that opens the game. It stays where it is while the scenes behind it change.</summary>
internal static class Cover
{
    private const string UsualLogo = "velmora";

    public static Place TitlePlace { get; } = Place.Top(320, margin: 90, side: 90);

    private static Sprite? Picture => Getter.GetSpriteByPath("UI/loading_background");

    /// <summary>Draws it on workers, so that the first picture doesn't wait for it.</summary>
    public static void Prepare()
    {
        Picture?.Prepare();
        Logo(UsualLogo)?.Prepare();
    }

    public static SceneObject Background() => new("Background", Place.Stretch())
    {
        new Picture { Sprite = Picture, TakesInput = true },
    };

    public static SceneObject Title() => new("Title", TitlePlace)
    {
        new Picture { Sprite = Logo(UsualLogo), KeepAspect = true },
    };

    /// <summary>The name of the game, written as the servers wish; they change it with the season.</summary>
    public static Sprite? Logo(string name) => Getter.GetSpriteByPath("CoverLogo/" + name);
}
