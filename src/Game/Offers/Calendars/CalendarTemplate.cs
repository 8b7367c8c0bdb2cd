/*
 * Builds the object tree of the ordinary calendar's page: the handler, a shade over the screen and
 * a card with texts, rows for the days, two buttons and a cross to close it. Build makes the
 * controls first, since each goes to CalendarHandler and also into the tree. The rows hold only
 * their layout here and reach the handler as daysRaws. Gift and Pressed serve the subscribers'
 * calendar, too.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Calendars;

[Template<CalendarHandler>(UIUnitsNames.Calendar)]
internal static class CalendarTemplate
{
    /// <summary>
    /// Must agree with the card below, which names rows[0] to rows[3] one by one: with 3 the last
    /// index would throw, with 5 the handler would get a row that the card doesn't hold.
    /// </summary>
    private const int RowCount = 4;
    private const float RowHeight = 176;

    public static SceneObject Build()
    {
        var (claim, film, close) = (new OnClickButtonAnimation(), new OnClickButtonAnimation(), new Button());
        // Has no text yet; the handler holds the same label as adRewardText, and it is the advert
        // button's only caption.
        var factor = new Label { Style = Styles.Button with { Color = Palette.Cream } };
        // ToArray fixes the rows. A lazy sequence would build new ones at each pass, and the
        // handler would hold others than the card shows.
        var rows = Enumerable.Range(0, RowCount).Select(_ => new SceneObject("Row")
        {
            new LayoutElement { PreferredHeight = RowHeight },
            new Row { Spacing = Spacing.Normal, ExpandWidth = true, ExpandHeight = true },
        }).ToArray();

        return new SceneObject("Calendar", Place.Stretch())
        {
            new CalendarHandler
            {
                claimButton = claim,
                adRewardButton = film,
                adRewardText = factor,
                close = close,
                daysRaws = rows,
            },
            new FadeGroup { Opacity = 0 },
            Looks.Shade(),
            new SceneObject("Card", Place.Center(Spacing.Window, 400))
            {
                new Column { Padding = new Padding(56, 56, 130, Spacing.WindowEnd), Spacing = Spacing.Normal, Alignment = Alignment.Top, ExpandWidth = true },
                new SizeFitter { Height = true },
                Looks.Ground(),
                Gift(),
                Text("Title", "CalendarTitle", Styles.Title),
                Text("Text", "CalendarText", Styles.Body with { Color = Palette.Sand }),
                rows[0],
                rows[1],
                rows[2],
                rows[3],
                new SceneObject("Buttons")
                {
                    new Column { Padding = new Padding(0, 0, Spacing.Normal, 0), Spacing = Spacing.Normal, Alignment = Alignment.Top, ControlWidth = false },
                    Pressed("AdReward", film, Looks.SideButton(), factor),
                    Pressed("Claim", claim, Looks.MainButton(), new Label { Style = Styles.Button, Text = Localiz.G("CalendarClaim"), MinSize = 24, MaxLines = 1 }),
                },
                CloseButton.Build(close),
            },
        };
    }

    /// <summary>Lies on the upper edge of the card.</summary>
    public static SceneObject Gift() => new("Gift", Place.At(0.5f, 1, 210, 210, 0, 105)) { new LayoutElement { Ignored = true }, Looks.Icon("UI/MenuIcons/icon_daily") };

    /// <summary>
    /// The key is looked up once, while the page is built, so the label keeps that wording for as
    /// long as the page lives.
    /// </summary>
    private static SceneObject Text(string name, string key, TextStyle style) => new(name) { new Label { Text = Localiz.G(key), Style = style } };

    /// <summary>A large button whose action runs after its press animation.</summary>
    public static SceneObject Pressed(string name, OnClickButtonAnimation press, Picture ground, Label caption) =>
        new(name, Place.Sized(ButtonTemplate.Width, ButtonTemplate.Height))
        {
            new LayoutElement { PreferredWidth = ButtonTemplate.Width, PreferredHeight = ButtonTemplate.Height },
            ground,
            new Button(),
            press,
            new SceneObject("Caption", Place.Stretch(48, 16, 48, 20)) { caption },
        };
}
