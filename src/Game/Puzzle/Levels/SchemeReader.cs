/*
 * Turns the text of a level into a SchemeSO: each line is a column, each word in it a cell, and
 * lines that start with # are skipped. Read goes over the cells twice, first for the lamps and
 * then for the types, because a cell without a mark gets its type from its lamps. Mistakes end in
 * a FormatException, which SchemesLoader logs before it goes on without the level.
 */
using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle.Levels;

/// <summary>Reads a level as people write it; content/levels/README.md tells how.</summary>
internal static class SchemeReader
{
    private const string Gap = "-";
    private const int Sides = 6;

    /// <summary>Throws a <see cref="FormatException"/> that names the mistake.</summary>
    public static SchemeSO Read(string text, int id)
    {
        // Empty lines are dropped before line[0] is read, so each column has at least one note.
        var columns = text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Where(line => line[0] != '#')
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .ToArray();
        if (columns.Length == 0) throw new FormatException("There are no cells.");

        // The first column has index 0 and so gives the length of the even ones.
        var scheme = new SchemeSO { UniqueID = id, SchemeSize = [columns.Length, columns[0].Length] };
        scheme.GenerateScheme();
        ForEach((cell, note) => cell.LampList = ReadLamps(note));
        scheme.SetCellTypesForActiveCellData();
        ForEach((cell, note) => cell.CellType = TypeOf(note, cell.CellType));
        // Comes last, since the types set just before decide which cells are gaps.
        scheme.RefreshActiveCellData();
        return scheme;

        void ForEach(Action<CellData, string> read)
        {
            for (var column = 0; column < columns.Length; column++)
            {
                var cells = scheme.SchemeArray[column].SchemeElementArray;
                // With 4 notes in the first line, the second needs 5, as odd columns are longer by
                // one.
                if (cells.Length != columns[column].Length) throw new FormatException($"Column {column + 1} needs {cells.Length} cells and has {columns[column].Length}.");
                for (var row = 0; row < cells.Length; row++) read(cells[row], columns[column][row]);
            }
        }
    }

    private static List<Lamp> ReadLamps(string note)
    {
        if (note == Gap) return [];
        if (note.Length < Sides) throw new FormatException($"\"{note}\" has fewer than {Sides} sides.");
        // Side n becomes clock direction 2n: "r..b..*" gives a red lamp at 0 and a blue one at 6,
        // and TypeOf reads the "*".
        return [.. Enumerable.Range(0, Sides).Where(side => note[side] != '.').Select(side => new Lamp(ColorOf(note[side]), (ClockDirection)(side * 2), false))];
    }

    private static LampColor ColorOf(char letter) => letter switch
    {
        'r' => LampColor.Red,
        'y' => LampColor.Yellow,
        'g' => LampColor.Green,
        'b' => LampColor.Blue,
        _ => throw new FormatException($"There are no lamps of the colour \"{letter}\"."),
    };

    /// <param name="byLamps">What follows from the number of lamps.</param>
    private static CellType TypeOf(string note, CellType byLamps) => note == Gap ? CellType.None : note[Sides..] switch
    {
        "" => byLamps == CellType.None ? CellType.Mobile : byLamps,
        "!" => CellType.Fixed,
        "@" => CellType.FixedRotatable,
        "*" => CellType.MobileRotatable,
        var mark => throw new FormatException($"\"{mark}\" is no kind of cell."),
    };
}
