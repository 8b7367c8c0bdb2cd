/*
 * Builds the object tree of the subscribers' calendar, and two pieces that VipCalendarHandler adds
 * on its own: Lock over a cell and LoopNote under the last day. The column of days starts empty;
 * the handler clears and refills it each time it shows its state. The card has a set height, so
 * the list takes what the other parts leave over and scrolls within it.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Calendars;

[Template<VipCalendarHandler>(UIUnitsNames.VipCalendar)]
internal static class VipCalendarTemplate
{
    private const float Side = 56;
    /// <summary>
    /// Room around the days inside the clipped area, so that what a cell draws past its edge isn't
    /// cut off at once. The card's padding is smaller by as much, 56 - 24 = 32, and the column and
    /// the headings add the 24 again, so the days still stand 56 from the card's edge.
    /// </summary>
    private const float Glow = 24;

    public static SceneObject Build()
    {
        var (claim, unlock, close) = (new OnClickButtonAnimation(), new OnClickButtonAnimation(), new Button());
        // Left without text: the handler's ShowState writes it, as claiming or as waiting for
        // tomorrow.
        var caption = new Label { Style = Styles.Button, MinSize = 24, MaxLines = 1 };
        // Grows with its rows, and the handler compares its height with the view's to see whether
        // there is anything to scroll. The spacing must stay the one the handler adds per row when
        // it looks for today's.
        var days = new SceneObject("DaysColumn", Place.Top(0))
        {
            new Column { Spacing = Spacing.Normal, Padding = new Padding(Glow, Glow, Glow, Glow), ExpandWidth = true },
            new SizeFitter { Height = true },
        };
        var scroll = new ScrollView { Content = days, Elastic = false };

        return new SceneObject("VipCalendar", Place.Stretch())
        {
            new VipCalendarHandler
            {
                // Holds both lanes in spite of its name: each row put into it has the free cell
                // and the subscribers' cell side by side.
                freeRowContent = days,
                scroll = scroll,
                claimButton = claim,
                claimText = caption,
                unlockVipButton = unlock,
                close = close,
            },
            new FadeGroup { Opacity = 0 },
            Looks.Shade(),
            new SceneObject("Card", Place.Center(Spacing.Sheet, 1480, y: -30))
            {
                new Column { Padding = new Padding(Side - Glow, Side - Glow, 120, 64), Spacing = Spacing.Normal, Alignment = Alignment.Top, ExpandWidth = true },
                Looks.Ground(),
                CalendarTemplate.Gift(),
                new SceneObject("Title") { new Label { Text = Localiz.G("VipCalTitle"), Style = Styles.Title, MinSize = 34, MaxLines = 1 } },
                new SceneObject("VipRepeatNote") { new Label { Text = Localiz.G("VipCalLoopNote"), Style = Styles.Small, MinSize = 20, MaxLines = 1 } },
                new SceneObject("VipColHeader")
                {
                    new LayoutElement { PreferredHeight = 48, FlexibleHeight = 0 },
                    new Row { Spacing = Spacing.Normal, Padding = new Padding(Glow, 0), ExpandWidth = true, ExpandHeight = true },
                    Header(Localiz.G("VipCalFree"), Palette.Cream),
                    Header("VIP", Palette.Amber),
                },
                new SceneObject("Days") { new LayoutElement { FlexibleHeight = 1 }, new ClipArea(), scroll, days },
                new SceneObject("Buttons")
                {
                    new Column { Spacing = Spacing.Normal, Alignment = Alignment.Top, ControlWidth = false },
                    CalendarTemplate.Pressed("Claim", claim, Looks.MainButton(), caption),
                    CalendarTemplate.Pressed(
                        "GetVip", unlock, Looks.SideButton(), new Label { Text = Localiz.G("VipCalGetVip"), Style = Styles.Button with { Color = Palette.Cream }, MinSize = 24, MaxLines = 1 }),
                },
                CloseButton.Build(close),
            },
        };
    }

    /// <summary>Lies over what only subscribers get.</summary>
    public static SceneObject Lock() => new("VipLock", Place.Stretch())
    {
        new SceneObject("Shade", Place.Stretch(2, 6, 2, 2)) { new Picture { Color = new Color(0.02f, 0.02f, 0.06f, 0.4f), Corner = 32 } },
        new SceneObject("Icon", Place.At(1, 1, 64, 64, 10, 10)) { Looks.Icon("Calendar/day_locked") },
    };

    /// <summary>
    /// Made anew at each call, because the handler destroys the former note together with the rows
    /// before it builds them again.
    /// </summary>
    public static SceneObject LoopNote() => new("LoopNote")
    {
        new LayoutElement { PreferredHeight = 110 },
        new Label { Text = Localiz.G("VipCalNextCycle"), Style = Styles.Small, MinSize = 20 },
    };

    /// <summary>
    /// A preferred width of 0 with a flexible one of 1 lets the two headings share the width
    /// equally, however long their texts are; otherwise the longer word would push the other off
    /// its lane.
    /// </summary>
    private static SceneObject Header(string text, Color color) => new("Hdr")
    {
        new LayoutElement { PreferredWidth = 0, FlexibleWidth = 1 },
        new Label { Text = text, Style = Styles.Number with { Color = color }, MinSize = 22, MaxLines = 1 },
    };
}
