namespace Velmora.Game.Decor;

/// <summary>One visit to the room.</summary>
public sealed class DecorAnalyticsData
{
    public TimeSpan SessionTime;
    public List<string>? PurchasedDecorItems;

    /// <summary>Written by older versions in place of the two totals below.</summary>
    public int MoneySpent;

    public int MoneyHeartsSpent;
    public int MoneyPuzzleCoinsSpent;

    public DecorAnalyticsData()
    {
    }

    public DecorAnalyticsData(DecorProgressTracker tracker) => MigrateData(tracker);

    public void MigrateData(DecorProgressTracker tracker)
    {
        MoneyHeartsSpent = tracker.MoneySpent;
        MoneyPuzzleCoinsSpent = 0;
        SessionTime = tracker.SessionTime;
        PurchasedDecorItems = tracker.PurchasedDecorItems;
    }
}
