/*
 * Gathers what was bought and spent during a visit and how long it lasted. AddPurchasedDecorItem
 * is called for each purchase, and SendAnalytics comes last, since it sets the duration before
 * saving and sending. Records of older saves come in through MigrateData instead.
 */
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

    /// <summary>
    /// Runs from the creation of the object, so SendAnalytics would replace a migrated SessionTime
    /// with the time since then.
    /// </summary>
    private readonly DateTime _start = Clock.LocalNow;

    public DecorAnalyticsData()
    {
    }

    public DecorAnalyticsData(DecorProgressTracker tracker) => MigrateData(tracker);

    public void MigrateData(DecorProgressTracker tracker)
    {
        // The old record has a single total, which is counted wholly as hearts.
        MoneyHeartsSpent = tracker.MoneySpent;
        MoneyPuzzleCoinsSpent = 0;
        SessionTime = tracker.SessionTime;
        PurchasedDecorItems = tracker.PurchasedDecorItems;
    }

    public void AddPurchasedDecorItem(AssetDecorItem item)
    {
        // A floor of set 2 in colour 1 is listed as "CategoryFloor_Set2_Color1".
        var bought = item.DecorItemDefinition;
        (PurchasedDecorItems ??= []).Add($"Category{bought.RoomDecorCategory}_Set{bought.SetID}_Color{bought.ColorID}");
        if (item.Price.Type == EShopSection.Hearts) MoneyHeartsSpent += item.Price.Charged;
        else MoneyPuzzleCoinsSpent += item.Price.Charged;
    }

    /// <summary>Ends the visit.</summary>
    public void SendAnalytics()
    {
        SessionTime = Clock.LocalNow - _start;
        SLS.Save();
        AnalyticsC.SendDecorProgress(this);
    }
}
