/*
 * Checks the player's balances, which are changed through the reactive values in ResourcesR3 or
 * through UseCurrencies and must agree with the saved Data. It also checks the keys under which
 * reports name a source.
 */
namespace Velmora.Game.Tests.Save;

public sealed class WalletTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    [Fact]
    public void Whatever_was_won_last_is_there_after_the_window_was_closed()
    {
        var saves = _game.LoadSave();
        // Six changes follow each other without a frame between them. The write on quitting must
        // hold the last one, 25, and not an earlier one.
        for (var hearts = 20; hearts <= 25; hearts++) saves.ResourcesR3.HeartsR3.Value = hearts;
        saves.ResourcesR3.PromptR3.Value = 3;
        World.TellQuit();

        saves = _game.Reload();
        Assert.Equal((25, 3), (saves.ResourcesR3.HeartsR3.Value, saves.ResourcesR3.PromptR3.Value));
    }

    [Theory]
    [InlineData(4, -10, 0)]
    [InlineData(4, int.MinValue, 0)]
    [InlineData(int.MaxValue - 4, 10, int.MaxValue)]
    public void A_balance_stays_within_its_limits(int balance, int change, int result)
    {
        var saves = _game.LoadSave();
        saves.ResourcesR3.TicketsR3.Value = balance;
        // 4 - 10 would be -6 and stops at 0. int.MaxValue - 4 + 10 doesn't fit into an int and
        // must stop at int.MaxValue instead of turning negative.
        saves.UseCurrencies(new Reward(Tickets: change));
        Assert.Equal((result, result), (saves.ResourcesR3.TicketsR3.Value, saves.Data.Currencies.Tickets));
    }

    [Theory]
    [InlineData("  Daily Bonus!! ", "daily_bonus")]
    [InlineData("--", "earned")]
    [InlineData(null, "earned")]
    public void Reports_name_a_source_by_its_key(string? source, string key) =>
        Assert.Equal(key, SaveLoadSystem.NormalizeFlowKey(source, "earned"));

    public void Dispose() => _game.Dispose();
}
