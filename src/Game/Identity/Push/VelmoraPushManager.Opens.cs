using System.Collections;
using System.Globalization;

namespace Velmora.Game.Identity.Push;

/// <summary>What happens when the player opens a message.</summary>
public sealed partial class VelmoraPushManager
{
    /// <summary>How a link begins that leads to a book; anything else is for the chat to understand.</summary>
    private const string BookLink = "book/";

    private const int TrackPatience = 10;
    private const int LongestLink = 500;

    /// <summary>Tells the server of it, and goes where the message leads.</summary>
    /// <param name="payload">The message's number, "|" and a link. Each may be missing.</param>
    public void OnPushClickedFromAndroid(string payload)
    {
        var (number, link) = payload.Split('|', 2) is [var first, var rest] ? (first, rest) : (payload, "");
        if (int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out var logId) && logId > 0) StartRoutine(SendTrackOpen(logId));
        if (link.Length is 0 or > LongestLink || link.Any(char.IsControl)) return;
        if (LeadsToBook(link)) Greetings.Add(Greeting.OpenedLetter, () => ShowBook(link[BookLink.Length..]));
        else AIChatWebView.PendingDeepLink = link;
    }

    internal static bool LeadsToBook(string link) => link.StartsWith(BookLink, StringComparison.Ordinal);

    private static void ShowBook(string id)
    {
        if (ServerBookData.GetBook(id) is null) return;
        ZIRerarerir.TrackPreviewOpened(id);
        PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)?.SetValues(id).Show();
    }

    private static IEnumerator SendTrackOpen(int logId)
    {
        using var call = new ServerRequest("[VMPush] track-open", $"{RU_CHAT_URL}/api/push/track-open.php", TrackPatience)
        {
            Json = JsonMapper.Write(new Dictionary<string, int> { ["log_id"] = logId }),
        }.Send();
        yield return call;
    }
}
