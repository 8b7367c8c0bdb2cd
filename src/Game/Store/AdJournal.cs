namespace Velmora.Game.Store;

/// <summary>An advertisement watched for a pack.</summary>
public sealed class AdJournal
{
    /// <summary>The pack's market id.</summary>
    public string? placeID;

    public DateTime date;
}
