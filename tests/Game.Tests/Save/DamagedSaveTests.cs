namespace Velmora.Game.Tests.Save;

public sealed class DamagedSaveTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private static string BackupFile => Path.Combine(Folders.Data, "save_backup.json");

    private static string[] KeptAside => Directory.GetFiles(Folders.Data, "save_damaged_*.json");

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

        Assert.False(saves.IsFirstLoad, name);
        Assert.Equal(33, saves.ResourcesR3.HeartsR3.Value);
        Assert.Equal("Ада", saves.Data.Books.Find("harbor")?.PlayerName);
        Assert.Equal(stored.Length > 0 ? [stored] : [], KeptAside.Select(File.ReadAllText));
    }

    [Fact]
    public void Without_a_backup_all_that_can_be_read_is_kept()
    {
        Play();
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

        Assert.Equal(10, saves.Data.Currencies.Hearts);
        Assert.Equal(2, KeptAside.Length);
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
        var calendar = text.IndexOf("\"readChapterCount\":0", StringComparison.Ordinal);
        Preferences.SetText("Data", text.Remove(calendar + 19, 1).Insert(calendar + 19, "\"?\""));
        Preferences.Flush();

        saves = _game.Reload();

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

        Assert.Equal(99, _game.Reload().Data.Currencies.Hearts);
        Assert.Equal(99, _game.Reload().Data.Currencies.Hearts);
        Assert.Empty(Directory.GetFiles(Folders.Cache, "*.json"));
    }

    public void Dispose() => _game.Dispose();

    private SaveLoadSystem Play()
    {
        var saves = _game.LoadSave();
        saves.Data.Books.Add(new BookLoadData("harbor") { PlayerName = "Ада" });
        saves.ResourcesR3.HeartsR3.Value = 33;
        Assert.True(saves.SaveNow());
        return saves;
    }
}
