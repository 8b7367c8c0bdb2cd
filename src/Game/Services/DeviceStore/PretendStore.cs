using System.Text;

namespace Velmora.Game.Services.DeviceStore;

/// <summary>
/// A store that takes no money and says so, and is a store in everything else: it remembers who has paid in a file of its own,
/// and reports each payment until the game has delivered it.
/// </summary>
public sealed class PretendStore : IStoreBilling
{
    private IReadOnlyList<InAppData> _products = [];
    private IStoreBillingListener? _listener;
    private List<SoldProduct>? _sold;

    /// <summary>For tests of what players meet when something goes wrong.</summary>
    public StoreFault Fault { get; set; }

    /// <summary>Seconds between the player's answer and the store's.</summary>
    public float Delay { get; set; } = 0.3f;

    public bool RenewsSubscriptions => false;

    private static string FileName => Path.Combine(Folders.Data, "store.json");

    /// <summary>Nothing as long as the memory can't be read.</summary>
    private IReadOnlyList<SoldProduct> Sold => _sold ?? [];

    public void Initialize(IReadOnlyList<InAppData> products, IStoreBillingListener listener) => Later(() =>
    {
        if (Fault == StoreFault.Closed)
        {
            listener.OnInitializeFailed("The store was told to stay closed.");
            return;
        }

        (_products, _listener) = (products, listener);
        TryRemember();
        listener.OnInitialized();
        ReportUndelivered();
    });

    public StoreProduct? Find(string? marketID) =>
        _products.FirstOrDefault(product => product.marketID == marketID) is { } product ? PriceList.Of(product, GlobalTime.CountryCod) : null;

    public void Buy(string marketID, string note)
    {
        if (Fault == StoreFault.Refuses) Fail("The store was told to refuse.");
        else if (!TryRemember()) Fail("Who has paid before can't be read, and must not be forgotten.");
        else PaymentSheet.Ask(Find(marketID)!, isPaid =>
        {
            if (isPaid) Later(() => Sell(marketID, note));
            else Fail("The player has changed their mind.");
        });

        void Fail(string reason) => Later(() => _listener?.OnPurchaseFailed(marketID, reason));
    }

    public void ReportUndelivered()
    {
        if (_listener is null) return;
        foreach (var product in Sold.Where(product => !product.IsDelivered).ToArray()) Report(product);
    }

    public void Restore(Action<bool, string> done)
    {
        var canTell = _listener is not null && TryRemember();
        ReportUndelivered();
        done(canTell, $"{Sold.Count} payments are known.");
    }

    public StoreSubscription? FindSubscription() =>
        Sold.Where(product => product.Expires is not null).MaxBy(product => product.Expires) is { } latest
            ? new StoreSubscription(latest.MarketID, latest.Expires, latest.GetReceipt())
            : null;

    private void Sell(string marketID, string note)
    {
        // A further subscription begins where the last one ends.
        var days = ShopInfo.GetSubscriptionDays(marketID);
        var now = DateTime.UnixEpoch.AddSeconds(GlobalTime.IntUnixEpochCurrentTime);
        var begin = Sold.Select(sold => sold.Expires).OfType<DateTime>().Append(now).Max();
        var product = new SoldProduct
        {
            MarketID = marketID,
            TransactionID = $"PC-{Guid.NewGuid():N}",
            Token = $"{Guid.NewGuid():N}",
            Note = note,
            Expires = days > 0 ? begin.AddDays(days) : null,
        };
        _sold!.Add(product);
        if (!TryWrite())
        {
            _sold.Remove(product);
            _listener?.OnPurchaseFailed(marketID, "The disk refuses.");
            return;
        }

        if (Fault == StoreFault.SaysLater)
        {
            _listener?.OnPurchaseFailed(marketID, "The store will report the payment later.");
            return;
        }

        Report(product);
        if (Fault == StoreFault.SaysTwice) Report(product);
    }

    private void Report(SoldProduct product)
    {
        if (_listener?.ProcessPurchase(new StorePurchase(product.MarketID, product.TransactionID, product.GetReceipt(), product.Note)) != true) return;
        (product.IsDelivered, product.Note) = (true, "");
        // Otherwise it is reported once more, which does no harm.
        TryWrite();
    }

    /// <summary>A file that can't be understood must not keep anybody from buying. One that can't be read may be whole.</summary>
    private bool TryRemember()
    {
        if (_sold is not null) return true;
        try
        {
            _sold = JsonMapper.ReadWithoutNulls<List<SoldProduct>>(Encoding.UTF8.GetString(SafeFile.Read(FileName) ?? "[]"u8.ToArray())) ?? [];
        }
        catch (FormatException exception)
        {
            Log.Error($"[Store] What was sold before is lost: {exception.Message}");
            _sold = [];
        }
        catch (IOException exception)
        {
            Log.Warning($"[Store] What was sold before can't be read: {exception.Message}");
            return false;
        }

        return true;
    }

    private bool TryWrite()
    {
        try
        {
            SafeFile.Write(FileName, JsonMapper.Write(Sold));
            return true;
        }
        catch (IOException exception)
        {
            Log.Warning($"[Store] \"{FileName}\" was not written: {exception.Message}");
            return false;
        }
    }

    /// <summary>Answers don't come before the question has been asked to its end.</summary>
    private void Later(Action answer) => CoroutineRunner.Later(Delay, answer);
}
