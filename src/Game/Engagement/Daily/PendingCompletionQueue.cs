namespace Velmora.Game.Engagement.Daily;

/// <summary>The finished chapters that the server doesn't know of yet, the oldest first.</summary>
public sealed class PendingCompletionQueue
{
    private const string Key = "FSD_PendingCompletions";
    private const int Most = 8;

    public List<PendingCompletion> items = [];

    public static PendingCompletionQueue Load()
    {
        var queue = JsonMapper.ReadOrNull<PendingCompletionQueue>(Preferences.GetText(Key), "[FreeStoryDaily] finished chapters") ?? new PendingCompletionQueue();
        queue.items.RemoveAll(item => string.IsNullOrEmpty(item.uuid));
        return queue;
    }

    /// <summary>Puts a chapter at the end; one that waits already moves there.</summary>
    public static int Add(PendingCompletion chapter)
    {
        var queue = Load();
        queue.items.RemoveAll(item => item.uuid == chapter.uuid);
        queue.items.Add(chapter);
        if (queue.items.Count > Most) queue.items.RemoveRange(0, queue.items.Count - Most);
        queue.Save();
        return queue.items.Count;
    }

    /// <summary>False when it had gone already.</summary>
    public static bool Remove(string uuid)
    {
        var queue = Load();
        if (queue.items.RemoveAll(item => item.uuid == uuid) == 0) return false;
        queue.Save();
        return true;
    }

    private void Save() => Preferences.SetText(Key, JsonMapper.Write(this));
}
