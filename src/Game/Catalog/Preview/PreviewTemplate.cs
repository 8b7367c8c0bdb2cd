/*
 * Builds the object tree of a book's preview: cover and logo at the back, a folding sheet with the
 * texts over them, and a row of buttons at the bottom. Build makes the parts first, then puts the
 * same instances into the tree and into the properties of PreviewBookHandler, which fills them
 * once it gets a book. The toggle joins the pieces: the handler listens to it and passes its state
 * to the FoldingSheet, which it looks up below its own owner.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Preview;

[Template<PreviewBookHandler>(UIUnitsNames.BookPreview)]
internal static class PreviewTemplate
{
    /// <summary>As on the shelves, which reach from edge to edge.</summary>
    private const float Side = Spacing.Edge;

    /// <summary>The row of buttons with its margins.</summary>
    private const float Footer = 196;

    /// <summary>The strip with the arrow.</summary>
    private const float Grip = 72;

    /// <summary>Four lines of the description, the last of which fades.</summary>
    private const float Glance = 212;

    public static SceneObject Build()
    {
        var cover = new Picture { InBackground = true };
        // Needs an object of its own, because the handler switches off the logo's owner when there
        // is no sprite or the screen is too wide.
        var logo = new Picture { KeepAspect = true };
        // Both arrows lie on the same spot; the handler enables up while the toggle is off and
        // down while it is on.
        var up = Looks.Icon("UI/arrow_up");
        var down = Looks.Icon("UI/arrow_down");
        var fold = new Toggle();
        var name = Text(Styles.Title);
        (name.MinSize, name.MaxLines, name.Margin) = (36, 2, new Padding(0, 112, 0, 0));
        // An empty author, tag line or description is hidden through the label's owner, so labels
        // that shared an object would vanish together.
        var author = Text(Styles.Small);
        var tags = Text(Styles.Small with { Color = Palette.Amber });
        var chapters = Text(Styles.Small);
        var description = Text(Styles.Body);
        // The description lies outside Head and its padding, so it brings its own side margin,
        // while the similar books keep the full width.
        description.Margin = new Padding(Side, 0);
        // Whoever wants to read on taps where the text ends.
        var more = new Button { ShowsPress = false };
        // Goes through the toggle, not the sheet, so that the handler also turns the arrow and
        // adds the similar books.
        more.Clicked.Add(() => fold.IsOn = true);
        // Must start without children: the handler fills it on unfolding only when it is empty,
        // and clears it after folding.
        var similar = new SceneObject("SimilarBooks") { new Column { ExpandWidth = true } };

        var folding = new SceneObject("Folding", Place.Top(Glance))
        {
            new Column { ExpandWidth = true, Spacing = Spacing.Normal },
            new SizeFitter { Height = true },
            new SceneObject("Description") { description, more },
            similar,
        };
        var window = new LayoutElement();
        var veil = new Picture { Sprite = Getter.GetSprite("UI/dusk") };
        var content = new SceneObject("Content", Place.Top(100))
        {
            new Column { ExpandWidth = true, Spacing = Spacing.Normal, Padding = new Padding(0, 0, 0, Spacing.Normal) },
            new SizeFitter { Height = true },
            new SceneObject("Head")
            {
                new Column { ExpandWidth = true, Padding = new Padding(Side, 0) },
                new SceneObject("Texts")
                {
                    new Column { ExpandWidth = true, Spacing = 6 },
                    new SceneObject("Name") { name },
                    new SceneObject("Author") { author },
                    new SceneObject("Tags") { tags },
                    new SceneObject("Chapters") { chapters },
                },
            },
            new SceneObject("FoldingWindow") { window, new ClipArea(), folding, new SceneObject("Veil", Place.Bottom(100)) { veil } },
        };
        // Stands beside the sheet, not in it. Its top is at 44 + 124 = 168, which leaves 28 below
        // the scroll area that ends at Footer.
        var buttons = new SceneObject("Buttons", Place.Bottom(124, margin: 44, side: 40))
        {
            new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center },
        };

        // Scroll leaves Grip free above and Footer below, and Around tells the sheet the same sum,
        // 72 + 196 = 268; a sheet of 700 thus has 432 for its content. Change them together.
        return new SceneObject("BookPreview", Place.Stretch())
        {
            new PreviewBookHandler
            {
                coverImage = cover,
                coverLogoImage = logo,
                arrowToggle = fold,
                upArrow = up,
                downArrow = down,
                bookNameTMP = name,
                authorTMP = author,
                tagsTMP = tags,
                chaptersTMP = chapters,
                descriptionTMP = description,
                descriptionParent = content,
                similarBooksParent = similar,
                buttonsParent = buttons,
                EntryMode = EntryMode.SLIDE,
                ExitMode = EntryMode.SLIDE,
                EntryDirection = DirectionEnum.UP,
                ExitDirection = DirectionEnum.DOWN,
                ToAddRemoveUnitIntoPagesList = true,
            },
            new ClipArea(),
            new Picture { Color = Palette.Night, TakesInput = true },
            new SceneObject("Cover", Place.Stretch()) { cover },
            new SceneObject("Logo", Place.Top(300, margin: Spacing.Wide, side: 120)) { logo },
            new SceneObject("Sheet", Place.Bottom(700))
            {
                new FoldingSheet { Content = content, Window = window, Folding = folding, Veil = veil, Glance = Glance, Around = Grip + Footer },
                new SceneObject("Dusk", Place.Top(222, margin: -220)) { new Picture { Sprite = Getter.GetSprite("UI/dusk") } },
                new SceneObject("Ground", Place.Stretch()) { new Picture { Color = Palette.Night, TakesInput = true } },
                new SceneObject("Scroll", Place.Stretch(0, Footer, 0, Grip)) { new ClipArea(), new ScrollView { Content = content }, content },
                new SceneObject("Fold", Place.Top(Grip)) { new Picture { Color = Color.Clear }, fold, Arrow(up), Arrow(down) },
            },
            buttons,
        };
    }

    /// <summary>
    /// The copy made by "with" leaves the shared style as it is.
    /// </summary>
    private static Label Text(TextStyle style) => new() { Style = style with { Alignment = Alignment.TopLeft } };

    private static SceneObject Arrow(Picture picture) => new("Arrow", Place.Center(56, 56)) { picture };
}
