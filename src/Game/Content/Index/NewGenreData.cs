using Newtonsoft.Json;

namespace Velmora.Game.Content.Index;

/// <summary>A genre as the catalog shows it.</summary>
public sealed class NewGenreData
{
    public string ID = "";
    public string? Name;

    [JsonIgnore]
    public Sprite? BckgSprite { get; set; }
}
