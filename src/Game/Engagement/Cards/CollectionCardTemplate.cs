using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Cards;

[Template<CollectionCardPage>(UIUnitsNames.CollectionCardPage)]
internal static class CollectionCardTemplate
{
    private const int Columns = 2;
    private const float Gap = 50;
    private const float CardWidth = (1080 - (Columns + 1) * Gap) / Columns;

    /// <summary>Height ÷ width, as the cards are drawn.</summary>
    private const float CardShape = 1.4f;

    private const float TitleHeight = 130;

    public static SceneObject Build()
    {
        var grid = new SceneObject("Cards", Place.Top(0))
        {
            new Grid
            {
                Columns = Columns,
                Cell = new Vector2(CardWidth, CardWidth * CardShape),
                Spacing = new Vector2(Gap),
                Padding = new Padding(Gap, Gap),
                Alignment = Alignment.TopLeft,
            },
            new SizeFitter { Height = true },
        };
        var scroll = new ScrollView { Content = grid };
        var empty = new Label { Style = Styles.Body with { Size = 32, Color = Palette.Sand, Alignment = Alignment.Top }, MinSize = 23 };
        var controls = new CardGalleryControls { _empty = empty };

        return new SceneObject("CollectionCardPage", Place.Stretch())
        {
            new CollectionCardPage
            {
                _controls = controls,
                _scroll = scroll,
                _grid = grid,
                EntryMode = EntryMode.FADE,
                ExitMode = EntryMode.FADE,
                toDestroyUnitOnHide = true,
                ToAddRemoveUnitIntoPagesList = true,
            },
            new FadeGroup(),
            MainScene.BuildPageGround(),
            new SceneObject("TitlePanel", Place.Top(TitleHeight, side: Spacing.Edge))
            {
                new SceneObject("Title", Place.Stretch()) { new Label { Text = Localiz.G("CardsTitle"), Style = Styles.Title, MinSize = 36, MaxLines = 1 } },
            },
            new SceneObject("Scroll", Place.Stretch(0, 0, 0, TitleHeight + CardGalleryControls.Height + 16))
            {
                new ClipArea(),
                scroll,
                grid,
                new SceneObject("EmptyGallery", Place.Stretch(80, 80, 80, 160))
                {
                    new SceneObject("Picture", Place.At(0.5f, 1, 320, 320)) { Looks.Icon("UI/tab_collections") },
                    new SceneObject("Text", Place.Stretch(0, 0, 0, 370)) { empty },
                },
            },
            CardGalleryControls.Build(controls, Place.Top(CardGalleryControls.Height, margin: TitleHeight, side: Gap)),
        };
    }
}
