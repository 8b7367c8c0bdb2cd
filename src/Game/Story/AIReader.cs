using System.Collections;

namespace Velmora.Game.Story;

/// <summary>
/// For developers: reads a chapter by itself, along every branch. At each choice it keeps the place, and comes back to it until
/// every option was taken.
/// </summary>
public sealed class AIReader : Component
{
    /// <summary>A little longer than the time in which the story takes a second tap for a mistake.</summary>
    private const float SecondsPerLine = 0.16f;

    private readonly List<ChoicePoint> _stack = [];
    private readonly HashSet<string> _passedChoices = [];
    private readonly HashSet<string> _readLines = [];
    private ChoicePoint? _current;
    private float _timer;

    public static AIReader? Instance { get; private set; }

    /// <summary>The reader is there and switched on; the story then behaves a little differently.</summary>
    public static bool Working => Instance is { isActive: true };

    public bool isActive { get; set; }

    /// <summary>Reads slowly enough to watch.</summary>
    public bool ViewerMode { get; set; }

    /// <summary>What it reads with.</summary>
    public BookController? BC => GameController.instance?.BookC;

    public static void StartReading()
    {
        if (!Working) return;
        var reader = Instance!;
        reader._stack.Clear();
        reader._passedChoices.Clear();
        reader._readLines.Clear();
        reader._current = null;
        reader._timer = 1;
    }

    /// <summary>A line has been shown: go on soon.</summary>
    public static void DFHasBeenShownHandler()
    {
        if (Working) Instance!._timer = Instance.ViewerMode ? 0.5f : SecondsPerLine;
    }

    /// <summary>Whether a line was read on another branch; remembers it.</summary>
    public static bool HasDFBeenShown(string? aid)
    {
        if (!Working || aid is null) return true;
        var isNew = Instance!._readLines.Add(aid);
        if (!isNew) Instance._timer = 0;
        return !isNew;
    }

    /// <param name="simple">The reader chooses; false for a condition.</param>
    /// <param name="snapshot">The place before the choice.</param>
    public static void ChoiceHasBeenShownHandler(bool simple, string? rootAid, StorySnapshot? snapshot, int choicesCount)
    {
        if (!Working || rootAid is null || snapshot is null) return;
        var reader = Instance!;
        reader._timer = 0;
        if (reader._passedChoices.Contains(rootAid)) EndChapterOrFinishJumpHandler();
        else reader.StartRoutine(reader.TakeBranch(new ChoicePoint(rootAid, snapshot, choicesCount, simple)));
    }

    /// <summary>A branch has come to its end: back to the last choice with an option left.</summary>
    public static void EndChapterOrFinishJumpHandler()
    {
        if (!Working) return;
        var reader = Instance!;
        reader._timer = 0;
        while (reader._stack is [.., { IsDone: true } done])
        {
            reader._passedChoices.Add(done.RootAID);
            reader._stack.RemoveAt(reader._stack.Count - 1);
        }

        if (reader._stack is [.., var open])
        {
            open.NextChoice++;
            reader._current = open;
            reader.BC!.AIReaderLoadSnapshot(open.Snapshot);
            return;
        }

        Log.Info("!AIR Chapter is finished");
        reader.BC!.IncCurrentChapter();
        UIManager.Instance!.ExitReadingState();
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    protected override void OnUpdate()
    {
        if (!isActive || _timer <= 0) return;
        _timer -= Clock.Delta;
        if (_timer > 0 || BC is null) return;
        _timer = 0;
        BC.Continue();
    }

    private IEnumerator TakeBranch(ChoicePoint met)
    {
        yield return Wait.Seconds(ViewerMode ? 1 : 0.03f);
        if (_current?.RootAID != met.RootAID)
        {
            // The place is kept first; going back to it leads here again.
            _stack.Add(met);
            _current = met;
            BC!.AIReaderLoadSnapshot(met.Snapshot);
        }
        else if (met.Simple) BC!.ChooseChoiceEntryHandler(_current.NextChoice);
        else BC!.FlowPlayer.Play(_current.NextChoice);
    }

    private sealed record ChoicePoint(string RootAID, StorySnapshot Snapshot, int ChoicesCount, bool Simple)
    {
        public int NextChoice { get; set; }

        public bool IsDone => NextChoice + 1 >= ChoicesCount;
    }
}
