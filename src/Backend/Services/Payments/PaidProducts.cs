using System.Globalization;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Velmora.Backend.Services.Sections;

namespace Velmora.Backend.Services.Payments;

/// <summary>What players in Russia can buy. Prices and contents come from here alone, whatever a request says.</summary>
internal sealed class PaidProducts(Configuration configuration, string spritesFolder)
{
    public PaidProduct? Find(string? id) => All.FirstOrDefault(product => product.Id == id);

    /// <summary>What can be bought at any time. Offers come in the game alone, and end there.</summary>
    public IEnumerable<PaidProduct> OnShelves => All.Where(product => !product.Id.Contains("offer", StringComparison.Ordinal));

    /// <summary>Whatever has no price or brings nothing is left out, and stands in the log.</summary>
    public IEnumerable<PaidProduct> All
    {
        get
        {
            var document = configuration.ReadGeneral();
            var packs = new[] { "storePackSet", "Offers" }.SelectMany(Listed).ToLookup(pack => $"{pack["marketID"]}");
            var multiplier = Math.Clamp(Number(configuration.ReadPersonal()["yookassa_price_multiplier"]) ?? 1, 0.5f, 2);
            return Site.List(Listed("YookassaProducts"), product =>
            {
                var (id, price) = ($"{product["id"]}", Number(product["price"]) ?? 0);
                var pack = packs[id].FirstOrDefault();
                var reward = Describe(id, pack);
                if (!(price > 0) || reward == new Reward()) throw new InvalidDataException("It isn't sold: it has no price, or brings nothing.");
                return new PaidProduct(id, PictureOf(id, pack), (int)MathF.Round(price * 100), OnPage(price * multiplier), reward);
            });

            IEnumerable<JsonObject> Listed(string list) => (document[list] as JsonArray ?? []).OfType<JsonObject>();
        }
    }

    /// <summary>The game, too, takes "99" for a number.</summary>
    private static float? Number(JsonNode? value) => float.TryParse($"{value}", NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>As in the game: packs have a drawing each, offers the picture of their window. Subscriptions have a crown, as has what was forgotten.</summary>
    private string PictureOf(string id, JsonNode? pack)
    {
        var offer = (string?)pack?["OfferConfiguration"]?["BasicOfferInfo"]?["OfferMetaData"]?["OfferName"];
        var own = Path.Combine(spritesFolder, offer is null ? $"Store/{id}.svg" : $"Offers/{offer}/popUp.webp");
        return File.Exists(own) ? own : Path.Combine(spritesFolder, "UI", "vip_crown.svg");
    }

    /// <summary>Prices on the payment page look like prices. The game shows them by the same rule.</summary>
    private static int OnPage(float price) => Math.Max(9, price switch
    {
        < 100 => (int)MathF.Round(price / 9) * 9,
        < 500 => (int)MathF.Round(price / 10) * 10 - 1,
        _ => (int)MathF.Round(price / 50) * 50 - 1,
    });

    private static Reward Describe(string id, JsonNode? pack)
    {
        if (id.StartsWith("vip.subscription.", StringComparison.Ordinal)) return new Reward { subscription = true };
        int Amount(string name) => (int?)pack?[name] ?? 0;
        return new Reward
        {
            hearts = Amount("heartsAmount"),
            tickets = Amount("ticketsAmount"),
            coins = Amount("puzzleCoinsCount"),
            lives = Amount("livesCount"),
            prompts = Amount("promptsCount"),
            no_ads = (bool?)pack?["isNoAds"] ?? false,
        };
    }
}

/// <param name="Picture">A file.</param>
/// <param name="StorePrice">In the phone's second store, in kopecks.</param>
/// <param name="PagePrice">On the payment page, in roubles.</param>
internal sealed record PaidProduct(string Id, string Picture, int StorePrice, int PagePrice, Reward Reward)
{
    /// <summary>As in "60 hearts · 6 tickets". A line may end only behind the dot.</summary>
    public string NameIn(PageWords words) => Reward.subscription
        ? words[$"WebPackVip_{Id.Split('.')[^1]}"]
        : string.Join("\u00a0· ", from part in Reward.Amounts where part.Amount > 0 select words.Count($"WebPack{part.Name}", part.Amount).Replace(' ', '\u00a0'));
}

/// <summary>What a product brings.</summary>
internal sealed record Reward
{
    public int hearts { get; init; }
    public int tickets { get; init; }
    public int coins { get; init; }
    public int lives { get; init; }
    public int prompts { get; init; }
    public bool no_ads { get; init; }

    /// <summary>VIP, whose time begins with the payment.</summary>
    public bool subscription { get; init; }

    [JsonIgnore]
    public IEnumerable<(string Name, int Amount)> Amounts => [("Hearts", hearts), ("Tickets", tickets), ("Coins", coins), ("Lives", lives), ("Hints", prompts)];
}
