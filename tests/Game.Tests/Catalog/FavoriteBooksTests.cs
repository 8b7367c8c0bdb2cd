/*
 * Follows a favourite from the tap on a heart through the preferences and the save to the count of
 * likes. Tests that involve the server go through Begin, which restarts the game and waits for an
 * expected count, and WaitForServer, which reads from the player's file which state of the heart
 * has arrived. Each tap should be waited for before the next one if it is to be reported by
 * itself.
 */
using System.Text.RegularExpressions;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Catalog;

public sealed class FavoriteBooksTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Favourites_marked_before_there_was_a_save_move_into_it()
    {
        // The empty entries between and behind the semicolons must be dropped.
        Preferences.SetText("VM_FavBooks", "a;;b;");
        Assert.Equal(["a", "b"], FavoriteBooks.All());

        _game.LoadSave();
        Assert.Equal(["a", "b"], FavoriteBooks.All());
        Assert.Equal(["a", "b"], SLS.Data.FavoriteBooksList);

        // Toggle returns the new state: false when the book was taken out, true when it was put
        // back. It comes back at the end, hence "b;a", and the preferences are still written
        // although there is a save.
        Assert.False(FavoriteBooks.Toggle("a"));
        Assert.True(FavoriteBooks.Toggle("a"));
        Assert.Equal("b;a", Preferences.GetText("VM_FavBooks"));
    }

    [Fact]
    public void The_heart_on_a_cover_counts_the_player_in()
    {
        _game.LoadSave();
        _game.Server.Faults["book_likes"] = new Fault.Instead("""{"likes":{"liked":9,"unloved":0}}""");
        var card = new SceneObject("Card", Place.Center(400, 500));
        World.Add(card);
        // A favourite which the server's count of 0 does not include.
        SLS.Data.FavoriteBooksList.Add("unloved");
        FavoriteBooks.EnsureLikesLoaded(SLS.Instance);
        FavoriteBooks.AttachCardHeart(card, "liked", 1);
        _game.Stage.UntilText("9");

        // The first tap turns 9 into 10. The second follows at once on the same heart, and 10 must
        // still stand there.
        _game.Stage.Tap("9");
        _game.Stage.Tap("10");
        Assert.Contains("10", _game.Stage.Texts);

        // Taking this heart back must stop at 0 and not show -1.
        FavoriteBooks.Toggle("unloved");
        Assert.Equal(0, FavoriteBooks.LikesShown("unloved"));
    }

    [Fact]
    public void A_heart_counts_at_the_next_start_too_until_its_player_goes()
    {
        Begin(likes: 0);
        // On, off and on again, each state confirmed before the next tap. Three taps must still
        // leave one like at the next start.
        foreach (var isRed in new[] { true, false, true })
        {
            FavoriteBooks.Toggle("sampler");
            WaitForServer(isRed);
        }

        Begin(likes: 1);

        // The servers hear of the last tap when they have forgotten the player.
        _game.Server.Faults["track"] = new Fault.Status(503);
        // Off and on again while reports fail, so the heart is red when the account is deleted.
        FavoriteBooks.Toggle("sampler");
        FavoriteBooks.Toggle("sampler");
        AccountDeletion.AskAndDelete();
        _game.Stage.Run(0.5f);
        _game.Stage.Tap(Localiz.G("account_delete_confirm"));
        _game.Stage.UntilText(Localiz.G("account_delete_done"));
        _game.Server.Faults.Clear();
        // Reports held back by the fault can only get through now, after the deletion, and must
        // not bring the like back.
        Reports.Sent(_game);
        Assert.Equal(0, FavoriteBooks.LikesShown("sampler"));
        Begin(likes: 0);
    }

    [Fact]
    public void A_heart_that_was_never_reported_comes_with_the_save()
    {
        Begin(likes: 0);
        // Writing to the list directly goes past Toggle, so no tap is reported and only the save
        // can carry this heart.
        SLS.Data.FavoriteBooksList.Add("sampler");
        SLS.Instance!.StartRoutine(SaveVaultClient.BringUpToDate());
        WaitForServer(isRed: true);
        Begin(likes: 1);

        // It was tapped while the clock was years ahead; and somebody has looked for the place where players are given something.
        var ahead = DateTimeOffset.UtcNow.AddYears(2).ToUnixTimeSeconds();
        // Replaces only the digits behind "Tapped" and "Heard", which puts both times two years
        // ahead. A tap made now must still win over them.
        var known = Regex.Replace(File.ReadAllText(_game.PlayerFile), @"(?<=""(Tapped|Heard)"": )\d+", $"{ahead}");
        // The opening brace is cut from the old text, because a new one with an extra entry is put
        // in front.
        File.WriteAllText(_game.PlayerFile, $"{{ \"Hearts\": 50, {known[1..]}");
        FavoriteBooks.Toggle("sampler");
        WaitForServer(isRed: false);
        Begin(likes: 0);
    }

    [Fact]
    public void The_heart_on_a_preview_is_made_once_and_belongs_to_the_book_shown_last()
    {
        _game.LoadSave();
        var title = new SceneObject("Title", Place.Center(800, 200));
        World.Add(title);
        FavoriteBooks.AttachHeart(title, "first");
        FavoriteBooks.AttachHeart(title, "second");

        // Single demands that the second call reused the button of the first instead of adding
        // another.
        title.Children.Single().Need<Button>().Click();

        Assert.Equal(["second"], FavoriteBooks.All());
    }

    private void Begin(int likes)
    {
        _game.Restart();
        _game.EnterMenu();
        // The file and its key must exist as well, because the tests read and change that file
        // afterwards.
        _game.Stage.Until(() => File.Exists(_game.PlayerFile) && File.ReadAllText(_game.PlayerFile).Contains("\"Key\"") && FavoriteBooks.LikesShown("sampler") == likes, what: $"{likes} likes");
        // After another second the count is checked again, so a number that was only passed
        // through does not count.
        _game.Stage.Run(1);
        Assert.Equal(likes, FavoriteBooks.LikesShown("sampler"));
    }

    /// <summary>
    /// Searches the whole text and not one book's entry, so it tells something only while "sampler"
    /// is the one book with a heart.
    /// </summary>
    private void WaitForServer(bool isRed) =>
        _game.Stage.Until(() => File.ReadAllText(_game.PlayerFile).Contains($"\"IsRed\": {(isRed ? "true" : "false")}"), what: "The heart on the server");
}
