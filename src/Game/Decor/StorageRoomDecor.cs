namespace Velmora.Game.Decor;

/// <summary>The player's room.</summary>
public sealed class StorageRoomDecor
{
    public List<DecorItemDefinition> PurchasedList = [];

    /// <summary>At most one item of each category.</summary>
    public List<DecorItemDefinition> InstalledList = [];

    public List<DecorAnalyticsData> DecorAnalyticsList = [];
}
