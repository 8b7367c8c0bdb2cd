/*
 * Sends a support message through SaveUploader in a running game, waits for the outcome on
 * LoadResult and reads the team's answer from the inbox. Both tests set the player's id and the
 * stage's clock first, and subscribe before they upload, so that no outcome is missed. Fetch turns
 * the callback of the inbox's coroutine into a return value by running the stage until it has been
 * called.
 */
using R3;

namespace Velmora.Features.Tests.Identity;

public sealed class SupportTests
{
    /// <summary>The team's mailbox is one for all tests.</summary>
    private readonly string _player = Guid.NewGuid().ToString();

    [Fact]
    public void A_message_to_the_team_is_answered_in_the_inbox_until_it_has_been_read()
    {
        using var game = TestGame.Start();
        PopUpLayer.Build();
        Preferences.SetText("userID", _player);
        game.Stage.UtcNow = TestGame.Day.UtcDateTime;
        var told = new List<string>();
        using var results = SaveUploader.LoadResult.Subscribe(told.Add);

        SaveUploader.UploadPlayerSave("The lamp doesn't burn.", "{}");
        game.Stage.Until(() => told.Count > 0);
        Assert.Equal([Localiz.G("BugReportSuccess")], told);

        // A second reply would fail here just like a missing one. The unread state has to be
        // checked before the panel opens, because showing the items marks them as read.
        var reply = Assert.Single(Fetch(game).items!, item => item.kind == "reply");
        Assert.Equal(("The lamp doesn't burn.", false), (reply.orig, reply.is_read));

        InboxPanel.ShowItems(Fetch(game).items, "Messages", "");
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, "inbox");
        // This waits for the client's own count. The Fetch after it proves that the server has
        // heard of the reading too.
        game.Stage.Until(() => InboxClient.Cached!.unread_count == 0);
        Assert.Equal(0, Fetch(game).unread_count);
        InboxPanel.ShowItems([], "Messages", "Nothing yet.");
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, "inbox_empty");
    }

    [Fact]
    public void A_message_signed_with_another_secret_is_refused_and_the_player_hears_of_it()
    {
        using var game = TestGame.Start();
        Preferences.SetText("userID", _player);
        game.Stage.UtcNow = TestGame.Day.UtcDateTime;
        Settings.GameApiSecret = "somebody else's";
        var told = new List<string>();
        using var results = SaveUploader.LoadResult.Subscribe(told.Add);

        SaveUploader.UploadPlayerSave("Hello", "{}");
        game.Stage.Until(() => told.Count > 0);
        Assert.Equal([Localiz.G("SupportSendFailed")], told);
    }

    private static InboxResponse Fetch(TestGame game)
    {
        InboxResponse? answer = null;
        var done = false;
        // The flag is kept apart from the answer, so the wait would end even if the callback
        // handed over null.
        CoroutineRunner.StartRoutine(InboxClient.Fetch(list => (answer, done) = (list, true)));
        game.Stage.Until(() => done);
        return answer!;
    }
}
