using System.Web;

namespace Velmora.Playing;

/// <summary>What the scripts of the web store's page do.</summary>
internal static class WebStore
{
    /// <param name="address">The page's, with the player's login.</param>
    /// <param name="order">A payment that comes a second time brings nothing more.</param>
    public static void Pay(TestGame game, string address, string pack, Guid order)
    {
        using var http = new HttpClient { BaseAddress = game.Server.Address };
        var query = HttpUtility.ParseQueryString(new Uri(address).Query);
        using var form = new FormUrlEncodedContent([new("product", pack), new("order", $"{order}"), new("device", query["device_id"])]);
        using var request = new HttpRequestMessage(HttpMethod.Post, "shop/pay") { Content = form, Headers = { { "Authorization", $"Bearer {query["game_token"]}" } } };
        http.Send(request).EnsureSuccessStatusCode();
    }
}
