/*
 * Runs ChapterMultipliersLoader against the game's test server, whose answer each test may replace
 * with a fault. Load puts the known multipliers into ServerManager.JsonData, starts the loader and
 * waits for its callback; Hearts then reads the merged result from the same place. What one answer
 * leaves in the preferences cache has its effect after a restart.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Store;

public sealed class ChapterMultipliersTests : IDisposable
{
    private const string Answer = """{"ChapterMultipliers":{"harbor":{"2":{"h":2},"3":{"h":0.5}},"other":{"1":{"w":3}}},"Version":7}""";

    private readonly TestGame _game = TestGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_answer_adds_to_the_configuration_at_once_and_replaces_it_at_the_next_start()
    {
        _game.Server.Faults["chapter_multipliers"] = new Fault.Instead(Answer);

        // The configuration already has 1.5 for chapter 2, so the answer's 2 does not replace it
        // yet, while chapter 3 is new and is added with 0.5. The two spellings of the book also
        // show that case does not matter.
        Load(new() { ["harbor"] = new() { [2] = new() { HeartsMultiplier = 1.5f } } });
        Assert.Equal([1.5f, 0.5f], [Hearts("Harbor", 2), Hearts("harbor", 3)]);
        Assert.Equal(3, ServerManager.JsonData!.ChapterMultipliers!.GetMultiplier("other", 1)!.WardrobeMultiplier);

        _game.Restart();
        // The server now fails, so the 2 that replaces 1.5 can only come from what was kept before
        // the restart.
        _game.Server.Faults["chapter_multipliers"] = new Fault.Status(500);
        Load(new() { ["harbor"] = new() { [2] = new() { HeartsMultiplier = 1.5f } } });
        Assert.Equal([2, 0.5f], [Hearts("harbor", 2), Hearts("harbor", 3)]);
    }

    /// <summary>
    /// The last row is valid JSON, but "first" is not a chapter number.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("no JSON")]
    [InlineData("{}")]
    [InlineData("""{"ChapterMultipliers":{"harbor":{"first":{"h":2}}}}""")]
    public void A_useless_answer_leaves_the_prices_and_what_was_kept(string answer)
    {
        _game.Server.Faults["chapter_multipliers"] = new Fault.Instead(answer);

        Load(new() { ["harbor"] = new() { [2] = new() { HeartsMultiplier = 1.5f } } });

        Assert.Equal(1.5f, Hearts("harbor", 2));
        Assert.Equal("", Preferences.GetText("ChapterMultipliers_Cache"));
    }

    [Fact]
    public void The_built_in_server_answers_the_game()
    {
        // Starts without any multipliers, so the loader has to create them from the answer.
        Load(null);

        Assert.NotNull(ServerManager.JsonData!.ChapterMultipliers);
    }

    private void Load(Dictionary<string, Dictionary<int, ChapterMultiplierData>>? known)
    {
        ServerManager.JsonData = new ServerStoriesJSONData { ChapterMultipliers = known is null ? null : new() { ChapterMultipliers = known } };
        var isDone = false;
        var host = new Timers();
        World.Add(new SceneObject("Host") { host });
        ChapterMultipliersLoader.LoadMultipliers(host, () => isDone = true);
        // The callback has to come after a failed request too, or this wait would not end.
        _game.Stage.Until(() => isDone);
    }

    private static float Hearts(string book, int chapter) => ServerManager.JsonData!.ChapterMultipliers!.GetMultiplier(book, chapter)!.HeartsMultiplier;

    private sealed class Timers : Component;
}
