/*
 * Checks that a season's reward of 200 coins is paid once, however often the game starts and
 * whether or not the server learns of it. Three finished chapters earn it, and Enter waits until
 * the season is available, because the reward comes with a start and not with the chapter.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Engagement;

public sealed class SeasonTests : IDisposable
{
    private TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void What_the_player_does_brings_a_reward_at_the_next_start_once()
    {
        Enter();
        var coins = SLS.ResourcesR3.PuzzleCoinsR3.Value;
        for (var i = 0; i < 3; i++) BattlePassManager.TrackChapterCompleted();
        Stage.Run(1);
        // The first start pays the coins, and the second must leave the sum as it is.
        for (var start = 0; start < 2; start++)
        {
            _game.Restart();
            Enter();
            Assert.Equal(coins + 200, SLS.ResourcesR3.PuzzleCoinsR3.Value);
        }
    }

    [Fact]
    public void A_reward_is_there_once_although_the_server_never_heard_of_it()
    {
        Enter();
        var coins = SLS.ResourcesR3.PuzzleCoinsR3.Value;
        for (var i = 0; i < 3; i++) BattlePassManager.TrackChapterCompleted();
        Stage.Run(1);
        for (var start = 0; start < 3; start++)
        {
            _game.Restart();
            // From then on, nobody hears that the reward has come.
            if (start < 2) BattlePassManager.OnRewardsReceived.Add(_ => _game.Server.Faults["battlepass"] = new Fault.Close());
            Enter();
            Stage.Until(() => SLS.ResourcesR3.PuzzleCoinsR3.Value == coins + 200);
            _game.Kill();
            // Lets the next start reach the server, which then may offer the same reward again.
            _game.Server.Faults.Clear();
        }
    }

    public void Dispose() => _game.Dispose();

    private void Enter()
    {
        _game.EnterMenu();
        Stage.Until(() => BattlePassManager.IsAvailable, what: "The season");
        Stage.Run(1);
    }
}
