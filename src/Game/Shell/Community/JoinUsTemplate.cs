/*
 * Builds the tree of a pop-up: the handler on the root, a shade, and a card with two marks, a
 * title, a text, a reward row, a join button and a close button. The parts that the handler must
 * reach are made before the tree. The result is detached until Template.Instantiate adds it to a
 * parent.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Community;

/// <summary>
/// Without a name of its own the template goes by the unit's name. Template.All finds Build by
/// reflection, so Build must stay public, static and free of parameters.
/// </summary>
[Template<JoinUsPopUpHandler>(UIUnitsNames.JoinUs)]
internal static class JoinUsTemplate
{
    public static SceneObject Build()
    {
        // Each part made here goes both to the handler and into the tree. A second instance would
        // leave the handler holding something that isn't on the page.
        var press = new OnClickButtonAnimation();
        var hearts = new Label { Style = Styles.Title };
        // Mark gives both the same place and size, so they lie over each other.
        var vk = Mark("VkMark", "UI/community_russia");
        var fb = Mark("FbMark", "UI/community");
        var text = new SceneObject("JoinUsText", Place.Center(740, 200, y: -60))
        {
            new Label { Style = Styles.Body, MinSize = 26 },
            new TextLocalizeHandler { key = "JoinUsText" },
        };

        var page = new SceneObject("JoinUs", Place.Stretch())
        {
            new JoinUsPopUpHandler
            {
                _joinUsButton = press,
                _heartsCountText = hearts,
                _vk = vk,
                _fb = fb,
                _joinUsText = text.Rect,
            },
            Looks.Shade(),
            new SceneObject("Card", Place.Center(Spacing.Window, 1040))
            {
                Looks.Panel(),
                vk,
                fb,
                new SceneObject("Title", Place.Top(100, margin: 370, side: 60))
                {
                    new Label { Style = Styles.Title, MinSize = 34 },
                    new TextLocalizeHandler { key = "JoinUsTitle" },
                },
                text,
                new SceneObject("Reward", Place.Center(300, 90, y: -230))
                {
                    new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center },
                    new SceneObject("Heart") { new LayoutElement { PreferredWidth = 80, PreferredHeight = 80 }, Looks.Icon("heart_icon") },
                    new SceneObject("Count") { hearts },
                },
                new SceneObject("Join", Place.At(0.5f, 0, 640, 124, y: 96))
                {
                    Looks.MainButton(),
                    new Button(),
                    press,
                    new SceneObject("Caption", Place.Stretch(48, 16, 48, 20))
                    {
                        new Label { Style = Styles.Button, MinSize = 24 },
                        new TextLocalizeHandler { key = "JoinUsButton" },
                    },
                },
            },
        };
        // Added after the initializer, because the callback captures page, which has no value
        // until the tree is complete.
        page.Child("Card").Add(CloseButton.Build(() => page.Need<JoinUsPopUpHandler>().Hide()));
        return page;
    }

    private static SceneObject Mark(string name, string icon) => new(name, Place.At(0.5f, 1, 260, 260, y: -90)) { Looks.Icon(icon) };
}
