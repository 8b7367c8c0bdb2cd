using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.WebCheckout;

internal static class YookassaWebViewTemplate
{
    private const float BarHeight = 120;

    /// <summary>Two thirds of the screen: the game stays in sight above.</summary>
    private const float PageHeight = 1280;

    /// <param name="cover">Lies over the page until there is something to see.</param>
    public static SceneObject Build(YookassaWebView view, SceneObject cover) => new("YookassaWebView", Place.Stretch())
    {
        view,
        Looks.Shade(),
        new SceneObject("Bar", Place.Bottom(BarHeight + Spacing.Wide, margin: PageHeight - Spacing.Wide))
        {
            new Picture { Color = Palette.Plum, Corner = Spacing.Wide, TakesInput = true },
            view.BackButton,
            new SceneObject("Title", Place.Top(BarHeight, side: Spacing.Touch + Spacing.Wide)) { new Label { Text = Localiz.G("PaymentTitle"), Style = Styles.Heading, MinSize = 26, MaxLines = 1 } },
            Corner(CloseButton.Name, 1, "UI/close", view.HideView),
        },
        new SceneObject("Page", Place.Bottom(PageHeight))
        {
            new SceneObject("View", Place.Stretch()) { view.Page, new Deliberate { TimeToRead = 1 } },
            cover,
        },
    };

    /// <param name="side">0 for the left corner of the bar, 1 for the right.</param>
    public static SceneObject Corner(string name, int side, string icon, Action click)
    {
        var button = new Button();
        button.Clicked.Add(click);
        return new SceneObject(name, Place.At(side, 1, Spacing.Touch, Spacing.Touch, (1 - 2 * side) * Spacing.Normal, -(BarHeight - Spacing.Touch) / 2))
        {
            new Picture { Color = Color.Clear, TakesInput = true },
            button,
            new SceneObject("Icon", Place.Center(64, 64)) { Looks.Icon(icon) },
        };
    }
}
