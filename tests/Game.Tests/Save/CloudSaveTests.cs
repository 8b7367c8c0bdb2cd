/*
 * Plays the game against a second copy of its save that lies outside the data folder, and checks
 * which of the two documents wins at the start and when the window gets the focus back. The usual
 * path is to enter the menu, change the data, save with the copy forced, then restart or tamper
 * with the copy and look at what the game holds. Progress, times, a reset or a document put in
 * place may each speak for a different side, so the tests set these signs against one another.
 * Time passes only as the stage runs, which is why a short run follows most saves before the copy
 * is relied on.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Save;

/// <summary>The copy of the save that outlives the game's own folder, and may be shared with another computer.</summary>
public sealed class CloudSaveTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    /// <summary>
    /// Lies beside the data folder, not in it, so deleting the data leaves the copy alone. The path
    /// is worked out anew at each use and changes along with Folders.Data.
    /// </summary>
    private static string Copy => Path.Combine($"{Folders.Data}-saved-games", "regularsave.json");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_next_computer_goes_on_where_the_last_one_stopped()
    {
        _game.EnterMenu();
        SLS.Data.FavoriteBooksList.Add("sampler");
        _game.Hearts = 77;
        // No save is asked for in this test: the changes have to reach the copy through the
        // running time and the closing alone.
        Stage.Run(16);
        Assert.True(Stage.Close());
        var id = PlayerIdentity.UserId;

        // The first restart ends the game that uses the folder before it is deleted. The second
        // one begins on the empty device, so the id and the hearts can only come from the copy.
        _game.Restart();
        Directory.Delete(Folders.Data, recursive: true);
        _game.Restart();
        _game.EnterMenu();
        Assert.Equal((id, 77), (PlayerIdentity.UserId, _game.Hearts));
        Assert.Equal(["sampler"], SLS.Data.FavoriteBooksList);
        Assert.DoesNotContain(Stage.Texts, text => text.Contains("saved copy"));
    }

    [Fact]
    public void On_two_computers_with_one_folder_the_further_game_goes_on_with_what_is_left()
    {
        _game.EnterMenu();
        SLS.Data.FavoriteBooksList.Add("sampler");
        _game.Hearts = 90;
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Run(1);
        // The shared folder is remembered now, because Copy follows Folders.Data and would point
        // elsewhere after the first move.
        var (first, second, shared) = (Folders.Data, $"{Folders.Data}-of-the-other", Path.GetDirectoryName(Copy)!);

        MoveTo(second);
        Assert.Equal(90, _game.Hearts);
        // Five chapters make this the further game, although it has fewer hearts. Back on the
        // first computer 20 hearts must be left, not 90: what was spent may not return by taking
        // the larger number.
        SLS.Data.Stats.TotalChaptersCount = 5;
        SLS.Data.BonusPicturesList.Add(7);
        _game.Hearts = 20;
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Run(1);

        MoveTo(first);
        Assert.Equal((5, 20), (SLS.Data.Stats.TotalChaptersCount, _game.Hearts));
        Assert.Equal([7], SLS.Data.BonusPicturesList);

        // Changes the computer by changing the data folder. The game is restarted before the
        // change, so that the old one is done with its folder, and again after it, so that the new
        // one starts from the other. The saved games folder is set before the menu, since both
        // computers must look at the same copy.
        void MoveTo(string computer)
        {
            _game.Restart();
            Folders.Data = computer;
            _game.Restart();
            Settings.SavedGamesFolder = shared;
            _game.EnterMenu();
        }
    }

    [Fact]
    public void What_was_put_away_on_another_computer_doesnt_come_back_from_the_game_that_is_open_here()
    {
        _game.EnterMenu();
        FavoriteBooks.Toggle("sampler");
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Until(() => File.Exists(Copy));
        Stage.Run(1);
        // Plays the part of the other computer: it takes the copy, removes the favourite, dates it
        // a minute later and signs the journal with its own entry, by which the test later sees
        // that the copy was taken in.
        var other = SaveText.Read(File.ReadAllText(Copy), out _)!;
        other.FavoriteBooksList.Clear();
        other.TimeSave += 60;
        other.Journal.Computers["other"] = new WalletEntry { Time = other.TimeSave };
        File.WriteAllText(Copy, SaveText.Write(other));

        // Getting the focus back makes the open game look at the copy again. The removal must then
        // show in the data, in the heart on the screen and in the copy, where the favourite may
        // not be written back.
        World.TellFocus(true);
        Stage.Until(() => SLS.Data.Journal.Computers.ContainsKey("other"));
        Stage.Run(1);
        Assert.Empty(FavoriteBooks.All());
        Assert.Same(Getter.GetSpriteByPath("UI/heart_outline"), World.Find("FavCardHeart")!.Child("Heart").Need<Picture>().Sprite);
        Assert.Empty(SaveText.Read(File.ReadAllText(Copy), out _)!.FavoriteBooksList);
    }

    [Fact]
    public void What_was_done_last_is_in_the_copy_soon_although_nothing_follows()
    {
        _game.EnterMenu();
        // This save makes sure that the copy exists, because the wait below reads the file at
        // every look. The change after it is saved without force and nothing else happens, so the
        // game must bring it over by itself within 20 seconds.
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Run(1);
        SLS.Data.FavoriteBooksList.Add("sampler");
        SLS.Save();
        Stage.Until(() => File.ReadAllText(Copy).Contains("\"FavoriteBooksList\":[\"sampler\"]"), 20, "The copy");
    }

    [Fact]
    public void A_clock_set_back_doesnt_make_the_older_copy_the_newer_one()
    {
        // Nobody tells the time but the device.
        foreach (var service in new[] { "/json", "/api/Time", "/api/timezone" }) _game.Server.Faults[service] = new Fault.Close();
        _game.EnterMenu();
        SLS.Data.FavoriteBooksList.Add("sampler");
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Until(() => File.Exists(Copy));
        Stage.Run(1);
        // Keeps the copy that still has the favourite. It is put back after the later save, as if
        // that save had never reached the shared place.
        var older = File.ReadAllBytes(Copy);

        _game.Restart();
        // From here on newer saves carry earlier times than the old copy. Toggling takes the
        // favourite away, and it must stay away although the old copy looks three days younger.
        Stage.UtcNow = Stage.UtcNow.AddDays(-3);
        _game.EnterMenu();
        FavoriteBooks.Toggle("sampler");
        SLS.Instance!.SaveNow();
        _game.Kill();
        File.WriteAllBytes(Copy, older);
        _game.EnterMenu();
        Assert.Empty(SLS.Data.FavoriteBooksList);
    }

    [Fact]
    public void Half_a_copy_never_takes_the_place_of_the_devices_own_document()
    {
        _game.EnterMenu();
        _game.Hearts = 77;
        SLS.Data.FavoriteBooksList.Add("sampler");
        SLS.Instance!.SaveNow(forceOnCloud: true);
        _game.Restart();
        Directory.CreateDirectory(Path.GetDirectoryName(Copy)!);
        // The text breaks off inside a list, but what stands before claims 99 chapters and a late
        // time. If the readable part counted, it would win and leave 5 hearts; the whole copy must
        // be turned down instead.
        File.WriteAllText(Copy, """{"Currencies":{"Hearts":5},"Stats":{"TotalChaptersCount":99},"TimeSave":2000000000,"FavoriteBooksList":[""");

        _game.EnterMenu();
        Assert.Equal(77, _game.Hearts);
        Assert.Equal(["sampler"], SLS.Data.FavoriteBooksList);
    }

    [Fact]
    public void Who_starts_over_doesnt_get_the_old_game_back()
    {
        _game.EnterMenu();
        SLS.Data.Stats.TotalChaptersCount = 12;
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Until(() => File.Exists(Copy));
        // The copy still holds 12 chapters against none after the reset. By progress alone it
        // would win at the next start, so the reset itself has to outweigh it.
        SLS.Instance.ResetProgress();
        Assert.True(Stage.Close());
        _game.Restart();
        _game.EnterMenu();
        Assert.Equal(0, SLS.Data.Stats.TotalChaptersCount);
    }

    [Fact]
    public void A_document_that_was_put_in_the_saves_place_isnt_undone_by_the_old_copy()
    {
        _game.EnterMenu();
        SLS.Data.Stats.TotalChaptersCount = 12;
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Until(() => File.Exists(Copy));
        var repaired = SaveSystems.EmptyDocument();
        // Fewer chapters than the 12 in the copy, so the document can win only because it was put
        // there on purpose.
        repaired.Stats.TotalChaptersCount = 3;
        Assert.True(SLS.Instance.LeaveForNextStart(SaveText.Write(repaired)));
        Assert.True(Stage.Close());
        _game.Restart();
        _game.EnterMenu();
        Assert.Equal(3, SLS.Data.Stats.TotalChaptersCount);
    }

    [Fact]
    public void A_slow_place_holds_the_start_up_for_ten_seconds_and_keeps_its_better_copy()
    {
        using var answer = new ManualResetEventSlim();
        // Signing in hangs until the event is set, while nine seconds pass at once on the stage.
        // The start must give up waiting after ten and reach the menu.
        var place = new SlowPlace(answer, """{"Stats":{"TotalChaptersCount":99}}""") { Asked = () => Stage.Pass(TimeSpan.FromSeconds(9)) };
        GameServices.SavedGames = place;
        _game.EnterMenu();
        Assert.InRange(Clock.RealTime, 10, 30);
        // Now the place answers, with 99 chapters that this game never took in. Even a forced save
        // may not write over them, hence no writes.
        answer.Set();
        Stage.Run(1);
        SLS.Instance!.SaveNow(forceOnCloud: true);
        Stage.Run(1);
        Assert.Equal(0, place.Writes);
    }

    [Fact]
    public void Without_its_folder_the_game_goes_on_and_brings_nothing_there()
    {
        Settings.SavedGamesFolder = Path.Combine(Folders.Data, "missing disk");
        _game.EnterMenu();
        Assert.True(SLS.Instance!.SaveNow(forceOnCloud: true));
        Stage.Run(1);
        Assert.False(Directory.Exists(Settings.SavedGamesFolder));
    }

    private sealed class SlowPlace(ManualResetEventSlim answer, string copy) : ISavedGames
    {
        public int Writes { get; private set; }

        /// <summary>Called on the main thread.</summary>
        public required Action Asked { get; init; }

        /// <summary>
        /// Blocks its caller until the test sets the event, so it has to be called off the main
        /// thread, where the posted action must be able to run. The limit of 60 seconds keeps a
        /// failing test from hanging.
        /// </summary>
        public bool SignIn()
        {
            MainThread.Post(Asked);
            answer.Wait(TimeSpan.FromSeconds(60));
            return true;
        }

        public byte[] Read(string name) => System.Text.Encoding.UTF8.GetBytes(copy);

        public void Write(string name, byte[] data) => Writes++;

        public void Delete(string name)
        {
        }
    }
}
