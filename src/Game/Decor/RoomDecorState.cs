namespace Velmora.Game.Decor;

/// <summary>The room as older versions saved it, see <see cref="DecorMigration"/>.</summary>
public sealed class RoomDecorState
{
    public List<DecorItemConfig> PurchasedList = [];
    public List<DecorItemConfig> InstalledList = [];
    public List<DecorProgressTracker> DecorProgressTrackerList = [];
}
