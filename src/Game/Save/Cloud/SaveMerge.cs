namespace Velmora.Game.Save.Cloud;

/// <summary>
/// Makes one document of two copies that may both have been played with, so that neither computer costs the player anything. It makes no
/// difference which copy comes first, nor that one of them has been joined before.
/// </summary>
public static class SaveMerge
{
    /// <returns>One of the two documents, completed from the other. Both are used up.</returns>
    public static SaveLoadData Merge(SaveLoadData one, SaveLoadData other)
    {
        if (ReferenceEquals(one, other)) return one;
        SaveLoadSystem.ValidateData(one);
        SaveLoadSystem.ValidateData(other);
        var (newer, older) = Age(other).CompareTo(Age(one)) > 0 ? (other, one) : (one, other);
        Log.Info($"[CloudSync] Two copies, of {newer.TimeSave} and {older.TimeSave}");

        // Nothing is left of a player who has deleted the account, whatever copy remembers them.
        if (older.Journal.Player.IsEndedBy(newer.Journal.Player)) return newer;
        if (newer.Journal.Player.IsEndedBy(older.Journal.Player)) return older;
        ForgetWhatHasEnded(older, newer.Journal);
        ForgetWhatHasEnded(newer, older.Journal);

        // What was put away or chosen anew since the older copy stays so, unless something has happened in both.
        if (!newer.Journal.Knows(older.Journal)) TakeOver(newer, older);
        JoinBalances(newer, older);
        return newer;
    }

    private static void ForgetWhatHasEnded(SaveLoadData copy, SaveJournal other)
    {
        if (copy.Journal.Stories.IsEndedBy(other.Stories)) StoriesRead.Forget(copy);
        if (copy.Journal.Lamps.IsEndedBy(other.Lamps)) copy.PuzzleSaveData.PuzzleProgressList = [];
    }

    private static (int, int) Age(SaveLoadData document) => (document.TimeSave, document.Stats.TotalChaptersCount);

    /// <summary>
    /// What the journals know is added up. Of the rest, which is older than they are or came by other ways, the larger balance counts.
    /// </summary>
    private static void JoinBalances(SaveLoadData merged, SaveLoadData older)
    {
        merged.Journal.Assume(older.Journal, merged.TimeSave);
        older.Journal.Assume(merged.Journal, older.TimeSave);
        foreach (var copy in (SaveLoadData[])[merged, older]) copy.Journal.Fold(merged.TimeSave);
        var rest = (Balances.Of(merged) - merged.Journal.Sum()).With(Balances.Of(older) - older.Journal.Sum(), Math.Max);
        merged.Journal = merged.Journal.Join(older.Journal);
        Balances.Set(merged, rest.With(merged.Journal.Sum(), Balances.Sum));

        var isLonger = older.VipUntilUnix > merged.VipUntilUnix;
        if (isLonger) (merged.VIPSubscriptionState, merged.VipUntilUnix) = (older.VIPSubscriptionState, older.VipUntilUnix);
        merged.VipUntilUnix = Math.Max(merged.VipUntilUnix, merged.Journal.PaidVipUntil());
    }

    /// <summary>Something has happened in both copies: what only the older one has comes along.</summary>
    private static void TakeOver(SaveLoadData merged, SaveLoadData older)
    {
        merged.AppliedAdminBonuses = Union(merged.AppliedAdminBonuses, older.AppliedAdminBonuses, receipt => (receipt.UserId, receipt.Id));
        merged.AppliedNativePayments =
            Union(merged.AppliedNativePayments, older.AppliedNativePayments, receipt => (receipt.Environment, receipt.InvoiceId));
        merged.CreditedRewards = Union(merged.CreditedRewards, older.CreditedRewards, reward => reward);
        merged.ReachedGoals = Union(merged.ReachedGoals, older.ReachedGoals, goal => goal);
        merged.PremiumChoicesData = Union(merged.PremiumChoicesData, older.PremiumChoicesData, choice => choice);
        merged.ChatPurchases = Union(merged.ChatPurchases, older.ChatPurchases, thing => thing);
        merged.BonusPicturesList = Union(merged.BonusPicturesList, older.BonusPicturesList, picture => picture);
        merged.FavoriteBooksList = Union(merged.FavoriteBooksList, older.FavoriteBooksList, book => book);
        merged.StorageRoomDecor.PurchasedList = Union(merged.StorageRoomDecor.PurchasedList, older.StorageRoomDecor.PurchasedList, thing => thing);
        merged.StorageRoomDecor.InstalledList = Union(merged.StorageRoomDecor.InstalledList, older.StorageRoomDecor.InstalledList, thing => thing.RoomDecorCategory);
        merged.PuzzleSaveData.PuzzleProgressList =
            [.. Both(merged.PuzzleSaveData.PuzzleProgressList, older.PuzzleSaveData.PuzzleProgressList).OrderBy(level => level.FinishTime is null).DistinctBy(level => level.LevelNumber)];
        merged.CardGalleryVisibility = CardGalleryPreferences.Merge(merged.CardGalleryVisibility, older.CardGalleryVisibility);
        merged.cardsCollection.cardsState = CardGalleryPreferences.MergeOwnership(merged.cardsCollection.cardsState, older.cardsCollection.cardsState);
        merged.Taste ??= older.Taste;
        merged.ChatAgeConfirmed |= older.ChatAgeConfirmed;
        merged.Social_Data.userData.groupBonusAdded |= older.Social_Data.userData.groupBonusAdded;
        TakeOver(merged.Stats, older.Stats);

        merged.RecentBooks = Union(merged.RecentBooks, older.RecentBooks, book => book);
        KeepFurtherBooks(merged, older);
    }

    private static void TakeOver(UserStats merged, UserStats older)
    {
        // A payment that is reported again finds its entry there.
        merged.PurchaseHistory = new PurchaseHistory
        {
            PurchaseEntries = Union(
                merged.PurchaseHistory?.PurchaseEntries, older.PurchaseHistory?.PurchaseEntries, entry => (entry.TransactionID, entry.InAppData?.marketID, entry.PurchaseDateTime)),
        };
        // What has been bought on one computer isn't offered on the other.
        merged.DisplayedOffers = new DisplayedOffers
        {
            OfferEntries =
            [
                .. Both(merged.DisplayedOffers?.OfferEntries, older.DisplayedOffers?.OfferEntries)
                    .OrderBy(offer => offer.OfferState != OfferState.Purchased).DistinctBy(offer => (offer.OfferMetaData, offer.ActivationDateTime)).OrderBy(offer => offer.ActivationDateTime),
            ],
        };
        merged.ReadingTrakerList = Union(merged.ReadingTrakerList, older.ReadingTrakerList, chapter => chapter);
        merged.TotalChaptersCount = Math.Max(merged.TotalChaptersCount, older.TotalChaptersCount);
        merged.TotalStoriesCount = Math.Max(merged.TotalStoriesCount, older.TotalStoriesCount);
        merged.CalendarTrakerList = CalendarTraker.Further(Whole(merged.CalendarTrakerList), Whole(older.CalendarTrakerList));
        merged.VipCalendarTrakerList = CalendarTraker.Further(Whole(merged.VipCalendarTrakerList), Whole(older.VipCalendarTrakerList));
        merged.ReviewPrompt = ReviewPromptPolicy.Merge(merged.ReviewPrompt, older.ReviewPrompt);
        merged.PlayerHasntStartedFirstStory &= older.PlayerHasntStartedFirstStory;
        merged.PlayerHasHadVIPEver |= older.PlayerHasHadVIPEver;
        merged.RateGiftReceived |= older.RateGiftReceived;
        merged.isNoAds |= older.isNoAds;
        if (older.JoinUsData is { WasJoined: true }) (merged.JoinUsData ??= new JoinUsData()).WasJoined = true;
    }

    /// <summary>A book goes on where it was read last. Read on two computers at once, it goes on where it is further.</summary>
    private static void KeepFurtherBooks(SaveLoadData merged, SaveLoadData older)
    {
        foreach (var book in older.Books.Where(book => !string.IsNullOrEmpty(book.ID)))
        {
            if (merged.Books.Find(book.ID) is not { } known)
            {
                merged.Books.Add(book);
                Log.Info($"[CloudSync] Restored missing book: {book.ID}");
                continue;
            }

            // Whoever begins a book anew on one computer, or reads an old chapter again, isn't led back by the other.
            if (merged.Journal.Knows(book)) continue;
            var (here, there) = (PlaceIn(known), PlaceIn(book));
            if (!older.Journal.Knows(known) && here.CompareTo(there) >= 0) continue;
            merged.Books[merged.Books.IndexOf(known)] = book;
            Log.Info($"[CloudSync] Preserved further book progress: {book.ID} ch{there.Chapter}(vars:{there.Variables}) > ch{here.Chapter}(vars:{here.Variables})");
        }
    }

    /// <summary>How far the player is: the last chapter stays open when it is finished, and variables only ever become more within a chapter.</summary>
    private static (int Chapter, int Finished, int Variables) PlaceIn(BookLoadData book)
    {
        var place = book.GetSnapshot(ESnapshotType.LastDialogPhrase);
        return (place?.CurrentChapterIndex ?? 0, book.StartedAndFinishedChapters[1], place?.GlobalVariables?.Count ?? 0);
    }

    /// <summary>Both lists, the first one first, and of each key the first entry.</summary>
    private static List<T> Union<T, TKey>(List<T>? first, List<T>? second, Func<T, TKey> key) =>
        [.. Both(first, second).DistinctBy(key)];

    private static IEnumerable<T> Both<T>(List<T>? first, List<T>? second) => Whole(first).Concat(Whole(second));

    /// <summary>A stored list may have holes, or be missing.</summary>
    private static List<T> Whole<T>(List<T>? list) => [.. (list ?? []).Where(item => item is not null)];
}
