namespace Velmora.Game.Tests.Save;

public sealed class SaveMergeTests
{
    private const int Now = 1000;

    /// <summary>Chapters and time of the local save, then of the cloud's.</summary>
    [Theory]
    [InlineData(5, 900, 6, 100, true)]
    [InlineData(5, 900, 5, 901, true)]
    [InlineData(5, 900, 5, 900, false)]
    [InlineData(5, 900, 4, 901, true)]
    [InlineData(5, 0, 5, 999, false)]
    [InlineData(5, 0, 5, 1001, true)]
    [InlineData(0, 900, 0, 0, false)]
    public void The_copy_that_is_further_is_taken(int chapters, int time, int cloudChapters, int cloudTime, bool takesCloud)
    {
        var (local, cloud) = (Document(chapters, time), Document(cloudChapters, cloudTime));

        Assert.Same(takesCloud ? cloud : local, SaveMerge.Merge(local, cloud, Now));
    }

    [Fact]
    public void The_cloud_copy_keeps_what_only_this_device_has()
    {
        var (local, cloud) = (Document(1, 1), Document(2, 2));
        (local.Currencies.Hearts, local.Currencies.Tickets) = (40, 1);
        (cloud.Currencies.Hearts, cloud.Currencies.Tickets) = (25, 3);
        (local.PuzzleSaveData.Coins, cloud.PuzzleSaveData.Lives) = (700, 4);
        local.PremiumChoicesData = [new("harbor", "a", 1), new("harbor", "b", 0)];
        cloud.PremiumChoicesData = [new("harbor", "b", 0)];
        (local.BonusPicturesList, cloud.BonusPicturesList) = ([3, 1], [2, 3]);
        (local.AppliedAdminBonuses, cloud.AppliedAdminBonuses) = ([new() { Id = 1, UserId = "me" }], [new() { Id = 1, UserId = "you" }]);
        local.AppliedNativePayments = [new() { Environment = "live", InvoiceId = "8" }];
        local.Social_Data.userData.groupBonusAdded = true;
        local.cardsCollection.cardsState = new() { ["card"] = true };
        cloud.cardsCollection.cardsState = new() { ["card"] = false };
        local.Stats.adJournalList = [new() { placeID = "here" }];
        cloud.Stats.adJournalList = [new() { placeID = "there" }];
        cloud.Stats.ReviewPrompt = new() { ChaptersAtLastAttempt = 9 };
        local.Stats.ReviewPrompt = new() { LastAttemptUtcTicks = 8 };

        var merged = SaveMerge.Merge(local, cloud, Now);

        Assert.Same(cloud, merged);
        Assert.Equal((40, 3), (merged.Currencies.Hearts, merged.Currencies.Tickets));
        Assert.Equal((700, 4), (merged.PuzzleSaveData.Coins, merged.PuzzleSaveData.Lives));
        Assert.Equal([new("harbor", "b", 0), new("harbor", "a", 1)], merged.PremiumChoicesData);
        Assert.Equal([2, 3, 1], merged.BonusPicturesList);
        Assert.Equal(["you", "me"], merged.AppliedAdminBonuses.Select(receipt => receipt.UserId));
        Assert.Equal("8", Assert.Single(merged.AppliedNativePayments).InvoiceId);
        Assert.True(merged.Social_Data.userData.groupBonusAdded);
        Assert.True(merged.cardsCollection.cardsState["card"]);
        Assert.Equal("here", Assert.Single(merged.Stats.adJournalList).placeID);
        Assert.Equal((8, 9), (merged.Stats.ReviewPrompt.LastAttemptUtcTicks, merged.Stats.ReviewPrompt.ChaptersAtLastAttempt));
    }

    /// <summary>Chapter and number of variables in the local record and in the cloud's; no cloud record at all is -1.</summary>
    [Theory]
    [InlineData(5, 1, 4, 9, "local")]
    [InlineData(5, 9, 5, 8, "local")]
    [InlineData(5, 9, 5, 9, "cloud")]
    [InlineData(4, 9, 5, 1, "cloud")]
    [InlineData(0, 0, -1, 0, "local")]
    public void Each_book_goes_on_where_it_is_further(int chapter, int variables, int cloudChapter, int cloudVariables, string taken)
    {
        var (local, cloud) = (Document(1, 1), Document(2, 2));
        cloud.Books.Add(new BookLoadData("other"));
        local.Books.Add(Book("local", chapter, variables));
        if (cloudChapter >= 0) cloud.Books.Add(Book("cloud", cloudChapter, cloudVariables));

        var merged = SaveMerge.Merge(local, cloud, Now);

        Assert.Equal(["other", "harbor"], merged.Books.Select(book => book.ID));
        Assert.Equal(taken, merged.Books.Find("harbor")!.PlayerName);
    }

    [Fact]
    public void A_local_save_that_stays_takes_over_nothing_but_cards()
    {
        var (local, cloud) = (Document(2, 2), Document(1, 1));
        cloud.Currencies.Hearts = 500;
        cloud.BonusPicturesList = [1];
        cloud.cardsCollection.cardsState = new() { ["card"] = true };

        var merged = SaveMerge.Merge(local, cloud, Now);

        Assert.Equal(0, merged.Currencies.Hearts);
        Assert.Empty(merged.BonusPicturesList);
        Assert.True(merged.cardsCollection.cardsState["card"]);
    }

    private static SaveLoadData Document(int chapters, int time)
    {
        var document = SaveSystems.EmptyDocument();
        document.Stats.TotalChaptersCount = chapters;
        document.TimeSave = time;
        return document;
    }

    private static BookLoadData Book(string name, int chapter, int variables) => new("harbor")
    {
        PlayerName = name,
        Snapshots = [new() { CurrentChapterIndex = chapter, GlobalVariables = Enumerable.Range(0, variables).ToDictionary(i => $"A.{i}", i => i) }],
    };
}
