namespace Velmora.Game.Analytics;

/// <summary>Reports on reading and payments, passed on to everybody who collects them. Silent until it is started.</summary>
public static partial class AnalyticsC
{
    /// <summary>The next chapter that the player enters is to be reported.</summary>
    public static bool MCS_WaitForPlayerEnterChapter { get; private set; }

    public static void Init()
    {
    }

    public static void SendMCSPlayerEnterChapter(string book, int chapter)
    {
    }

    public static void StartChapterPassing(ChapterAnalyticsData? data)
    {
    }

    public static void FinishChapterPassing(ChapterAnalyticsData? data, bool completed)
    {
    }

    public static void FinishStory(string bookId)
    {
    }

    public static void TesterFinishedChapter(string bookId, int chapterN, int duration, int totalChapters)
    {
    }

    public static void UpdateAnalyticsSegmentation()
    {
    }

    /// <summary>A level of the lamp puzzle was begun or won.</summary>
    public static void SendPuzzleProgress(PuzzleProgress progress)
    {
    }

    /// <summary>A visit to the room has ended.</summary>
    public static void SendDecorProgress(DecorAnalyticsData visit)
    {
    }

    /// <summary>A game at the slot machine has been paid for and won or lost.</summary>
    public static void SlotMachine(Engagement.Slots.SlotMachineSpeenData spin, int hearts, int tickets)
    {
    }

    public static void SendLeftBookEvent(EPlayerLeftBookType kind, UserStats stats, string newBook)
    {
    }

    /// <summary>A book's content wasn't what its record spoke of.</summary>
    public static void SendBookLoadSolverEvent(LoadBookException exception)
    {
    }

    public static void SendTutorialStep(int step)
    {
    }

    /// <summary>The player went on to another book in the middle of the tutorial.</summary>
    public static void BreakTutorial()
    {
    }

    public static void SendNegativeVariableEvent(string bookId, string contentVersion, string variable, int value, string technicalName)
    {
    }

    /// <summary>A choice with a price in hearts is on the screen; its outcome is reported later.</summary>
    public static void RegisterPremiumChoiceAnalyze(string bookId, string contentVersion, string rootTechId, IReadOnlyDictionary<string, int> currencies, int chapterN)
    {
    }

    public static bool IsWaitingForFinishPremiumChoice() => false;

    /// <param name="result">Above 0 when the player took a premium option.</param>
    public static void FinishPremiumChoice(int result)
    {
    }

    public static void OpenCard(string bookId, int chapterN)
    {
    }
}
