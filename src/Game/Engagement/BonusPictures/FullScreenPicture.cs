/*
 * Build lays out a dark page with a fitted picture and, over it, a clear button as large as the
 * screen. Show creates a view from that template, fills in the sprite, and links a tap to hiding
 * the page and hiding to destroying the view.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.BonusPictures;

/// <summary>A picture over everything else. A tap puts it away.</summary>
[Template<Page>(name: Name)]
internal static class FullScreenPicture
{
    private const string Name = "FullScreenPicture";

    public static void Show(Sprite picture)
    {
        var view = PrefabFactory.CreatePrefab(Name, PrefabFactory.parentPopUp);
        var image = view.Child("Picture").Need<Picture>();
        image.Sprite = picture;
        // The fitter takes width divided by height: 900 by 1600 gives 0.5625.
        image.Owner.Need<AspectFitter>().Ratio = picture.Size.X / picture.Size.Y;

        var page = view.Need<Page>();
        page.PostHideAction.Add(_ => view.Destroy());
        view.Child(CloseButton.Name).Need<Button>().Clicked.Add(page.Hide);
        page.Show();
    }

    public static SceneObject Build() => new(Name, Place.Stretch())
    {
        new Page { EntryMode = EntryMode.FADE, ExitMode = EntryMode.FADE },
        new Picture { Color = Palette.Night, TakesInput = true },
        new SceneObject("Picture", Place.Stretch()) { new Picture { InBackground = true }, new AspectFitter { Mode = AspectMode.FitInParent } },
        new SceneObject(CloseButton.Name, Place.Stretch()) { new Picture { Color = Color.Clear, TakesInput = true }, new Button { ShowsPress = false } },
    };
}
