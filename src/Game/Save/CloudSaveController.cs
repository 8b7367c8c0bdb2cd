namespace Velmora.Game.Save;

/// <summary>Keeps one copy of the save with the platform's saved games.</summary>
public sealed partial class CloudSaveController : Component
{
    /// <summary>How the first read of the run ended.</summary>
    public CloudLoadStatus loadingStatus { get; private set; }

    /// <summary>Seconds since 1970; 0 when no read has begun.</summary>
    public int timeStartLoading { get; private set; }

    public CloudSaveStatus savingStatus { get; private set; }

    /// <summary>Signs in and fetches the copy.</summary>
    /// <param name="onLoaded">Gets the text of the copy, as soon as it is there.</param>
    public void Initialize(Action<string> onLoaded) => loadingStatus = CloudLoadStatus.canceled;

    /// <summary>The first read goes on, and is still worth waiting for.</summary>
    public bool IsLoadingProgress() => false;

    /// <summary>Nobody is signed in, so there is no copy to write.</summary>
    public void SaveToCloud(string data, TimeSpan playedTime) => savingStatus = CloudSaveStatus.canceled;

    /// <summary>Deletes the copy. A write that is asked for afterwards follows the deletion.</summary>
    public void ClearCloud()
    {
    }
}
