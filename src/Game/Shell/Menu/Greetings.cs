using System.Collections;
using System.Globalization;

namespace Velmora.Game.Shell.Menu;

/// <summary>
/// Lets windows open by themselves over the home tab: none over another, and one alone each time that the player comes there. Only one
/// of them a day may want something of the player. Whoever only wants to read has then been asked enough. What the player waits for may
/// always come.
/// </summary>
public static class Greetings
{
    /// <summary>Whoever comes back sooner is still left in peace.</summary>
    private const double SecondsOfPeace = 180;

    private const string LastQuestionKey = "Greetings_LastQuestion";

    private static readonly SortedDictionary<Greeting, IEnumerator> Waiting = [];

    private static Routine? _running;
    private static double _lastWindow = double.NegativeInfinity;

    /// <summary>Something has opened by itself since the player has come to the menu, or shortly before.</summary>
    public static bool HasJustAsked { get; private set; }

    /// <summary>A window has come by itself so lately, here or in a story, that another one would be a nuisance.</summary>
    public static bool IsPeaceTime => Clock.RealTime - _lastWindow < SecondsOfPeace;

    /// <summary>Something has wanted an answer, a purchase or the player's time today, in this run or an earlier one.</summary>
    public static bool HasAskedToday => Preferences.GetText(LastQuestionKey) == Today;

    /// <summary>As in "2026-05-31".</summary>
    internal static string Today => GlobalTime.CurrentLocalDateTime.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>A window that nobody has called for is open, here or in a story.</summary>
    public static void NoteWindow() => (_lastWindow, HasJustAsked) = (Clock.RealTime, true);

    /// <summary>Such a window wants something of the player.</summary>
    public static void NoteQuestion()
    {
        NoteWindow();
        if (HasAskedToday) return;
        Preferences.SetText(LastQuestionKey, Today);
    }

    /// <summary>The player comes to the menu again, from a story or another tab.</summary>
    public static void BeginVisit()
    {
        HasJustAsked = IsPeaceTime;
        NewDay.Look();
        Begin();
    }

    /// <summary>Another player begins, or the same one anew: what waits was meant for the one before.</summary>
    public static void BeginAnew()
    {
        Waiting.Clear();
        BeginVisit();
    }

    /// <summary>Opens something when its turn comes. Of two of a kind that wait, only the later one does.</summary>
    public static void Add(Greeting kind, Action open)
    {
        Add(kind, Open());

        IEnumerator Open()
        {
            open();
            yield break;
        }
    }

    /// <param name="greeting">The next one waits until this routine has ended.</param>
    /// <inheritdoc cref="Add(Greeting, Action)"/>
    public static void Add(Greeting kind, IEnumerator greeting)
    {
        Waiting[kind] = greeting;
        Begin();
    }

    private static Greeting? Next => Waiting.Keys.Where(MayCome).Cast<Greeting?>().FirstOrDefault();

    private static bool MayCome(Greeting kind) => IsAwaited(kind) || (!HasJustAsked && !(IsQuestion(kind) && HasAskedToday));

    private static void Begin()
    {
        if (Next is not null && _running is null or { IsDone: true }) _running = CoroutineRunner.StartRoutine(Run());
    }

    private static IEnumerator Run()
    {
        while (Next is not null)
        {
            yield return null;
            if (!Overlays.IsMenuFree || Next is not { } next) continue;
            Waiting.Remove(next, out var greeting);
            var turn = CoroutineRunner.StartRoutine(greeting!);
            while (turn is { IsDone: false } || Overlays.Top is not null)
            {
                if (Overlays.Top is not null)
                {
                    if (IsQuestion(next)) NoteQuestion();
                    else NoteWindow();
                }

                yield return null;
            }
        }
    }

    /// <summary>The player has asked for it, would miss it, or needs it now; or it is no window, and only flies to its counter.</summary>
    private static bool IsAwaited(Greeting kind) =>
        kind is Greeting.Welcome or Greeting.SupportReply or Greeting.Purchase or Greeting.OpenedLetter or Greeting.Letter
            or Greeting.Chat or Greeting.NextStory or Greeting.Review or Greeting.Season or Greeting.Streak or Greeting.Thanks;

    private static bool IsQuestion(Greeting kind) =>
        kind is Greeting.Welcome or Greeting.FreeStory or Greeting.Offer or Greeting.JoinUs or Greeting.Community or Greeting.AnotherStory or Greeting.Review;
}
