using Newtonsoft.Json;

namespace Velmora.Game.Store.Prices;

/// <summary>By what the prices of one chapter are multiplied.</summary>
public sealed class ChapterMultiplierData
{
    [JsonProperty("h")]
    public float HeartsMultiplier = 1;

    [JsonProperty("w")]
    public float WardrobeMultiplier = 1;

    [JsonProperty("c")]
    public float CardMultiplier = 1;
}
