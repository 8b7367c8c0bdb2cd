/*
 * Builds a StorageRoomDecor from a RoomDecorState. Bought and installed items are copied field by
 * field into new definitions, while visits are converted by the constructor of DecorAnalyticsData.
 * Both ways go through Present, which clears out nulls first.
 */
namespace Velmora.Game.Decor;

/// <summary>Turns the room of an older save into today's form.</summary>
public static class DecorMigration
{
    /// <summary>
    /// Without an old state the result is an empty room, never null, so callers need no check of
    /// their own.
    /// </summary>
    public static StorageRoomDecor Migrate(RoomDecorState? state)
    {
        if (state is null)
        {
            Log.Warning("RoomDecorState is null. Migration skipped.");
            return new StorageRoomDecor();
        }

        var room = new StorageRoomDecor
        {
            PurchasedList = ConvertItems(state.PurchasedList),
            InstalledList = ConvertItems(state.InstalledList),
            DecorAnalyticsList = MigrateDecorProgressTrackers(state.DecorProgressTrackerList),
        };
        Log.Info("Migration completed successfully.");
        return room;
    }

    private static List<DecorItemDefinition> ConvertItems(List<DecorItemConfig>? items) =>
    [
        .. Present(items).Select(item => new DecorItemDefinition
        {
            InteriorID = item.InteriorID,
            SetID = item.SetID,
            RoomDecorCategory = item.RoomDecorCategory,
            ColorID = item.ColorID,
        }),
    ];

    private static List<DecorAnalyticsData> MigrateDecorProgressTrackers(List<DecorProgressTracker>? trackers) =>
        [.. Present(trackers).Select(tracker => new DecorAnalyticsData(tracker))];

    /// <summary>
    /// A missing list counts as empty and null entries are dropped, because the conversions read
    /// the fields of each entry unchecked.
    /// </summary>
    private static IEnumerable<T> Present<T>(List<T>? items) where T : class => (items ?? []).Where(item => item is not null);
}
