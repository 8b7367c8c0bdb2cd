namespace Velmora.Game.Content.Books;

/// <summary>The characters' pictures of one book, collected from all chapters that were opened.</summary>
internal sealed class SpritesHolder
{
    private readonly HashSet<string> _atlases = [];

    /// <summary>By name. Where two atlases know a name, the first one counts.</summary>
    public Dictionary<string, Sprite> Sprites { get; } = [];

    /// <summary>Takes the pictures of an atlas, unless it has them already.</summary>
    public void Add(string atlas, Bundle bundle)
    {
        if (!_atlases.Add(atlas)) return;
        foreach (var sprite in bundle.LoadSprites(atlas)) Sprites.TryAdd(sprite.Name, sprite);
    }
}
