/*
 * Builds the panel that the banner and its window share. Each template passes its name, its text
 * key and a function that makes its unit; Build makes the button animation, hands it to that
 * function and places both in the same tree. What a tap on the button does is decided by the unit,
 * in SetValues.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Partners;

/// <summary>Both look alike: a panel with a picture of a lamp, a sentence and one button.</summary>
internal static class PartnerGamePanel
{
    public static SceneObject Build(string name, string textKey, Func<OnClickButtonAnimation, BaseUnit> unit)
    {
        // Made before the unit, which requires it. The same object goes on the Play button below,
        // so the handlers that the unit adds to OnEndAnimation belong to the button the player
        // taps.
        var play = new OnClickButtonAnimation();
        // Kept in a variable because the close button needs this unit's Hide.
        var page = unit(play);

        return new SceneObject(name, Place.Stretch())
        {
            page,
            Looks.Shade(),
            new SceneObject("Panel", Place.Center(Spacing.Window, 400))
            {
                new Column { Padding = new Padding(64, 64, 80, Spacing.WindowEnd), Spacing = 40, Alignment = Alignment.Top },
                new SizeFitter { Height = true },
                Looks.Ground(),
                new SceneObject("Icon") { new LayoutElement { PreferredWidth = 160, PreferredHeight = 160 }, Looks.Icon("UI/gift") },
                new SceneObject("Title") { new Label { Text = Localiz.G("PartnerGameTitle"), Style = Styles.Title, MinSize = 36 } },
                new SceneObject("Text") { new Label { Text = Localiz.G(textKey), Style = Styles.Body } },
                new SceneObject("Play")
                {
                    new LayoutElement { PreferredWidth = ButtonTemplate.Width, PreferredHeight = ButtonTemplate.Height },
                    Looks.MainButton(),
                    new Button(),
                    play,
                    new SceneObject("Caption", Place.Stretch(48, 16, 48, 12)) { new Label { Text = Localiz.G("PartnerGamePlay"), Style = Styles.Button, MinSize = 24 } },
                },
                CloseButton.Build(page.Hide),
            },
        };
    }
}

[Template<BannerZRK>(UIUnitsNames.BannerZRK)]
internal static class BannerZRKTemplate
{
    public static SceneObject Build() => PartnerGamePanel.Build("BannerZRK", "PartnerGameBanner", play => new BannerZRK { playButton = play });
}

[Template<BannerWindowZRK>(UIUnitsNames.BannerWindowZRK)]
internal static class BannerWindowZRKTemplate
{
    /// <summary>
    /// Differs from the banner in the unit and the text key; title, icon and button caption are
    /// shared.
    /// </summary>
    public static SceneObject Build() => PartnerGamePanel.Build("BannerWindowZRK", "PartnerGameText", play => new BannerWindowZRK { playButton = play });
}
