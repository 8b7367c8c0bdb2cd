/*
 * Builds a boot card as a tree of scene objects: title, text, two document links if asked for,
 * then a button for each answer. Build puts the tree together from Documents, Link and Answer and
 * returns it inactive; InitStart later shows and hides it through its Page component. Captions are
 * given as text keys, except those of the links, which PolicyData fills in.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Boot;

/// <summary>A card that rises from the lower edge and waits for an answer.</summary>
internal static class BootPage
{
    private const float Width = 1000;

    /// <param name="answers">Text key and action; the first is the one that most players want.</param>
    public static SceneObject Build(string name, string title, string text, bool withDocuments, params (string Key, Action Run)[] answers)
    {
        var card = new SceneObject("Card", Place.At(0.5f, 0, Width, 800, y: Spacing.Edge))
        {
            new Column { Padding = new Padding(72, 72, 72, 64), Spacing = 36, Alignment = Alignment.Top },
            new SizeFitter { Height = true },
            Looks.Ground(),
            new SceneObject("TitleText") { new Label { Style = Styles.Title }, new TextLocalizeHandler { key = title } },
            new SceneObject("Text") { new Label { Style = Styles.Body }, new TextLocalizeHandler { key = text } },
        };
        if (withDocuments) card.Add(Documents());
        // Only index 0 gets the main look: with accept and reject passed in that order, accept
        // takes MainButton with an Ink caption, reject SideButton with a Cream one.
        for (var i = 0; i < answers.Length; i++) card.Add(Answer(answers[i].Key, answers[i].Run, isFirst: i == 0));

        var page = new SceneObject(name, Place.Stretch()) { new Page { EntryDirection = DirectionEnum.UP, ExitDirection = DirectionEnum.DOWN }, card };
        page.Active = false;
        return page;
    }

    private static SceneObject Documents()
    {
        // Each button goes both to PolicyData, which wires it, and into the tree through Link.
        // They must be the same instances, or the visible links would do nothing.
        var terms = new Button();
        var policy = new Button();
        return new SceneObject("Documents")
        {
            new Column { Spacing = Spacing.Tight, Alignment = Alignment.Top },
            new PolicyData { useTerm = terms, policy = policy },
            Link("UseTermButton", terms),
            Link("PrivatePolicyButton", policy),
        };
    }

    /// <summary>
    /// The label has no text yet: PolicyData looks for it from the button's owner, so label and
    /// button belong on the same object.
    /// </summary>
    private static SceneObject Link(string name, Button button) => new(name)
    {
        new LayoutElement { PreferredHeight = 72 },
        new Label { Style = Styles.Body, Color = Palette.Amber, Underline = true, MinSize = 26 },
        button,
    };

    private static SceneObject Answer(string key, Action run, bool isFirst)
    {
        var ground = isFirst ? Looks.MainButton() : Looks.SideButton();
        var press = new OnClickButtonAnimation();
        // Hung on the end of the animation, not on Clicked, so a quick second tap doesn't run the
        // answer again. The animation needs a Button on the same object.
        press.OnEndAnimation.Add(run);
        return new SceneObject(key)
        {
            new LayoutElement { PreferredWidth = 760, PreferredHeight = 124 },
            ground,
            new Button(),
            press,
            new SceneObject("Caption", Place.Stretch(48, 16, 48, 20))
            {
                new Label { Style = Styles.Button, Color = isFirst ? Palette.Ink : Palette.Cream, MinSize = 24 },
                new TextLocalizeHandler { key = key },
            },
        };
    }
}
