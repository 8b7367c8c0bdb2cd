/*
 * Pins the exact JSON text of a save: which members it names, in what order, and how enums, dates,
 * durations and tuples are written. Two tests compare the output with literal text; a third writes
 * a filled document, reads it back with an unknown member added and expects the same text again. A
 * member that is renamed, moved or given another default therefore shows up here as a changed
 * string.
 */
namespace Velmora.Game.Tests.Save;

public sealed class SaveTextTests
{
    /// <summary>
    /// UTC, so it is written with a Z; the tests derive other kinds of time from it.
    /// </summary>
    private static readonly DateTime Noon = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void The_text_names_every_member_in_its_order()
    {
        // Members left unset, such as Stats, don't appear in the expected text, while empty lists
        // appear as [].
        var document = new SaveLoadData
        {
            IsTutorialActive = "",
            Settings = new SettingsData { SoundIsEnable = true },
            Currencies = new CurrenciesData { Hearts = 7, LastStartedTicketRecoveryTime = Noon.AddTicks(1234567) },
            Books =
            [
                new BookLoadData("harbor#s2")
                {
                    // The enum comes out as its number, 1, and the Cyrillic letters of the key
                    // unescaped.
                    Snapshots = [new StorySnapshot { Type = ESnapshotType.LastCheckpoint, GlobalVariables = new Dictionary<string, int> { ["Relations.Ада"] = -1 } }],
                    DownloadedChaptersVersion = new() { [1] = "12" },
                },
            ],
            PuzzleSaveData = new PuzzleSaveData(),
            StorageRoomDecor = new StorageRoomDecor { DecorAnalyticsList = [new DecorAnalyticsData { SessionTime = TimeSpan.FromMinutes(90) }] },
            BaseResourceFlow = new BaseResourceFlow { spentHearts = 3 },
        };

        // The literal is broken only to be readable: ReplaceLineEndings("") joins its lines, as
        // the writer puts out a single one. The 1234567 ticks of 100 nanoseconds show as .1234567,
        // and a date that was not set as year 1 without a Z.
        Assert.Equal(
            """
            {"VIPSubscriptionState":false,"VipUntilUnix":0,"ChatAgeConfirmed":false,"IsTutorialActive":"",
            "Settings":{"SoundIsEnable":true,"MusicIsEnable":false,"FrameRate":30},
            "Currencies":{"Hearts":7,"Tickets":0,"LastStartedTicketRecoveryTime":"2026-03-02T12:00:00.1234567Z","AmountRestoredTickets":2147483647},
            "AppliedAdminBonuses":[],"AppliedNativePayments":[],"IsActiveChapter":false,
            "Books":[{"ID":"harbor#s2","Snapshots":[{"Type":1,"GlobalVariables":{"Relations.Ада":-1},"CurrentChapterIndex":0,"CurrentMusic":0}],
            "readingProgress":0,"StartedAndFinishedChapters":[0,0],
            "PlayerHairChoice":0,"PlayerClothesChoice":0,"PlayerRaceChoice":0,"PlayerGenderChoice":0,
            "WasCurrentChapterPaid":false,"NeedToInitializeNewChapter":false,"SuppressCatchUpRedirect":false,"ActiveSlot":0,
            "DownloadedChaptersVersion":{"1":"12"}}],
            "TimeSave":0,"cardsCollection":{"wasRestoreFromPremiumChoices":false,"cardsState":{}},
            "BonusPicturesList":[],"CardGalleryVisibility":[],"FavoriteBooksList":[],"LevelUp":0,
            "PuzzleSaveData":{"PuzzleProgressList":[],"Coins":0,"Prompt":0,"Lives":0,"Timer":"0001-01-01T00:00:00"},
            "StorageRoomDecor":{"PurchasedList":[],"InstalledList":[],
            "DecorAnalyticsList":[{"SessionTime":"01:30:00","MoneySpent":0,"MoneyHeartsSpent":0,"MoneyPuzzleCoinsSpent":0}]},
            "BaseResourceFlow":{"earnedHearts":0,"earnedTickets":0,"spentHearts":3,"spentTickets":0,"premiumChoicesTotal":0,"premiumChoicesMade":0}}
            """.ReplaceLineEndings(""),
            SaveText.Write(document));
    }

    [Fact]
    public void Statistics_come_in_their_order_with_triples_and_local_times()
    {
        // The same hour without a kind is written without a Z, unlike the UTC time in the triple
        // below, so the kind of a DateTime matters to the text.
        var stats = new UserStats { SessionJournalList = [new SessionData { StartDateTime = DateTime.SpecifyKind(Noon, DateTimeKind.Unspecified), DurationInSeconds = 1.5f }] };
        stats.ReadingTrakerList.Add(("harbor", 2, Noon));

        var text = SaveText.Write(new SaveLoadData { Stats = stats });

        // Contains rather than Equal, because other members of the document surround the
        // statistics. The parts of the triple are named only Item1 to Item3.
        Assert.Contains(
            """
            "Stats":{"FirstLoadDateTime":"0001-01-01T00:00:00","PlayerHasntStartedFirstStory":false,"PlayerHasHadVIPEver":false,"RateGiftReceived":false,
            "LastOpenedChapterN":0,"TotalChaptersCount":0,"TotalStoriesCount":0,"TotalVideoAdCount":0,"TotalShopOpeningsCount":0,
            "PlayerConfirmedPush":false,"BookLoadSolverExistAtFirstInstall":false,
            "SessionJournalList":[{"StartDateTime":"2026-03-02T12:00:00","DurationInSeconds":1.5}],"EnglishLanguage":false,"Language":43,"isNoAds":false,
            "adJournalList":[],"PlayerRatingTrackers":[],
            "ReviewPrompt":{"LastAttemptUtcTicks":0,"ChaptersAtLastAttempt":0,"PuzzlesAtLastAttempt":0},
            "CalendarTrakerList":[],"VipCalendarTrakerList":[],
            "ReadingTrakerList":[{"Item1":"harbor","Item2":2,"Item3":"2026-03-02T12:00:00Z"}],"WasShownChapterSwitcher":false,
            "JoinUsData":{"WasJoined":false,"ShownTimes":[],"TimesFinishedChapters":[]},"DisplayedOffers":{"OfferEntries":[]},
            "PurchaseHistory":{"PurchaseEntries":[]},"PurchaseCurrencyShortage":{"MissingCurrencies":[]}}
            """.ReplaceLineEndings(""),
            text);
    }

    [Fact]
    public void A_document_read_back_gives_the_same_text_without_what_nobody_knows()
    {
        var document = SaveSystems.EmptyDocument();
        // A local time has to come back as one, or the second text would differ.
        document.Stats.ReadingTrakerList.Add(("harbor", 2, DateTime.SpecifyKind(Noon, DateTimeKind.Local)));
        document.Stats.PurchaseHistory.PurchaseEntries.Add(new PurchaseEntry
        {
            InAppData = new InAppData
            {
                marketID = "hearts.1",
                eShopSection = EShopSection.Hearts,
                saleItemSet = new SaleItemSet { priceInGBP = 0.99f, OfferConfiguration = new OfferConfiguration { BasicOfferInfo = new BasicOfferInfo { Duration = TimeSpan.FromHours(2) } } },
            },
        });
        document.Books.Add(new BookLoadData("harbor") { Snapshots = [new StorySnapshot { GlobalVariables = new Dictionary<string, int> { ["A.b"] = 1 } }] });
        var text = SaveText.Write(document);

        // Index 1 is just behind the opening brace. The unknown member is skipped, and the reading
        // still counts as whole.
        var back = SaveText.Read(text.Insert(1, "\"FromTheFuture\":{\"a\":[1]},"), out var isWhole);

        Assert.True(isWhole);
        Assert.Equal(text, SaveText.Write(back!));
        // The other writer has to give the same text, so a change to the form of one must be made
        // in both.
        Assert.Equal(text, JsonMapper.WriteTolerantly(document));
    }
}
