namespace Velmora.Game.Save.Cloud;

/// <summary>Joins the device's document with the cloud's copy, so that neither device costs the player anything.</summary>
public static class SaveMerge
{
    /// <param name="now">Trusted Unix seconds; stand in for the time of a local save that has none.</param>
    /// <returns>One of the two documents, completed from the other.</returns>
    public static SaveLoadData Merge(SaveLoadData local, SaveLoadData cloud, int now)
    {
        if (ReferenceEquals(local, cloud)) return local;

        var useCloud = IsCloudAhead(local, cloud, now);
        var merged = useCloud ? cloud : local;
        merged.Stats ??= new UserStats();
        merged.Stats.ReviewPrompt = ReviewPromptPolicy.Merge(local.Stats?.ReviewPrompt, cloud.Stats?.ReviewPrompt);
        merged.CardGalleryVisibility = CardGalleryPreferences.Merge(local.CardGalleryVisibility, cloud.CardGalleryVisibility);
        var owned = CardGalleryPreferences.MergeOwnership(local.cardsCollection?.cardsState, cloud.cardsCollection?.cardsState);
        (merged.cardsCollection ??= new CardsDataCollection()).cardsState = owned;

        if (useCloud) TakeOver(cloud, local);
        return merged;
    }

    private static bool IsCloudAhead(SaveLoadData local, SaveLoadData cloud, int now)
    {
        var cloudChapters = cloud.Stats?.TotalChaptersCount ?? 0;
        var localChapters = local.Stats?.TotalChaptersCount ?? 0;
        var localTime = local.TimeSave > 0 ? local.TimeSave : now;
        var useCloud = (local.Stats is not null && cloudChapters > localChapters) || (cloud.TimeSave > 0 && cloud.TimeSave > localTime);
        Log.Info(
            $"[CloudSync] useCloud={useCloud}, cloudChapters={cloudChapters}, localChapters={localChapters}, " +
            $"cloudTime={cloud.TimeSave}, localTime={localTime} (raw={local.TimeSave})");
        return useCloud;
    }

    /// <summary>Brings into the cloud's copy what only the device has.</summary>
    private static void TakeOver(SaveLoadData merged, SaveLoadData local)
    {
        merged.AppliedAdminBonuses = Union(merged.AppliedAdminBonuses, local.AppliedAdminBonuses, receipt => (receipt.UserId, receipt.Id));
        merged.AppliedNativePayments =
            Union(merged.AppliedNativePayments, local.AppliedNativePayments, receipt => (receipt.Environment, receipt.InvoiceId));
        // A payment that is reported again finds its entry there.
        merged.Stats!.PurchaseHistory = new PurchaseHistory
        {
            PurchaseEntries = Union(
                merged.Stats.PurchaseHistory?.PurchaseEntries,
                local.Stats?.PurchaseHistory?.PurchaseEntries,
                entry => (entry.TransactionID, entry.InAppData?.marketID, entry.PurchaseDateTime)),
        };
        KeepLargerBalances(merged, local);
        KeepFurtherBooks(merged, local);

        var choices = merged.PremiumChoicesData?.Count ?? 0;
        merged.PremiumChoicesData = Union(merged.PremiumChoicesData, local.PremiumChoicesData, choice => choice);
        if (merged.PremiumChoicesData.Count > choices)
            Log.Info($"[CloudSync] Restored {merged.PremiumChoicesData.Count - choices} premium choices from local");

        merged.BonusPicturesList = Union(merged.BonusPicturesList, local.BonusPicturesList, picture => picture);
        merged.ReachedGoals = Union(merged.ReachedGoals, local.ReachedGoals, goal => goal);
        merged.CreditedRewards = Union(merged.CreditedRewards, local.CreditedRewards, reward => reward);
        merged.OpenSlotWin = local.OpenSlotWin;
        // The hearts that were given for it have been taken over as well.
        if (local.Social_Data is { userData.groupBonusAdded: true } && merged.Social_Data is { } social) social.userData.groupBonusAdded = true;
        merged.Stats.adJournalList = local.Stats?.adJournalList ?? [];
    }

    private static void KeepLargerBalances(SaveLoadData merged, SaveLoadData local)
    {
        merged.Currencies ??= local.Currencies;
        if (merged.Currencies is { } money && local.Currencies is { } localMoney)
        {
            if (money.Hearts < localMoney.Hearts)
                Log.Info($"[CloudSync] Preserving local Hearts: {localMoney.Hearts} > cloud {money.Hearts}");
            if (money.Tickets < localMoney.Tickets)
                Log.Info($"[CloudSync] Preserving local Tickets: {localMoney.Tickets} > cloud {money.Tickets}");
            money.Hearts = Math.Max(money.Hearts, localMoney.Hearts);
            money.Tickets = Math.Max(money.Tickets, localMoney.Tickets);
        }

        merged.PuzzleSaveData ??= local.PuzzleSaveData;
        if (merged.PuzzleSaveData is { } puzzle && local.PuzzleSaveData is { } localPuzzle)
        {
            puzzle.Coins = Math.Max(puzzle.Coins, localPuzzle.Coins);
            puzzle.Prompt = Math.Max(puzzle.Prompt, localPuzzle.Prompt);
            puzzle.Lives = Math.Max(puzzle.Lives, localPuzzle.Lives);
        }
    }

    private static void KeepFurtherBooks(SaveLoadData merged, SaveLoadData local)
    {
        merged.Books ??= [];
        foreach (var book in local.Books ?? [])
        {
            if (string.IsNullOrEmpty(book?.ID)) continue;
            if (merged.Books.Find(book.ID) is not { } known)
            {
                merged.Books.Add(book);
                Log.Info($"[CloudSync] Restored missing book: {book.ID}");
                continue;
            }

            var (here, there) = (PlaceIn(book), PlaceIn(known));
            if (there.CompareTo(here) >= 0) continue;
            merged.Books[merged.Books.IndexOf(known)] = book;
            Log.Info(
                $"[CloudSync] Preserved local book progress: {book.ID} ch{here.Chapter}(vars:{here.Variables}) > " +
                $"cloud ch{there.Chapter}(vars:{there.Variables})");
        }
    }

    /// <summary>How far the player is: variables only ever become more within a chapter.</summary>
    private static (int Chapter, int Variables) PlaceIn(BookLoadData book)
    {
        var place = book.GetSnapshot(ESnapshotType.LastDialogPhrase);
        return (place?.CurrentChapterIndex ?? 0, place?.GlobalVariables?.Count ?? 0);
    }

    /// <summary>Both lists, the first one first, and of each key the first entry.</summary>
    private static List<T> Union<T, TKey>(List<T>? first, List<T>? second, Func<T, TKey> key) =>
        [.. (first ?? []).Concat(second ?? []).Where(item => item is not null).DistinctBy(key)];
}
