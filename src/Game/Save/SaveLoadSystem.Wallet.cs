namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    /// <summary>Grants (positive) or spends (negative) amounts by currency. No balance falls below 0.</summary>
    /// <param name="data">Signed amounts.</param>
    /// <param name="otherSpendingPlace">Where a spend happened; null = in the open chapter.</param>
    /// <param name="isPurchased">The player paid for this grant.</param>
    /// <param name="earnedSource">Where a grant came from.</param>
    public void UseCurrencies(
        IReadOnlyDictionary<EShopSection, int> data, string? otherSpendingPlace = null, bool isPurchased = false, string? earnedSource = null)
    {
        var (hearts, tickets, coins) = (Amount(EShopSection.Hearts), Amount(EShopSection.Tickets), Amount(EShopSection.PuzzleCoins));

        // Each change is in the document as soon as it is made, see ResourcesR3.
        var wallet = ResourcesR3;
        wallet.HeartsR3.Value = Sum(wallet.HeartsR3.Value, hearts);
        wallet.TicketsR3.Value = Sum(wallet.TicketsR3.Value, tickets);
        wallet.PuzzleCoinsR3.Value = Sum(wallet.PuzzleCoinsR3.Value, coins);
        wallet.LivesR3.Value = Sum(wallet.LivesR3.Value, Amount(EShopSection.LivesCount));
        wallet.PromptR3.Value = Sum(wallet.PromptR3.Value, Amount(EShopSection.PromptsCount));

        if (!isPurchased) ProcessDataCurrencyFlow(hearts, tickets, otherSpendingPlace, earnedSource);
        ShowBalances();
        if (hearts != 0 || tickets != 0 || coins != 0 || isPurchased) Save(forceOnCloud: true);

        int Amount(EShopSection currency) => data.GetValueOrDefault(currency);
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
        ZIRerarerir.TrackCurrencyChange(word, amount, balance, place, bookId: _bookController?.BookID, chapterNum: _bookController?.GetCurrentChapterN());
        Log.Info(amount > 0
            ? $"BaseResourceFlow: EARNED {size} {currency} source={place}"
            : $"BaseResourceFlow: SPENT {size} {currency} spendPlace = {place}");
    }

    private static void Count(BaseResourceFlow flow, EShopSection currency, int amount, int size)
    {
        switch (currency, amount > 0)
        {
            case (EShopSection.Hearts, true): flow.earnedHearts = Sum(flow.earnedHearts, size); break;
            case (EShopSection.Hearts, false): flow.spentHearts = Sum(flow.spentHearts, size); break;
            case (_, true): flow.earnedTickets = Sum(flow.earnedTickets, size); break;
            default: flow.spentTickets = Sum(flow.spentTickets, size); break;
        }
    }

    /// <summary>Tells everybody who shows or mirrors the balances. None of them can stop a payment.</summary>
    private void ShowBalances()
    {
        Guard.Run("[Balance]", () => { if (UIManager.IsExist) UIManager.Instance?.UpdateCurrencyInfo(); });
        Guard.Run("[Balance]", () => CogmereRunner.Installed?.UpdateLabels());
        Guard.Run("[Balance]", () => _bookController?.SyncCurrenciesValues());
        Guard.Run("[Balance]", () => _socialModule?.ServerApi?.SendBalance(ResourcesR3.HeartsR3.Value, ResourcesR3.TicketsR3.Value));
    }

    private static int Sum(int balance, int amount) => (int)Math.Clamp((long)balance + amount, 0, int.MaxValue);
}
