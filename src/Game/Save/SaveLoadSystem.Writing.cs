using System.Buffers;
using System.Text;

namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    /// <summary>Requests within this time become one write; a forced one doesn't wait for others.</summary>
    private const double SecondsToJoin = 1;

    private const float SecondsBetweenCloudWrites = 15;

    /// <summary>How long a disk that has refused is left alone.</summary>
    private const double SecondsBetweenTries = 5;

    private readonly SaveStore _store = new();

    // One write runs at a time, so that one buffer, grown to the size of the document, serves them all.
    private readonly ArrayBufferWriter<byte> _buffer = new();

    private Write? _running;
    private TaskCompletionSource<bool>? _asked;
    private double _due;
    private bool _forCloud;
    private bool _renewBackup;
    private bool _isLeaving;
    private bool _isRefused;
    private bool _mayBeLost;
    private InfoPopUpHandler? _lastQuestion;
    private float _secondsSinceCloudWrite;

    /// <summary>What the cloud is still to get, as it isn't asked for each write.</summary>
    private string? _waitsForCloud;

    private bool _lateCloudIsBetter;

    /// <summary>The last try to ask for a review, as far as the disk knows of it. See the task of <see cref="Save"/> for when.</summary>
    public long LastPersistedReviewAttemptUtcTicks { get; private set; }

    /// <summary>
    /// Brings the document to the disk soon; requests that come close together become one write. The task ends when the
    /// state of this moment, or a later one, is on the disk (true) or could not be written (false).
    /// </summary>
    /// <param name="forceOnCloud">At once, and to the cloud as well.</param>
    public Task<bool> Save(bool forceOnCloud = false)
    {
        if (!Initialized || _isHandedOver) return Task.FromResult(false);
        if (_cloudSaveController is not null) Data.Journal.NoteNews();
        return SaveWithoutNews(forceOnCloud);
    }

    /// <summary>The same when nothing has happened here: what another computer has put away meanwhile stays away.</summary>
    private Task<bool> SaveWithoutNews(bool forceOnCloud = false)
    {
        if (!Initialized || _isHandedOver) return Task.FromResult(false);

        if (_asked is null)
        {
            _asked = new TaskCompletionSource<bool>();
            _due = Clock.RealTime + SecondsToJoin;
        }

        if (forceOnCloud) _due = Clock.RealTime;
        _forCloud |= forceOnCloud;
        var saved = _asked.Task;
        if (_isLeaving) WriteAsked();
        return saved;
    }

    /// <summary>Brings the document to the disk before it returns. For moments after which there may be no other.</summary>
    public bool SaveNow(bool forceOnCloud = false)
    {
        var saved = Save(forceOnCloud);
        WriteAsked();
        return saved.Result;
    }

    protected override void OnLateUpdate()
    {
        _secondsSinceCloudWrite += Clock.Delta;
        if (_running is { Work.IsCompleted: true }) EndWrite();
        if (_running is null && _asked is not null && Clock.RealTime >= _due) BeginWrite();
        if (_waitsForCloud is { } text && !_isHandedOver) WriteToCloud(text, force: false);
    }

    protected override void OnAppPause(bool paused)
    {
        _isLeaving = paused;
        if (!paused) return;
        SaveNow(forceOnCloud: true);
        if (_isRefused && Device.IsQuitting && !_mayBeLost) AskBeforeClosing();
    }

    /// <summary>The player comes back, perhaps from another computer. Better to know that before anything is bought here.</summary>
    protected override void OnAppFocus(bool focused)
    {
        if (focused) SaveWithoutNews(forceOnCloud: true);
    }

    protected override void OnAppQuit()
    {
        OnAppPause(true);
        _cloudSaveController?.Finish();
    }

    /// <summary>What isn't on the disk now will be gone.</summary>
    private void AskBeforeClosing()
    {
        if (!UIManager.IsExist) return;
        Device.StayOpen();
        if (_lastQuestion.IsAlive())
        {
            // Something may have opened over it since.
            _lastQuestion.Owner.MoveLast();
            return;
        }

        _lastQuestion = UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("SaveRefusedAtTheEnd"), Localiz.G("SaveRefusedTitle"),
        [
            new ButtonTemplateConfig(() => Close(anyway: false), Localiz.G("SaveTryAgain")),
            new ButtonTemplateConfig(() => Close(anyway: true), Localiz.G("SaveCloseAnyway")),
        ]));

        void Close(bool anyway)
        {
            (_lastQuestion, _mayBeLost) = (null, anyway);
            Device.Quit();
        }
    }

    private void WriteAsked()
    {
        if (_running is not null) EndWrite();
        if (_asked is null) return;
        BeginWrite();
        EndWrite();
    }

    /// <summary>Takes the document as it is now and leaves the rest to a worker.</summary>
    private void BeginWrite()
    {
        var (caller, forCloud, renewBackup) = (_asked!, _forCloud, _renewBackup);
        _asked = null;
        _forCloud = _renewBackup = false;

        Task<(string Text, bool IsNew)> work;
        try
        {
            Stamp(Data);
            _buffer.ResetWrittenCount();
            SaveText.Write(Data, _buffer);
            work = Task.Run(() =>
            {
                var text = Encoding.UTF8.GetString(_buffer.WrittenSpan);
                return (text, _store.Write(text, renewBackup));
            });
        }
        catch (Exception exception)
        {
            work = Task.FromException<(string, bool)>(exception);
        }

        _running = new Write(caller, forCloud, renewBackup, Data.Stats.ReviewPrompt.LastAttemptUtcTicks, work);
    }

    private void EndWrite()
    {
        var write = _running!;
        _running = null;
        var isSaved = false;
        try
        {
            var (text, isNew) = write.Work.GetAwaiter().GetResult();
            isSaved = true;
            Announce(write, text, isNew);
        }
        catch (Exception exception)
        {
            if (isSaved || !_isRefused) Log.Exception(exception, isSaved ? "[Save] after the write" : "[Save] the document was not written");
        }

        if (isSaved) _isRefused = false;
        else TryAgainLater(write);
        write.Caller.SetResult(isSaved);
    }

    /// <summary>The player is told once, and may make room while the game goes on.</summary>
    private void TryAgainLater(Write write)
    {
        _asked ??= new TaskCompletionSource<bool>();
        (_forCloud, _renewBackup) = (_forCloud || write.ForCloud, _renewBackup || write.RenewBackup);
        _due = Clock.RealTime + SecondsBetweenTries;
        if (_isRefused) return;
        _isRefused = true;
        if (UIManager.IsExist && !Device.IsQuitting) UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("SaveRefused"), Localiz.G("SaveRefusedTitle")));
    }

    private void Announce(Write write, string text, bool isNew)
    {
        if (isNew)
        {
            Log.Info(write.ForCloud ? "Save progress Force save on Cloud" : "Save progress");
            LastPersistedReviewAttemptUtcTicks = write.ReviewAttempt;
            Guard.Run("[SaveVault]", () => SaveVaultClient.NotifySaved(text));
        }
        else if (!write.ForCloud)
        {
            Log.Info("Save skipped: data unchanged.");
            return;
        }

        WriteToCloud(text, write.ForCloud);
    }

    private void WriteToCloud(string text, bool force)
    {
        if (_cloudSaveController is not { loadingStatus: not CloudLoadStatus.none } cloud || _lateCloudIsBetter) return;
        _waitsForCloud = text;
        if (!force && (cloud.savingStatus == CloudSaveStatus.inProccesing || _secondsSinceCloudWrite <= SecondsBetweenCloudWrites)) return;

        _waitsForCloud = null;
        _secondsSinceCloudWrite = 0;
        cloud.SaveToCloud(text, TakeFromOtherComputer);
    }

    /// <summary>Brings in what others keep for the document until it is saved.</summary>
    private void Stamp(SaveLoadData data)
    {
        if (_socialModule?.Data is { } social) data.Social_Data = social;
        ValidateData(data);
        // Until the cloud has spoken, its copy may be the newer one.
        if (_cloudSaveController is { loadingStatus: not CloudLoadStatus.none }) data.TimeSave = SaveJournal.TimeAfter(data.TimeSave);
        data.Stats.Language = (int)LocalizController.GetSystemLanguage;
        if (EngagementController.GetUpdatedSessionsData() is { } journal) data.Stats.SessionJournalList = journal;
        StampOwner(data);
    }

    private static void StampOwner(SaveLoadData data)
    {
        if (PlayerIdentity.Ready && !PlayerIdentity.IsProvisional && PlayerIdentity.UserId is { Length: > 0 } owner) data.OwnerUserId = owner;
    }

    private sealed record Write(TaskCompletionSource<bool> Caller, bool ForCloud, bool RenewBackup, long ReviewAttempt, Task<(string Text, bool IsNew)> Work);
}
