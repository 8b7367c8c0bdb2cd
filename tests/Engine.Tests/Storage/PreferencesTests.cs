/*
 * Drives Preferences against real files in a data folder of the test's own. Preferences is static
 * and finds its files through Folders.Data, so _folders has to be set up before a test touches it,
 * and Dispose puts the former paths back. Reload plays the part of a new start: a test flushes,
 * changes or damages what lies on the disk, reloads, and then reads what has survived.
 */
using Velmora.Engine.Storage;

namespace Velmora.Engine.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly TempFolders _folders = new();

    private static string Folder => Path.Combine(Folders.Data, "preferences");

    public void Dispose() => _folders.Dispose();

    [Fact]
    public void Only_what_was_flushed_is_there_after_a_new_start()
    {
        var large = new string('ж', 100_000);
        // One key holds a text, an integer and a float side by side; a store that mixed the types
        // would lose two of them.
        Preferences.SetText("key", large);
        Preferences.SetInt("key", 7);
        Preferences.SetFloat("key", 0.1f);
        Preferences.Flush();
        // This 8 is never flushed, so the reload has to bring back the 7.
        Preferences.SetInt("key", 8);
        Assert.Equal(8, Preferences.GetInt("key"));

        Preferences.Reload();

        Assert.Equal((large, 7, 0.1f), (Preferences.GetText("key"), Preferences.GetInt("key"), Preferences.GetFloat("key")));
        Preferences.Delete("key");
        Assert.False(Preferences.Has("key"));
        Assert.Equal("other", Preferences.GetText("key", "other"));
    }

    [Fact]
    public void A_small_change_leaves_large_values_alone_and_replaced_ones_leave_the_disk()
    {
        Preferences.SetText("large", new string('a', 100_000));
        Preferences.Flush();
        // A large text lies in a file of its own, which is found by its length; Single also fails
        // if there were two of them.
        var file = Directory.GetFiles(Folder).Single(name => new FileInfo(name).Length >= 100_000);
        // The old date is a marker: writing the file again would replace it with the present time.
        File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch);

        Preferences.SetInt("small", 1);
        Preferences.Flush();
        Assert.Equal(DateTime.UnixEpoch, File.GetLastWriteTimeUtc(file));

        Preferences.SetText("large", new string('b', 100_000));
        Preferences.Flush();
        Assert.False(File.Exists(file));
    }

    [Fact]
    public void Killed_at_any_moment_the_old_or_the_new_state_is_there()
    {
        // The fixed seed gives the same delays, 0 to 29 milliseconds, in each run. The rounds
        // share one folder, so each process counts on from the state that the last one left.
        var chance = new Random(8);
        for (var kill = 0; kill < 8; kill++)
        {
            var done = FlushingProcess.RunAndKill(Folders.Data, TimeSpan.FromMilliseconds(chance.Next(30)));

            Preferences.Reload();
            var state = Preferences.GetInt("state");
            // The process prints a number after its flush, so a kill between the two leaves one
            // state more than it has told: 5 printed, 6 on the disk.
            Assert.InRange(state, done, done + 1);
            Assert.Equal(state.ToString(), Preferences.GetText("small"));
            // Letter and length both follow from the state, 27 gives 300,027 times 'b', so a large
            // text left from another state is noticed.
            Assert.Equal(FlushingProcess.LargeText(state), Preferences.GetText("large"));
        }
    }

    [Fact]
    public void A_disk_that_refuses_is_an_error_and_keeps_the_old_state()
    {
        Preferences.SetInt("key", 1);
        Preferences.Flush();
        var index = Path.Combine(Folder, "index.json");
        File.Move(index, index + ".kept");
        // A folder with something in it, under the name of the index, can't be replaced by a file,
        // so the flush has to fail.
        Directory.CreateDirectory(Path.Combine(index, "in the way"));

        Preferences.SetInt("key", 2);
        Assert.Throws<IOException>(Preferences.Flush);

        Directory.Delete(index, recursive: true);
        File.Move(index + ".kept", index);
        Preferences.Reload();
        Assert.Equal(1, Preferences.GetInt("key"));
    }

    [Fact]
    public void Damaged_files_are_put_aside_and_the_game_goes_on()
    {
        Preferences.SetInt("small", 1);
        Preferences.SetText("large", new string('a', 100_000));
        Preferences.Flush();
        var large = Directory.GetFiles(Folder).Single(name => new FileInfo(name).Length >= 100_000);
        File.WriteAllText(large, "cut");

        Preferences.Reload();
        Assert.Equal((1, ""), (Preferences.GetInt("small"), Preferences.GetText("large")));
        // Only the damaged large text is lost; the small value is in the index and stays readable.
        Assert.Equal("cut", File.ReadAllText(large + ".damaged"));

        // Without a readable index the whole folder is put aside, and the store starts empty and
        // can be flushed again.
        File.WriteAllText(Path.Combine(Folder, "index.json"), "{\"Val");
        Preferences.Reload();
        Assert.False(Preferences.Has("small"));
        Preferences.SetInt("small", 2);
        Preferences.Flush();
        Assert.Single(Directory.GetDirectories(Folders.Data, "preferences.damaged-*"));
    }

    [Theory]
    [InlineData("null")]
    [InlineData("""{"Values":null,"LargeTexts":{}}""")]
    [InlineData("""{"Values":{"Texts":null,"Integers":{},"Floats":{}},"LargeTexts":{}}""")]
    [InlineData("""{"Values":{"Texts":{"userID":null},"Integers":{},"Floats":{}},"LargeTexts":{}}""")]
    [InlineData("""{"Values":{"Texts":{},"Integers":{},"Floats":{}},"LargeTexts":{"Data":null}}""")]
    [InlineData("""{"Values":{"Texts":{},"Integers":{},"Floats":{}}}""")]
    public void A_null_among_the_values_is_damage_too(string index)
    {
        SafeFile.Write(Path.Combine(Folder, "index.json"), index);
        Preferences.Reload();

        Assert.Equal("none", Preferences.GetText("userID", "none"));
        Preferences.SetInt("small", 2);
        Preferences.Flush();
        Assert.Single(Directory.GetDirectories(Folders.Data, "preferences.damaged-*"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100_000)]
    public async Task Values_that_another_program_holds_are_waited_for_and_never_thrown_away(int length)
    {
        Preferences.SetText("key", new string('a', length));
        Preferences.SetInt("small", 1);
        Preferences.Flush();
        // An empty text gets no file of its own, so for length 0 the one file there is the index.
        var file = Directory.GetFiles(Folder).Single(name => length == 0 || new FileInfo(name).Length >= length);

        Preferences.Reload();
        var held = new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        // Reload leaves the reading to the next use, so it is SetInt that meets the held file. It
        // must throw rather than begin with an empty store.
        Assert.Throws<IOException>(() => Preferences.SetInt("small", 2));

        var opening = Task.Run(Preferences.Open);
        await Task.Delay(300);
        await held.DisposeAsync();
        await opening;
        // The 1 shows that the refused SetInt has left nothing behind.
        Assert.Equal((length, 1), (Preferences.GetText("key").Length, Preferences.GetInt("small")));
        Assert.Single(Directory.GetDirectories(Folders.Data));
    }

    [Fact]
    public void Nobody_else_can_read_the_files()
    {
        if (OperatingSystem.IsWindows()) return;
        const UnixFileMode player = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        Preferences.SetText("large", new string('a', 100_000));
        Preferences.Flush();

        // Any right beyond the owner's three fails: 0644 without 0700 leaves 0044.
        foreach (var path in Directory.GetFiles(Folder).Append(Folder).Append(Folders.Data))
            Assert.True((File.GetUnixFileMode(path) & ~player) == 0, path);
    }
}
