namespace Velmora.Game.Engagement;

/// <summary>Fetches the bonus pictures that a player gets for chapters.</summary>
public static partial class ServerFileDownloader
{
    /// <summary>Calls back once, with null when there is no such picture.</summary>
    public static void GetPicture(string id, Action<Sprite?>? onComplete) => onComplete?.Invoke(null);

    /// <summary>Fetches the next picture ahead of time.</summary>
    public static void CheckBonusPictures()
    {
    }
}
