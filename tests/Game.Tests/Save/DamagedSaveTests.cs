/*
 * Damages the stored save in many ways and checks what the next start makes of it. The document
 * lives as the text "Data" in the preferences, with a backup file beside them, and unreadable
 * texts are kept aside under names of their own. A test usually calls Play to store a known game,
 * spoils one or both places, flushes, and reloads. The outcome depends on the damage: the backup
 * steps in, the readable rest is kept, a new game begins, or the start is refused while a file
 * can't be opened.
 */
namespace Velmora.Game.Tests.Save;

public sealed class DamagedSaveTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private static string BackupFile => Path.Combine(Folders.Data, "save_backup.json");

    private static string[] KeptAside => Directory.GetFiles(Folders.Data, "save_damaged_*.json");

    /// <summary>
    /// The first rows break the JSON or its outermost kind; the last three leave it well formed but
    /// put a value of the wrong kind in one place. For the section, the old content moves under
    /// "was" so that the braces still match. The replacements rely on text without spaces and on
    /// the 33 hearts and the one book from Play.
    /// </summary>
    public static TheoryData<string, Func<string, string>> Damages => new()
    {
        { "truncated", text => text[..(text.Length / 2)] },
        { "emptied", _ => "" },
        { "zeros", text => new string('\0', text.Length) },
        { "a quote lost", text => text.Remove(text.IndexOf('"'), 1) },
        { "another kind of document", _ => "[1,2,3]" },
        { "null", _ => "null" },
        { "a number become a text", text => text.Replace("\"Hearts\":33", "\"Hearts\":\"many\"") },
        { "a section become a number", text => text.Replace("\"cardsCollection\":{", "\"cardsCollection\":5,\"was\":{") },
        { "a book become a text", text => text.Replace("\"Books\":[{", "\"Books\":[\"harbor\",{") },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void A_damaged_save_comes_back_from_the_backup(string name, Func<string, string> damage)
    {
        Play();
        var stored = damage(Preferences.GetText("Data"));
        Preferences.SetText("Data", stored);
        Preferences.Flush();

        var saves = _game.Reload();

        // The player may not be taken for a new one. The damaged text is kept aside exactly as it
        // was, except for the empty one, where there is nothing to keep.
        Assert.False(saves.IsFirstLoad, name);
        Assert.Equal(33, saves.ResourcesR3.HeartsR3.Value);
        Assert.Equal("Ада", saves.Data.Books.Find("harbor")?.PlayerName);
        Assert.Equal(stored.Length > 0 ? [stored] : [], KeptAside.Select(File.ReadAllText));
    }

    [Fact]
    public void Without_a_backup_all_that_can_be_read_is_kept()
    {
        Play();
        // Renaming does two things at once: it takes the backup away and leaves what looks like
        // the remains of an unfinished write, which the start has to clear up. With LevelUp
        // spoiled, hearts and book must be read from the damaged text itself.
        File.Move(BackupFile, BackupFile + ".1.part");
        Preferences.SetText("Data", Preferences.GetText("Data").Replace("\"LevelUp\":0", "\"LevelUp\":{}"));
        Preferences.Flush();

        var saves = _game.Reload();

        Assert.Equal(33, saves.Data.Currencies.Hearts);
        Assert.Equal("Ада", saves.Data.Books.Find("harbor")?.PlayerName);
        Assert.Empty(Directory.GetFiles(Folders.Data, "*.part"));
    }

    [Fact]
    public void With_nothing_left_the_player_begins_as_a_new_one()
    {
        Play();
        File.WriteAllText(BackupFile, "{");
        Preferences.SetText("Data", "{");
        Preferences.Flush();

        var saves = _game.Reload();

        // Ten hearts are what a new player begins with. Two texts are kept aside, one from the
        // preferences and one from the backup.
        Assert.Equal(10, saves.Data.Currencies.Hearts);
        Assert.Equal(2, KeptAside.Length);
    }

    [Fact]
    public void A_null_costs_nothing_but_its_place()
    {
        Play();
        // The nulls go in as first items. For the pictures and receipts this gives valid JSON only
        // because both are still empty after Play; a filled list would need a comma after the 7.
        var text = Preferences.GetText("Data").Replace("\"Books\":[{", "\"Books\":[null,{").Replace("\"BonusPicturesList\":[", "\"BonusPicturesList\":[null,7")
            .Replace("\"Receipts\":{", "\"Receipts\":{\"lost\":null");
        Preferences.SetText("Data", text);
        Preferences.Flush();
        // Without the backup the values can come only from the text with the nulls. That nothing
        // is kept aside shows that a null doesn't count as damage.
        File.Delete(BackupFile);

        var saves = _game.Reload();

        Assert.Equal(("Ада", 33), (saves.Data.Books.Single().PlayerName, saves.Data.Currencies.Hearts));
        Assert.Equal([7], saves.Data.BonusPicturesList);
        Assert.Equal(0, saves.Data.Journal.PaidVipUntil());
        Assert.Empty(KeptAside);
    }

    [Fact]
    public void With_damaged_preferences_the_player_is_still_the_same()
    {
        _game.EnterMenu();
        var id = PlayerIdentity.UserId;
        _game.Hearts = 33;
        Assert.True(SLS.Instance!.SaveNow());
        _game.Stage.Run(31);
        Assert.True(SLS.Instance.SaveNow());
        // A valid JSON text, but without an index in it, so the preferences can no longer lead to
        // the id or the save. Both must be recovered from elsewhere in the data folder.
        File.WriteAllText(Path.Combine(Folders.Data, "preferences", "index.json"), "null");

        _game.Restart();
        _game.EnterMenu();

        Assert.Equal((id, 33), (PlayerIdentity.UserId, _game.Hearts));
        Assert.True(PlayerIdentity.CanAuthenticate);
    }

    [Fact]
    public void While_nothing_can_be_read_there_is_a_message_in_place_of_the_game()
    {
        Play();
        _game.Restart();
        Preferences.Reload();
        // The open handle shares nothing, so the file is whole but can't be read for now. This
        // must not be treated like damage: a message appears, and after the handle is gone the 33
        // hearts are still there.
        using (new FileStream(Path.Combine(Folders.Data, "preferences", "index.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            GameStart.Run();
            _game.Stage.UntilText("Your saved game can’t be read right now");
            _game.Stage.Run(1);
            Screens.Check(_game.Stage, "save_unreadable");
            _game.Stage.Tap("OK");
            Assert.True(_game.Stage.Close());
        }

        Assert.Equal(33, _game.Reload().ResourcesR3.HeartsR3.Value);
    }

    [Fact]
    public void Without_a_readable_backup_nothing_is_begun_anew()
    {
        Play();
        // The stored save is gone and the backup exists but is locked. That differs from having no
        // backup: Init throws instead of beginning a new game, and SaveNow refuses, since a save
        // now could replace the good backup with an empty game.
        Preferences.Delete("Data");
        Preferences.Flush();
        _game.Restart();
        using (new FileStream(BackupFile, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            var saves = new SaveLoadSystem();
            World.Add(new SceneObject("Save") { saves });
            Assert.Throws<IOException>(() => saves.Init(null, null, null));
            Assert.False(saves.SaveNow());
        }

        Assert.Equal(33, _game.Reload().ResourcesR3.HeartsR3.Value);
    }

    [Fact]
    public void A_damaged_calendar_costs_only_the_calendar()
    {
        var saves = Play();
        saves.Data.Stats.CalendarTrakerList.Add(new CalendarTraker());
        saves.Data.Stats.VipCalendarTrakerList.Add(new CalendarTraker());
        saves.Data.LevelUp = 2;
        saves.SaveNow();
        var text = Preferences.GetText("Data");
        // Finds the first calendar entry in the text, which belongs to the ordinary list. The name
        // with its quotes and colon is 19 characters long, so the 0 stands at calendar + 19 and is
        // exchanged for the text "?".
        var calendar = text.IndexOf("\"readChapterCount\":0", StringComparison.Ordinal);
        Preferences.SetText("Data", text.Remove(calendar + 19, 1).Insert(calendar + 19, "\"?\""));
        Preferences.Flush();

        saves = _game.Reload();

        // Only the list with the spoiled entry loses it; the other calendar and the level stay.
        // Such a small loss isn't kept aside as damage.
        Assert.Empty(saves.Data.Stats.CalendarTrakerList);
        Assert.Single(saves.Data.Stats.VipCalendarTrakerList);
        Assert.Equal(2, saves.Data.LevelUp);
        Assert.Empty(KeptAside);
    }

    [Fact]
    public void A_document_left_for_the_next_start_replaces_the_stored_one_once()
    {
        Play();
        var other = SaveSystems.EmptyDocument();
        other.Currencies.Hearts = 99;
        SafeFile.Write(Path.Combine(Folders.Cache, "tempSaveData.json"), SaveText.Write(other));

        // The first start takes the document over and removes the file. The second finds 99 hearts
        // again without it, so they were really stored.
        Assert.Equal(99, _game.Reload().Data.Currencies.Hearts);
        Assert.Equal(99, _game.Reload().Data.Currencies.Hearts);
        Assert.Empty(Directory.GetFiles(Folders.Cache, "*.json"));
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Stores the game that the tests then damage: one book with a player's name and 33 hearts. The
    /// hearts are set on the live value, and saving carries them into the document. Some tests
    /// search the stored text for these very values, so changing them here means changing the
    /// replacements too.
    /// </summary>
    private SaveLoadSystem Play()
    {
        var saves = _game.LoadSave();
        saves.Data.Books.Add(new BookLoadData("harbor") { PlayerName = "Ада" });
        saves.ResourcesR3.HeartsR3.Value = 33;
        Assert.True(saves.SaveNow());
        return saves;
    }
}
