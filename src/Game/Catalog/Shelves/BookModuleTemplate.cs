/*
 * Lays out an empty shelf, a title row over a clipped row of covers that scrolls sideways, and
 * wires its parts into the BookModulesHandler that later fills it. The handler finds some parts by
 * their type, so the Row on the content and the Column on the root must stay: it reads their
 * spacing to work out heights.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Shelves;

[Template<BookModulesHandler>(UIUnitsNames.BookModule)]
internal static class BookModuleTemplate
{
    private const float TitleHeight = 64;
    private const float CoversHeight = 358;
    private const float Gap = 20;

    public static SceneObject Build()
    {
        var title = new Label { Style = Styles.Heading, MinSize = 28, MaxLines = 1, Ellipsis = true, Alignment = Alignment.Left, Tags = false };
        var content = new SceneObject("Content", Place.Left(0))
        {
            new Row { Spacing = Gap, Padding = new Padding(Spacing.Edge, 0) },
            new SizeFitter { Width = true },
        };
        // The handler holds these same two objects, title first and covers second; FitBox
        // overwrites the second height once the shelf has a cover.
        var (titleRow, coversRow) = (new LayoutElement { PreferredHeight = TitleHeight, FlexibleWidth = 1 }, new LayoutElement { PreferredHeight = CoversHeight, FlexibleWidth = 1 });
        var scroll = new ScrollView { Content = content, Horizontal = true, Vertical = false };

        return new SceneObject("BookModule", Place.Stretch())
        {
            new BookModulesHandler { layoutElements = [titleRow, coversRow], genresNameText = title, scrollRectEx = scroll, EntryMode = EntryMode.SLIDE },
            new Column { Spacing = Spacing.Tight },
            new SceneObject("Title")
            {
                titleRow,
                new Picture { Sprite = Getter.GetSpriteByPath("UI/shelf_glow"), Color = Palette.Amber },
                new SceneObject("Name", Place.Stretch(Spacing.Edge + Spacing.Normal, 0, Spacing.Edge, 0)) { title },
            },
            new SceneObject("Covers") { coversRow, scroll, new ClipArea(), content },
        };
    }
}
