namespace Velmora.Game.Shell.Menu;

/// <summary>The way into the store and back, also from a book.</summary>
public sealed partial class UIManager
{
    private Page? _storeHandler;

    /// <summary>The store was opened from it.</summary>
    private string? _bookBehindStore;

    /// <summary>Opens the store. Whoever came from a book finds the same line again behind it.</summary>
    public void OnClickStoreButton()
    {
        if (FindOpen(UIUnitsNames.Store) is null) _bookBehindStore = null;
        if (currentMenuState == MenuStates.OnReadingStories)
        {
            _bookBehindStore = GameController.instance!.BookC.BookID;
            // Behind the store, the time for a choice must not run out.
            GameController.instance!.BookC.CloseBook(forced: false);
            ToSwitchMenuOnState(MenuStates.Home, null);
        }

        SoundC.Play(GameSoundE.M_OpenShopClick);
        if (_storeHandler.IsAlive())
        {
            _storeHandler.Owner.MoveLast();
            _storeHandler.Show();
        }
        else _storeHandler = StoreHandler.CreateStor(createdPageParent);

        StoreHandler.CreateAllPacks();
    }

    /// <summary>Opens the store at the packs of a currency.</summary>
    public void OpenStore(EShopSection section)
    {
        OnClickStoreButton();
        StoreHandler.Store?.ShowSection(section);
    }

    /// <summary>Closes the store by the way that led there.</summary>
    public void LeaveStore()
    {
        _storeHandler?.Hide();
        if (_bookBehindStore is not { } book) return;
        _bookBehindStore = null;
        // The next chapter would cost a ticket that nobody has agreed to.
        if (BookOpening.Next(book) is { Way: OpeningWay.GoOn } next) OpenBook(book, next);
    }

    /// <summary>Prices, offers or the subscription have changed: all that is open and shows them follows.</summary>
    public void UpdateStore()
    {
        StoreHandler.CreateAllPacks();
        OfferController.FollowStore();
        VipOfferModal.RefreshNativePaymentDisclosure();
        StoreHandler.Changed.Raise();
    }
}
