/*
 * Checks how GlobalTime learns the country, the zone and a trusted time, and how it keeps them.
 * Place answers with country and zone, First and Second with a time. The constructor prepares an
 * answer for all three and sets the device's clock months away from them, so a result shows
 * whether it came from a service or from the device. Most tests call Refresh first, then change
 * faults, clock or region, and watch what GlobalTime does by itself, after another update or after
 * a restart.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class GlobalTimeTests : IDisposable
{
    /// <summary>
    /// Pieces of the services' addresses, used as keys of Faults.
    /// </summary>
    private const string Place = "/json";
    private const string First = "/api/Time/current/zone";
    private const string Second = "/api/timezone/";

    private readonly TestGame _game = TestGame.Start();

    public GlobalTimeTests()
    {
        // A device whose owner has set the clock to the last day of the year.
        _game.Stage.UtcNow = new DateTime(2026, 12, 31, 23, 0, 0);
        _game.Server.Faults[Place] = new Fault.Instead("""{"country":"RU","timezone":"Europe/Moscow"}""");
        _game.Server.Faults[First] = new Fault.Instead("""{"year":2026,"month":3,"day":2,"hour":15,"minute":4,"seconds":5}""");
        _game.Server.Faults[Second] = new Fault.Instead("""{"datetime":"2026-03-02T16:04:05.123456+03:00"}""");
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Each row names the failing services, their fault, and the expected country and time.
    /// 15:04:05 is the answer of First, and 31 December is the device's own clock. When Place fails
    /// there is no zone to ask about, so the device's clock is used although First and Second would
    /// answer. Month 13 is well-formed JSON but no date, and counts as a failure.
    /// </summary>
    public static TheoryData<string[], Fault, string, DateTime> Failures => new()
    {
        { [], new Fault.Close(), "RU", new(2026, 3, 2, 15, 4, 5) },
        { [First], new Fault.Status(500), "RU", new(2026, 3, 2, 13, 4, 5) },
        { [First], new Fault.Instead("<html>"), "RU", new(2026, 3, 2, 13, 4, 5) },
        { [First], new Fault.Instead("""{"year":2026,"month":13}"""), "RU", new(2026, 3, 2, 13, 4, 5) },
        { [First, Second], new Fault.Close(), "RU", new(2026, 12, 31, 23, 0, 0) },
        { [First, Second], new Fault.Empty(), "RU", new(2026, 12, 31, 23, 0, 0) },
        { [Place], new Fault.Status(403), "", new(2026, 12, 31, 23, 0, 0) },
        { [Place, First, Second], new Fault.Close(), "", new(2026, 12, 31, 23, 0, 0) },
    };

    [Theory]
    [MemberData(nameof(Failures))]
    public void Each_source_may_fail_and_a_time_is_found_nevertheless(string[] failing, Fault fault, string country, DateTime time)
    {
        foreach (var address in failing) _game.Server.Faults[address] = fault;

        Refresh();

        Assert.Equal(country, GlobalTime.CountryCod);
        // The tolerance covers the seconds that the stage runs while the answers are on their way.
        Assert.Equal(time, GlobalTime.CurrentLocalDateTime, TimeSpan.FromSeconds(10));
    }

    [Fact]
    public void An_answer_that_comes_after_its_time_out_changes_nothing()
    {
        // The answer needs longer than the game waits for it. Refresh ends without it, and the two
        // further seconds let it arrive, so the country would be filled in if late answers were
        // still heeded.
        _game.Server.Faults[Place] = new Fault.Slow(TimeSpan.FromSeconds(3.5));

        Refresh();
        _game.Stage.Run(2);

        Assert.Equal("", GlobalTime.CountryCod);
        Assert.False(GlobalTime.CountryIsFresh);
    }

    [Fact]
    public void The_time_runs_on_by_itself_and_outlives_the_run()
    {
        // First says 15:04:05 in Moscow, three hours ahead of UTC, so the moment is 12:04:05 UTC.
        // Five hours later that makes 20:04:05 local and 17:04:05 UTC, whatever the device's 15:30
        // says.
        _game.Stage.UtcNow = new DateTime(2026, 3, 2, 15, 30, 0);
        Refresh();
        _game.Stage.UtcNow = _game.Stage.UtcNow.AddHours(5);
        _game.Server.Faults["/"] = new Fault.Close();

        _game.Restart();
        GlobalTime.UpdateTimeAndIpInfo();

        Assert.Equal("RU", GlobalTime.CountryCod);
        Assert.Equal("+03:00", GlobalTime.TimeZoneOffset);
        // The country was read from the cache and not confirmed by a service in this run.
        Assert.False(GlobalTime.CountryIsFresh);
        Assert.Equal(new DateTime(2026, 3, 2, 20, 4, 5), GlobalTime.CurrentLocalDateTime, TimeSpan.FromSeconds(10));
        Assert.Equal(new DateTimeOffset(2026, 3, 2, 17, 4, 5, TimeSpan.Zero).ToUnixTimeSeconds(), GlobalTime.IntUnixEpochCurrentTime, 10.0);
    }

    [Fact]
    public void Without_a_network_an_old_cache_still_tells_the_country()
    {
        Refresh();
        _game.Stage.UtcNow = _game.Stage.UtcNow.AddHours(9);
        _game.Server.Faults["/"] = new Fault.Close();
        _game.Restart();
        // Without the reference moment the cached time is of no use, while country and zone are
        // still stored. The next update has to write a new moment, and with no service answering
        // it is taken from the device's clock.
        Preferences.Delete("GlobalTime_Cache_Epoch");

        GlobalTime.UpdateTimeAndIpInfo();
        _game.Stage.Until(() => Preferences.Has("GlobalTime_Cache_Epoch"), 9, "A new reference moment");

        Assert.Equal("RU", GlobalTime.CountryCod);
        Assert.Equal("Europe/Moscow", GlobalTime.TimeZone);
        Assert.Equal(_game.Stage.UtcNow, GlobalTime.CurrentLocalDateTime, TimeSpan.FromSeconds(1));
    }

    /// <summary>
    /// Five hours leave the cache in use and seven do not. A changed zone makes the services be
    /// asked even after one hour or none.
    /// </summary>
    [Theory]
    [InlineData(5, 0, false)]
    [InlineData(7, 0, true)]
    [InlineData(1, 2, true)]
    [InlineData(0, -2, true)]
    public void The_services_are_asked_again_when_hours_have_passed_or_the_clock_was_moved(int hours, int movedBy, bool asked)
    {
        _game.Stage.UtcNow = new DateTime(2026, 3, 2, 15, 4, 5);
        Refresh();
        _game.Server.Faults[Place] = new Fault.Instead("""{"country":"PT","timezone":"Europe/Lisbon"}""");

        // The trusted time moves with the device's UTC clock; what gives a moved clock away is the zone that went with it.
        _game.Stage.Pass(TimeSpan.FromHours(hours));
        if (movedBy != 0) _game.Stage.Zone = TimeZoneInfo.CreateCustomTimeZone("Moved", TimeSpan.FromHours(movedBy), "Moved", "Moved");
        GlobalTime.UpdateTimeAndIpInfo();
        // A request that must not happen can't be waited for, so the stage runs for a second to
        // give it the chance to show.
        if (asked) _game.Stage.Until(() => GlobalTime.CountryCod == "PT", 9, "The new country");
        else _game.Stage.Run(1);

        Assert.Equal(asked ? "PT" : "RU", GlobalTime.CountryCod);
    }

    [Fact]
    public void A_country_that_nobody_could_tell_is_asked_for_until_it_is_known()
    {
        _game.Server.Faults[Place] = new Fault.Close();
        Refresh();
        // Null takes the fault away and lets the test server answer. No update is called here:
        // GlobalTime has to ask again by itself within 70 seconds.
        _game.Server.Faults[Place] = null;
        _game.Stage.Until(() => GlobalTime.CountryCod.Length > 0, 70, "The country");
    }

    /// <summary>
    /// The cached country is still young, so nothing but the changed region can make the next run
    /// ask again.
    /// </summary>
    [Fact]
    public void Whoever_sets_their_device_to_another_country_is_looked_for_again()
    {
        Refresh();
        (Device.Region, _game.Server.Faults[Place]) = ("PT", null);
        _game.Restart();
        GlobalTime.UpdateTimeAndIpInfo();
        _game.Stage.Until(() => GlobalTime.CountryCod == "PT", 9, "The new country");
    }

    [Theory]
    [InlineData(-3)]
    [InlineData(3)]
    public void A_clock_that_is_moved_while_the_game_runs_moves_no_time(int days)
    {
        Refresh();
        var local = GlobalTime.CurrentLocalDateTime;
        // With the services closed nothing can correct the time. It has to grow by the 20 seconds
        // that the stage runs and ignore the jump of three days in either direction.
        _game.Server.Faults["/"] = new Fault.Close();

        _game.Stage.UtcNow = _game.Stage.UtcNow.AddDays(days);
        _game.Stage.Run(20);

        Assert.Equal(local.AddSeconds(20), GlobalTime.CurrentLocalDateTime, TimeSpan.FromSeconds(1));
    }

    [Fact]
    public void After_a_long_sleep_the_services_tell_how_long_it_was()
    {
        Refresh();
        // The new answer is ready before the clock jumps: 15:04:05 and eight hours make 23:04:05.
        // GlobalTime has to notice the jump and ask without being told to.
        _game.Server.Faults[First] = new Fault.Instead("""{"year":2026,"month":3,"day":2,"hour":23,"minute":4,"seconds":5}""");

        _game.Stage.UtcNow = _game.Stage.UtcNow.AddHours(8);
        _game.Stage.Until(() => GlobalTime.CurrentLocalDateTime.Hour == 23, 9, "The new time");
    }

    [Fact]
    public void Another_zone_changes_the_players_clock_and_no_wait()
    {
        Refresh();
        var utc = GlobalTime.UtcNow;
        // The cache is young and would otherwise keep the services from being asked. Tokyo's
        // 21:04:05 at +09:00 and Moscow's 15:04:05 at +03:00 are both 12:04:05 UTC, so only the
        // local hour may change.
        GlobalTime.ForceClearCache();
        _game.Server.Faults[Place] = new Fault.Instead("""{"country":"JP","timezone":"Asia/Tokyo"}""");
        _game.Server.Faults[First] = new Fault.Instead("""{"year":2026,"month":3,"day":2,"hour":21,"minute":4,"seconds":5}""");

        Refresh();

        Assert.Equal(21, GlobalTime.CurrentLocalDateTime.Hour);
        Assert.Equal(utc, GlobalTime.UtcNow, TimeSpan.FromSeconds(10));
    }

    /// <summary>
    /// The rows hold characters with a meaning in an address: &amp; and ? belong to a query, and
    /// two dots step up a folder. Such a zone is dropped, while the country from the same answer is
    /// kept.
    /// </summary>
    [Theory]
    [InlineData("Europe/Lisbon&key=1")]
    [InlineData("../../admin")]
    [InlineData("Europe/Lisbon?x")]
    public void A_zone_that_could_lead_elsewhere_is_not_used(string zone)
    {
        _game.Server.Faults[Place] = new Fault.Instead($$"""{"country":"PT","timezone":"{{zone}}"}""");

        Refresh();

        Assert.Equal("PT", GlobalTime.CountryCod);
        Assert.Equal("", GlobalTime.TimeZone);
    }

    /// <summary>
    /// Starts an update and runs the stage until the moment of the last synchronisation is stored.
    /// If that key is already there from an earlier call, the wait can end before a new answer has
    /// come.
    /// </summary>
    private void Refresh()
    {
        GlobalTime.UpdateTimeAndIpInfo();
        _game.Stage.Until(() => Preferences.Has("GlobalTime_Cache_LastSyncUtc"), 60, "A trusted time");
    }
}
