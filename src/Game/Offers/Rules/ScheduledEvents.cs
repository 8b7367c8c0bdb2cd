namespace Velmora.Game.Offers.Rules;

/// <summary>The times of the calendar in which an offer runs. Where several are given, all must fit.</summary>
public sealed class ScheduledEvents
{
    public AnnualEvent? AnnualEvent;
    public MonthlyEvent? MonthlyEvent;
    public WeeklyEvent? WeeklyEvent;
    public OneTimeEvent? OneTimeEvent;

    /// <summary>Only for players who have paid before.</summary>
    public bool? IsProgressive;

    private IEnumerable<IScheduledEvent> Given => new IScheduledEvent?[] { AnnualEvent, MonthlyEvent, WeeklyEvent, OneTimeEvent }.OfType<IScheduledEvent>();

    public bool CanBeShown(DateTime moment, int paidPurchaseCount) =>
        Given.All(window => window.CanBeShown(moment)) && (IsProgressive != true || paidPurchaseCount > 0);

    /// <summary>Null when the calendar sets no end.</summary>
    public DateTime? GetExpirationDatetime(DateTime moment) => Given.FirstOrDefault()?.GetExpirationDatetime(moment);
}
