/*
 * Buys subscriptions and hearts in different ways and on several computers, and checks that the
 * end of the subscription moves by exactly the days paid for. The computers share only the folder
 * with the saved games, while each has servers of its own, so what was bought on one must reach
 * the other through the save. The tests work out the expected end themselves and compare it after
 * purchases, restarts and moves.
 */
namespace Velmora.Features.Tests.Diary;

/// <summary>Paid is paid, whoever sold it and wherever the player goes with it.</summary>
public sealed class PayingTests
{
    [Fact]
    public void Whoever_pays_in_every_way_there_is_has_each_heart_and_each_day_of_it()
    {
        using var vera = new Player { Country = "RU", HasSecondStore = false };
        vera.StartsOn(1);
        // Without a subscription the days count from now. Both values are shared with the local
        // functions below: Gets moves the end on, and Has compares with it.
        var (end, hearts) = (vera.Now, vera.Hearts);
        Gets(30, () => vera.BuysOnThePage(Purchaser.MonthlyVip));
        vera.StartsAgainLater();

        vera.HasSecondStore = true;
        vera.StartsOn(2);
        // The power fails once the payment is noted but before the reward, so the 30 days have to
        // come with the next start.
        Gets(30, () => vera.BuysAndLosesPower(Purchaser.MonthlyVip));
        hearts = vera.Hearts;
        vera.Buys("hearts_60");
        Assert.Equal(hearts + 60, vera.Hearts);

        vera.StartsOn(3);
        Gets(7, () => vera.BuysInTheWebStore(Purchaser.WeeklyVip));
        hearts = vera.Hearts;
        vera.BuysInTheWebStore("hearts_20");
        Assert.Equal(hearts + 20, vera.Hearts);

        vera.Country = "PT";
        vera.StartsOn(4);
        Gets(7, () => vera.Buys(Purchaser.WeeklyVip));
        vera.Country = "RU";

        // Another computer, whose register has never heard of her.
        hearts = vera.Hearts;
        vera.MovesTo("-laptop");
        vera.StartsOn(5);
        // Nothing has been bought here yet, so the 74 days so far (30 + 30 + 7 + 7) must have come
        // with the save.
        Has();
        Gets(7, () => vera.BuysInTheWebStore(Purchaser.WeeklyVip));
        Gets(7, () => vera.Buys(Purchaser.WeeklyVip));

        vera.MovesTo("");
        vera.StartsOn(6);
        Has();

        // The game is left open here, and knows nothing yet of what is bought there.
        vera.StartsOn(7);
        (end, hearts) = (end.AddDays(30 + 7), vera.Hearts + 20 + 60);
        // The expected sums are set beforehand, since purchases on both sides count: 30 days and
        // 20 hearts there, 7 and 60 here.
        vera.PlaysOnBoth(there: () => Buys(Purchaser.MonthlyVip, "hearts_20"), here: () => Buys(Purchaser.WeeklyVip, "hearts_60"));
        vera.StartsAgainLater();
        Has();
        vera.MovesTo("-laptop");
        vera.StartsOn(8);
        Has();

        // As after a reinstallation.
        vera.MovesTo("-new");
        vera.StartsOn(9);
        Has();
        for (var day = 10; day <= 30; day += 4) vera.StartsOn(day);
        Has();
        vera.GoesToBed();

        void Buys(params string[] packs)
        {
            foreach (var pack in packs) vera.Buys(pack);
        }

        void Gets(int days, Action buys)
        {
            buys();
            end = end.AddDays(days);
            Has();
        }

        // Hearts have only a lower bound, because presents may come on top. The end may differ by
        // ten minutes, but not by a day.
        void Has()
        {
            Assert.Equal(end, vera.VipUntil, TimeSpan.FromMinutes(10));
            Assert.True(vera.IsSubscriber);
            Assert.True(vera.Hearts >= hearts);
        }
    }

    [Fact]
    public void The_days_of_the_web_store_and_those_of_the_other_computer_are_added_up()
    {
        using var vera = new Player();
        vera.StartsOn(1);
        vera.Buys(Purchaser.WeeklyVip);
        var end = vera.VipUntil;

        // Both go on from the same second.
        vera.PlaysApart(here: () => vera.BuysInTheWebStore(Purchaser.MonthlyVip), there: () => vera.BuysInTheWebStore(Purchaser.MonthlyVip));
        vera.StartsOn(5);
        // Two months bought apart from the same end make 60 days; taking just the later end would
        // give 30.
        Assert.Equal(end.AddDays(60), vera.VipUntil, TimeSpan.FromMinutes(10));

        vera.StartsOn(6);
        // The player pays but never returns to the game, so the laptop can't know of these 30 days
        // when it sells 7 more.
        vera.PaysInTheWebStore(Purchaser.MonthlyVip);
        vera.LosesPower();
        vera.MovesTo("-laptop");
        vera.StartsOn(7);
        vera.Buys(Purchaser.WeeklyVip);
        // The first computer comes twice: the second time shows that nothing is added again after
        // the laptop has saved.
        foreach (var computer in (string[])["", "-laptop", ""])
        {
            vera.MovesTo(computer);
            vera.StartsAgainLater();
            Assert.Equal(end.AddDays(60 + 30 + 7), vera.VipUntil, TimeSpan.FromMinutes(10));
        }
    }

    [Fact]
    public void A_subscription_of_which_each_computer_is_told_counts_once()
    {
        using var vera = new Player();
        vera.StartsOn(1);
        // Both computers are told the same end from their next start on. With the 7 days bought it
        // must come to 67; adding up what each was told would give 127.
        vera.ToldVipUntil = vera.Now.AddDays(60);
        vera.PlaysApart(here: vera.LooksAtTheCards, there: () => vera.Buys(Purchaser.WeeklyVip));
        foreach (var computer in (string[])["", "-laptop", ""])
        {
            vera.MovesTo(computer);
            vera.StartsAgainLater();
            Assert.Equal(vera.ToldVipUntil.Value.AddDays(7), vera.VipUntil, TimeSpan.FromMinutes(10));
        }
    }
}
