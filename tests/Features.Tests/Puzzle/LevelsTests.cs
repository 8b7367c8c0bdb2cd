/*
 * Checks how puzzle levels are found in a folder and handed out, without starting the whole game.
 * A test writes level files with Write, then Mount makes the folder the source of the levels, and
 * SchemesLoader, PuzzleSaveData or SchemesManager is asked. Mounts and loaded levels are static
 * state, so Dispose has to clear them before the next test.
 */
using Velmora.Game.Puzzle.Board;
using Velmora.Game.Puzzle.Levels;

namespace Velmora.Features.Tests.Puzzle;

/// <summary>Finding levels by their numbers, and choosing among them.</summary>
public sealed class LevelsTests : IDisposable
{
    private readonly TestStage _stage = new();
    private readonly string _folder = TemporaryFolders.Create();

    public void Dispose()
    {
        // The mounts go first, then the static fields of the game's assembly. Levels remembered
        // from this folder would otherwise turn up in another test.
        Resources.UnmountAll();
        CleanStatics.Of(typeof(GameController).Assembly);
        _stage.Dispose();
    }

    [Theory]
    [InlineData("1-37", 37)]
    [InlineData("1-10 13-15", 15)]
    [InlineData("1-10 17-20", 10)]
    [InlineData("5-7", 7)]
    [InlineData("", 0)]
    public void The_last_level_is_found_past_a_small_slip_in_the_numbers(string numbers, int last)
    {
        foreach (var range in numbers.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(range => range.Split('-').Select(int.Parse).ToArray()))
            for (var level = range[0]; level <= range[1]; level++) Write(level, "..rr..");
        Mount();
        // Missing numbers are passed over when the gap is small: after 10 the levels 13 to 15 are
        // found, and 5 to 7 are found without 1 to 4. A gap of six, 11 to 16, ends the search at
        // 10.
        Assert.Equal(last, SchemesLoader.MaxLevelId);
    }

    [Fact]
    public void The_next_level_is_the_first_that_nobody_has_won()
    {
        for (var level = 1; level <= 4; level++) Write(level, "..rr..");
        Mount();
        var save = new PuzzleSaveData();
        Assert.Equal(1, Next());
        // Asking again without a win gives the same level, so asking alone doesn't move the player
        // on.
        Assert.Equal(1, Next());
        Win(1);
        Assert.Equal(2, Next());

        // Somebody has tried out another level and won it.
        save.GetCurrent(3);
        Win(3);
        Assert.Equal(2, Next());
        Win(2);
        // Level 3 was won out of turn, so it is skipped after 2.
        Assert.Equal(4, Next());
        Win(4);
        Assert.Null(Next());
        Assert.Null(save.GetCurrent(5));

        int? Next() => save.GetCurrent(-1)?.LevelNumber;
        // Single needs a record of the level, and GetCurrent is what adds it. A level must
        // therefore have been asked for before it can be won.
        void Win(int level) => save.PuzzleProgressList.Single(record => record.LevelNumber == level).FinishTime = DateTime.UnixEpoch;
    }

    [Fact]
    public void Every_level_comes_once_before_one_comes_again()
    {
        // Each level gets a different cell, with 2, 3 and 4 red lamps padded to six sides:
        // "rr....", "rrr..." and "rrrr..".
        for (var level = 1; level <= 3; level++) Write(level, new string('r', level + 1).PadRight(6, '.'));
        Write(4, "a broken one");
        Mount();
        Assert.Equal([1, 2, 3], new[] { Choose(), Choose(), Choose() });
        // The first three calls used up a round, so this one begins with 1 again, and its fourth
        // call begins the next. The broken level 4 never takes a turn.
        Assert.Equal([1, 2, 3, 1], new[] { Choose(), Choose(), Choose(), Choose() });
        Assert.Null(SchemesManager.GetScheme(ComplexityLevel.Hard));

        static int Choose() => SchemesManager.GetScheme(ComplexityLevel.Easy)!.SchemeSo!.UniqueID;
    }

    private void Write(int level, string cell) => File.WriteAllText(Path.Combine(_folder, $"SchemeSO_Level_{level}.txt"), cell);

    private void Mount()
    {
        // Removes an earlier mount first, so the levels come from this folder alone.
        Resources.UnmountAll();
        Resources.Mount("SchemeSOAssets/", _folder);
    }
}
