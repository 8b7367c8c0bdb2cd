/*
 * Holds a visit from an older save until DecorAnalyticsData.MigrateData takes it over.
 */
namespace Velmora.Game.Decor;

public sealed class DecorProgressTracker
{
    public TimeSpan SessionTime;
    public List<string>? PurchasedDecorItems;
    public int MoneySpent;
}
