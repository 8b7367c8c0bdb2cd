namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    /// <summary>
    /// Gives or takes. No balance falls below 0. The document changes first, then the wallet shows it, and one save brings all of it
    /// to the disk: the task says whether it is there.
    /// </summary>
    /// <param name="otherSpendingPlace">Where a spend happened; null = in the open chapter.</param>
    /// <param name="isReported">Whoever gives it reports it, as a purchase or a won game.</param>
    /// <param name="earnedSource">Where a grant came from.</param>
    /// <param name="taken">Marks in the document that this can't be had again: so that there is never the one without the other.</param>
    /// <param name="receipt">
    /// Names a purchase or a present among all that this player ever gets. What has its receipt already, see <see cref="HasReceipt"/>,
    /// gives nothing a second time.
    /// </param>
    public Task<bool> UseCurrencies(
        Reward reward, string? otherSpendingPlace = null, bool isReported = false, string? earnedSource = null, Action? taken = null, string? receipt = null)
    {
        if (HasReceipt(receipt)) reward = default;
        // The wallet is asked, as the document may have changed hands.
        var before = ResourcesR3.Amounts;
        var after = before.With(reward, Balances.Sum);
        Balances.Set(Data, after);
        Note(after - before, receipt);
        taken?.Invoke();
        ResourcesR3.Show(Data);

        if (!isReported) ProcessDataCurrencyFlow(reward.Hearts, reward.Tickets, otherSpendingPlace, earnedSource);
        return Save(forceOnCloud: isReported || reward is not { Hearts: 0, Tickets: 0, PuzzleCoins: 0 });
    }

    /// <summary>Whether a purchase or a present is in the save, wherever it was given.</summary>
    public bool HasReceipt(string? id) => id is not null && (Data.Journal.Receipts.ContainsKey(id) || Data.CreditedRewards?.Contains(id) == true);

    /// <summary>Writes a change of the balances into the journal, so that other copies of the document learn of it.</summary>
    internal void Note(Reward change, string? receipt = null)
    {
        if (receipt is null) Data.Journal.OfHere().Add(change);
        // By a clock that is years behind, it would be too old to be kept, and the present would be given again.
        else if (!HasReceipt(receipt)) Data.Journal.Receipts[receipt] = new WalletEntry(SaveJournal.TimeAfter(Data.TimeSave), change);
    }

    /// <summary>Reports what was earned or spent. The wallet has changed before.</summary>
    public void ProcessDataCurrencyFlow(int hearts, int tickets, string? otherSpendingPlace, string? earnedSource)
    {
        ProcessDataCurrencyFlow(EShopSection.Hearts, hearts, otherSpendingPlace, earnedSource);
        ProcessDataCurrencyFlow(EShopSection.Tickets, tickets, otherSpendingPlace, earnedSource);
    }

    /// <summary>A source or place as a key: lower case, words joined by single underscores.</summary>
    public static string NormalizeFlowKey(string? raw, string fallback)
    {
        var words = string.Concat((raw ?? "").ToLowerInvariant().Select(letter => char.IsLetterOrDigit(letter) ? letter : '_'))
            .Split('_', StringSplitOptions.RemoveEmptyEntries);
        return words.Length > 0 ? string.Join('_', words) : fallback;
    }

    private void ProcessDataCurrencyFlow(EShopSection currency, int amount, string? otherSpendingPlace, string? earnedSource)
    {
        if (Data is null || amount == 0) return;

        var word = currency == EShopSection.Hearts ? "hearts" : "tickets";
        var balance = ResourcesR3.GetCurrencyAmount(currency);
        // The positive form of the largest debt doesn't fit its type.
        var size = (int)Math.Min(Math.Abs((long)amount), int.MaxValue);
        string place;
        if (amount > 0)
        {
            place = earnedSource ?? "earned";
            PartnerProgram.Tell(partner => partner.CurrencyEarned(word, size, NormalizeFlowKey(earnedSource, "earned"), balance));
        }
        else
        {
            place = otherSpendingPlace ?? _bookController?.CurrentBookNameAndChapter ?? "";
            if (place.Length < 4) place = "Outside_history_write-off";
            PartnerProgram.Tell(partner => partner.CurrencySpent(word, size, NormalizeFlowKey(otherSpendingPlace, "story_progress"), balance));
        }

        Count(Data.BaseResourceFlow ??= new BaseResourceFlow(), currency, amount, size);
        var (book, chapter) = ZIRerarerir.OpenChapter;
        ZIRerarerir.TrackCurrencyChange(word, amount, balance, place, bookId: book, chapterNum: chapter);
        Log.Info(amount > 0
            ? $"BaseResourceFlow: EARNED {size} {currency} source={place}"
            : $"BaseResourceFlow: SPENT {size} {currency} spendPlace = {place}");
    }

    private static void Count(BaseResourceFlow flow, EShopSection currency, int amount, int size)
    {
        switch (currency, amount > 0)
        {
            case (EShopSection.Hearts, true): flow.earnedHearts = Balances.Sum(flow.earnedHearts, size); break;
            case (EShopSection.Hearts, false): flow.spentHearts = Balances.Sum(flow.spentHearts, size); break;
            case (_, true): flow.earnedTickets = Balances.Sum(flow.earnedTickets, size); break;
            default: flow.spentTickets = Balances.Sum(flow.spentTickets, size); break;
        }
    }
}
