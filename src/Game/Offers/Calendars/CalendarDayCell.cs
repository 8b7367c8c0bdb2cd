using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Velmora.Game.Offers.Calendars;

/// <summary>A day of a calendar and its present.</summary>
public sealed class CalendarDayCell : Component
{
    private const float StampLength = 0.25f;

    public required Label DayNText { get; init; }
    public required Label HeartsValueText { get; init; }
    public required Label TicketsValueText { get; init; }
    public required SceneObject HeartsPanel { get; init; }
    public required SceneObject TicketsPanel { get; init; }
    public required SceneObject Check { get; init; }
    public required SceneObject CurrentDay { get; init; }

    /// <summary>Everything that steps back when the present has been taken.</summary>
    public required FadeGroup Contents { get; init; }

    public void Show(string day, int hearts, int tickets)
    {
        DayNText.Text = day;
        HeartsValueText.Text = hearts.ToString(CultureInfo.InvariantCulture);
        TicketsValueText.Text = tickets.ToString(CultureInfo.InvariantCulture);
        HeartsPanel.Active = hearts > 0;
        TicketsPanel.Active = tickets > 0;
    }

    /// <param name="isOver">The day has gone, with or without its present.</param>
    public void Mark(bool isTaken, bool isToday, bool isOver)
    {
        Check.Active = isTaken;
        Contents.Opacity = isTaken || isOver ? 0.45f : 1;
        CurrentDay.Active = isToday;
    }

    /// <summary>The present is taken while the player looks on.</summary>
    public void Stamp()
    {
        Mark(isTaken: true, isToday: true, isOver: false);
        StartRoutine(Fall());
    }

    private IEnumerator Fall()
    {
        for (var t = 0f; t < StampLength; t += Clock.Delta)
        {
            Check.Rect.Scale = new Vector3(float.Lerp(2.2f, 1, t / StampLength));
            yield return null;
        }

        Check.Rect.Scale = Vector3.One;
    }
}
