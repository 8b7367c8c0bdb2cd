/*
 * Builds the object tree of the chapter switcher and hands its parts to a ChapterSwitcherPanel,
 * which adds the behaviour. The panel component sits on the outer object and moves only the body,
 * so its routines can go on while the body is inactive. Action makes the two paid buttons, whose
 * price labels the panel fills in.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Story.Switching;

/// <summary>The panel sticks out of the right edge by its handle.</summary>
[Template<ChapterSwitcherPanel>(name: "ChapterSwitcherPanel")]
internal static class ChapterSwitcherTemplate
{
    /// <summary>
    /// The panel also uses the body's width as its sliding distance: at x = 580 only the handle
    /// shows, at 0 the body is fully out.
    /// </summary>
    private const float Width = 580;
    private const float Handle = 76;
    private const float FromTop = 330;

    public static SceneObject Build()
    {
        // Made ahead of the tree, because the same two instances go both into the body and into
        // the panel's properties.
        var (open, ground) = (new Button(), new Button());
        var (restart, restartPrice) = Action("Restart", "ChapterSwitcherRestart", "UI/restart");
        var (skip, skipPrice) = Action("Skip", "ChapterSwitcherSkip", "UI/arrow_right");
        // The height of 0 is only a start: SizeFitter takes it from the column, so the body
        // shrinks when the panel hides the skip button. The panel also needs the FadeGroup here,
        // to block taps during the first look.
        var body = new SceneObject("Body", Place.At(1, 1, Width, 0, 0, -FromTop))
        {
            new FadeGroup(),
            // Nothing that costs hearts lies where the handle was: a second tap there closes the panel.
            new Column { Spacing = 16, Padding = new Padding(24, Handle + 4, 24, 24), ExpandWidth = true },
            new SizeFitter { Height = true },
            new SceneObject("Handle", Place.At(0, 0.5f, Handle + 30, 120, -Handle))
            {
                new LayoutElement { Ignored = true },
                new Picture { Color = Palette.Plum.WithAlpha(0.92f), Corner = 30, TakesInput = true },
                open,
                new SceneObject("Icon", Place.At(0, 0.5f, 44, 44, 16)) { Looks.Icon("UI/restart") },
            },
            new SceneObject("Ground", Place.Stretch(0, 0, -40, 0))
            {
                new LayoutElement { Ignored = true },
                new Picture { Color = Palette.Plum.WithAlpha(0.96f), Corner = 36, TakesInput = true },
                ground,
                new SceneObject("Icon", Place.At(1, 0.5f, 36, 36, -62)) { Looks.Icon("UI/arrow_right") },
            },
            restart,
            skip,
        };

        return new SceneObject("ChapterSwitcherPanel")
        {
            new Canvas { Order = Overlays.ChapterSwitcher },
            new ChapterSwitcherPanel
            {
                _root = body,
                _switchButton = open,
                Ground = ground,
                _restartChapterButton = restart.Need<OnClickButtonAnimation>(),
                _skipChapterButton = skip.Need<OnClickButtonAnimation>(),
                _restartChapterCostValue = restartPrice,
                _skipChapterCostValue = skipPrice,
            },
            body,
        };
    }

    /// <summary>
    /// Makes one paid button and returns its price label too, so that the panel can write to it.
    /// The click handlers are added by the panel, on OnEndAnimation, so that component must stay.
    /// </summary>
    private static (SceneObject Button, Label Price) Action(string name, string caption, string icon)
    {
        // The "0" stands only until the panel's ShowPrices writes the real price.
        var price = new Label { Style = Styles.Number, Text = "0" };
        return (new SceneObject(name)
        {
            new LayoutElement { PreferredHeight = 100 },
            new Picture { Color = Palette.PlumLight, Corner = 28, TakesInput = true },
            new Button(),
            new Deliberate(),
            new OnClickButtonAnimation(),
            new SceneObject("Content", Place.Stretch(24, 8, 24, 8))
            {
                new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
                Icon(icon, 44),
                new SceneObject("Caption") { new LayoutElement { MinWidth = 0, FlexibleWidth = 1 }, new Label { Style = Styles.Body with { Alignment = Alignment.Left }, MinSize = 22, MaxLines = 2 }, new TextLocalizeHandler { key = caption } },
                new SceneObject("Price") { new LayoutElement { MinWidth = 70 }, price },
                Icon("heart_icon", 44),
            },
        }, price);
    }

    /// <summary>
    /// The minimum equals the preferred width, so a long caption, whose own minimum is 0, gives way
    /// before the icon does.
    /// </summary>
    private static SceneObject Icon(string name, float size) => new("Icon")
    {
        new LayoutElement { MinWidth = size, PreferredWidth = size, PreferredHeight = size },
        Looks.Icon(name),
    };
}
