/*
 * Checks what three listeners learn of a chapter: the game's own reports, the partner and an
 * outside service. The constructor puts recorders in place of the last two before a test acts. The
 * first test reads a whole chapter as a player would; the others call StartChapterPassing and
 * FinishChapterPassing directly, to try odd identifiers and a chapter that is broken off. A finish
 * takes its duration from the start before it and its sums from SLS.Data.BaseResourceFlow, which
 * it then clears.
 */
namespace Velmora.Features.Tests.Analytics;

/// <summary>What others learn of a reader.</summary>
public sealed class ReadingReportsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    /// <summary>
    /// Both lists are live: they grow with the calls made after the recorder was put in place.
    /// </summary>
    private readonly IReadOnlyList<string> _partner;
    private readonly IReadOnlyList<string> _outside;

    /// <summary>
    /// The services are static, so every test sets its own recorders and doesn't read the calls of
    /// the one before.
    /// </summary>
    public ReadingReportsTests()
    {
        (PartnerProgram.Service, _partner) = Recorder.Of<IPartnerProgram>();
        (MobileAnalytics.Service, _outside) = Recorder.Of<IMobileAnalytics>();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_chapter_is_told_of_from_its_first_line_to_its_end()
    {
        _game.OpenBook("sampler", 1);
        _game.BeginAs("Wren");
        // The starting point of all balances below: 100 - 10 for the choice is 90, and the reward
        // of 5 makes 95.
        _game.Hearts = 100;
        _game.ReadUntil("Up, for hearts.");
        _game.Choose("Up, for hearts.");
        _game.ReadUntil("Chapter 1 complete");
        _game.LeaveBook();

        string[] reading = ["chapter_", "choice_", "premium_", "wardrobe_", "currency_"];
        // The fields named here are left out of the lines, and the prefixes keep only what belongs
        // to reading. The starter balance is a currency change too and has to be dropped apart.
        var sent = Reports.Sent(_game, "choice_id", "options_json", "last_node", "sec_in_chapter")
            .Where(line => reading.Any(line.StartsWith) && !line.Contains("starter_balance"));
        // The order counts as well as the text. The skipped variant costs 25 against a balance of
        // 90, so could_afford is true. Progress is fragments seen of all fragments, 10 / 21 = 47.6
        // percent, and stays below 100 in a finished chapter because the player passes only one
        // branch.
        Assert.Equal(
            [
                "chapter_start {book_id:sampler,chapter:1}",
                "choice_shown {book_id:sampler,chapter_num:1,options_count:4,premium_count:2}",
                "choice_made {book_id:sampler,chapter_num:1,option_index:1,was_premium:1,currency:Hearts,cost:10,text:Up, for hearts.}",
                "currency_change {currency_type:hearts,amount:-10,balance_after:90,source:sampler_1,book_id:sampler,chapter_num:1}",
                "premium_choice {book_id:sampler,chapter_num:1,cost:10,balance_after:90}",
                "wardrobe_skip {book_id:sampler,chapter_num:1,skipped_variant_index:2,premium_cost:25,current_balance:90,could_afford:true}",
                "choice_shown {book_id:sampler,chapter_num:1,options_count:2,premium_count:0}",
                "choice_made {book_id:sampler,chapter_num:1,option_index:0,was_premium:0,currency:,cost:0,text:Run!}",
                "chapter_complete {book_id:sampler,chapter:1,hearts_spent:10,premium_choices_made:1,premium_choices_total:1}",
                "currency_change {currency_type:hearts,amount:5,balance_after:95,source:chapter_reward,book_id:sampler,chapter_num:1}",
                "chapter_exit {book_id:sampler,chapter_num:1,progress_percent:47.6,hearts_balance:95,tickets_balance:3,exit_reason:user_exit," +
                "fragments_seen:10,fragments_total:21,choices_made:2,resumed:false,chapter_finished:true}",
            ],
            sent);
        Assert.Contains("LevelStart sampler:ch1", _partner);
        Assert.Contains(_partner, call => call.StartsWith("LevelEnd sampler:ch1 True 0 "));
        Assert.Contains("CurrencySpent hearts 10 story_progress 90", _partner);
        Assert.Contains(_outside, call => call.StartsWith("ReportEvent ChapterStart") && call.EndsWith("\"UniqueID\":\"sampler\"}"));
        Assert.Contains(_outside, call => call.StartsWith("ReportEvent ChapterEnd") && call.EndsWith("\"HeartsSpent\":10,\"HeartsEarned\":0,\"TicketsSpent\":0,\"TicketsEarned\":0}"));
    }

    /// <summary>
    /// The identifier is read as book, chapter and version between dashes. A chapter that is no
    /// number is reported as 0 and opens no level with the partner; an identifier without dashes
    /// gives neither report.
    /// </summary>
    [Theory]
    [InlineData("MyBook-3-v1", "chapter_start {book_id:MyBook,chapter:3}", "LevelStart mybook:ch3")]
    [InlineData("abc-x-v1", "chapter_start {book_id:abc,chapter:0}", null)]
    [InlineData("abc", null, null)]
    public void A_chapter_is_known_by_its_identifier(string identifier, string? reported, string? level)
    {
        _game.EnterMenu();
        // UniqueID differs from the book in the identifier, which shows that the level's name is
        // made from the identifier, in small letters.
        AnalyticsC.StartChapterPassing(new ChapterAnalyticsData { Identifier = identifier, UniqueID = "book" });
        // SingleOrDefault gives null when nothing was told, which the null cases expect, and
        // throws if the start was told twice.
        Assert.Equal(reported, Reports.Sent(_game).SingleOrDefault(line => line.StartsWith("chapter_start")));
        Assert.Equal(level, _partner.SingleOrDefault(call => call.StartsWith("LevelStart")));
        // The outside service gets the identifier as it stands, even where the other two are told
        // nothing.
        Assert.Contains($$"""ReportEvent ChapterStart {"Identifier":"{{identifier}}","UniqueID":"book"}""", _outside);
    }

    [Fact]
    public void A_chapter_that_was_left_for_another_book_is_not_complete()
    {
        _game.EnterMenu();
        var chapter = new ChapterAnalyticsData { Identifier = "harbor-2-v1", UniqueID = "harbor" };
        AnalyticsC.StartChapterPassing(chapter);
        // The partner gets the duration with its fraction, beginning with "7.", and the outside
        // service the whole seconds, 7.
        _game.Stage.Run(7.5f);
        // Set by hand, since no hearts are really spent here. The 4 must show up in the report and
        // be back at 0 afterwards.
        SLS.Data.BaseResourceFlow = new BaseResourceFlow { spentHearts = 4 };
        AnalyticsC.FinishChapterPassing(chapter, completed: false);
        Assert.Contains(_partner, call => call.StartsWith("LevelEnd harbor:ch2 False 0 7."));
        Assert.Contains(_outside, call => call.Contains("\"Completed\":0,\"Duration\":7,\"HeartsSpent\":4,"));
        Assert.DoesNotContain(Reports.Sent(_game), line => line.StartsWith("chapter_complete"));
        // A chapter that was broken off doesn't raise LevelUp.
        Assert.Equal((0, 0), (SLS.Data.LevelUp, SLS.Data.BaseResourceFlow.spentHearts));

        // An older version has counted seven.
        Preferences.SetInt("LevelUp", 7);
        // The old count is taken over and the finished chapter added, 7 + 1 = 8, and the old key
        // is removed so that it can't be added again. No new start came before this finish, so its
        // Duration is 0 and not another 7.
        AnalyticsC.FinishChapterPassing(chapter, completed: true);
        Assert.Equal((8, false), (SLS.Data.LevelUp, Preferences.Has("LevelUp")));
        Assert.Contains(_outside, call => call.Contains("\"Completed\":1,\"Duration\":0,"));
    }
}
