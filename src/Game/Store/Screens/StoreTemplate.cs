/*
 * Builds the object tree of the store page: a StorePage, the ground, one scroll view per list and
 * a bar with two tabs. Build makes the toggles and lists first, because the same objects go both
 * into StorePage's properties and into the tree. StorePage later fills the lists, using
 * BuildDivider for its headings.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.Screens;

[Template<StorePage>(UIUnitsNames.Store)]
internal static class StoreTemplate
{
    /// <summary>
    /// Also used by StorePage.ShowSection to work out how far to scroll, so the column's spacing
    /// and that sum must keep sharing it.
    /// </summary>
    public const float Gap = 40;

    /// <summary>
    /// The scroll views leave this much free for the tabs: the bar is 108 - 20 = 88 high, with a
    /// margin of 10.
    /// </summary>
    private const float TabsHeight = 108;

    public static SceneObject Build()
    {
        // Both toggles join one group, which ties their states together as tabs.
        var group = new ToggleGroup();
        var (stories, puzzle) = (Tab(group), Tab(group));
        var (storyPacks, puzzlePacks) = (Content("StoryPacks"), Content("PuzzlePacks"));

        return new SceneObject("Store", Place.Stretch())
        {
            new StorePage
            {
                _storiesParentPacks = storyPacks,
                _puzzleParentPacks = puzzlePacks,
                _storiesToggle = stories,
                _puzzleToggle = puzzle,
                ToAddRemoveUnitIntoPagesList = true,
                toDestroyUnitOnHide = false,
            },
            MainScene.BuildPageGround(),
            Scroll("Stories", storyPacks),
            Scroll("Puzzle", puzzlePacks),
            new SceneObject("Tabs", Place.Top(TabsHeight - 20, margin: 10, side: 120))
            {
                group,
                Looks.Chip(),
                TabObject("StoriesTab", stories, "StoreTabStories", Place.Stretch(6, 6, 6, 6) with { AnchorMax = new(0.5f, 1) }),
                TabObject("PuzzleTab", puzzle, "StoreTabPuzzle", Place.Stretch(6, 6, 6, 6) with { AnchorMin = new(0.5f, 0) }),
            },
        };
    }

    /// <summary>The heading above the packs of one kind.</summary>
    /// <param name="name">Also the key of its text.</param>
    public static SceneObject BuildDivider(string name) => new(name)
    {
        new LayoutElement { PreferredHeight = 64 },
        new Label { Text = Localiz.G(name), Style = Styles.Heading, MinSize = 28, MaxLines = 1 },
    };

    private static Toggle Tab(ToggleGroup group) => new() { Group = group };

    private static SceneObject TabObject(string name, Toggle toggle, string key, Place place)
    {
        // The toggle governs this picture as its mark, while the clear picture below takes taps
        // over the whole tab, even where nothing is drawn.
        var mark = new Picture { Color = Palette.Amber, Corner = 38 };
        toggle.Mark = mark;
        return new SceneObject(name, place)
        {
            new Picture { Color = Color.Clear, TakesInput = true },
            toggle,
            new SceneObject("Mark", Place.Stretch()) { mark },
            new SceneObject("Text", Place.Stretch(16, 4, 16, 4)) { new Label { Text = Localiz.G(key), Style = Styles.Button with { Size = 34 }, MinSize = 22, MaxLines = 1 } },
        };
    }

    /// <summary>
    /// The content is both the ScrollView's target and a direct child. StorePage relies on this
    /// when it looks for the ScrollView on the list's parent and switches that parent to change
    /// tabs.
    /// </summary>
    private static SceneObject Scroll(string name, SceneObject content) => new(name, Place.Stretch(0, 0, 0, TabsHeight)) { new ClipArea(), new ScrollView { Content = content }, content };

    /// <summary>
    /// The height begins at 0 and the SizeFitter sets it from the column, so the list grows with
    /// the packs added to it.
    /// </summary>
    private static SceneObject Content(string name) => new(name, Place.Top(0))
    {
        new Column { Spacing = Gap, Padding = new Padding(0, 0, Spacing.Normal, Spacing.Wide), ExpandWidth = true },
        new SizeFitter { Height = true },
    };
}
