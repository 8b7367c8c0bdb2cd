using Newtonsoft.Json;

namespace Velmora.Game.Store.Prices;

/// <summary>By what the prices in one chapter are multiplied: of answers, outfits and cards. To open it costs what <see cref="StoryPrices"/> says.</summary>
public sealed class ChapterMultiplierData
{
    [JsonProperty("h")]
    public float HeartsMultiplier = 1;

    [JsonProperty("w")]
    public float WardrobeMultiplier = 1;

    [JsonProperty("c")]
    public float CardMultiplier = 1;
}
