/*
 * Builds the object tree of the card page: background, title, clipped scroll area, notice for an
 * empty gallery, and controls. The grid, scroll view and controls are created first, because the
 * same instances go both into the tree and into CollectionCardPage, which works on them later.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Cards;

[Template<CollectionCardPage>(UIUnitsNames.CollectionCardPage)]
internal static class CollectionCardTemplate
{
    /// <summary>Height ÷ width, as the cards are drawn.</summary>
    private const float CardShape = 1.4f;

    public static SceneObject Build()
    {
        // The cell's height follows from its width: 100 wide would be 140 high.
        var grid = Gallery.Grid("Cards", Gallery.CellWidth * CardShape, top: Gallery.Gap);
        var scroll = new ScrollView { Content = grid };
        var empty = new Label { Style = Gallery.NothingStyle, MinSize = 23 };
        // The controls get the very label that is placed in the tree below, so a text they set
        // appears there.
        var controls = new CardGalleryControls { _empty = empty };

        var page = new SceneObject("CollectionCardPage", Place.Stretch())
        {
            new CollectionCardPage
            {
                _controls = controls,
                _scroll = scroll,
                _grid = grid,
                ToAddRemoveUnitIntoPagesList = true,
            },
            MainScene.BuildPageGround(),
            new SceneObject("TitlePanel", Place.Top(Gallery.TitleHeight, side: Spacing.Edge))
            {
                new SceneObject("Title", Place.Stretch()) { new Label { Text = Localiz.G("CardsTitle"), Style = Styles.Title, MinSize = 36, MaxLines = 1 } },
            },
            new SceneObject("Scroll", Place.Stretch(0, 0, 0, Gallery.TitleHeight + CardGalleryControls.Height + 16))
            {
                new ClipArea(),
                scroll,
                grid,
            },
            Gallery.Nothing("EmptyGallery", "UI/tab_collections", empty),
            CardGalleryControls.Build(controls, Place.Top(CardGalleryControls.Height, margin: Gallery.TitleHeight, side: Gallery.Gap)),
        };
        // The panel is looked up by its name, which must match the one given above.
        if (AIChatWebView.IsAvailable()) page.Child("TitlePanel").Add(BonusPicturesDoor.Build());
        return page;
    }
}
