/*
 * Closes the screen through Hide alone; OnLoadResult is told by CompleteLoad.
 */
namespace Velmora.Game.Content.Loading;

public sealed partial class BookLoadingScreenController
{
    public void OnEndLoadingBook() => Hide();
}
