/*
 * Builds the object tree of the page that EndChapterHandler runs. Build makes the labels, buttons
 * and blocks first, then hands the same objects to the handler and hangs them in the tree. Each
 * sliding block is a Page made by Block inside a wrapper made by Box, and ShowUnits relies on that
 * nesting when it switches off the wrapper of the bonus. The title stands outside the blocks, so
 * it doesn't wait for them.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Story.Ending;

[Template<EndChapterHandler>(UIUnitsNames.EndChapterPage)]
internal static class EndChapterTemplate
{
    /// <summary>
    /// Shared by the blocks, their wrappers and the side margins of the content: on a screen 1080
    /// wide, (1080 - 940) / 2 leaves 70 on either side.
    /// </summary>
    private const float BlockWidth = 940;

    /// <summary>The words and buttons lie on the lower part of the cover, which grows dark there.</summary>
    private const float TextHeight = 850;

    public static SceneObject Build()
    {
        var cover = new Picture();
        var title = new Label { Style = Styles.Title, MinSize = 34, MaxLines = 3 };
        var description = new Label { Style = Styles.Body with { Font = Styles.StoryFont }, MinSize = 26 };
        var bonus = new Label { Style = Styles.Heading, MinSize = 28, MaxLines = 1 };
        var next = ButtonTemplate.Build();
        var film = ButtonTemplate.Build();
        var exit = ButtonTemplate.Build();
        var chat = new Button();

        var words = Block("Description", new SceneObject("Text") { description });
        // ShowDoubled looks for the Row on the parent of the label's owner, which is "Reward".
        // Were the label nested deeper or the Row put elsewhere, the doubled reward would silently
        // go without its padding.
        var reward = Block("Bonus", new SceneObject("Reward")
        {
            new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center },
            new SceneObject("Text") { bonus },
            new SceneObject("Heart") { new LayoutElement { PreferredWidth = 72, PreferredHeight = 72 }, Looks.Icon("heart_icon") },
        });
        // SetValues switches next and film off, and OfferFilm turns film on again, while exit
        // stays on as the way out.
        var buttons = Block("Buttons", next, film, exit);

        return new SceneObject("EndChapterPage", Place.Stretch())
        {
            new EndChapterHandler
            {
                coverImage = cover,
                titleEndTMP = title,
                discriptionTMP = description,
                bonusTMP = bonus,
                continueButton = next.Need<ButtonTemplateHandler>(),
                adButton = film.Need<ButtonTemplateHandler>(),
                exitButton = exit.Need<ButtonTemplateHandler>(),
                discriptionPage = words.Need<Page>(),
                bonusPage = reward.Need<Page>(),
                buttonsPage = buttons.Need<Page>(),
                chatOnlineButton = chat,
            },
            // Whoever taps on through the last lines doesn't mean what comes here.
            new Deliberate(),
            new Picture { Color = Palette.Night, TakesInput = true },
            new SceneObject("Cover", Place.Stretch()) { new ClipArea(), new SceneObject("Picture", Place.Stretch()) { cover } },
            new SceneObject("Shade", Place.Bottom(1600)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/shade_up") } },
            new SceneObject("Content", Place.Bottom(TextHeight, margin: Spacing.Edge, side: (Engine.Screen.Width - BlockWidth) / 2))
            {
                new Column { Spacing = Spacing.Normal, Alignment = Alignment.Top },
                new SceneObject("Title") { title },
                Box(words),
                Box(reward),
                Box(buttons),
            },
            new SceneObject("Chat", Place.At(1, 1, 128, 128, -Spacing.Edge, -Spacing.Edge))
            {
                new Picture { Color = Palette.Plum.WithAlpha(0.85f), Corner = 64, TakesInput = true },
                chat,
                new SceneObject("Icon", Place.Center(80, 80)) { Looks.Icon("UI/" + TriggerMediator.ChatTabIcon) },
            },
        };
    }

    /// <summary>Takes no room before its block has come in.</summary>
    private static SceneObject Box(SceneObject block) => new($"{block.Name}Box")
    {
        new LayoutElement { PreferredWidth = BlockWidth, PreferredHeight = 0 },
        block,
    };

    private static SceneObject Block(string name, params SceneObject[] contents)
    {
        // The height is given as 0 and left to the SizeFitter, as the handler fills in the texts
        // only after the tree is built.
        var block = new SceneObject(name, Place.Center(BlockWidth, 0))
        {
            new Page(),
            new Column { Spacing = 16, Alignment = Alignment.Top },
            new SizeFitter { Height = true },
        };
        foreach (var item in contents) block.Add(item);
        // Inactive until Slide shows its Page, so that no block stands there before its turn.
        block.Active = false;
        return block;
    }
}
