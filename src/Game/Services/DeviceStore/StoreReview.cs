/*
 * Asks the player in a popup whether to open the game's store page, and returns a task that ends
 * once the popup starts to hide, whichever button was chosen.
 */
namespace Velmora.Game.Services.DeviceStore;

/// <summary>On the desktop: a question that leads to the game's page in the store.</summary>
public sealed class StoreReview : IStoreReview
{
    public static IStoreReview Service { get; set; } = new StoreReview();

    public Task Prepare() => Task.CompletedTask;

    public Task Launch()
    {
        var closed = new TaskCompletionSource();
        var question = UIManager.CreateInfoPopUp(new InfoConfig(
            Localiz.G("StoreReviewText"),
            Localiz.G("StoreReviewTitle"),
            [
                new ButtonTemplateConfig(() => Device.OpenAddress(Settings.StorePageUrl), Localiz.G("StoreReviewYes")),
                new ButtonTemplateConfig(() => { }, Localiz.G("StoreReviewNo")),
            ]));
        // TrySetResult ignores a second hide, where SetResult would throw.
        question?.PreHideAction.Add(_ => closed.TrySetResult());
        return closed.Task;
    }
}
