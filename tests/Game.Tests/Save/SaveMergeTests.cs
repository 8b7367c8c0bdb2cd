/*
 * Merges pairs of save documents and checks what the joined one holds: balances, subscriptions,
 * reading places, lists and free chapters. Each test builds its documents with Document(), fills
 * in the few members it is about, and hands the pair to Join(). Two things tell which copy is
 * newer: TimeSave, and the journal, whose entries per computer show what a copy has already seen.
 * Several tests turn the arguments round or join the result with one of its sources again, since
 * neither may change the outcome.
 */
using System.Globalization;

namespace Velmora.Game.Tests.Save;

/// <summary>Two copies of one document, each of which may have been played with.</summary>
public sealed class SaveMergeTests : IDisposable
{
    private const int Day = 86400;

    /// <summary>Holds the clock: how old a copy is counts, too.</summary>
    private readonly TestGame _game = TestGame.Start();

    private static int Now => GlobalTime.IntUnixEpochCurrentTime;

    public void Dispose() => _game.Dispose();

    /// <summary>Hearts of both copies, which had 100 in common; what came in or went out since, by receipt or without one ("-").</summary>
    [Theory]
    [InlineData("A:60", "B:20", 180)]
    [InlineData("A:60 -:-90", "B:20", 90)]
    [InlineData("A:60 -:-160", "", 0)]
    [InlineData("A:60", "A:60", 160)]
    [InlineData("A:15", "A:7", 115)]
    [InlineData("A:60 -:-30", "A:60 -:-5 B:7", 132)]
    [InlineData("-:5", "-:8", 113)]
    [InlineData("", "", 100)]
    public void Each_heart_counts_once_whichever_copy_comes_first_and_however_often(string first, string second, int hearts)
    {
        // The expected sum is the 100 in common, plus each receipt once, plus what each computer
        // changed without one. For "A:60 -:-30" and "A:60 -:-5 B:7" that is 100 + 60 + 7 - 30 - 5
        // = 132. A receipt known to both with different amounts, 15 and 7, counts with the larger.
        foreach (var isTurned in (bool[])[false, true])
        {
            Assert.Equal(hearts, Join(Copies()).Currencies.Hearts);
            var (one, other) = Copies();
            // The result already contains the other copy, so joining that again must add nothing.
            // A fresh pair is built first, so the check doesn't depend on what the merge above did
            // to its arguments.
            Assert.Equal(hearts, Join((Join((one, Copy(other))), other)).Currencies.Hearts);

            (SaveLoadData, SaveLoadData) Copies() => isTurned ? (Played("tower", second), Played("laptop", first)) : (Played("laptop", first), Played("tower", second));
        }

        // Keeps balance and journal in step: a change with a receipt is entered under its name,
        // one without in the entry of this computer. The first 100 hearts stand in no entry, which
        // makes them the part that must not be doubled.
        static SaveLoadData Played(string computer, string changes)
        {
            var document = Document(Now);
            document.Currencies.Hearts = 100;
            var here = document.Journal.Computers[computer] = new WalletEntry { Time = Now };
            foreach (var change in changes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var (receipt, amount) = (change.Split(':')[0], int.Parse(change.Split(':')[1], CultureInfo.InvariantCulture));
                document.Currencies.Hearts += amount;
                if (receipt == "-") here.Add(new Reward(amount));
                else document.Journal.Receipts[receipt] = new WalletEntry(Now, new Reward(amount));
            }

            return document;
        }
    }

    [Fact]
    public void Of_copies_from_before_the_journal_the_larger_balances_count()
    {
        // Without a journal nothing tells which hearts are the same, so the larger of each balance
        // is taken by itself: 40 hearts from the older copy, 3 tickets from the newer. Adding up
        // would give 65 and 4.
        var (one, other) = (Document(Now), Document(Now + 1));
        (one.Journal, other.Journal) = (null!, null!);
        (one.Currencies.Hearts, other.Currencies.Hearts) = (40, 25);
        (one.Currencies.Tickets, other.Currencies.Tickets) = (1, 3);
        (one.PuzzleSaveData.Coins, other.PuzzleSaveData.Lives) = (700, 4);

        var joined = Join((one, other));
        Assert.Equal((40, 3, 700, 4), (joined.Currencies.Hearts, joined.Currencies.Tickets, joined.PuzzleSaveData.Coins, joined.PuzzleSaveData.Lives));
    }

    [Fact]
    public void An_older_version_on_the_other_computer_neither_loses_hearts_nor_makes_them_more()
    {
        var here = Document(Now);
        here.Currencies.Hearts = 160;
        here.Journal.Receipts["known"] = new WalletEntry(Now - Day, new Reward(60));
        here.Journal.Computers["laptop"] = new WalletEntry(Now, new Reward(-20));
        // Repeated because a mistake would add up: the 160 that come back already contain the
        // receipt, and counting it again would give 220, then 280.
        for (var evening = 1; evening <= 3; evening++)
        {
            // It has taken over all that is here, and leaves the journal out.
            var there = Copy(here);
            (there.TimeSave, there.Journal) = (here.TimeSave + 10, null!);
            here = Join((here, there));
            Assert.Equal(160, here.Currencies.Hearts);
        }

        // This copy is a day older than the receipt, so its 120 can't contain the 60 yet and they
        // are added: 180. The 20 that the laptop spent are not taken off.
        var before = Document(Now - 2 * Day);
        (before.Currencies.Hearts, before.Journal) = (120, null!);
        Assert.Equal(180, Join((before, here)).Currencies.Hearts);
    }

    /// <summary>The version that keeps no journal was played with later, or earlier, than the purchase here.</summary>
    [Theory]
    [InlineData(-10)]
    [InlineData(10)]
    public void What_was_bought_here_and_with_an_older_version_there_counts_on_both(int later)
    {
        // Both copies were saved after the date of the receipts, so time alone would suggest that
        // the 160 there contain them. What shows otherwise is that the purchases and bonuses
        // recorded there don't name them. Hence 185, whichever copy is newer.
        var (here, there) = (Document(Now), Document(Now + later));
        there.Journal = null!;
        (here.Currencies.Hearts, there.Currencies.Hearts) = (100 + 20 + 5, 100 + 60);
        here.Journal.Receipts["here"] = new WalletEntry(Now - Day, new Reward(20));
        here.Journal.Receipts["team_ada_7"] = new WalletEntry(Now - Day, new Reward(5));
        here.Journal.Computers["laptop"] = new WalletEntry { Time = Now };
        here.Stats.PurchaseHistory.PurchaseEntries = [new() { TransactionID = "here" }];
        here.AppliedAdminBonuses = [new() { Id = 7, UserId = "ada" }];
        there.Stats.PurchaseHistory.PurchaseEntries = [new() { TransactionID = "there" }];

        var joined = Join((here, there));
        Assert.Equal(100 + 20 + 5 + 60, joined.Currencies.Hearts);
        Assert.Equal(["here", "there"], joined.Stats.PurchaseHistory.PurchaseEntries.Select(entry => entry.TransactionID).Order());
    }

    [Fact]
    public void A_receipt_that_every_copy_has_long_known_makes_room_and_its_hearts_stay()
    {
        var (one, other) = (Document(Now), Document(Now + 1));
        foreach (var copy in (SaveLoadData[])[one, other])
        {
            copy.Currencies.Hearts = 70;
            copy.Journal.Receipts["old"] = new WalletEntry(Now, new Reward(60));
        }

        // Both copies know the receipt, and after 400 days it may be dropped. Its 60 hearts then
        // have to pass into the part of the balance that no entry accounts for, or only 10 of the
        // 70 would be left.
        _game.Stage.Pass(TimeSpan.FromDays(400));

        var joined = Join((one, other));
        Assert.Equal((70, 0), (joined.Currencies.Hearts, joined.Journal.Receipts.Count));
    }

    /// <summary>
    /// Days from now at which a subscription begins, and how many it has, in each copy. Of some, a register has told only the end ("?", or "??"
    /// in an older version).
    /// </summary>
    [Theory]
    [InlineData("0+30", "1+7", 37)]
    [InlineData("0+30 30+30", "0+7", 67)]
    [InlineData("-100+30", "0+7", 7)]
    [InlineData("0+30", "0+30", 60)]
    [InlineData("?0+30", "?5+25", 30)]
    [InlineData("?0+30", "??0+30 30+7", 37)]
    [InlineData("?0+30", "0+7 ?7+23", 37)]
    [InlineData("?0+30", "?0+7", 37)]
    public void Subscriptions_paid_for_on_two_computers_follow_each_other(string first, string second, int days)
    {
        // Lengths add up although the times overlap: 30 and 7 days give 37. A subscription that
        // ran out 70 days ago adds nothing. The same 30 days on both computers were paid for twice
        // and give 60.
        foreach (var isTurned in (bool[])[false, true])
        {
            var (one, other) = (Document(Now), Document(Now + 1));
            Pay(one, isTurned ? second : first);
            Pay(other, isTurned ? first : second);
            var joined = Join((Copy(one), other));
            Assert.Equal(Now + days * Day, joined.VipUntilUnix);
            // The receipts of this copy are already in the result, so joining it again must not
            // lengthen the subscription.
            Assert.Equal(Now + days * Day, Join((joined, one)).VipUntilUnix);
        }

        // Turns each "from+length" into an end, a receipt and a payment. VipUntilUnix is
        // overwritten each time, so the last one decides where the copy ends: "0+30 30+30" ends at
        // day 60.
        static void Pay(SaveLoadData copy, string subscriptions)
        {
            foreach (var paid in subscriptions.Split(' '))
            {
                var (from, length) = (int.Parse(paid.Trim('?').Split('+')[0], CultureInfo.InvariantCulture), int.Parse(paid.Split('+')[1], CultureInfo.InvariantCulture));
                copy.VipUntilUnix = Now + (from + length) * Day;
                var told = $"vip:{copy.VipUntilUnix}";
                // A payment made here gets a name of its own from TimeSave. One known only from
                // the register is named by its end, followed by TimeSave except in the older form.
                // So "?0+30" and "?5+25", which both end at day 30, count as one, while "?0+30"
                // and "?0+7" are two and give 37.
                var receipt = paid.StartsWith("??", StringComparison.Ordinal) ? told : paid[0] == '?' ? $"{told}:{copy.TimeSave}" : $"{copy.TimeSave} {paid}";
                (copy.Journal.Receipts[receipt] = new WalletEntry()).PayVip(length, copy.VipUntilUnix);
            }
        }
    }

    [Fact]
    public void What_only_one_copy_has_is_in_both_afterwards()
    {
        // Nothing shows that either copy has seen the other, so what one lacks isn't taken for
        // removed. In the joined lists the newer copy's entries come first, then those that only
        // the older has: [3, 1] and [2, 3] give [2, 3, 1].
        var (one, other) = (Document(Now), Document(Now + 1));
        one.PremiumChoicesData = [new("harbor", "a", 1), new("harbor", "b", 0)];
        other.PremiumChoicesData = [new("harbor", "b", 0)];
        (one.BonusPicturesList, other.BonusPicturesList) = ([3, 1], [2, 3]);
        (one.AppliedAdminBonuses, other.AppliedAdminBonuses) = ([new() { Id = 1, UserId = "me" }], [new() { Id = 1, UserId = "you" }]);
        one.AppliedNativePayments = [new() { Environment = "live", InvoiceId = "8" }];
        (one.Social_Data.userData.groupBonusAdded, one.Social_Data.userData.authorized, one.Social_Data.userData.firstName) = (true, true, "Ada");
        (one.cardsCollection.cardsState, other.cardsCollection.cardsState) = (new() { ["card"] = true }, new() { ["card"] = false });
        (one.Stats.ReviewPrompt, other.Stats.ReviewPrompt) = (new() { LastAttemptUtcTicks = 8 }, new() { ChaptersAtLastAttempt = 9 });
        one.StorageRoomDecor.PurchasedList.Add(new() { SetID = 4 });
        one.StorageRoomDecor.InstalledList = [new() { RoomDecorCategory = RoomDecorCategory.Floor, SetID = 4 }, new() { RoomDecorCategory = RoomDecorCategory.Wall, SetID = 4 }];
        other.StorageRoomDecor.InstalledList = [new() { RoomDecorCategory = RoomDecorCategory.Floor, SetID = 5 }];
        foreach (var (copy, state) in ((SaveLoadData, OfferState)[])[(one, OfferState.Purchased), (other, OfferState.Active)])
            copy.Stats.DisplayedOffers.OfferEntries = [new() { OfferMetaData = new(), OfferState = state }];
        one.PuzzleSaveData.PuzzleProgressList = [new() { LevelNumber = 1, FinishTime = DateTime.UnixEpoch }, new() { LevelNumber = 2 }];
        other.PuzzleSaveData.PuzzleProgressList = [new() { LevelNumber = 1 }];
        one.Stats.CalendarTrakerList = [new() { firstDate = DateTime.UnixEpoch, hasReceivedDailyBonus = true }];
        other.Stats.CalendarTrakerList = [new() { firstDate = DateTime.UnixEpoch }];

        var joined = Join((one, other));

        Assert.Equal([new("harbor", "b", 0), new("harbor", "a", 1)], joined.PremiumChoicesData);
        Assert.Equal([2, 3, 1], joined.BonusPicturesList);
        // The number 1 is the same in both, but the users differ, so these are two bonuses.
        Assert.Equal(["you", "me"], joined.AppliedAdminBonuses.Select(receipt => receipt.UserId));
        Assert.Equal("8", Assert.Single(joined.AppliedNativePayments).InvoiceId);
        Assert.Equal((true, "Ada"), (joined.Social_Data.userData.groupBonusAdded, joined.Social_Data.userData.firstName));
        Assert.True(joined.cardsCollection.cardsState["card"]);
        Assert.Equal((8, 9), (joined.Stats.ReviewPrompt.LastAttemptUtcTicks, joined.Stats.ReviewPrompt.ChaptersAtLastAttempt));
        Assert.Equal(4, joined.StorageRoomDecor.PurchasedList.Single().SetID);
        // On the floor the newer copy's 5 replaces 4; the wall is empty in the newer copy and
        // takes 4 from the older.
        Assert.Equal([5, 4], joined.StorageRoomDecor.InstalledList.Select(thing => thing.SetID));
        // The older copy has the purchase, so going by the newer state would lose it.
        Assert.Equal(OfferState.Purchased, joined.Stats.DisplayedOffers.OfferEntries.Single().OfferState);
        Assert.Equal([(1, true), (2, false)], joined.PuzzleSaveData.PuzzleProgressList.Select(level => (level.LevelNumber, level.FinishTime is not null)));
        Assert.True(joined.Stats.CalendarTrakerList.Single().hasReceivedDailyBonus);
    }

    [Fact]
    public void Each_chapter_and_story_counts_in_whichever_copy_it_was_read()
    {
        // Each total is 2 and harbor is in both copies, so 3 is expected, where the sum would be 4
        // and the larger total 2.
        var (one, other) = (Read(Now, "harbor", "cake"), Read(Now + 1, "harbor", "orbit"));
        // A second playthrough of harbor, finished too, which must not count as a further story.
        other.Books.Add(new BookLoadData(BookSlots.SlotId("harbor", 2)) { readingProgress = ReadingProgress.Finished });
        var joined = Join((Copy(one), other));
        Assert.Equal((3, 3), (joined.Stats.TotalChaptersCount, joined.Stats.TotalStoriesCount));
        joined = Join((joined, one));
        Assert.Equal((3, 3), (joined.Stats.TotalChaptersCount, joined.Stats.TotalStoriesCount));

        static SaveLoadData Read(int time, params string[] books)
        {
            var document = Document(time);
            foreach (var book in books)
            {
                document.Books.Add(new BookLoadData(book) { readingProgress = ReadingProgress.Finished, StartedAndFinishedChapters = [1, 1] });
                document.Stats.ReadingTrakerList.Add((book, 1, DateTime.UnixEpoch));
            }

            (document.Stats.TotalChaptersCount, document.Stats.TotalStoriesCount) = (books.Length, books.Length);
            return document;
        }
    }

    [Fact]
    public void Holes_in_a_copy_cost_nothing_but_their_place()
    {
        // The nulls stand in for lists, entries and whole objects; the hearts show that the rest
        // of the copy still counts.
        var holes = Document(Now);
        holes.Currencies.Hearts = 40;
        (holes.RecentBooks, holes.FavoriteBooksList, holes.BonusPicturesList) = ([null!, "harbor"], null!, null!);
        (holes.PuzzleSaveData.PuzzleProgressList, holes.StorageRoomDecor.PurchasedList) = ([null!], null!);
        (holes.Stats.CalendarTrakerList, holes.Stats.VipCalendarTrakerList, holes.Stats.ReviewPrompt) = ([null!], null!, null!);
        (holes.Stats.PurchaseHistory, holes.Stats.JoinUsData, holes.cardsCollection.cardsState) = (null!, null!, null!);
        foreach (var age in (int[])[-1, 1])
        {
            var other = Document(Now + age);
            // The other copy has begun its stories anew, so harbor from the copy with holes drops
            // out and cake stays alone. Hearts outlast such a beginning.
            other.Journal.Stories = other.Journal.Stories.Anew();
            other.RecentBooks = ["cake"];
            Assert.Equal((40, "cake"), (Join((Copy(holes), other)).Currencies.Hearts, Join((Copy(holes), other)).RecentBooks.Single()));
        }
    }

    /// <summary>Chapter and lines read of it in the older record and in the newer one. Older versions have counted none; no newer record at all is -1.</summary>
    [Theory]
    [InlineData(5, 1, 4, 9, "older")]
    [InlineData(5, 9, 5, 8, "older")]
    [InlineData(5, 9, 5, 9, "newer")]
    [InlineData(4, 9, 5, 1, "newer")]
    [InlineData(5, 9, 5, null, "newer")]
    [InlineData(0, 0, -1, 0, "older")]
    public void Each_book_goes_on_where_it_is_further(int chapter, int lines, int newerChapter, int? newerLines, string taken)
    {
        // The chapter decides first, so chapter 5 with 1 line beats chapter 4 with 9; within a
        // chapter the lines decide. On a tie, or where the newer record has no count to compare,
        // the newer one is taken.
        var (one, other) = (Document(Now), Document(Now + 1));
        other.Books.Add(new BookLoadData("other"));
        one.Books.Add(Book("older", chapter, lines));
        if (newerChapter >= 0) other.Books.Add(Book("newer", newerChapter, newerLines));

        var joined = Join((one, other));

        Assert.Equal(["other", "harbor"], joined.Books.Select(book => book.ID));
        // Both records have the ID harbor; the player's name is the label that tells which one was
        // taken.
        Assert.Equal(taken, joined.Books.Find("harbor")!.PlayerName);
    }

    [Fact]
    public void The_playthrough_that_was_opened_last_stays_in_play_although_another_copy_is_further_in_the_first()
    {
        // Two separate decisions: the record comes from the copy that is further, 9 lines against
        // 2, and the active playthrough from the newer copy.
        var (one, other) = (Document(Now), Document(Now + 1));
        one.Books.Add(Book("further", 5, 9));
        other.Books.Add(Book("known", 5, 2));
        other.Books.Add(new BookLoadData(BookSlots.SlotId("harbor", 2)));
        other.Books[0].ActiveSlot = 2;
        var joined = Join((one, other)).Books.Find("harbor")!;
        Assert.Equal(("further", 2), (joined.PlayerName, joined.ActiveSlot));
    }

    [Fact]
    public void The_end_of_the_last_chapter_counts_although_the_reader_stays_in_it()
    {
        var (one, other) = (Document(Now), Document(Now + 1));
        one.Books.Add(Book("at the end", 3, 5));
        other.Books.Add(Book("before it", 3, 5));
        // Chapter and lines are equal, which alone would favour the newer copy. The second number,
        // chapters finished, is 4 against 3 and tips it to the older one.
        one.Books[0].StartedAndFinishedChapters = [4, 4];
        other.Books[0].StartedAndFinishedChapters = [4, 3];
        Assert.Equal("at the end", Join((one, other)).Books.Single().PlayerName);
    }

    [Fact]
    public void What_was_undone_since_the_older_copy_stays_undone_and_what_is_owned_stays_owned()
    {
        var (one, other) = (Document(Now), Document(Now + 1));
        // Both know the laptop's entry, and only the newer copy knows the tower's. That shows it
        // was made on top of the older one, so what it lacks was removed, not missed.
        one.Journal.Computers["laptop"] = other.Journal.Computers["laptop"] = new WalletEntry { Time = Now };
        other.Journal.Computers["tower"] = new WalletEntry { Time = Now + 1 };
        one.FavoriteBooksList = ["harbor"];
        one.PremiumChoicesData = [new("harbor", "a", 1)];
        one.StorageRoomDecor.PurchasedList = one.StorageRoomDecor.InstalledList = [new() { SetID = 4 }];
        // Further along than the record below, yet it loses, because the newer copy already knew
        // it and started over.
        one.Books.Add(Book("started over", 5, 5));
        other.Books.Add(Book("begun again", 0, 1));

        var joined = Join((one, other));
        Assert.Equal((0, 0), (joined.FavoriteBooksList.Count, joined.StorageRoomDecor.InstalledList.Count));
        Assert.Equal((1, 1), (joined.PremiumChoicesData.Count, joined.StorageRoomDecor.PurchasedList.Count));
        Assert.Equal("begun again", joined.Books.Single().PlayerName);
    }

    [Fact]
    public void The_free_chapter_that_was_begun_last_stays_free_although_the_copy_from_before_was_written_later()
    {
        // TimeSave speaks for the first copy, the journal for the second, as it names the tower
        // besides the laptop. The journal has to win, or the earlier grant, harbor, would come
        // back.
        var (before, after) = (Document(Now + 1), Document(Now));
        before.Journal.Computers["laptop"] = after.Journal.Computers["laptop"] = new WalletEntry { Time = Now };
        after.Journal.Computers["tower"] = new WalletEntry { Time = Now };
        (before.FreeGrant, after.FreeGrant) = (new("", "harbor", 2, Id: 1), new("", "cake", 3, Id: 1));
        Assert.Equal("cake", Join((before, after)).FreeGrant?.Book);
    }

    [Fact]
    public void A_copy_from_before_a_new_beginning_gives_no_reading_and_one_from_before_a_deletion_nothing()
    {
        foreach (var isDeletion in (bool[])[false, true])
        {
            // The old copy has been played with since, and its clock goes ahead.
            var (old, begun) = (Document(Now + Day), Document(Now));
            old.Books.Add(Book("old", 5, 5));
            old.Stats.TotalChaptersCount = 6;
            old.BonusPicturesList = [7];
            // Of the old copy's 70 hearts 60 came by this receipt. After a new beginning they are
            // added to the 10 here; after a deletion the old copy counts for nothing and 10
            // remain.
            old.Journal.Receipts["paid"] = new WalletEntry(Now, new Reward(60));
            (old.Currencies.Hearts, begun.Currencies.Hearts) = (70, 10);
            begun.Books.Add(Book("new", 0, 1));
            // Renewing Player shuts the old copy out altogether, renewing Stories only its
            // reading.
            if (isDeletion) begun.Journal.Player = begun.Journal.Player.Anew();
            else begun.Journal.Stories = begun.Journal.Stories.Anew();

            // The first pair is copied because the second uses the same documents in the other
            // order.
            foreach (var copies in ((SaveLoadData, SaveLoadData)[])[(Copy(old), Copy(begun)), (begun, old)])
            {
                var joined = Join(copies);
                Assert.Equal(("new", 0), (joined.Books.Single().PlayerName, joined.Stats.TotalChaptersCount));
                Assert.Equal(isDeletion ? (10, 0) : (70, 1), (joined.Currencies.Hearts, joined.BonusPicturesList.Count));
            }
        }
    }

    private static SaveLoadData Join((SaveLoadData One, SaveLoadData Other) copies) => SaveMerge.Merge(copies.One, copies.Other);

    /// <summary>
    /// Going through the text gives a document that shares no object with its source. Null isn't
    /// expected, as the text was only just written.
    /// </summary>
    private static SaveLoadData Copy(SaveLoadData document) => SaveText.Read(SaveText.Write(document), out _)!;

    /// <summary>
    /// Starts from the game's empty document, since the tests add to its lists and journal without
    /// creating them.
    /// </summary>
    private static SaveLoadData Document(int time)
    {
        var document = SaveSystems.EmptyDocument();
        document.TimeSave = time;
        return document;
    }

    /// <summary>
    /// The ID is fixed, so two such records meet in a merge. Null lines stand for a record in which
    /// they weren't counted.
    /// </summary>
    private static BookLoadData Book(string name, int chapter, int? lines) => new("harbor") { PlayerName = name, Snapshots = [new() { CurrentChapterIndex = chapter, Lines = lines }] };
}
