namespace Velmora.Game.Services.DeviceStore;

/// <summary>The store's own dialog for a review. The store decides whether the player really sees it.</summary>
public interface IStoreReview
{
    /// <summary>Gets ready. The task fails when the store can't be asked now.</summary>
    Task Prepare();

    /// <summary>Shows the dialog. The task ends when the player is back in the game, whatever was done there.</summary>
    Task Launch();
}
