/*
 * Builds the 300 by 340 card for one day of the gift calendar. The labels and the check icon are
 * made first because each is used twice: the CalendarGiftsPanel holds a reference to it, and the
 * tree below gives it its place.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Uncalled.OldMenu;

[Template<CalendarGiftsPanel>]
internal static class CalendarGiftsTemplate
{
    public static SceneObject Build()
    {
        var (day, value, timer) = (new Label { Style = Styles.Small }, new Label { Style = Styles.Heading }, new Label { Style = Styles.Number });
        // The panel and the "Received" corner share this one object, so what the panel does to it
        // shows on the card.
        var received = Looks.Icon("UI/check");
        return new SceneObject("CalendarGiftsPanel", Place.Sized(300, 340))
        {
            new CalendarGiftsPanel { dayNumberTMP = day, giftValueTMP = value, timerTMP = timer, recievedGiftImage = received },
            new LayoutElement { PreferredWidth = 300, PreferredHeight = 340 },
            new Picture { Color = Palette.PlumLight, Corner = 32 },
            new SceneObject("Day", Place.Top(44, margin: 16, side: 16)) { day },
            new SceneObject("Gift", Place.Center(140, 140, y: 20)) { Looks.Icon("UI/gift") },
            new SceneObject("Received", Place.At(1, 1, 64, 64, -12, -12)) { received },
            new SceneObject("Value", Place.Bottom(56, margin: 62)) { value },
            new SceneObject("Timer", Place.Bottom(44, margin: 14)) { timer },
        };
    }
}
