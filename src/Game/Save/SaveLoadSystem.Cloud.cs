namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    private const int UnknownLanguage = 43;

    private bool _isCloudWhole = true;

    /// <summary>
    /// Another computer has changed the copy while this game was open. What has begun anew there begins anew here, as whatever is played from
    /// now on would be lost at the next start; the rest comes in as soon as no story is open.
    /// </summary>
    private void TakeFromOtherComputer(SaveLoadData copy)
    {
        // The story that is being opened goes by the save as it is now. The next write finds the same copy.
        if (UIManager.Instance is { IsOpeningBook: true }) return;

        var (here, there) = (Data.Journal, copy.Journal);
        if (here.Player.IsEndedBy(there.Player))
        {
            AccountDeletion.ForgetPlayer(copy);
            return;
        }

        if (here.Lamps.IsEndedBy(there.Lamps)) CogmereRunner.StartOver(there.Lamps);
        if (here.Stories.IsEndedBy(there.Stories))
        {
            ResetProgress(there.Stories);
            UIManager.Instance?.ResetProgress();
        }

        if (UIManager.Instance is not { currentMenuState: MenuStates.Home } menu) return;
        // The newer document takes over from the older one, and others hold parts of this one.
        Data.TimeSave = Math.Max(Data.TimeSave, copy.TimeSave) + 1;
        JoinWithCloud(copy);
        ResourcesR3.Show(Data);
        CardsController.LoadCards();
        BookInfo.Init(Data);
        menu.ShowPlayedElsewhere();
        OnLoadData.Raise();
        SaveWithoutNews();
    }

    /// <summary>
    /// Another computer has gone on under this one's name, as the copy of a whole disk does. From now on this one has another name, and what was
    /// read here is told from what was read there.
    /// </summary>
    private void PartFromNamesake(SaveLoadData copy)
    {
        var (name, computers) = (SaveJournal.Here, Data.Journal.Computers);
        var (here, there) = (computers.GetValueOrDefault(name) ?? new(), copy.Journal.Computers.GetValueOrDefault(name) ?? new());
        if (computers.Count == 0 || there.Time <= here.Time) return;
        Log.Info("[CloudSync] Another computer has the same name.");
        Preferences.SetText(SaveJournal.OwnNameKey, $".{Guid.NewGuid():N}"[..9]);
        computers[SaveJournal.Here] = new WalletEntry { Time = here.Time, FreeChapters = here.FreeChapters };
        foreach (var book in Data.Books.Where(book => book.ChangedOn == name)) book.ChangedOn = SaveJournal.Here;
    }

    /// <summary>Takes the cloud's copy; the next load joins it with the device's.</summary>
    /// <param name="copy">Null when there is none.</param>
    /// <param name="isWhole">Nothing of it was left out because it can't be read.</param>
    public void CloudSaveLoaded(SaveLoadData? copy, bool isWhole)
    {
        (CloudData, _isCloudWhole) = (copy, isWhole);
        if (CloudData is null) return;

        CloudData.BaseResourceFlow ??= new BaseResourceFlow();
        if (CloudData.Stats is not { } cloudStats) return;
        if (cloudStats.Language == UnknownLanguage) cloudStats.Language = (int)LocalizController.GetSystemLanguage;

        // A copy that comes after the load is joined at the next start; until then this run must not replace it.
        if (!Initialized || _lateCloudIsBetter || cloudStats.TotalChaptersCount <= Data.Stats.TotalChaptersCount) return;
        _lateCloudIsBetter = true;
        var (cloud, local) = (cloudStats.TotalChaptersCount, Data.Stats.TotalChaptersCount);
        Log.Warning($"[CloudSync] late cloud has more chapters ({cloud} > {local}) — cloud writes paused this session");
        ZIRerarerir.TrackEvent("cloud_late_better", "diagnostic", ("cloud_chapters", cloud), ("local_chapters", local));
    }
}
