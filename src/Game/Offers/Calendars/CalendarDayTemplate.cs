/*
 * Builds the scene object of one calendar day and returns the CalendarDayCell that controls it.
 * The labels and panels are made first, because the cell needs references to them, and are then
 * hung into the tree. The caller reaches the finished object through the cell's Owner, and fills
 * it with Show and Mark. CalendarHandler picks LastDay for the final entry of its list.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Calendars;

internal static class CalendarDayTemplate
{
    private const float GlowWidth = 20;

    /// <summary>For the day with the large present.</summary>
    public const string LastDay = "day_last";

    /// <summary>For subscribers.</summary>
    public const string VipDay = "day_vip";

    /// <param name="look">The sprite behind it.</param>
    public static CalendarDayCell Build(string look = "day")
    {
        var day = new Label { Style = Styles.Body with { Size = 32, Color = Palette.Sand, Bold = true }, MinSize = 20, MaxLines = 1 };
        var (hearts, tickets) = (new Label { Style = Styles.Title }, new Label { Style = Styles.Title });
        var (heartsPanel, ticketsPanel) = (Amount("HeartsPanel", "heart_icon", hearts), Amount("TicketsPanel", "ticket_icon", tickets));
        // Goes on the contents alone, so Mark can dim the day and its present to 0.45 while the
        // check and today's frame keep their strength.
        var contents = new FadeGroup();
        // The pivot is in the middle so that the stamp shrinks about its own centre when the cell
        // scales it from 2.2 to 1.
        var check = new SceneObject("Check", Place.At(1, 1, 76, 76, 10, 10).WithPivot(0.5f, 0.5f)) { Looks.Icon("Calendar/day_taken") };
        // Negative insets let the glow reach beyond the cell: 20 on three sides and 16 on the
        // other.
        var today = new SceneObject("CurrentDay", Place.Stretch(-GlowWidth, -GlowWidth + 4, -GlowWidth, -GlowWidth)) { Sliced("day_today") };
        var cell = new CalendarDayCell
        {
            DayNText = day,
            HeartsValueText = hearts,
            TicketsValueText = tickets,
            HeartsPanel = heartsPanel,
            TicketsPanel = ticketsPanel,
            Check = check,
            CurrentDay = today,
            Contents = contents,
        };
        (check.Active, today.Active) = (false, false);

        // The result can be discarded because the cell, being added to it, knows it as its Owner.
        _ = new SceneObject("Day")
        {
            cell,
            new LayoutElement { FlexibleWidth = 1, PreferredWidth = 0 },
            Sliced(look),
            today,
            new SceneObject("Contents", Place.Stretch(24, 20, 24, 14))
            {
                contents,
                new SceneObject("DayNText", Place.Top(48)) { day },
                new SceneObject("Bonuses", Place.Stretch(0, 0, 0, 50))
                {
                    new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center },
                    heartsPanel,
                    ticketsPanel,
                },
            },
            check,
        };
        return cell;
    }

    /// <summary>
    /// The label comes from outside, so that the cell can change the number later.
    /// </summary>
    private static SceneObject Amount(string name, string icon, Label amount) => new(name)
    {
        new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
        new SceneObject("Image") { new LayoutElement { PreferredWidth = 68, PreferredHeight = 68 }, Looks.Icon(icon) },
        new SceneObject("Value") { amount },
    };

    private static Picture Sliced(string name) => Looks.Sliced($"Calendar/{name}");
}
