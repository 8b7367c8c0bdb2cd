/*
 * Builds the texts, buttons and pictures that the social windows list as their parts. Title, Line,
 * Quiet and Error look up a key's text and differ in style, and all go through Text. Windows keep
 * the returned objects and switch Active to move between states; Hidden and Error give parts that
 * start switched off.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>What the windows of the social module are put together from.</summary>
internal static class SocialParts
{
    public static SceneObject Title(string key) => Text(Localiz.G(key), Styles.Title);

    public static SceneObject Line(string key) => Text(Localiz.G(key), Styles.Body);

    public static SceneObject Quiet(string key) => Text(Localiz.G(key), Styles.Small with { Size = 32 });

    public static SceneObject Error(string key)
    {
        // The text is set already, so a window with one fixed error only has to switch the part
        // on.
        var error = Text(Localiz.G(key), Styles.Body with { Color = Palette.Rose });
        error.Active = false;
        return error;
    }

    /// <summary>Names and answers come from outside: nothing in them is markup.</summary>
    public static SceneObject Text(string text, TextStyle style) => new("Text") { new Label { Text = text, Tags = false, Style = style, MinSize = 26 } };

    public static void Say(this SceneObject text, string words)
    {
        // Empty words hide the line, so one call both sets and clears a message.
        text.Need<Label>().Text = words;
        text.Active = words.Length > 0;
    }

    public static SceneObject Button(string key, Action action, bool isSide = false)
    {
        var button = ButtonTemplate.Build();
        var handler = button.Need<ButtonTemplateHandler>();
        handler.SetValues(new ButtonTemplateConfig(action, Localiz.G(key)));
        // Comes after SetValues, on a button that already has its action and text.
        if (isSide) handler.StepBack();
        return button;
    }

    public static SceneObject Hidden(this SceneObject part)
    {
        // Returns the part itself, so that a field can be built and hidden in one expression.
        part.Active = false;
        return part;
    }

    /// <summary>A round picture of somebody.</summary>
    public static SceneObject Face(float size, out Picture picture)
    {
        // Stands there until a download replaces it; the caller gets the picture through the out
        // parameter for that.
        picture = new Picture { Sprite = Getter.GetSpriteByPath("UI/community"), KeepAspect = true };
        return new SceneObject("Face")
        {
            new LayoutElement { PreferredWidth = size, PreferredHeight = size },
            new SceneObject("Round", Place.Center(size, size))
            {
                new ClipArea { Corner = size / 2 },
                new Picture { Color = Palette.Line, Corner = size / 2 },
                new SceneObject("Photo", Place.Stretch()) { picture },
            },
        };
    }
}
