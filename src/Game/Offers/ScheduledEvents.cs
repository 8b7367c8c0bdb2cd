namespace Velmora.Game.Offers;

/// <summary>Calendar windows of an offer.</summary>
public sealed class ScheduledEvents
{
    public AnnualEvent? AnnualEvent;
    public MonthlyEvent? MonthlyEvent;
    public WeeklyEvent? WeeklyEvent;
    public OneTimeEvent? OneTimeEvent;

    /// <summary>Only for players who have paid before.</summary>
    public bool? IsProgressive;
}
