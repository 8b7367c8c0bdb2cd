/*
 * Builds the services that answer the game, together with what they share. BackendServer.Start
 * calls this once for each server, maps the services in the order of the list and then refuses to
 * start if two of them claim the same method and address. Players, tokens, library and calendar
 * come from Start, so they are the same ones everywhere; the helpers made here live as long as the
 * services that hold them.
 */
using Velmora.Backend.Bundles;
using Velmora.Backend.Services;
using Velmora.Backend.Services.FreeStories;
using Velmora.Backend.Services.Payments;
using Velmora.Backend.Services.Sections;
using Velmora.Backend.Talks;

namespace Velmora.Backend.Server;

public sealed partial class BackendServer
{
    /// <summary>A new service needs its class and a line here.</summary>
    private static IService[] Services(
        string contentFolder, string cacheFolder, string reportsFolder, Players players, Tokens tokens, BookLibrary library, ServerCalendar calendar, string secret)
    {
        var configuration = new Configuration(Path.Combine(contentFolder, "config"), library);
        // Made with the secret that BackendServer shows as Secret, which is new in each run:
        // requests signed with the secret of an earlier run don't fit this one.
        var signature = new RequestSignature(secret, calendar);
        var paidProducts = new PaidProducts(configuration, Path.Combine(contentFolder, "sprites"));
        var webPages = new WebPages(contentFolder);
        var site = new Site(Path.Combine(contentFolder, "web"), Path.Combine(contentFolder, "books"), cacheFolder, calendar);
        var companions = new Companions(Path.Combine(contentFolder, "books"));
        // Has a name because it is used twice: as a service in the list, and by TalksApi, which
        // must work with the same object.
        var hearts = new HeartsApi(players, signature, companions);
        // One register for native payments, the VIP service and the web shop, so all three go
        // through the same object.
        var vip = new VipRegister(players);
        // Shared by the catalog, the save vault and the reports. A service that deals with likes
        // should be given this one and not make its own.
        var likes = new BookLikes(players);
        return
        [
            new ContentApi(configuration, library, new GenreBundle(configuration, contentFolder, cacheFolder)),
            new PictureApi(contentFolder, cacheFolder),
            new CatalogApi(configuration, library, likes),
            new PricesApi(configuration, secret),
            new WorldApi(configuration, calendar),
            new SupportApi(players, signature, configuration),
            new AccountApi(players, tokens, signature),
            new SaveVaultApi(players, signature, likes),
            new PresentsApi(players, secret),
            new FirstServerApi(players),
            hearts,
            new TalksApi(players, tokens, hearts, companions, new Portraits(Path.Combine(cacheFolder, "pictures")), webPages),
            new LettersApi(players, tokens, configuration, library),
            new CircleApi(players, tokens, companions, webPages),
            new WebStoriesApi(players, tokens, configuration, site),
            new SeriesApi(players, tokens, configuration, site),
            new BooksApi(players, tokens, configuration, site, webPages, calendar),
            new FreeStoryApi(players, tokens, new FreeChapters(library), calendar),
            new BattlePassApi(players, signature, calendar),
            new ReportsApi(reportsFolder, secret, likes),
            new SheetsApi(Path.Combine(contentFolder, "sheets")),
            new SiteApi(site),
            new FontsApi(Path.Combine(contentFolder, "fonts")),
            new NativePaymentsApi(players, tokens, configuration, paidProducts, vip, calendar),
            new VipApi(vip, players, paidProducts, calendar),
            new StoreBillingApi(players, tokens, paidProducts, configuration),
            new WebShopApi(players, tokens, paidProducts, vip, webPages, calendar),
            new WebCheckoutApi(players, webPages, paidProducts, calendar, secret),
            new PagesApi(webPages),
        ];
    }
}
