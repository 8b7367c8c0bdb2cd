using System.Globalization;

namespace Velmora.Game.Engagement.Slots;

/// <summary>The rules of the slot machine, as a spreadsheet holds them: prices, chances, and what each combination pays.</summary>
public sealed record SlotTable(RangeValues Range, IReadOnlyList<SlotTableData> Rows)
{
    private const int Hundred = 100;

    /// <summary>So many of a hundred games may end with three equal symbols, whatever the table says.</summary>
    private const int MostJackpots = 10;

    private static readonly string[] Columns = ["Slot1", "Slot2", "Slot3", "TicketX1", "HeartX1", "TicketX5", "HeartX5"];

    /// <summary>
    /// Lines of cells between commas: the names of the columns, the line "RangeData", then one for each combination, up to the
    /// line "End". Lines with a "#" are notes. A combination that can't be read is left out, with a line in the log; without
    /// columns or prices nothing can be played, and there is no table.
    /// </summary>
    public static SlotTable? Read(string text)
    {
        Dictionary<string, int>? columns = null;
        RangeValues? range = null;
        var rows = new List<SlotTableData>();
        foreach (var line in text.Split('\n').Select(line => line.Trim()).TakeWhile(line => !line.Contains("End", StringComparison.Ordinal)))
        {
            if (line.Length == 0 || line.Contains('#')) continue;
            var cells = line.Split(',', StringSplitOptions.TrimEntries);
            try
            {
                if (cells.Contains("Slot1")) columns = Columns.ToDictionary(name => name, name => Array.IndexOf(cells, name));
                else if (columns is null || columns.ContainsValue(-1)) throw new FormatException("there are no columns above it");
                else if (cells.Contains("RangeData")) range = ReadRange(name => cells[columns[name]]);
                else rows.Add(ReadRow(name => cells[columns[name]]));
            }
            catch (Exception exception) when (exception is FormatException or OverflowException or IndexOutOfRangeException)
            {
                Log.Warning($"[CSVLoader] \"{line}\" counts for nothing: {exception.Message}");
            }
        }

        return range is null || rows.Count == 0 ? null : new SlotTable(range, rows);
    }

    /// <summary>What the reels will show.</summary>
    public SlotSymbol[] Draw()
    {
        var number = Chance.Range(1, Hundred + 1);
        if (number <= MostJackpots)
        {
            if (number <= Range.JokerWins) return Triple(SlotSymbol.Joker);
            if (number <= Range.TicketsWins) return Triple(SlotSymbol.Ticket);
            if (number <= Range.HeartsWins) return Triple(SlotSymbol.Heart);
        }

        SlotSymbol[] drawn;
        do drawn = [Any(), Any(), Any()];
        while (IsJackPot(drawn));
        return drawn;

        static SlotSymbol[] Triple(SlotSymbol symbol) => [symbol, symbol, symbol];
        static SlotSymbol Any() => (SlotSymbol)Chance.Range(0, 3);
    }

    /// <summary>Nothing for a combination that isn't in the table.</summary>
    public SlotWin Pay(IReadOnlyList<SlotSymbol> symbols, SpeenButton button) =>
        Rows.FirstOrDefault(row => row.combination.SequenceEqual(symbols))?.Pay(button) ?? new SlotWin(0, 0);

    public static bool IsJackPot(IReadOnlyList<SlotSymbol> symbols) => symbols[0] == symbols[1] && symbols[1] == symbols[2];

    private static RangeValues ReadRange(Func<string, string> cell) =>
        new(UpperBound(cell("Slot1")), UpperBound(cell("Slot2")), UpperBound(cell("Slot3")), Price(cell("HeartX1")), Price(cell("TicketX5")));

    private static SlotTableData ReadRow(Func<string, string> cell) =>
        new([Symbol(cell("Slot1")), Symbol(cell("Slot2")), Symbol(cell("Slot3"))], Win(cell("TicketX1")), Win(cell("HeartX1")), Win(cell("TicketX5")), Win(cell("HeartX5")));

    /// <summary>Spreadsheets leave a cell blank for nothing.</summary>
    private static int Win(string cell) => cell.Length == 0 ? 0 : Number(cell);

    /// <summary>Of "3-6".</summary>
    private static int UpperBound(string cell) => Number(Pair(cell).Second);

    /// <summary>As in "5-Hearts".</summary>
    private static SpeenPrice Price(string cell) => Pair(cell) switch
    {
        var (amount, currency) when Enum.TryParse<EShopSection>(currency, out var section) && section is EShopSection.Hearts or EShopSection.Tickets => new(section, Number(amount)),
        var (_, currency) => throw new FormatException($"nobody pays with \"{currency}\""),
    };

    private static (string First, string Second) Pair(string cell) =>
        cell.Split('-', StringSplitOptions.TrimEntries) is [var first, var second] ? (first, second) : throw new FormatException($"\"{cell}\" is no pair");

    private static SlotSymbol Symbol(string cell) =>
        Enum.TryParse<SlotSymbol>(cell, out var symbol) && symbol >= SlotSymbol.Joker ? symbol : throw new FormatException($"no reel shows \"{cell}\"");

    private static int Number(string cell) => int.Parse(cell, NumberStyles.None, CultureInfo.InvariantCulture);
}
