using System.Collections;
using System.Globalization;
using Velmora.Game.Puzzle.Board;
using Velmora.Game.Puzzle.Levels;

namespace Velmora.Game.Puzzle;

/// <summary>The page of the lamp puzzle.</summary>
public sealed partial class CogmereRunner : BaseUnit
{
    private static SchemeSO _copySchemeSO = new();

    private Routine? _building;
    private int _currentBGSpriteIndex;

    /// <summary>The open page, or null.</summary>
    public static CogmereRunner? Installed { get; private set; }

    /// <summary>The puzzle was opened out of a story and offers the way back.</summary>
    public static bool ToShowBackToReading { get; set; }

    /// <summary>The level in play; null before the first.</summary>
    public static PuzzleProgress? CurrentPuzzleProgress { get; private set; }

    public IReadOnlyList<Sprite> LampSprites { get; } = Resources.LoadSprites("VelmoraSprites/Puzzle/Lamps");
    public IReadOnlyList<Sprite> CellTypeSprites { get; } = Resources.LoadSprites("VelmoraSprites/Puzzle/Cells");

    public required Level _level { get; init; }
    public required LifeRegenSystem _lives { get; init; }
    public required Button _promptButton { get; init; }
    public required ButtonTemplateHandler _nextButton { get; init; }
    public required ButtonTemplateHandler _backToReadingButton { get; init; }
    public required Label PromptCountLable { get; init; }
    public required Label LevelLable { get; init; }
    public required Picture _background { get; init; }
    public required SoundSource _audioSource { get; init; }

    /// <summary>The hand that shows new players what to do.</summary>
    public required SceneObject _pointHand { get; init; }

    /// <summary>Lies unseen over the page while the board is being built.</summary>
    public required SceneObject _curtain { get; init; }

    /// <summary>One after the other, level by level.</summary>
    private IReadOnlyList<Sprite> _bgSprites { get; } = Resources.LoadSprites("VelmoraSprites/Puzzle/Backgrounds");

    /// <summary>A cell has moved; the level is won; lamps have met.</summary>
    private SoundClip?[] _audioClips { get; } =
    [
        .. new[] { GameSoundE.B_DialogChoiceClickRegular, GameSoundE.M_CalendarGetReward, GameSoundE.M_CoinAddedToAccount }
            .Select(sound => Resources.LoadSound($"Sounds/{sound}")),
    ];

    private static int startLevel => CurrentPuzzleProgress!.LevelNumber;

    /// <summary>Opens the puzzle, or goes on to the next level on the open page.</summary>
    /// <param name="levelNumberToTest">A level to try out; -1 for the player's own.</param>
    public static void Run(int levelNumberToTest)
    {
        if (SLS.Data.PuzzleSaveData.GetCurrent(levelNumberToTest) is not { } level || SchemesManager.GetDeepCopy(level.LevelNumber) is not { } scheme)
        {
            PuzzlePopUpHandler.CreatePuzzlePopUp()?.ToShowFinish().Show();
            return;
        }

        CurrentPuzzleProgress = level;
        // One that is leaving takes no new level.
        if (Installed is { HasLeft: false } && Installed.IsAlive())
        {
            Installed.StartRoutine(Installed.CleanLevelAndRun(scheme));
            return;
        }

        Installed = PrefabFactory.CreateBaseUnit(UIUnitsNames.Cogmere, UIManager.Instance!.createdPageParent) as CogmereRunner;
        // From now on another tab closes it.
        UIManager.ToAddRemoveUnitIntoList(Installed, true);
        Installed?.RunCogmereScheme(scheme);
    }

    /// <summary>The player begins with the first level again, on the open page as well.</summary>
    /// <param name="followed">Set when that was on another computer, see <see cref="Beginnings.Anew"/>.</param>
    public static void StartOver(Beginnings? followed = null)
    {
        // They count the levels.
        VezHubRewards.DeliverPendingSafe();
        SLS.Data.PuzzleSaveData.PuzzleProgressList = [];
        SLS.Data.Journal.Lamps = SLS.Data.Journal.Lamps.Anew(followed);
        SLS.Save();
        if (Installed is not { HasLeft: false }) return;
        if (PuzzlePopUpHandler.Installed.IsAlive()) PuzzlePopUpHandler.Installed.Hide();
        Run(-1);
    }

    /// <summary>Leads back to the story out of which the puzzle was opened. The puzzle itself has been left before.</summary>
    public static void GoBackToReading()
    {
        ToShowBackToReading = false;
        UIManager.Instance?.ContinueReading();
    }

    public override Page SetValues(object? data) => this;

    public void UpdateLabels()
    {
        _lives.UpdateLives();
        PromptCountLable.Text = SLS.ResourcesR3.PromptR3.Value.ToString(CultureInfo.InvariantCulture);
        LevelLable.Text = $"{Localiz.G("CogmereLevel")} № {startLevel.ToString(CultureInfo.InvariantCulture)}";
    }

    public void PlaySwap() => PlayClip(0);

    public void PlayWin() => PlayClip(1);

    public void PlayMeeting() => PlayClip(2);

    /// <summary>The board stands: the page may be seen.</summary>
    public void MakeCanvasVisible() => StartRoutine(Level.Fade(Owner.Need<FadeGroup>(), 1, 0.3f));

    /// <summary>Taps on a page that takes none must not reach what lies behind it.</summary>
    public void SetCanvasGroupIntractableState(bool state) => _curtain.Active = !state;

    protected override void OnCreated()
    {
        base.OnCreated();
        PreHideAction.Add(_ => SaveLevel());
        _promptButton.Clicked.Add(OnButtonPromptClick);
        _nextButton.SetValues(new ButtonTemplateConfig(OnButtonNextClick, Localiz.G("PreBookContinueButton")));
        _backToReadingButton.SetValues(new ButtonTemplateConfig(OnClickBackToReading, Localiz.G("PuzzleBackToStory")));
        SetVolume();
        Owner.Add(new Listener(ResourcesR3.Changed, UpdateLabels));
        Owner.Add(new Listener(SettingsPopUp.OnSoundSettingsChanged, SetVolume));
    }

    protected override void OnAppPause(bool paused)
    {
        if (paused) SaveLevel();
    }

    protected override void OnDestroyed()
    {
        if (Installed == this) Installed = null;
    }

    protected override void PostHideAct(Page page)
    {
        base.PostHideAct(page);
        SLS.Save();
        ToShowBackToReading = false;
    }

    private IEnumerator CleanLevelAndRun(SchemeSO scheme)
    {
        StopRoutine(_building);
        _pointHand.Active = false;
        SetCanvasGroupIntractableState(false);
        yield return _level.CleanCoroutineWithFade();
        RunCogmereScheme(scheme);
    }

    private void RunCogmereScheme(SchemeSO scheme)
    {
        _copySchemeSO = scheme;
        var saved = GetSavedLevel();
        UpdateBG();
        UpdateLabels();
        _promptButton.SetActive();
        _nextButton.SetInactive();
        _backToReadingButton.SetInactive();
        SetCanvasGroupIntractableState(false);
        _level.AssignVars(scheme, saved);
        _building = _level.StartRoutine(_level.RunScheme(toMix: saved is null));
        SendAnalytics();

        // Whoever leaves this level is asked first.
        TriggerMediator.ShouldExitWithoutWarning = false;
        TriggerMediator.OnLastButtonPressed = null;
        if (SLS.ResourcesR3.LivesR3.Value <= 0) PuzzlePopUpHandler.CreatePuzzlePopUp()?.SetBuyLives().Show();
    }

    private static void SendAnalytics()
    {
        if (CurrentPuzzleProgress!.WasSentStartAnalytics) return;
        CurrentPuzzleProgress.WasSentStartAnalytics = true;
        SLS.Save();
        AnalyticsC.SendPuzzleProgress(CurrentPuzzleProgress);
        ZIRerarerir.TrackPuzzleStart(startLevel);
    }

    private void UpdateBG()
    {
        if (_bgSprites.Count == 0) return;
        _background.Sprite = _bgSprites[_currentBGSpriteIndex];
        _currentBGSpriteIndex = (_currentBGSpriteIndex + 1) % _bgSprites.Count;
    }

    private void SetVolume() => _audioSource.Volume = SLS.Data.Settings.SoundIsEnable ? 1 : 0;

    private void PlayClip(int index)
    {
        if (_audioClips[index] is { } clip) _audioSource.PlayOnce(clip);
    }

    private static void OnClickBackToReading()
    {
        TriggerMediator.Instance?.OnHomeButtonClicked();
        GoBackToReading();
    }
}
