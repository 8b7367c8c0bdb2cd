namespace Velmora.Features.Tests.Diary;

/// <summary>All stories are started over in the middle of everything.</summary>
public sealed class StartingOverTests
{
    [Fact]
    public void The_books_are_unread_and_the_evening_goes_on()
    {
        using var ada = new Player();
        ada.StartsOn(1);
        ada.Buys("hearts_60");
        ada.ReadsTheFreeStory();
        ada.StartsOn(2);
        ada.BeginsTheFreeStory();
        var hearts = ada.Hearts;

        // The goal of the first chapter waits for its player.
        ada.StartsOver();
        Assert.Equal(hearts + 5, ada.Hearts);
        Assert.Empty(SLS.Data.Books);
        Assert.Equal((0, null), (SLS.Data.RecentBooks.Count, SLS.Data.Stats.LastOpenedStoryID));

        ada.ReadsTheFreeStory();
        Assert.Equal(2, ada.Streak);
        // Nobody greets her as a stranger.
        Assert.True(Preferences.Has(InitStart.ShowPolicyNewKey));
    }
}
