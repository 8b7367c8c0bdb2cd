using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.BonusPictures;

[Template<BonusPictureHandler>(UIUnitsNames.BonusPicturesPage)]
internal static class BonusPicturesTemplate
{
    private const int Columns = 2;
    private const float Gap = 50;
    private const float Width = (1080 - (Columns + 1) * Gap) / Columns;
    private const float Height = 760;
    private const float TitleHeight = 150;

    public static SceneObject Build()
    {
        var grid = new SceneObject("Pictures", Place.Top(0))
        {
            new Grid
            {
                Columns = Columns,
                Cell = new Vector2(Width, Height),
                Spacing = new Vector2(Gap),
                Padding = new Padding(Gap, Gap, Spacing.Normal, Gap),
                Alignment = Alignment.TopLeft,
            },
            new SizeFitter { Height = true },
        };
        var scroll = new ScrollView { Content = grid };
        var loading = new SceneObject("Loading", Place.At(0.5f, 0, 96, 96, y: Spacing.Normal)) { Looks.Icon("UI/loading"), new RotateImage { Speed = 200 } };
        var nothing = new SceneObject("NothingYet", Place.Stretch(80, 80, 80, 200))
        {
            new SceneObject("Picture", Place.At(0.5f, 1, 320, 320)) { Looks.Icon("UI/tab_pictures") },
            new SceneObject("Text", Place.Stretch(0, 0, 0, 370))
            {
                new Label { Text = Localiz.G("BonusPicturesNoneYet"), Style = Styles.Body with { Size = 32, Color = Palette.Sand, Alignment = Alignment.Top } },
            },
        };

        return new SceneObject("BonusPicturesPage", Place.Stretch())
        {
            new BonusPictureHandler
            {
                _scroll = scroll,
                _grid = grid,
                _loadingIndicator = loading,
                _nothingYet = nothing,
                EntryMode = EntryMode.FADE,
                ExitMode = EntryMode.FADE,
                toDestroyUnitOnHide = true,
                ToAddRemoveUnitIntoPagesList = true,
            },
            new FadeGroup(),
            MainScene.BuildPageGround(),
            new SceneObject("Title", Place.Top(TitleHeight, side: Spacing.Edge))
            {
                new Label { Text = Localiz.G("EveryChapterGiftCards"), Style = Styles.Title, MinSize = 34, MaxLines = 2 },
            },
            new SceneObject("Scroll", Place.Stretch(0, 0, 0, TitleHeight)) { new ClipArea(), scroll, grid, nothing },
            loading,
        };
    }
}
