/*
 * Deletes a player's account through the dialog, first against a failing server and then against a
 * working one. Hearts, the user id, a liked book and the cached letters are the traces that have
 * to survive the refusal and be gone after the agreement. Both rounds run in one game, so the
 * second starts from what the first has left untouched.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Identity;

public sealed class AccountDeletionTests
{
    [Fact]
    public void A_player_is_forgotten_only_after_the_server_has_agreed()
    {
        using var game = TestGame.Start();
        // A wrong clock doesn't hold anybody here: the servers have told the right time.
        game.Stage.UtcNow = TestGame.Day.UtcDateTime.AddDays(-3);
        game.EnterMenu();
        // 77 differs from the 30 hearts that are there after the deletion, so both outcomes can be
        // told apart.
        game.Hearts = 77;
        game.Stage.Until(() => InboxClient.Cached is not null, what: "The letters");
        var letters = InboxClient.Cached;
        FavoriteBooks.Toggle("sampler");
        Assert.Equal(1, FavoriteBooks.LikesShown("sampler"));
        var id = Game.Identity.Server.ServerManager.GetUserID();

        game.Server.Faults["account_delete"] = new Fault.Status(500);
        Delete(game, Localiz.G("account_delete_failed"));
        Assert.Equal((77, id), (game.Hearts, PlayerIdentity.UserId));

        game.Server.Faults.Clear();
        Delete(game, Localiz.G("account_delete_done"));
        // Whoever goes on playing is a new player, and may have an id already.
        Assert.NotEqual(id, PlayerIdentity.UserId);
        Assert.Equal((30, 0), (game.Hearts, FavoriteBooks.LikesShown("sampler")));
        // The reference is compared, because a new player may already have fetched letters of
        // their own.
        Assert.NotSame(letters, InboxClient.Cached);
    }

    private static void Delete(TestGame game, string answer)
    {
        // Goes through the whole dialog and returns after its answer has been closed, so the next
        // call finds no window in its way.
        AccountDeletion.AskAndDelete();
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, "account_deletion");
        game.Stage.Tap(Localiz.G("account_delete_confirm"));
        game.Stage.UntilText(answer);
        game.Stage.Tap("OK");
        game.Stage.Run(1);
    }
}
