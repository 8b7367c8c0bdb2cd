using System.Collections;

namespace Velmora.Game.Engagement.Slots;

/// <summary>Fetches the rules of the slot machine. Without them there is no machine.</summary>
public static class CSVLoader
{
    private const int Timeout = 30;

    /// <summary>The rules that came last; null until some have come.</summary>
    public static SlotTable? Table { get; private set; }

    public static IEnumerator DownloadTable()
    {
        if (Settings.SlotSheetId.Length == 0) yield break;
        using var call = Http.Get($"https://{Settings.SpreadsheetHost}/spreadsheets/d/{Uri.EscapeDataString(Settings.SlotSheetId)}/export?format=csv", Timeout);
        yield return call;
        if (!call.Succeeded) Log.Warning($"[CSVLoader] {call.Error}");
        else if (SlotTable.Read(call.Text) is { } table)
        {
            Table = table;
            SlotsButton.Widget.Join();
        }
        else Log.Error("[CSVLoader] The table has no prices or no combinations.");
    }
}
