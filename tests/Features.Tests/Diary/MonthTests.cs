namespace Velmora.Features.Tests.Diary;

/// <summary>Two people have been given this game, and each has it for a month. What must be true of every day says <see cref="Player.GoesToBed"/>.</summary>
public sealed class MonthTests
{
    [Theory]
    [InlineData("PT")]
    [InlineData("RU")]
    public void Who_tries_everything_gets_each_thing_once(string country)
    {
        using var ada = new Player { Country = country };
        ada.StartsOn(1);
        ada.Reads("cake");
        ada.StartsAgainLater();

        ada.StartsOn(2);
        ada.Reads("cake");
        ada.BuysTheOffer();

        ada.StartsOn(3);
        ada.PlaysWithTheLamps();
        ada.LooksIntoTheChat();

        ada.StartsOn(4);
        ada.BuysARug();
        ada.ReadsTheFreeStory();

        ada.StartsOn(5);
        ada.ReadsTheFreeStory();
        ada.Buys("hearts_60");
        ada.StartsAgainLater();

        ada.StartsOn(6);
        ada.Buys(Purchaser.WeeklyVip);
        ada.ReadsTheFreeStory();

        ada.StartsOn(7);
        ada.PlaysWithTheLamps();
        ada.StartsAgainLater();

        // A weekend away, with the other computer.
        var hearts = ada.Hearts;
        ada.MovesTo("-laptop");
        ada.StartsOn(12);
        // Whom she likes to play is known there, so the day's presents come at once: one for everybody, one for subscribers.
        Assert.Equal(hearts + 3 + 6, ada.Hearts);
        Assert.True(ada.IsSubscriber);
        ada.Reads("snowbound");
        ada.StartsOn(13);

        ada.MovesTo("");
        ada.StartsOn(14);
        Assert.False(ada.IsSubscriber);
        ada.Reads("harbor");
        for (var day = 15; day <= 30; day += 2) ada.StartsOn(day);
        ada.GoesToBed();
    }

    [Fact]
    public void Who_likes_none_of_the_books_is_shown_another_in_the_first_days()
    {
        using var finn = new Player();
        string[] books = ["orbit", "snowbound", "harbor", "teahouse"];
        for (var day = 1; day <= books.Length; day++)
        {
            finn.StartsOn(day);
            finn.LooksInto(books[day - 1]);
        }

        finn.GoesToBed();
        Assert.Contains(finn.WindowsSoFar, window => window.Contains("Not your story?"));
    }

    [Fact]
    public void Who_only_wants_to_read_is_left_alone()
    {
        using var wren = new Player(onlyReads: true);
        string[] books = ["cake", "cake", "cake", "cake", "teahouse"];
        for (var day = 1; day <= 30; day++)
        {
            wren.StartsOn(day);
            if (day <= books.Length) wren.Reads(books[day - 1]);
            if (day <= 3) wren.StartsAgainLater();
        }

        wren.GoesToBed();
        Assert.True(wren.WishesSoFar <= 12, $"{wren.WishesSoFar} windows have wanted something.");
    }
}
