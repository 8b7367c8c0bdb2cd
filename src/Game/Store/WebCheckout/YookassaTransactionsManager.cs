using System.Collections;
using System.Text.RegularExpressions;

namespace Velmora.Game.Store.WebCheckout;

/// <summary>
/// The payments that have not ended yet. Each is on the disk from the moment its number is known, before the player can pay, until its
/// reward is on the disk or nobody will pay any more.
/// </summary>
public sealed partial class YookassaTransactionsManager
{
    private const string TransactionsKey = "YookassaTransactions";
    private const string SalesKey = "YookassaSales";
    private const string EmailKey = "YKS_LastEmail";
    private const int Patience = 15;

    private readonly List<Transaction> _transactions =
    [
        .. from entry in Preferences.GetText(TransactionsKey).Split(';')
           let parts = entry.Split('=')
           where parts.Length > 1 && parts[0].Length > 0
           select new Transaction(parts[0], parts[1]),
    ];

    /// <summary>By the payment's number. Payments of older versions have none.</summary>
    private readonly Dictionary<string, Sale> _sales = JsonMapper.ReadOrNull<Dictionary<string, Sale>>(Preferences.GetText(SalesKey), "[YookassaSDK] what was sold") ?? [];

    public static bool AreStored => Preferences.GetText(TransactionsKey).Length > 0;

    public IReadOnlyList<Transaction> Transactions => _transactions;

    /// <summary>Where the player last had a receipt sent; empty when unknown.</summary>
    public static string Email => Preferences.GetText(EmailKey);

    /// <summary>False when the payment can't be stored. Then it must not go on.</summary>
    public bool TryAdd(Transaction transaction)
    {
        if (_transactions.Contains(transaction)) return true;
        _transactions.Add(transaction);
        if (Sale.Of(transaction.Item) is { } sale) _sales[transaction.ID] = sale;
        if (TryStore()) return true;
        Forget(transaction);
        Write();
        return false;
    }

    /// <summary>What the player has paid for, also when it is sold no more; null when nobody can say.</summary>
    public Sale? FindSale(Transaction transaction) => _sales.GetValueOrDefault(transaction.ID) ?? Sale.Of(transaction.Item);

    /// <summary>The payment has ended. Should the disk refuse, it is looked at once more after the next start, which does no harm.</summary>
    public void Remove(Transaction transaction)
    {
        Forget(transaction);
        TryStore();
    }

    /// <summary>Asks the server how a payment stands. The server asks whoever takes the money.</summary>
    /// <param name="done">Hears "succeeded", "canceled", or anything else for a payment that has not ended or that nobody can tell of.</param>
    public static IEnumerator AskStatus(Transaction transaction, Action<string> done)
    {
        using var call = new ServerRequest("[YookassaSDK] status", $"{Settings.MonetizationHost}/monetization/api/web_payment.php", Patience)
        {
            Headers = [("X-Api-Token", Settings.MonetizationApiKey)],
            Json = WireJson.Write(new ServerPaymentStatusRequest { payment_id = transaction.ID, product_id = transaction.Item }),
        }.Send();
        yield return call;
        var answer = call.Read<ServerPaymentStatusResponse>();
        if (!string.IsNullOrWhiteSpace(answer?.error)) Log.Warning($"[YookassaSDK] The status service warns: {answer.error}");
        SaveEmailIfPresent(answer?.email);
        done((answer?.status ?? "").ToLowerInvariant());
    }

    public static bool IsValidEmail(string? email) => email is not null && EmailForm().IsMatch(email.Trim());

    /// <summary>The next payment is prepared with this address.</summary>
    public static void SaveEmailIfPresent(string? email)
    {
        if (!IsValidEmail(email) || email!.Trim() == Email) return;
        Preferences.SetText(EmailKey, email.Trim());
    }

    private void Forget(Transaction transaction)
    {
        _transactions.Remove(transaction);
        _sales.Remove(transaction.ID);
    }

    private void Write()
    {
        Preferences.SetText(TransactionsKey, string.Join(';', _transactions.Select(transaction => $"{transaction.ID}={transaction.Item}")));
        Preferences.SetText(SalesKey, _sales.Count > 0 ? JsonMapper.Write(_sales) : "");
    }

    private bool TryStore()
    {
        Write();
        try
        {
            Preferences.Flush();
            return true;
        }
        catch (IOException exception)
        {
            Log.Warning($"[YookassaSDK] Payments can't be stored: {exception.Message}");
            return false;
        }
    }

    [GeneratedRegex(@"^[^\s@]+@[^\s@]+\.[^\s@]+$")]
    private static partial Regex EmailForm();
}
