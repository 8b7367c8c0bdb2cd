namespace Velmora.Game.Catalog.Sections;

/// <summary>Lets a picture show a cover from a server, which is fetched while the picture can be seen.</summary>
/// <param name="address">As <see cref="CatalogCovers.Pick"/> gives it; null leaves the picture as it is.</param>
public sealed class ServerCover(string? address) : Component
{
    private Picture? _picture;

    internal string? Address => address;

    /// <summary>A frame in which a cover keeps its proportions.</summary>
    public static SceneObject Build(string? address, Place place) => new("Cover", place)
    {
        new ClipArea(),
        new SceneObject("Image", Place.Stretch()) { new Picture { Color = Color.Clear, InBackground = true }, new ServerCover(address) },
    };

    internal void Show(Sprite cover)
    {
        _picture!.Sprite = cover;
        _picture.Color = Color.White;
        FitCoverImage.FitPicture(_picture);
    }

    protected override void OnCreated() => _picture = Owner.Need<Picture>();

    protected override void OnEnabled()
    {
        if (address is not null) CatalogCovers.Enter(this);
    }

    /// <summary>What nobody sees isn't held, so that memory depends on the screen and not on the length of a list.</summary>
    protected override void OnDisabled()
    {
        if (address is null) return;
        CatalogCovers.Leave(this);
        _picture!.Sprite = null;
        _picture.Color = Color.Clear;
    }
}
