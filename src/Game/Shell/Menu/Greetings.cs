using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>
/// Lets windows open by themselves over the home tab: none over another, and one alone each time that the player comes there. Whoever
/// only wants to read has then been asked enough. What the player waits for may always come.
/// </summary>
public static class Greetings
{
    /// <summary>Whoever comes back sooner is still left in peace.</summary>
    private const double SecondsOfPeace = 180;

    private static readonly SortedDictionary<Greeting, IEnumerator> Waiting = [];

    private static Routine? _running;
    private static double _lastWindow = double.NegativeInfinity;

    /// <summary>Something has opened by itself since the player has come to the menu, or shortly before.</summary>
    public static bool HasJustAsked { get; private set; }

    /// <summary>A window has come by itself so lately, here or in a story, that another one would be a nuisance.</summary>
    public static bool IsPeaceTime => Clock.RealTime - _lastWindow < SecondsOfPeace;

    /// <summary>A window that nobody has called for is open, here or in a story.</summary>
    public static void NoteQuestion() => (_lastWindow, HasJustAsked) = (Clock.RealTime, true);

    /// <summary>The player comes to the menu again, from a story or another tab.</summary>
    public static void BeginVisit()
    {
        HasJustAsked = IsPeaceTime;
        Begin();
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

    private static Greeting? Next => Waiting.Keys.Where(kind => !HasJustAsked || IsAwaited(kind)).Cast<Greeting?>().FirstOrDefault();

    private static void Begin()
    {
        if (Next is not null && _running is null or { IsDone: true }) _running = CoroutineRunner.StartRoutine(Run());
    }

    private static IEnumerator Run()
    {
        while (Next is not null)
        {
            yield return null;
            if (!Overlays.IsMenuFree || !TriggerMediator.HomeWidgetsAllowed || Next is not { } next) continue;
            Waiting.Remove(next, out var greeting);
            var turn = CoroutineRunner.StartRoutine(greeting!);
            while (turn is { IsDone: false } || Overlays.Top is not null)
            {
                if (Overlays.Top is not null) NoteQuestion();
                yield return null;
            }
        }
    }

    /// <summary>The player has asked for it, would miss it, or needs it now.</summary>
    private static bool IsAwaited(Greeting kind) =>
        kind is Greeting.Welcome or Greeting.SupportReply or Greeting.Purchase or Greeting.OpenedLetter or Greeting.Letter
            or Greeting.Chat or Greeting.NextStory or Greeting.Review;
}
