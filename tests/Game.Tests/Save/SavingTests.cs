/*
 * Exercises the save system inside a started TestGame: when a request turns into a write, what the
 * caller is told, and what the next load finds after a quit, a kill or a refused disk. A test
 * usually loads the save, changes its Data, asks for a write and then reads the stored "Data" text
 * or reloads the game. Writes are counted by their log lines, which the constructor starts to
 * collect and Dispose stops. The runs that kill whole processes are begun once by the class
 * fixture, and two tests only wait for their outcome.
 */
namespace Velmora.Game.Tests.Save;

public sealed class SavingTests : IClassFixture<SavingTests.KilledGames>, IDisposable
{
    private readonly KilledGames _killed;
    private readonly TestGame _game = TestGame.Start();
    private readonly List<string> _log = [];

    public SavingTests(KilledGames killed)
    {
        _killed = killed;
        // The event belongs to Log and not to this test, so Dispose has to take the handler off
        // again, or lines of later tests would land in this list. Field initializers run before
        // this line, so whatever TestGame.Start logs is not counted.
        Log.Written += Note;
    }

    private static string PreferenceFolder => Path.Combine(Folders.Data, "preferences");

    [Fact]
    public void Requests_close_together_are_one_write_and_all_are_told()
    {
        var saves = _game.LoadSave();

        var requests = new List<Task<bool>>();
        for (var line = 1; line <= 10; line++)
        {
            saves.Data.Stats.LastPhraseTechId = $"line {line}";
            requests.Add(saves.Save());
            _game.Stage.Frames();
        }

        Assert.DoesNotContain(requests, request => request.IsCompleted);
        _game.Stage.Until(() => requests.TrueForAll(request => request.IsCompleted));
        Assert.All(requests, request => Assert.True(request.Result));
        Assert.Single(_log, "Save progress");
        Assert.Contains("line 10", Preferences.GetText("Data"));
    }

    [Fact]
    public void What_is_changed_while_a_write_runs_is_in_the_next()
    {
        var saves = _game.LoadSave();
        var first = saves.Save(forceOnCloud: true);
        _game.Stage.Frames();

        // Changed after frames have run for the first request, so the value may miss that write.
        // The second request must still bring it to the store, which the reload checks.
        saves.Data.LevelUp = 5;
        var second = saves.Save(forceOnCloud: true);
        _game.Stage.Until(() => second.IsCompleted);

        Assert.All([first, second], saved => Assert.True(saved.Result));
        Assert.Equal(5, _game.Reload().Data.LevelUp);
    }

    [Fact]
    public void A_new_players_document_is_saved_and_names_its_owner_though_nothing_has_happened_yet()
    {
        CoroutineRunner.StartRoutine(PlayerIdentity.ResolveAtStartup(null, null, 0));
        _game.Stage.Until(() => PlayerIdentity.Ready);
        var player = Identity.Server.ServerManager.GetUserID();
        _game.LoadSave();
        _game.Stage.Run(2);
        // The test never asks for a save. The owner's id can be found after the kill only if the
        // game wrote the new document by itself while the stage ran.
        _game.Kill();
        Assert.Equal(player, _game.LoadSave().Data.OwnerUserId);
    }

    [Fact]
    public void Nothing_new_is_not_written_again()
    {
        var saves = _game.LoadSave();

        Assert.True(saves.SaveNow());
        // True means that the data is stored, not that something was written: the second call also
        // returns true, but logs that it was skipped.
        Assert.True(saves.SaveNow());

        Assert.Single(_log, "Save progress");
        Assert.Single(_log, "Save skipped: data unchanged.");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Pausing_and_quitting_write_at_once_and_so_does_every_later_request(bool quits)
    {
        var saves = _game.LoadSave();
        saves.Data.LevelUp = 1;

        if (quits) World.TellQuit();
        else World.TellPause(true);
        // No frame runs between the pause or quit and this check, so the write must be finished
        // when the call returns. The same holds below for SLS.Save, which after a pause or quit
        // may no longer wait for later frames.
        Assert.Contains("\"LevelUp\":1", Preferences.GetText("Data"));

        saves.Data.LevelUp = 2;
        SLS.Save();
        Assert.Contains("\"LevelUp\":2", Preferences.GetText("Data"));
    }

    [Fact]
    public void A_disk_that_refuses_is_told_and_the_next_write_brings_everything()
    {
        var saves = _game.LoadSave();
        saves.SaveNow();
        var before = Preferences.GetText("Data");

        // A plain file now bears the folder's name, so nothing can be written beneath it. The real
        // folder keeps its content and is moved back later.
        Directory.Move(PreferenceFolder, PreferenceFolder + "-away");
        File.WriteAllText(PreferenceFolder, "in the way");
        saves.Data.LevelUp = 7;
        saves.Data.Stats.ReviewPrompt.LastAttemptUtcTicks = 70;
        Assert.False(saves.SaveNow());
        // A failed write must leave the stored text and the persisted review time (still 0) as
        // they were, while the data in memory keeps its 7. That is why the next write that
        // succeeds can bring both changes, 7 and 70.
        Assert.Equal(before, Preferences.GetText("Data"));
        Assert.Equal(0, saves.LastPersistedReviewAttemptUtcTicks);
        Assert.Equal(7, saves.Data.LevelUp);

        File.Delete(PreferenceFolder);
        Directory.Move(PreferenceFolder + "-away", PreferenceFolder);
        Assert.True(saves.SaveNow());
        Assert.Equal(70, saves.LastPersistedReviewAttemptUtcTicks);
        Assert.Equal(7, _game.Reload().Data.LevelUp);
    }

    [Fact]
    public void A_full_disk_is_told_once_and_tried_until_there_is_room()
    {
        _game.EnterMenu();
        var isFull = true;
        // The lambda reads the variable at each call, so setting isFull later fills or frees the
        // disk without a new handler.
        _game.Stage.DiskRefuses = _ => isFull;
        _game.Hearts = 77;
        _game.Stage.UntilText("Your game isn’t being saved");
        Screens.Check(_game.Stage, "save_refused");
        _game.Stage.Tap("OK");
        _game.Stage.Run(20);
        Assert.DoesNotContain("Your game isn’t being saved", _game.Stage.Texts);

        isFull = false;
        // Nothing is changed after the disk has room again, so 77 can arrive only through a retry
        // by the game itself.
        _game.Stage.Until(() => Preferences.GetText("Data").Contains("\"Hearts\":77"), 6, "The next try");

        isFull = true;
        _game.Hearts = 78;
        // Closing is refused while 78 is unsaved. "Try again" asks to quit once more; the second
        // attempt meets a disk that is still full and is refused too, and only the third, with
        // room, may close.
        Assert.False(_game.Stage.Close());
        _game.Stage.Run(1);
        Screens.Check(_game.Stage, "save_refused_at_the_end");
        _game.Stage.Tap("Try again");
        _game.Stage.Until(() => Device.IsQuitting);
        Assert.False(_game.Stage.Close());
        _game.Stage.Run(1);
        isFull = false;
        _game.Stage.Tap("Try again");
        _game.Stage.Until(() => Device.IsQuitting);
        Assert.True(_game.Stage.Close());
        Assert.Contains("\"Hearts\":78", Preferences.GetText("Data"));
    }

    [Fact]
    public void The_backup_follows_at_most_every_half_minute()
    {
        var saves = _game.LoadSave();
        saves.Data.LevelUp = 1;
        saves.SaveNow();
        // After 29 seconds the backup must still hold level 1, although level 2 was saved. Two
        // more make 31, so the next save is copied as well: the backup goes from 1 to 3.
        _game.Stage.Run(29);
        saves.Data.LevelUp = 2;
        saves.SaveNow();
        Assert.Contains("\"LevelUp\":1", Backup());

        _game.Stage.Run(2);
        saves.Data.LevelUp = 3;
        saves.SaveNow();
        Assert.Contains("\"LevelUp\":3", Backup());

        static string Backup() => File.ReadAllText(Path.Combine(Folders.Data, "save_backup.json"));
    }

    [Fact]
    public void Before_the_load_nothing_is_saved()
    {
        // This system is put into the world without being loaded. If it saved now, its empty data
        // would take the place of the player's stored save.
        var saves = new SaveLoadSystem();
        World.Add(new SceneObject("Save") { saves });

        Assert.False(saves.SaveNow());
        Assert.Empty(saves.GetRecentBooks().Books);
        SLS.Save();
        Assert.False(Preferences.Has("Data"));
    }

    [Fact]
    public void Whichever_write_fails_what_was_told_is_saved()
    {
        _game.LoadSave();
        var saved = 0;
        for (var failing = 1; failing <= 12; failing++)
        {
            var writes = 0;
            // Exactly one write in each round is refused, the one whose number equals failing. The
            // counter is declared inside the loop, so every round starts again at zero, and
            // Interlocked keeps it right if writes come from several threads.
            _game.Stage.DiskRefuses = _ => Interlocked.Increment(ref writes) == failing;
            for (var i = 0; i < 3; i++)
            {
                // Long enough for a file of its own.
                SLS.Data.Stats.LastPhraseTechId = new string('.', 9000);
                var level = ++SLS.Data.LevelUp;
                if (SLS.Instance!.SaveNow()) saved = level;
                // Longer than the half minute between backups, so each of the three saves can also
                // write one and the refusal can hit that file too.
                _game.Stage.Run(31);
            }

            _game.Kill();
            // The loaded level may be newer than the last one reported as saved, because a save
            // can reach the disk and still report failure, but it may never be older. Three is the
            // number of raises in a round.
            Assert.InRange(_game.LoadSave().Data.LevelUp, saved, saved + 3);
            Assert.Empty(Directory.GetFiles(Folders.Data, "save_damaged_*"));
        }
    }

    [Fact]
    public void A_killed_game_shows_again_what_a_player_has_seen() => _killed.FinishPlaying();

    [Fact]
    public void A_killed_game_finds_what_it_was_told_is_saved() => _killed.FinishSaving();

    public void Dispose()
    {
        Log.Written -= Note;
        _game.Dispose();
    }

    private void Note(LogLevel level, string text, string stack)
    {
        // Lines may be logged from other threads than the test's, and List is not made for adding
        // from several at once.
        lock (_log) _log.Add(text);
    }

    /// <summary>Games in processes of their own, which are played and killed while the other tests run.</summary>
    public sealed class KilledGames
    {
        /// <summary>
        /// These tasks start when the fixture is built, before the first test of the class, so the
        /// slow runs use the time of the other tests.
        /// </summary>
        private readonly Task _played = Task.WhenAll(Task.Run(() => Bench.PlayKills.Run(kills: 2, seed: 1)), Task.Run(() => Bench.PlayKills.Run(kills: 2, seed: 2)));
        private readonly Task _saved = Task.Run(() => Bench.SaveKills.Run(kills: 5));

        // Nobody may await them here: the game's own thread goes on only in its frames.
        internal void FinishPlaying() => _played.GetAwaiter().GetResult();

        /// <summary>
        /// Blocks until the runs are over. A run that failed throws its own exception here,
        /// unwrapped, so the test that asks for it fails and not the whole fixture.
        /// </summary>
        internal void FinishSaving() => _saved.GetAwaiter().GetResult();
    }
}
