/*
 * Builds the first story picker: a title, a scrolling grid and a close button over a background
 * that takes input. The grid starts empty; FirstStoryHandler adds the covers when its SetValues is
 * called, and scales each to the width of the grid's cell.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Preview;

[Template<FirstStoryHandler>(UIUnitsNames.FirstStory)]
internal static class FirstStoryTemplate
{
    private const int Columns = 2;
    private const float Gap = 50;
    /// <summary>
    /// Two columns have three gaps, one at each side and one between: 3 × 50 = 150 comes off the
    /// screen's width, and half of the rest is a cell.
    /// </summary>
    private const float CellWidth = (Screen.Width - (Columns + 1) * Gap) / Columns;

    /// <summary>Height ÷ width of a cover.</summary>
    private const float CoverShape = 1.375f;

    public static SceneObject Build()
    {
        var cross = Looks.Icon("UI/close");
        var close = new OnClickButtonAnimation();
        // Grows in height with its covers, which gives the scroll view something to scroll.
        var covers = new SceneObject("Covers", Place.Top(0))
        {
            new Grid
            {
                Columns = Columns,
                Cell = new Vector2(CellWidth, CellWidth * CoverShape),
                Spacing = new Vector2(Gap),
                Padding = new Padding(Gap, Spacing.Normal),
                Alignment = Alignment.Top,
            },
            new SizeFitter { Height = true },
        };

        return new SceneObject("FirstStory", Place.Stretch())
        {
            new FirstStoryHandler
            {
                // The same object lies on the Close button at the end, so the handler's Hide runs
                // when that button's animation ends.
                homeButton = close,
                parentCovers = covers,
                ToAddRemoveUnitIntoPagesList = true,
            },
            new Picture { Sprite = Getter.GetSpriteByPath("UI/menu_background"), TakesInput = true },
            new SceneObject("Title", Place.Top(140, margin: 150, side: 140))
            {
                new Label { Style = Styles.Title, MinSize = 36 },
                new TextLocalizeHandler { key = "FirstStoryTitle" },
            },
            new SceneObject("Scroll", Place.Stretch(0, 0, 0, 320)) { new ClipArea(), new ScrollView { Content = covers }, covers },
            new SceneObject("Close", Place.At(1, 1, Spacing.Touch, Spacing.Touch, -Spacing.Normal, -Spacing.Normal)) { cross, new Button(), close },
        };
    }
}
