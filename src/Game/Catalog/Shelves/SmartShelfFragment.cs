using System.Collections;
using Newtonsoft.Json.Linq;

namespace Velmora.Game.Catalog.Shelves;

/// <summary>What the server recommends to this player. Asked once in a run.</summary>
public static class SmartShelfFragment
{
    private const int Timeout = 6;

    private static bool _attempted;

    /// <summary>The server has recommended something.</summary>
    public static bool Ready { get; private set; }

    /// <summary>Ids in the server's order.</summary>
    public static List<string> Books { get; } = [];

    /// <summary>The shelf that belongs on top; empty for none.</summary>
    public static string GenreLift { get; private set; } = "";

    /// <summary>The answer is still on its way.</summary>
    public static bool IsLoading { get; private set; }

    public static IEnumerator EnsureLoaded()
    {
        if (_attempted) yield break;
        _attempted = true;
        if (DeviceId() is not { Length: > 0 } device) yield break;

        IsLoading = true;
        try
        {
            using var request = new ServerRequest("[SmartShelf] fragment", $"{Settings.MonetizationHost}/monetization/api/smart_shelf.php", Timeout) { Query = [("device_id", device)] }.Send();
            yield return request;
            if (request.Succeeded) Read(request.Text);
        }
        finally
        {
            IsLoading = false;
        }
    }

    private static void Read(string text)
    {
        try
        {
            var answer = JObject.Parse(text);
            if (answer.Value<bool?>("canary") != true || answer["books"] is not JArray books) return;
            Books.AddRange(books.Select(id => (string?)id).OfType<string>().Where(id => id.Length > 0));
            GenreLift = (string?)answer["genre_lift"] ?? "";
            Ready = Books.Count > 0;
            Log.Info($"[SmartShelf] fragment: seg={(string?)answer["segment"] ?? "?"} books={Books.Count} lift={GenreLift}");
        }
        catch (Exception exception)
        {
            // Whatever the server says, the catalog opens.
            Log.Warning($"[SmartShelf] parse: {exception.Message}");
        }
    }

    private static string? DeviceId()
    {
        try
        {
            return VipServerSync.GetDeviceIdPublic();
        }
        catch (Exception exception)
        {
            Log.Warning($"[SmartShelf] {exception.Message}");
            return null;
        }
    }
}
