/*
 * Builds a screen with a search field, three shelf tabs, a scrolling list of made-up stories and a
 * DemoCard on top. Build creates the DemoScene component first, because Tab and Row attach their
 * callbacks to it and Row fills _rows. Afterwards a change of the search text or of the tab runs
 * Sort, which shows or hides the existing rows, and a tap on a row opens the card with its title.
 */
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Tests.Demo;

/// <summary>
/// A little of everything that the engine does, as one screen: a long list that can be searched and sorted into shelves, and a
/// card that slides in over it. The tests play it, the bench measures it.
/// </summary>
public sealed class DemoScene : Component
{
    private static readonly Color Ink = Color.Hex("#f4ead8");
    private static readonly Color Faded = Color.Hex("#a99b8a");
    private static readonly Color Gold = Color.Hex("#e0a458");
    private static readonly Color Night = Color.Hex("#1b1722");
    private static readonly Color Dusk = Color.Hex("#2b2534");

    /// <summary>
    /// The position counts: Sort takes 0 as no restriction, and Row gives out the numbers 0 to 2 as
    /// shelves.
    /// </summary>
    private static readonly string[] Shelves = ["All", "Started", "New"];
    private static readonly string[] Places = ["harbour", "lighthouse", "orchard", "archive", "observatory", "ferry", "winter garden"];
    private static readonly string[] Words = ["quiet", "last", "hidden", "amber", "northern", "borrowed"];

    /// <summary>
    /// Holds the rows in the order of the list, hidden ones included, so that Sort can bring them
    /// back.
    /// </summary>
    private readonly List<(SceneObject Row, string Title, int Shelf)> _rows = [];
    /// <summary>
    /// Index into Shelves of the chosen tab. It starts at 0, as does the toggle that Tab switches
    /// on.
    /// </summary>
    private int _shelf;

    public required TextField Search { get; init; }

    public required ScrollView List { get; init; }

    public required DemoCard Card { get; init; }

    /// <summary>The text of the last row that is seen without scrolling, for changing it.</summary>
    public Label AnyText => _rows[5].Row.Child("Texts/Note").Need<Label>();

    public static SceneObject Build(int rows = 500)
    {
        var search = new TextField { Label = Text(40, Ink), Placeholder = Text(40, Faded, "Search"), MaxLength = 30 };
        // Starts without height; the SizeFitter makes it as high as the column of rows.
        var content = new SceneObject("Content", Place.Top(0))
        {
            new Column { ExpandWidth = true, Spacing = 16, Padding = new(40, 20) },
            new SizeFitter { Height = true },
        };
        var list = new ScrollView { Content = content };
        var card = new DemoCard { Title = Text(64, Ink, alignment: Alignment.Center) };
        // The component has to exist before tabs and rows do, and the same search, list and card
        // objects are put into the tree below.
        var demo = new DemoScene { Search = search, List = list, Card = card };
        var shelves = new ToggleGroup();
        var tabs = new SceneObject("Shelves", Place.Top(90, margin: 320, side: 40)) { new Row { ExpandWidth = true, Spacing = 20 }, shelves };
        for (var i = 0; i < Shelves.Length; i++) tabs.Add(demo.Tab(i, shelves));

        // One sprite for each place, shared by the rows: 500 rows get by with 7 textures.
        var covers = Enumerable.Range(0, Places.Length).Select(Cover).ToArray();
        for (var i = 0; i < rows; i++) content.Add(demo.Row(i, covers));

        // Later children cover earlier ones, so the card comes last to lie over the list.
        return new SceneObject("Demo")
        {
            new Canvas(),
            new Picture { Color = Night },
            demo,
            new SceneObject("Heading", Place.Top(90, margin: 60, side: 40)) { Text(72, Ink, "Stories") },
            new SceneObject("Search", Place.Top(100, margin: 180, side: 40))
            {
                new Picture { Color = Dusk, Corner = 30 },
                search,
                new SceneObject("Hint", Place.Stretch(30, 0, 30, 0)) { search.Placeholder },
                new SceneObject("Text", Place.Stretch(30, 0, 30, 0)) { search.Label },
            },
            tabs,
            new SceneObject("List", Place.Stretch(0, 0, 0, 430)) { new ClipArea(), list, content },
            card.Build(Dusk, Gold, Night),
        };
    }

    protected internal override void OnCreated() => Search.Changed.Add(_ => Sort());

    private void Sort()
    {
        // Both conditions have to hold. With "New" chosen and "winter" typed, the first row left
        // is index 20, "The hidden winter garden 21": 20 % 3 is 2 and 20 % 7 is 6.
        foreach (var (row, title, shelf) in _rows)
            row.Active = (_shelf == 0 || _shelf == shelf) && title.Contains(Search.Text, StringComparison.OrdinalIgnoreCase);
        // Goes back to the top, since the earlier position may lie beyond the end of a shorter
        // list.
        List.Position = new(0, 1);
    }

    private SceneObject Tab(int shelf, ToggleGroup group)
    {
        var mark = new Picture { Color = Gold, Corner = 45 };
        var toggle = new Toggle { Group = group, Mark = mark, IsOn = shelf == 0 };
        toggle.Changed.Add(on =>
        {
            // The toggle that goes off reports too. Without this return it could set _shelf back
            // to its own number.
            if (!on) return;
            _shelf = shelf;
            Sort();
        });
        return new SceneObject(Shelves[shelf])
        {
            new LayoutElement { PreferredWidth = 200, PreferredHeight = 90 },
            new Picture { Color = Dusk, Corner = 45 },
            toggle,
            new SceneObject("Mark", Place.Stretch()) { mark },
            new SceneObject("Text", Place.Stretch()) { Text(38, Ink, Shelves[shelf], Alignment.Center) },
        };
    }

    private SceneObject Row(int index, Sprite[] covers)
    {
        // Words and places have different lengths, 6 and 7, so a pair comes back after 42 rows;
        // the number keeps the titles distinct. Index 0 gives "The quiet harbour 1".
        var title = $"The {Words[index % Words.Length]} {Places[index % Places.Length]} {index + 1}";
        var button = new Button();
        button.Clicked.Add(() => Card.Show(title));
        var row = new SceneObject($"Row {index + 1}")
        {
            new Row { Spacing = 30, Padding = new(24), Alignment = Alignment.Left },
            new Picture { Color = Dusk, Corner = 28 },
            button,
            new SceneObject("Cover")
            {
                new LayoutElement { MinWidth = 120, PreferredWidth = 120, PreferredHeight = 160 },
                new Picture { Sprite = covers[index % covers.Length], Corner = 14 },
            },
            new SceneObject("Texts")
            {
                new LayoutElement { FlexibleWidth = 1 },
                new Column { Spacing = 10, ExpandWidth = true },
                new SceneObject("Title") { Text(46, Ink, title) },
                new SceneObject("Note") { Text(32, Faded, $"Chapter {index % 9 + 1}, where somebody comes back to the {Places[(index + 2) % Places.Length]} and finds the door open") },
            },
        };
        // Shelf 0 has no tab of its own, so every third row, beginning with the first, is found
        // under "All" only.
        _rows.Add((row, title, index % 3));
        return row;
    }

    private static Label Text(float size, Color color, string text = "", Alignment alignment = Alignment.Left) =>
        new() { Size = size, Color = color, Text = text, Alignment = alignment };

    /// <summary>An evening sky over water, in the colours of the place.</summary>
    private static Sprite Cover(int place)
    {
        const int width = 60, height = 80;
        // From place 0 to 6 red rises from 0.3 to 0.84 and blue falls from 0.65 to 0.35, so each
        // cover has its own sky.
        var sky = new Color(0.3f + place * 0.09f, 0.35f, 0.65f - place * 0.05f);
        var pixels = new Color[width * height];
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                // The sun's centre moves 4 pixels to the right for each place, from x 18 to 42,
                // and so stays within the width of 60.
                var (dx, dy) = (x - 18 - place * 4, y - 50);
                // A squared radius of 90 is about 9.5 pixels.
                var isSun = dx * dx + dy * dy < 90;
                // Rows count from the bottom, and y 28 is the horizon, where the colour is pure
                // gold. It turns to sky with the distance on both sides, reaching it at y 78;
                // below the horizon Faded darkens it into water.
                pixels[y * width + x] = isSun ? Gold : Color.Lerp(Gold, sky, MathF.Abs(y - 28) / 50f) * new Color(1, 1, 1) * (y < 28 ? Faded : Color.White);
            }
        }

        return new Sprite(Texture.FromPixels(width, height, pixels));
    }
}
