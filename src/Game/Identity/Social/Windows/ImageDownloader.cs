using System.Collections;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Brings somebody's picture into a window. Until it comes, and when it doesn't, the old one stays.</summary>
internal static class ImageDownloader
{
    private const int Patience = 15;

    public static void Load(Picture image, string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps) CoroutineRunner.StartRoutine(Fetch(image, url));
    }

    private static IEnumerator Fetch(Picture image, string url)
    {
        var photo = new ServerPicture([url], Patience);
        yield return photo.Load();
        if (image.IsAlive() && photo.Texture is { } texture) image.Sprite = new Sprite(texture);
    }
}
