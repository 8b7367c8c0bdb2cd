namespace Velmora.Game.Services.Films;

/// <summary>
/// A little film about a book. It is a picture for each moment rather than something that runs, so it can stand still while the
/// player is asked something.
/// </summary>
internal abstract class Film(AdvertisedBook book)
{
    public AdvertisedBook Book => book;

    /// <summary>Seconds until the book's poster takes over.</summary>
    public abstract float Length { get; }

    /// <summary>Name of the tune, which lasts until the end of the poster.</summary>
    public abstract string Music { get; }

    /// <summary>Stands on the poster.</summary>
    public abstract string Slogan { get; }

    /// <summary>Noises and when they are heard.</summary>
    public virtual IReadOnlyList<(float Time, GameSoundE Sound)> Noises => [];

    /// <summary>Fills the screen.</summary>
    public abstract SceneObject Stage { get; }

    public abstract void Show(float time);

    protected static Picture Drawing(string name) => Moving(Getter.GetSpriteByPath($"Films/{name}"));

    /// <summary>A picture for which no frame waits, whatever size it takes on.</summary>
    public static Picture Moving(Sprite? sprite) => new() { Sprite = sprite, InBackground = true };
}
