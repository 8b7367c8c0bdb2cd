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

        // First, as long as the lists of each copy say what it holds.
        var journal = JoinBalances(newer, older);
        TakeOverForGood(newer, older);
        // What was put away or chosen anew since the older copy stays so, unless something has happened in both.
        if (!newer.Journal.Knows(older.Journal)) TakeOverChoices(newer, older);
        newer.Journal = journal;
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
    /// <returns>The journal of both.</returns>
    private static SaveJournal JoinBalances(SaveLoadData merged, SaveLoadData older)
    {
        var one = merged.Journal.OrAssume(older.Journal, merged.TimeSave, missing: PaymentsOf(older).Except(PaymentsOf(merged)));
        var other = older.Journal.OrAssume(merged.Journal, older.TimeSave, missing: PaymentsOf(merged).Except(PaymentsOf(older)));
        one.Fold();
        other.Fold();
        var rest = (Balances.Of(merged) - one.Sum()).With(Balances.Of(older) - other.Sum(), Math.Max);
        var journal = one.Join(other);
        Balances.Set(merged, rest.With(journal.Sum(), Balances.Sum));

        var isLonger = older.VipUntilUnix > merged.VipUntilUnix;
        if (isLonger) (merged.VIPSubscriptionState, merged.VipUntilUnix) = (older.VIPSubscriptionState, older.VipUntilUnix);
        merged.VipUntilUnix = Math.Max(merged.VipUntilUnix, journal.PaidVipUntil());
        return journal;
    }

    /// <summary>The receipts of purchases and of the team's presents, of which there were lists before there was a journal.</summary>
    private static IEnumerable<string?> PaymentsOf(SaveLoadData copy) =>
        Whole(copy.Stats.PurchaseHistory?.PurchaseEntries).Select(entry => entry.TransactionID).Concat(Whole(copy.AppliedAdminBonuses).Select(AdminBonusSnapshot.ReceiptOf));

    /// <summary>
    /// What the game never takes from its player belongs here, and comes along whatever the journals say. A new beginning has taken its own
    /// part before.
    /// </summary>
    private static void TakeOverForGood(SaveLoadData merged, SaveLoadData older)
    {
        merged.AppliedAdminBonuses = Union(merged.AppliedAdminBonuses, older.AppliedAdminBonuses, receipt => (receipt.UserId, receipt.Id));
        merged.AppliedNativePayments =
            Union(merged.AppliedNativePayments, older.AppliedNativePayments, receipt => (receipt.Environment, receipt.InvoiceId));
        if (older.CreditedRewards is { } rewards) merged.CreditedRewards = Union(merged.CreditedRewards, rewards, reward => reward);
        if (older.ChatPurchases is { } purchases) merged.ChatPurchases = Union(merged.ChatPurchases, purchases, purchase => purchase);
        if (older.ReachedGoals is { } goals) merged.ReachedGoals = Union(merged.ReachedGoals, goals, goal => goal);
        merged.PremiumChoicesData = Union(merged.PremiumChoicesData, older.PremiumChoicesData, choice => choice);
        merged.BonusPicturesList = Union(merged.BonusPicturesList, older.BonusPicturesList, picture => picture);
        merged.cardsCollection.cardsState = CardGalleryPreferences.MergeOwnership(merged.cardsCollection.cardsState, older.cardsCollection.cardsState);
        merged.StorageRoomDecor.PurchasedList = Union(merged.StorageRoomDecor.PurchasedList, older.StorageRoomDecor.PurchasedList, thing => thing);
        merged.ChatAgeConfirmed |= older.ChatAgeConfirmed;

        var (user, known) = (merged.Social_Data.userData, older.Social_Data.userData);
        user.groupBonusAdded |= known.groupBonusAdded;
        if (!user.authorized) (user.authorized, user.firstName, user.lastName, user.photo, user.socialId) = (known.authorized, known.firstName, known.lastName, known.photo, known.socialId);

        var (stats, others) = (merged.Stats, older.Stats);
        // A payment that is reported again finds its entry there.
        stats.PurchaseHistory = new PurchaseHistory
        {
            PurchaseEntries = Union(
                stats.PurchaseHistory?.PurchaseEntries, others.PurchaseHistory?.PurchaseEntries, entry => (entry.TransactionID, entry.InAppData?.marketID, entry.PurchaseDateTime)),
        };
        stats.PlayerHasHadVIPEver |= others.PlayerHasHadVIPEver;
        stats.RateGiftReceived |= others.RateGiftReceived;
        stats.isNoAds |= others.isNoAds;
        if (others.JoinUsData is { WasJoined: true }) (stats.JoinUsData ??= new JoinUsData()).WasJoined = true;
    }

    /// <summary>Something has happened in both copies: of what can be put away, chosen or begun anew, the older one's part comes along, too.</summary>
    private static void TakeOverChoices(SaveLoadData merged, SaveLoadData older)
    {
        // The other copy has gone on from this one, which was only written later: nothing comes back that was put away there.
        if (older.Journal.Knows(merged.Journal))
            (merged.FavoriteBooksList, merged.StorageRoomDecor.InstalledList, merged.CardGalleryVisibility, merged.Taste, merged.FreeGrant) = ([], [], [], null, null);

        merged.FavoriteBooksList = Union(merged.FavoriteBooksList, older.FavoriteBooksList, book => book);
        merged.StorageRoomDecor.InstalledList = Union(merged.StorageRoomDecor.InstalledList, older.StorageRoomDecor.InstalledList, thing => thing.RoomDecorCategory);
        merged.PuzzleSaveData.PuzzleProgressList =
            [.. Both(merged.PuzzleSaveData.PuzzleProgressList, older.PuzzleSaveData.PuzzleProgressList).OrderBy(level => level.FinishTime is null).DistinctBy(level => level.LevelNumber)];
        merged.CardGalleryVisibility = CardGalleryPreferences.Merge(merged.CardGalleryVisibility, older.CardGalleryVisibility);
        merged.Taste ??= older.Taste;
        merged.FreeGrant ??= older.FreeGrant;
        TakeOverChoices(merged.Stats, older.Stats);

        merged.RecentBooks = Union(merged.RecentBooks, older.RecentBooks, book => book);
        KeepFurtherBooks(merged, older);
        var finished = merged.Books.Where(book => book.readingProgress == ReadingProgress.Finished).DistinctBy(book => BookSlots.BaseId(book.ID));
        merged.Stats.TotalStoriesCount = Math.Max(merged.Stats.TotalStoriesCount, finished.Count());
    }

    private static void TakeOverChoices(UserStats merged, UserStats older)
    {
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
        // The larger count lacks what was read in the other copy alone.
        merged.TotalChaptersCount = Math.Max(merged.ReadingTrakerList.Count, Math.Max(merged.TotalChaptersCount, older.TotalChaptersCount));
        merged.TotalStoriesCount = Math.Max(merged.TotalStoriesCount, older.TotalStoriesCount);
        merged.CalendarTrakerList = CalendarTraker.Further(Whole(merged.CalendarTrakerList), Whole(older.CalendarTrakerList));
        merged.VipCalendarTrakerList = CalendarTraker.Further(Whole(merged.VipCalendarTrakerList), Whole(older.VipCalendarTrakerList));
        merged.ReviewPrompt = ReviewPromptPolicy.Merge(merged.ReviewPrompt, older.ReviewPrompt);
        merged.PlayerHasntStartedFirstStory &= older.PlayerHasntStartedFirstStory;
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
            if (!older.Journal.Knows(known))
            {
                if (!IsFurther(book, known)) continue;
                // How far a playthrough is doesn't say which one is in play.
                (book.ActiveSlot, book.SlotBefore) = (known.ActiveSlot, known.SlotBefore);
            }

            merged.Books[merged.Books.IndexOf(known)] = book;
            Log.Info($"[CloudSync] Preserved further book progress: {book.ID}");
        }
    }

    private static bool IsFurther(BookLoadData book, BookLoadData known)
    {
        var (there, here) = (book.GetSnapshot(ESnapshotType.LastDialogPhrase), known.GetSnapshot(ESnapshotType.LastDialogPhrase));
        // The last chapter stays open when it is finished.
        var chapters = (there?.CurrentChapterIndex ?? 0, book.StartedAndFinishedChapters[1]).CompareTo((here?.CurrentChapterIndex ?? 0, known.StartedAndFinishedChapters[1]));
        // Older versions have counted no lines: neither is further then.
        return chapters > 0 || (chapters == 0 && there?.Lines > here?.Lines);
    }

    /// <summary>Both lists, the first one first, and of each key the first entry.</summary>
    private static List<T> Union<T, TKey>(List<T>? first, List<T>? second, Func<T, TKey> key) =>
        [.. Both(first, second).DistinctBy(key)];

    private static IEnumerable<T> Both<T>(List<T>? first, List<T>? second) => Whole(first).Concat(Whole(second));

    /// <summary>A stored list may have holes, or be missing.</summary>
    private static List<T> Whole<T>(List<T>? list) => [.. (list ?? []).Where(item => item is not null)];
}
