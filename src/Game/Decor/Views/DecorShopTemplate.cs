/*
 * Builds the shop panel: a title with a back button, a scrolling strip, and a row of buy, install
 * and cancel buttons. Parts that DecorShopView steers are made as locals first, because each is
 * needed twice: once in the tree and once in the view's required properties. The view gives them
 * texts and handlers later, in its Initialize.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Decor.Views;

internal static class DecorShopTemplate
{
    /// <summary>
    /// Also the strip's top margin, so the strip begins where the title ends.
    /// </summary>
    private const float TitleHeight = 96;
    private const float ButtonHeight = 124;

    public static SceneObject Build(Place place)
    {
        // Starts with no width and grows with its row of tiles. The ToggleGroup sits here because
        // RoomDecorationFactory looks it up on the content and gives it to each PreviewView.
        var content = new SceneObject("Content", Place.Left(0))
        {
            new Row { Spacing = Spacing.Normal, Alignment = Alignment.Left, Padding = new Padding(Spacing.Normal, 0) },
            new SizeFitter { Width = true },
            new ToggleGroup(),
        };
        var strip = new ScrollView { Content = content, Horizontal = true, Vertical = false };
        var title = new Label { Style = Styles.Heading, MinSize = 28, MaxLines = 1 };
        var (back, buy, install, cancel) = (new OnClickButtonAnimation(), ButtonTemplate.Build(), ButtonTemplate.Build(), ButtonTemplate.Build());
        // The buttons have a parent of their own so that DecorShopView can hide the whole row at
        // once.
        var buttons = new SceneObject("Buttons", Place.Bottom(ButtonHeight, margin: Spacing.Tight)) { new Row { Alignment = Alignment.Center }, buy, install, cancel };

        return new SceneObject("Shop", place)
        {
            new Picture { Color = Palette.Night.WithAlpha(0.72f), TakesInput = true },
            new DecorShopView
            {
                Strip = strip,
                _buyButton = buy.Need<ButtonTemplateHandler>(),
                _installButton = install.Need<ButtonTemplateHandler>(),
                _cancelSetButton = cancel.Need<ButtonTemplateHandler>(),
                _backButton = back,
                _labelText = title,
                _buyInstallPanel = buttons,
            },
            new SceneObject("Title", Place.Top(TitleHeight, side: 140)) { title },
            new SceneObject("Back", Place.At(0, 1, Spacing.Touch, Spacing.Touch, Spacing.Normal, 0))
            {
                new Picture { Color = Color.Clear, TakesInput = true },
                new Button(),
                back,
                new ButtonSound(GameSoundE.M_CloseOrReturnClick),
                new SceneObject("Icon", Place.Center(52, 52)) { Looks.Icon("UI/back") },
            },
            new SceneObject("Strip", Place.Top(ShopTile.Height, margin: TitleHeight)) { new ClipArea(), strip, content },
            buttons,
        };
    }
}
