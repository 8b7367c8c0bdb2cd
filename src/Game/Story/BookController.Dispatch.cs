/*
 * Reacts to each node at which the flow player stops. OnFlowPlayerPaused clears what belonged to
 * the last node, notes the visit and picks a handler by node type. A handler either plays on or
 * leaves the story waiting, as ShowLine does until Continue takes the tap and PassLine goes on or
 * opens a choice. A restart travels through two flags: FollowJump turns NextJumpIsReloadChapter
 * into AfterJumpToChapterStart, which BeginChapter uses up.
 */
namespace Velmora.Game.Story;

/// <summary>What each kind of node means.</summary>
public sealed partial class BookController
{
    private const double ShortestTimeBetweenTaps = 0.15;

    /// <summary>The second half of a double click on an answer isn't meant for what follows it.</summary>
    private const double ShortestTimeAfterAnswer = 0.25;

    /// <summary>
    /// Starts at negative infinity so that the very first tap is accepted.
    /// </summary>
    private double _nextTapAt = double.NegativeInfinity;
    /// <summary>
    /// True only while a shown line waits for a tap; an open choice leaves it false, so that a tap
    /// can't pass the question.
    /// </summary>
    private bool _awaitsTap;
    /// <summary>
    /// Lets the first scene after an entry begin without the divider; ChangeSubchapter uses it up.
    /// </summary>
    private bool _isFirstScene;
    /// <summary>
    /// The FlowPlayer.Changes count at the last display; a different count makes OnFlowPlayerPaused
    /// show the amounts again.
    /// </summary>
    private int _shownChanges = -1;

    /// <summary>The next jump leads to the start of the chapter.</summary>
    private bool NextJumpIsReloadChapter { get; set; }

    /// <summary>The chapter's start is to be restored when the story comes by it, not saved.</summary>
    private bool AfterJumpToChapterStart { get; set; }

    /// <inheritdoc cref="AfterJumpToChapterStart"/>
    private bool AfterJumpToCheckpoint { get; set; }

    /// <summary>
    /// Empty while no scene is known; ShowLine then adopts the line's parent without a scene
    /// change.
    /// </summary>
    private string CurrentSubchapterID { get; set; } = "";

    private string CurrentOverridedMainID { get; set; } = "";

    /// <summary>The reader's tap that leads past the shown line.</summary>
    public void Continue()
    {
        // After a tap at 10.00 s, one at 10.10 s is ignored and one at 10.15 s counts. Take sets
        // the same limit 0.25 s ahead after an answer.
        if (!_awaitsTap || Clock.UnscaledTime < _nextTapAt) return;
        _nextTapAt = Clock.UnscaledTime + ShortestTimeBetweenTaps;
        SoundC.Play(GameSoundE.B_PhraseClick);
        _linesRead++;
        Step(PassLine);
    }

    /// <summary>Shows the amounts of the book's own currencies.</summary>
    public void UpdateCurrenciesValues()
    {
        _shownChanges = FlowPlayer.Changes;
        // The first two variables aren't shown here, so the variable at index 2 fills the first
        // place. ShowEffect subtracts 2 for the same reason.
        UIC.SetCurrenciesValue([.. CurrencyVariables.Skip(2).Select(FlowPlayer.GetVariableValueByName)]);
    }

    private void OnFlowPlayerPaused(AJObj node)
    {
        // Cleared before the switch, because the handlers below set the tap and the choice anew.
        _awaitsTap = false;
        ForgetChoice();
        WatchSilence(node);
        NoteNodeForExitTracking(node);
        // Has to run before BeginChapter, which clears AfterJumpToChapterStart: the record reads
        // that flag so as not to report a restart as a new start.
        KeepChapterRecord(node);
        switch (node.EType)
        {
            case AJType.FlowFragment: BeginChapter(); break;
            case AJType.Dialogue: ChangeSubchapter(node, forced: false); break;
            case AJType.DialogueFragment: ShowLine(node, node.Properties!); break;
            case AJType.Instruction: RunStatements(node); break;
            case AJType.Condition: Decide(node); break;
            case AJType.Jump: FollowJump(node); break;
            default: FlowPlayer.Play(0); break;
        }

        if (_shownChanges != FlowPlayer.Changes) UpdateCurrenciesValues();
    }

    private void BeginChapter()
    {
        _isFirstScene = true;
        // Hearts agreed for an earlier option must not be settled by a statement of this chapter.
        _agreedHearts = null;
        if (AfterJumpToChapterStart)
        {
            AfterJumpToChapterStart = false;
            Return(ESnapshotType.LastChapterStart, "InBookNotifyChapterReloaded");
            SLS.Data.ChapterAnalytics?.RestartChapter();
        }
        else SaveSnapshot(ESnapshotType.LastChapterStart);

        FlowPlayer.Play(0);
    }

    /// <param name="forced">A line belongs to another scene than the last one, without the story having gone through its door.</param>
    private void ChangeSubchapter(AJObj scene, bool forced)
    {
        CurrentOverridedMainID = "";
        CurrentSubchapterID = scene.Properties!.Id!;
        // Remembered because the divider calls Begin later, when the player may stand elsewhere.
        var here = FlowPlayer.CurrentObj;
        if (AIReader.Working || _isFirstScene)
        {
            _isFirstScene = false;
            Begin();
        }
        else UIC.ShowSubchapterDivider(() => Step(Begin));

        void Begin()
        {
            // The reader can have left the book while it was dark.
            if (FlowPlayer.CurrentObj != here || !IsOpeningRightNow) return;
            foreach (var id in scene.Properties!.Attachments ?? [])
            {
                if (FlowPlayer.Find(id)?.EType == AJType.Entity) CurrentOverridedMainID = BundlesC.GetChAtlasNameByAID(id);
                else if (FlowPlayer.Find(id)?.EType == AJType.Location) ChangeLocation(id);
            }

            // When forced, the player stands at the line and not at the scene's door. Play(0)
            // would pass that line unseen, so it is replayed and comes to ShowLine again.
            if (forced) FlowPlayer.ReplayCurrentObj();
            else FlowPlayer.Play(0);
        }
    }

    private void ShowLine(AJObj node, AJObjProps line)
    {
        if (CurrentSubchapterID.Length == 0) CurrentSubchapterID = line.Parent ?? "";
        // A parent that can't be found changes no scene; the line is shown where the story is.
        if (CurrentSubchapterID != line.Parent && FlowPlayer.Find(line.Parent) is { } scene)
        {
            ChangeSubchapter(scene, forced: true);
            return;
        }

        KeepPlace();
        if (AIReader.Working && AIReader.HasDFBeenShown(line.Id))
        {
            PassLine();
            return;
        }

        ReportTutorialStep(Text(line.StageDirections));
        var character = BundlesC.GetCHMetaDataByAID(line.Speaker);
        UIC.ShowDialogueFragment(SpeakerName(line.Speaker, character), character, Emotions.Of(line), WithPlayerName(Text(line.Text)));
        _awaitsTap = true;
    }

    private void PassLine()
    {
        // With no way out or a single one there is nothing to ask; two or more open a choice.
        if (FlowPlayer.CurrentObjBranches.Count < 2) FlowPlayer.Play(0);
        else GenerateChoice();
    }

    private void Decide(AJObj node)
    {
        var expression = node.Properties!.Expression ?? "";
        // The AI reader doesn't evaluate the condition: it gets both ways out as two choices.
        if (AIReader.Working)
        {
            KeepPlace();
            AIReader.ChoiceHasBeenShownHandler(simple: false, node.Properties.Id, GetLastPointSnapshot(), choicesCount: 2);
            return;
        }

        // Short names would be found inside other words.
        if (BundlesC.Meta?.KarmaCurrency is { Length: > 4 } karma && expression.Contains(karma, StringComparison.OrdinalIgnoreCase))
            UIC.SetNextDFragKarmaNotice();
        // Branch 0 is the way for a condition that holds, branch 1 for one that doesn't.
        FlowPlayer.Play(StoryScript.Holds(expression, FlowPlayer.GlobalVariablesList) ? 0 : 1);
    }

    private void FollowJump(AJObj node)
    {
        var target = FlowPlayer.Find(node.Properties!.Target);
        if (AIReader.Working && (NextJumpIsReloadChapter || target?.EType == AJType.Instruction))
        {
            AIReader.EndChapterOrFinishJumpHandler();
            return;
        }

        if (NextJumpIsReloadChapter)
        {
            NextJumpIsReloadChapter = false;
            AfterJumpToChapterStart = true;
        }
        else if (target is { EType: AJType.Instruction, Properties.Expression: { } statements })
        {
            // Only a jump straight to a checkpoint's node asks for a restore; reaching it by Play
            // saves instead. The |= keeps a request that a former jump made and no checkpoint has
            // used up yet.
            AfterJumpToCheckpoint |= statements.Contains("Checkpoint;", StringComparison.Ordinal);
        }

        FlowPlayer.Play(0);
    }

    private string SpeakerName(string? speaker, AJMetaCharacterData? character)
    {
        // Empty and null differ: an empty name hides the speaker, even the hero, while null means
        // nothing was found and ends in "???" unless the character is the hero.
        var name = FlowPlayer.Find(speaker)?.Properties!.DisplayName;

        // Somebody without a name is only seen, while the narrator tells.
        if (name is "") return "";
        if (character?.BaseNameInAtlas == AJMetaCharacterData.Hero) return PlayerName;
        if (name is not null) return Text(name);
        Log.Warning($"[BookController] \"{speaker}\" speaks in {BookID} and has no name.");
        return "???";
    }

    private static void ReportTutorialStep(string mark)
    {
        // Marks matter only during a tutorial, and one without a lowercase "t" isn't parsed.
        if (string.IsNullOrEmpty(SLS.Data.IsTutorialActive) || !mark.Contains('t')) return;
        if (StoryScript.TryTutorialStep(mark, out var step)) AnalyticsC.SendTutorialStep(step);
    }
}
