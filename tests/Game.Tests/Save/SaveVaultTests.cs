/*
 * Plays the game against test servers, deletes its local profile and checks that the copies on the
 * servers bring the progress back. PlayAndLose() makes a profile, waits until the server has it,
 * remembers id and progress and deletes the local folders; the test then enters the menu and
 * answers the offer. Other tests make the servers fail through Faults, delete the account in the
 * middle of a save, or count the copies kept. Waits go through Stage, whose seconds also decide
 * when the next copy is due.
 */
using Newtonsoft.Json.Linq;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Save;

/// <summary>A profile is lost with its computer's disk, and comes back from the servers.</summary>
public sealed class SaveVaultTests : IDisposable
{
    private const string Offer = "We found a saved copy";

    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_deleted_profile_comes_back_with_nothing_missing()
    {
        var (id, before) = PlayAndLose();

        // New players would be led into this story first.
        ServerManager.ServerStoriesJSONDataEvent.Add(index => index.StartBooks = [new StartBooksData { langTag = ["en"], books = ["sampler"] }]);
        _game.EnterMenu();
        Stage.UntilText(Offer);
        Stage.Run(1);
        Screens.Check(Stage, "vault_offer");
        // The id is the old one before anything is restored, so it has survived the loss of the
        // folders.
        Assert.Equal(id, PlayerIdentity.UserId);
        Stage.Tap("Restore");
        Stage.UntilText("Your progress is back");
        Stage.Run(1);
        Screens.Check(Stage, "vault_restored");
        // Whatever the game still does with its old wallet.
        _game.Hearts = 1;
        Stage.Run(2);
        Stage.Tap("OK");
        // After OK the game quits, and the restored profile is compared only in the next run.
        Stage.Until(() => Device.IsQuitting);
        Assert.True(Stage.Close());

        _game.Restart();
        _game.EnterMenu();
        Assert.DoesNotContain(Stage.Texts, text => text.Contains(Offer));
        Assert.Equal(before, Progress());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_save_that_is_on_its_way_when_its_account_is_deleted_isnt_kept_for_the_next_player(bool isWritten)
    {
        _game.EnterMenu();
        WaitForCopy();
        // Until the next save is due there.
        Stage.Run(130);
        SLS.Data.FavoriteBooksList.Add("sampler");
        // Two ways for a save to be under way: handed to the vault directly, or started as a cloud
        // save and given a frame to begin.
        if (isWritten) SaveVaultClient.BackupNow("offer", SaveText.Write(SLS.Data));
        else
        {
            SLS.Instance!.Save(forceOnCloud: true);
            Stage.Frames();
        }

        SLS.Instance!.WipeForAccountDeletion();

        SLS.Instance.StartRoutine(SaveVaultClient.BringUpToDate());
        WaitForCopy();
        Assert.DoesNotContain("\"IsRed\": true", File.ReadAllText(_game.PlayerFile));
    }

    [Fact]
    public void A_vault_that_answers_only_after_the_account_was_deleted_isnt_the_next_players()
    {
        // The vault can't answer for the first 130 seconds, so no copy has been made when the save
        // below is announced and the account deleted.
        _game.Server.Faults["resolve.php"] = new Fault.Status(500);
        _game.EnterMenu();
        Stage.Run(130);
        _game.Server.Faults.Clear();
        SaveVaultClient.NotifySaved(SaveText.Write(SLS.Data));
        SLS.Instance!.WipeForAccountDeletion();

        SLS.Instance.StartRoutine(SaveVaultClient.BringUpToDate());
        WaitForCopy();
    }

    /// <summary>
    /// The file may not exist until the server has first written it, so that is asked first.
    /// </summary>
    private void WaitForCopy() =>
        Stage.Until(() => File.Exists(_game.PlayerFile) && File.ReadAllText(_game.PlayerFile).Contains("\"Blob\""), what: "The copy on the servers");

    [Fact]
    public void Killed_at_any_moment_of_it_the_profile_still_comes_back()
    {
        var (_, before) = PlayAndLose();
        var folder = Path.GetDirectoryName(Folders.Data)!;
        // Each round changes the servers' files, so they are kept aside. The folder's name must
        // not begin with data, or LoseProfile() would delete it.
        Copy(_game.PlayersFolder, Path.Combine(folder, "servers-then"));
        // Frames between the tap and the kill. Either the offer comes again and a second try
        // succeeds, or the profile is back already; both have to end in the same progress.
        foreach (var frames in (int[])[0, 1, 2, 3, 5, 8, 20])
        {
            _game.EnterMenu();
            Stage.UntilText(Offer);
            Stage.Tap("Restore");
            Stage.Frames(frames);
            _game.Kill();

            _game.EnterMenu();
            if (Stage.Texts.Any(text => text.Contains(Offer)))
            {
                Stage.Tap("Restore");
                Stage.UntilText("Your progress is back");
                _game.Restart();
                _game.EnterMenu();
            }

            // The frame count is in both tuples only so that a failure names the moment.
            Assert.Equal((frames, before), (frames, Progress()));
            _game.Restart();
            LoseProfile();
            // Copy() doesn't overwrite, so the old files have to go first.
            Directory.Delete(_game.PlayersFolder, recursive: true);
            Copy(Path.Combine(folder, "servers-then"), _game.PlayersFolder);
        }
    }

    [Theory]
    [InlineData("pull.php", null)]
    [InlineData("pull.php", """{"ok":true,"blob_b64":"H4sI","content_sha1_raw":"00"}""")]
    [InlineData("pull.php", "<html>")]
    public void A_copy_that_is_spoiled_on_its_way_changes_nothing(string address, string? answer)
    {
        PlayAndLose();
        _game.EnterMenu();
        Stage.UntilText(Offer);
        var fresh = _game.Hearts;
        // Null stands for a server error; otherwise the given text replaces the answer, once as
        // JSON with a spoiled blob and once as a page.
        _game.Server.Faults[address] = answer is null ? new Fault.Status(500) : new Fault.Instead(answer);
        Stage.Tap("Restore");
        Stage.UntilText("Your progress couldn’t be restored");
        Stage.Run(1);
        Stage.Tap("OK");
        // A failed restore must leave a game that can go on and save; it doesn't quit as a
        // successful one does.
        Assert.True(SLS.Instance!.SaveNow());
        _game.Server.Faults.Clear();

        // The copy still waits.
        _game.Restart();
        _game.EnterMenu();
        Stage.UntilText(Offer);
        Assert.Equal(fresh, _game.Hearts);
        Stage.Tap("Not now");
        Stage.Run(1);
        Assert.False(Device.IsQuitting);
    }

    [Fact]
    public void Copies_are_made_now_and_then_and_only_of_what_is_new()
    {
        _game.EnterMenu();
        Stage.Until(() => Copies() == 1);
        _game.Hearts = 50;
        // The hearts have changed, but 60 seconds are too soon for a second copy. The 61 that
        // follow bring the wait past two minutes.
        Stage.Run(60);
        Assert.Equal(1, Copies());
        Stage.Run(61);
        _game.Hearts = 51;
        Stage.Until(() => Copies() == 2);
    }

    [Fact]
    public void A_vault_whose_record_was_lost_keeps_copies_again()
    {
        _game.EnterMenu();
        Stage.Until(() => Copies() == 1);
        Assert.True(Stage.Close());
        File.WriteAllText(_game.PlayerFile, "");
        Directory.Delete(Path.Combine(_game.PlayersFolder, "before"), recursive: true);

        _game.RestartWithServers();
        _game.EnterMenu();
        _game.Hearts = 51;
        Stage.Until(() => Copies() == 1, 300);
    }

    [Fact]
    public void A_vault_that_once_refused_keeps_copies_again_although_it_gives_no_second_token()
    {
        _game.EnterMenu();
        Stage.Until(() => Copies() == 1);
        // This answer has no token and stays in force to the end, so the client has to go on with
        // the one it got at first, even after the 403.
        _game.Server.Faults["resolve.php"] = new Fault.Instead($$"""{ "ok": true, "account_uuid": "{{PlayerIdentity.UserId}}", "status": "active" }""");
        _game.Server.Faults["push_check.php"] = _game.Server.Faults["backup.php"] = new Fault.Status(403);
        SaveLater(hearts: 51);
        Assert.Equal(1, Copies());

        _game.Server.Faults["push_check.php"] = _game.Server.Faults["backup.php"] = null;
        SaveLater(hearts: 52);
        // The refused save of 51 hearts left no copy, so this one is the second.
        Assert.Equal(2, Copies());

        void SaveLater(int hearts)
        {
            Stage.Run(121);
            _game.Hearts = hearts;
            Assert.True(SLS.Instance!.SaveNow());
            Stage.Run(2);
        }
    }

    [Fact]
    public void Starting_over_keeps_the_old_game_in_the_vault()
    {
        _game.EnterMenu();
        Stage.Run(5);
        _game.Hearts = 1234;
        SLS.Instance!.ResetProgress();
        // The reason tells this copy from the regular ones.
        Stage.Until(() => Directory.GetFiles(_game.PlayersFolder).Any(file => File.ReadAllText(file).Contains("\"Reason\": \"pre_reset\"")));
    }

    /// <summary>
    /// Adds up over the files of the players; one without a vault record counts as none.
    /// </summary>
    private int Copies() => Directory.GetFiles(_game.PlayersFolder).Sum(file => (JObject.Parse(File.ReadAllText(file))["SaveVault"]?["Copies"] as JArray)?.Count ?? 0);

    /// <summary>The player's id, and what they had.</summary>
    private (string Id, string Progress) PlayAndLose()
    {
        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        _game.Tap();
        _game.LeaveBook();
        SLS.Data.FavoriteBooksList.Add("sampler");
        SLS.Data.Social_Data.userData.chaptersPass = 3;
        SLS.Data.cardsCollection.cardsState["sampler_card"] = true;
        _game.Hearts = 77;
        SLS.ResourcesR3.PuzzleCoinsR3.Value = 4321;
        Stage.Run(121);
        // Saves again on each poll until the server's file shows the 77 hearts, since a single
        // save may come before the next copy is due.
        Stage.Until(() => SLS.Instance!.SaveNow() && Directory.GetFiles(_game.PlayersFolder).Any(file => File.ReadAllText(file).Contains("\"Hearts\": 77")), 600, "The copy");
        var (id, progress) = (PlayerIdentity.UserId, Progress());
        _game.Restart();
        LoseProfile();
        return (id, progress);
    }

    private void LoseProfile()
    {
        // The pattern also takes folders whose names only begin with data. The servers' files are
        // not among them and stay.
        foreach (var folder in Directory.GetDirectories(Path.GetDirectoryName(Folders.Data)!, "data*")) Directory.Delete(folder, recursive: true);
        if (Directory.Exists(Folders.Cache)) Directory.Delete(Folders.Cache, recursive: true);
        // Without a restart the old profile would still be in memory.
        _game.Restart();
    }

    /// <summary>All that belongs to the player; not when, where and for how long they have played since.</summary>
    private static string Progress()
    {
        var save = JObject.Parse(SaveText.Write(SLS.Data));
        save.Remove("TimeSave");
        save.Remove("Journal");
        ((JObject)save["Stats"]!).Remove("SessionJournalList");
        return save.ToString();
    }

    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in Directory.GetFiles(from)) File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
    }
}
