/*
 * Checks which user id a player ends up with when the cloud, the device's last id and the stored
 * one compete. Resolve runs PlayerIdentity.ResolveAtStartup as a coroutine with a lookup made by
 * the test, and then the id and its state are read from static properties. Stored preferences
 * carry the state from one launch to the next. An id is provisional until it is confirmed or has
 * waited long enough, and only then may it authenticate.
 */
using System.Collections;
using GameServer = Velmora.Game.Identity.Server.ServerManager;

namespace Velmora.Features.Tests.Identity;

public sealed class PlayerIdentityTests : IDisposable
{
    /// <summary>
    /// How long the startup waits for the lookup. Resolve gives the stage one more, so a silent
    /// lookup runs into this limit and not into the test's.
    /// </summary>
    private const float Patience = 5;

    private readonly TestGame _game = TestGame.Start();

    [Theory]
    [InlineData("g_12345678901234567890", true)]
    [InlineData("Анна-1.2:3", true)]
    [InlineData("abc", true)]
    [InlineData("ab", false)]
    [InlineData(null, false)]
    [InlineData("0", false)]
    [InlineData("Editor", false)]
    [InlineData("Unavailable Player Identification", false)]
    [InlineData("a/b+c", false)]
    public void Only_real_ids_are_taken(string? id, bool isValid) => Assert.Equal(isValid, PlayerIdentity.IsValidId(id));

    /// <summary>
    /// In the third row a clear answer without an id confirms g_before. In the fourth nothing was
    /// answered, so "devicy" is ignored though it was handed over, and the id stays provisional.
    /// </summary>
    [Theory]
    // The cloud's owner goes before everybody else; then the device's last id, if the server knows one.
    [InlineData("cloudy", "devicy", true, "cloudy", "cloud")]
    [InlineData("0", "devicy", true, "devicy", "device")]
    [InlineData(null, null, true, "g_before", null)]
    [InlineData(null, "devicy", false, "g_before", null)]
    public void An_older_id_of_the_player_is_taken_up_again(string? cloud, string? device, bool answered, string expected, string? source)
    {
        Preferences.SetText(PlayerIdentity.PrefUserId, "g_before");
        Preferences.SetInt(PlayerIdentity.PrefProvisional, 1);

        Resolve(cloud, done => Answer(done, device, answered));

        Assert.Equal((expected, source), (PlayerIdentity.UserId, PlayerIdentity.RestoredFrom));
        // The replaced id is kept only when another one has taken its place.
        Assert.Equal(source is null ? null : "g_before", PlayerIdentity.ReplacedId);
        Assert.Equal(answered, PlayerIdentity.CanAuthenticate);
    }

    [Fact]
    public void A_settled_id_is_never_asked_about()
    {
        // Without the provisional mark the stored id counts as settled, and even an owner named by
        // the cloud doesn't replace it.
        Preferences.SetText(PlayerIdentity.PrefUserId, "g_settled");
        Resolve("cloudy", _ => throw new InvalidOperationException("Nobody should ask."));
        Assert.Equal("g_settled", PlayerIdentity.UserId);
        Assert.True(PlayerIdentity.CanAuthenticate);
    }

    [Fact]
    public void An_id_that_nobody_could_confirm_becomes_final_at_the_third_launch()
    {
        // GetUserID makes an id when none is stored: g_ and twenty digits.
        var id = GameServer.GetUserID();
        Assert.Matches("^g_[0-9]{20}$", id);
        for (var launch = 1; launch <= 3; launch++)
        {
            Assert.True(PlayerIdentity.IsProvisional);
            // Silence, a failure, silence again.
            Resolve(null, launch == 2 ? _ => throw new IOException("no route") : _ => Silence());
            // Launches one and two end without an answer and leave the id provisional. The third
            // ends the same way, but accepts it.
            Assert.Equal(launch == 3, PlayerIdentity.CanAuthenticate);
            // The id and its state have to be on the disk before the restart, as the next launch
            // goes on from them.
            Preferences.Flush();
            _game.Restart();
        }

        Assert.False(PlayerIdentity.IsProvisional);
        Assert.Equal(id, GameServer.GetUserID());
    }

    [Fact]
    public void The_first_id_after_a_clear_answer_is_final()
    {
        Resolve(null, done => Answer(done, null, true));
        // Resolving makes no id by itself; the next line does. As the server has already said that
        // it knows none, the new id needs no three launches.
        Assert.Empty(PlayerIdentity.UserId);
        Assert.NotEmpty(GameServer.GetUserID());
        Assert.True(PlayerIdentity.CanAuthenticate);
    }

    public void Dispose() => _game.Dispose();

    private void Resolve(string? cloud, Func<Action<string?, bool>, IEnumerator> lookup)
    {
        CoroutineRunner.StartRoutine(PlayerIdentity.ResolveAtStartup(cloud, lookup, Patience));
        _game.Stage.Until(() => PlayerIdentity.Ready, Patience + 1);
    }

    private static IEnumerator Answer(Action<string?, bool> done, string? id, bool answered)
    {
        yield return null;
        done(id, answered);
    }

    /// <summary>
    /// Never calls back and never ends, so only the limit given to ResolveAtStartup gets past it.
    /// </summary>
    private static IEnumerator Silence()
    {
        while (true) yield return null;
    }
}
