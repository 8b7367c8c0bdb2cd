using System.Collections;
using System.Text;

namespace Velmora.Game.Save.Cloud;

/// <summary>Keeps one copy of the save with the platform's saved games, where another computer may have left its own: what that has brought stays.</summary>
public sealed class CloudSaveController : Component
{
    private const string SavedGameFilename = "regularsave";

    /// <summary>The start waits no longer than this for the first read, in real seconds.</summary>
    private const double LongestWait = 10;

    private static readonly TimeSpan PatienceAtTheEnd = TimeSpan.FromSeconds(2);

    /// <summary>What is asked of the saved games is done in the order in which it was asked.</summary>
    private Task _last = Task.CompletedTask;

    /// <summary>What this run has written there, as long as the copy holds nothing else. Asked for by workers, one at a time.</summary>
    private byte[]? _own;

    private double _startedAt = double.NegativeInfinity;
    private bool _reportedUnauthenticatedSave;

    public bool Authenticated { get; private set; }

    /// <summary>How the first read of the run ended.</summary>
    public CloudLoadStatus loadingStatus { get; private set; }

    /// <summary>Real seconds since the first read began; endless when none has.</summary>
    public double SecondsSinceStart => Clock.RealTime - _startedAt;

    public CloudSaveStatus savingStatus { get; private set; }

    /// <summary>Signs in and fetches the copy.</summary>
    /// <param name="onLoaded">Gets the copy and whether it is whole, as soon as it is there, or null when there is none.</param>
    public void Initialize(Action<SaveLoadData?, bool> onLoaded)
    {
        _startedAt = Clock.RealTime;
        StartRoutine(Load(onLoaded));
    }

    /// <summary>The first read goes on, and is still worth waiting for.</summary>
    public bool IsLoadingProgress() => loadingStatus == CloudLoadStatus.none && SecondsSinceStart < LongestWait;

    /// <param name="onJoined">Gets what is in the copy now, when another computer has brought something.</param>
    public void SaveToCloud(string data, Action<SaveLoadData> onJoined)
    {
        savingStatus = CloudSaveStatus.canceled;
        if (Authenticated) StartRoutine(Write(data, onJoined));
        else if (!_reportedUnauthenticatedSave)
        {
            _reportedUnauthenticatedSave = true;
            Log.Warning("[CloudSave] Nobody is signed in; the save has no copy there.");
            ZIRerarerir.TrackEvent("cloud_save_unavailable", "diagnostic", ("provider", "gpg"), ("reason", "not_authenticated"));
        }
    }

    /// <summary>Puts a document in the place of the copy, whatever that holds.</summary>
    public void Replace(string data)
    {
        ClearCloud();
        SaveToCloud(data, _ => { });
    }

    /// <summary>Deletes the copy. A write that is asked for afterwards follows the deletion.</summary>
    public void ClearCloud()
    {
        if (!Authenticated) return;
        Ask(saves =>
        {
            saves.Delete(SavedGameFilename);
            return true;
        });
    }

    /// <summary>Waits for what was asked for before the game ends, though not for ever.</summary>
    public void Finish() => _last.Wait(PatienceAtTheEnd);

    private IEnumerator Load(Action<SaveLoadData?, bool> onLoaded)
    {
        // Read here as well: a large document takes longer than a frame may.
        var reading = Ask(saves =>
        {
            if (!saves.SignIn()) return (false, null, true);
            var text = Encoding.UTF8.GetString(saves.Read(SavedGameFilename) ?? []);
            var isWhole = true;
            return (true, text.Length > 0 ? SaveText.Read(text, out isWhole) : null, isWhole);
        });
        yield return reading;
        var (isSignedIn, copy, isWhole) = reading.Result;
        Authenticated = isSignedIn;
        loadingStatus = copy is null ? CloudLoadStatus.canceled : CloudLoadStatus.finished;
        onLoaded(copy, isWhole);
    }

    private IEnumerator Write(string data, Action<SaveLoadData> onJoined)
    {
        savingStatus = CloudSaveStatus.inProccesing;
        SaveLoadData? joined = null;
        var writing = Ask(saves =>
        {
            var copy = saves.Read(SavedGameFilename);
            if (copy is not null && !copy.AsSpan().SequenceEqual(_own)) joined = Join(data, copy);
            var text = Encoding.UTF8.GetBytes(joined is null ? data : SaveText.Write(joined));
            saves.Write(SavedGameFilename, text);
            _own = joined is null ? text : null;
            return true;
        });
        yield return writing;
        savingStatus = writing.Result ? CloudSaveStatus.finished : CloudSaveStatus.canceled;
        if (joined is not null) onJoined(joined);
    }

    /// <summary>The document with all that only the copy has; null when there is nothing.</summary>
    private static SaveLoadData? Join(string data, byte[] copy)
    {
        var (other, own) = (SaveText.Read(Encoding.UTF8.GetString(copy), out var isWhole), SaveText.Read(data, out _));
        if (other?.Stats is null || own is null || !isWhole) return null;
        SaveLoadSystem.ValidateData(other);
        return own.Journal.Knows(other.Journal) ? null : SaveMerge.Merge(own, other);
    }

    /// <summary>The answer, or an empty one when the saved games refuse.</summary>
    private Task<T?> Ask<T>(Func<ISavedGames, T> question)
    {
        var saves = GameServices.SavedGames;
        var answer = _last.ContinueWith(_ =>
        {
            try
            {
                return question(saves);
            }
            catch (IOException exception)
            {
                Log.Error($"[CloudSave] {exception.Message}");
                return default;
            }
            catch (Exception exception)
            {
                // Whatever somebody has put there.
                Log.Exception(exception, "[CloudSave] The copy can't be joined");
                return default;
            }
        }, TaskScheduler.Default);
        _last = answer;
        return answer;
    }
}
