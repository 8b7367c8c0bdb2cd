/*
 * Lays out the page of bonus pictures and hands its moving parts to BonusPictureHandler, which
 * fills the grid and switches the loading sign and the empty notice on and off. Both of these
 * stand beside the scroll area, not in the grid.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.BonusPictures;

[Template<BonusPictureHandler>(UIUnitsNames.BonusPicturesPage)]
internal static class BonusPicturesTemplate
{
    private const float Height = 760;

    public static SceneObject Build()
    {
        // Serves as the scroll's content and as the handler's _grid. ShowAll destroys its children
        // at each reload, so nothing but tiles should be put into it.
        var grid = Gallery.Grid("Pictures", Height, top: Spacing.Normal);
        var scroll = new ScrollView { Content = grid };
        var loading = new SceneObject("Loading", Place.At(0.5f, 0, 96, 96, y: Spacing.Normal)) { Looks.Icon("UI/loading"), new RotateImage { Speed = 200 } };
        var nothing = Gallery.Nothing("NothingYet", "UI/tab_pictures", new Label { Text = Localiz.G("BonusPicturesNoneYet"), Style = Gallery.NothingStyle });

        return new SceneObject("BonusPicturesPage", Place.Stretch())
        {
            new BonusPictureHandler
            {
                _scroll = scroll,
                _grid = grid,
                _loadingIndicator = loading,
                _nothingYet = nothing,
                ToAddRemoveUnitIntoPagesList = true,
            },
            MainScene.BuildPageGround(),
            new SceneObject("Title", Place.Top(Gallery.TitleHeight, side: Spacing.Edge))
            {
                new Label { Text = Localiz.G("EveryChapterGiftCards"), Style = Styles.Title, MinSize = 36, MaxLines = 1 },
            },
            new SceneObject("Scroll", Place.Stretch(0, 0, 0, Gallery.TitleHeight)) { new ClipArea(), scroll, grid },
            nothing,
            loading,
        };
    }
}
