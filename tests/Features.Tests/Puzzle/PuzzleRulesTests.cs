/*
 * Checks the rules of the lamp puzzle as plain calculations, without a running game: which lamps
 * can meet, which cells are neighbours, what a win earns and when lives return. Lamps are written
 * as six characters, one for each side of a cell, which Read turns into Lamp objects.
 */
using Velmora.Game.Puzzle.Board;

namespace Velmora.Features.Tests.Puzzle;

public sealed class PuzzleRulesTests
{
    /// <summary>
    /// Turning moves all lamps by the same number of sides and keeps their order. "r.b..." becomes
    /// ".r.b.." after one turn, but never ".b.r..", where blue would have to change its distance
    /// from red. The number of lamps must agree too, and two empty cells match.
    /// </summary>
    [Theory]
    [InlineData("r.b...", ".r.b..", true)]
    [InlineData("r.b...", ".b.r..", false)]
    [InlineData("r.b...", "r.b.b.", false)]
    [InlineData("r..r..", "..r..r", true)]
    [InlineData("ry....", "yr....", false)]
    [InlineData("......", "......", true)]
    public void Lamps_match_when_some_turn_brings_them_together(string lamps, string wanted, bool match) =>
        Assert.Equal(match, Lamp.CanMatchAfterRotation(Read(lamps), Read(wanted)));

    [Fact]
    public void A_cell_knows_its_neighbours_in_the_staggered_columns()
    {
        var scheme = new SchemeSO { SchemeSize = [3, 4] };
        scheme.GenerateScheme();
        foreach (var cell in scheme.SchemeArray.SelectMany(column => column.SchemeElementArray)) cell.CellType = CellType.Mobile;
        // Taking this cell out of the board shows in the last check: cell 2,2 has a neighbour at
        // Ten but none at Eight, where 1,3 would be.
        scheme.SchemeArray[1].SchemeElementArray[3].CellType = CellType.None;
        scheme.RefreshActiveCellData();

        Assert.Equal("Two 1,0; Four 1,1; Six 0,1", Neighbours(0, 0));
        Assert.Equal("Four 2,0; Six 1,1; Eight 0,0", Neighbours(1, 0));
        Assert.Equal("Twelve 2,1; Six 2,3; Ten 1,2", Neighbours(2, 2));

        string Neighbours(int column, int row) => string.Join("; ", scheme.SchemeArray[column].SchemeElementArray[row].NeighborAddresses!
            .Select(neighbour => $"{neighbour.ClockDirection} {string.Join(',', neighbour.NeighbourAddress)}"));
    }

    /// <summary>
    /// The rows fit two rules. An ordinary level earns one heart more than its full tens, so 25
    /// gives 2 + 1 = 3 and no tickets. A tenth level earns two hearts for each ten, so 20 gives 4,
    /// and tickets besides.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(10, 2, 1)]
    [InlineData(11, 2, 0)]
    [InlineData(20, 4, 2)]
    [InlineData(25, 3, 0)]
    [InlineData(100, 20, 2)]
    [InlineData(101, 11, 0)]
    [InlineData(110, 22, 3)]
    public void Later_levels_bring_more_and_each_tenth_most(int level, int hearts, int tickets) =>
        Assert.Equal((hearts, tickets), (WinLevelCalculator.CalculateHearts(level), WinLevelCalculator.CalculateTickets(level)));

    [Theory]
    [InlineData(3, 75, 5, 0, 0)]
    [InlineData(3, 35, 4, 5, 25)]
    [InlineData(1, 29, 1, 29, 1)]
    [InlineData(7, 75, 7, 75, 0)]
    // The clock was put right, so that the life seems to be lost tomorrow.
    [InlineData(2, -86400, 2, 0, 30)]
    // Nobody has lost a life yet, but there may be more now.
    [InlineData(4, 2000000000, 5, 0, 0)]
    public void Lives_come_back_one_by_one_and_each_only_once(int lives, int secondsAgo, int expected, int sinceSecondsAgo, float wait)
    {
        var now = new DateTime(2026, 12, 24, 18, 0, 0);
        // Five lives are full and each takes 30 seconds. With 3 lives and 35 seconds gone, one
        // returns, 5 seconds count towards the next and 25 are left to wait. Seven lives are more
        // than full, so they stay and the time isn't touched.
        var (left, since, next) = LifeRegenSystem.Regenerate(lives, 5, 30, now.AddSeconds(-secondsAgo), now);
        Assert.Equal((expected, now.AddSeconds(-sinceSecondsAgo), wait), (left, since, next));
    }

    /// <summary>
    /// The colour is the letter's place in "ryb" plus one, and side 0 to 5 becomes the clock
    /// direction 0 to 10 in steps of two. Dots give no lamp.
    /// </summary>
    private static List<Lamp> Read(string lamps) =>
        [.. Enumerable.Range(0, 6).Where(side => lamps[side] != '.').Select(side => new Lamp((LampColor)("ryb".IndexOf(lamps[side]) + 1), (ClockDirection)(side * 2), false))];
}
