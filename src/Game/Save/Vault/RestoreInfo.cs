namespace Velmora.Game.Save.Vault;

/// <summary>A copy of the save that the server holds ready for this player.</summary>
public sealed class RestoreInfo
{
    /// <summary>Names the copy when it is fetched and when the server hears how that went.</summary>
    public string nonce = "";

    public int snapshot_id;
    public int chapters;
    public int hearts;
    public int tickets;

    /// <summary>When the copy was made, in seconds since 1970.</summary>
    public long capture_ts;

    public string app_version = "";
    public string platform = "";
    public string label = "";
    public long staged_at;
}
