using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>Lets windows open by themselves: one at a time, over the home tab, and over nothing else that is open.</summary>
public static class Greetings
{
    /// <summary>Two questions that nobody has called for are never closer to each other.</summary>
    private const double SecondsBetweenQuestions = 180;

    private static readonly SortedDictionary<Greeting, IEnumerator> Waiting = [];

    private static Routine? _running;
    private static double _lastQuestion = double.NegativeInfinity;

    /// <summary>The player has just been asked to buy, read or join something. Who would ask for more waits for another occasion.</summary>
    public static bool HasJustAsked => Clock.RealTime - _lastQuestion < SecondsBetweenQuestions;

    /// <summary>A window that asks for something opens by itself.</summary>
    public static void NoteQuestion() => _lastQuestion = Clock.RealTime;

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
        if (_running is null or { IsDone: true }) _running = CoroutineRunner.StartRoutine(Run());
    }

    private static IEnumerator Run()
    {
        while (Waiting.Count > 0)
        {
            yield return null;
            if (!Overlays.IsMenuFree || !TriggerMediator.HomeWidgetsAllowed) continue;
            var (kind, greeting) = Waiting.First();
            Waiting.Remove(kind);
            yield return CoroutineRunner.StartRoutine(greeting);
        }
    }
}
