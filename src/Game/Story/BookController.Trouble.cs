namespace Velmora.Game.Story;

/// <summary>What happens when the story can't go on: the reader is told, and has a way out.</summary>
public sealed partial class BookController
{
    /// <summary>No story does so much between two lines.</summary>
    private const int MostSilentSteps = 10_000;

    /// <summary>Where the story has been since somebody last spoke, and how often a variable had changed by then.</summary>
    private readonly HashSet<(AJObj Node, int Changes)> _silentSteps = [];

    /// <summary>The book is being opened, which fails as a whole.</summary>
    private bool _isBeginning;

    /// <summary>Runs a step of the story that the reader, or time, has brought about.</summary>
    private void Step(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception) when (!_isBeginning)
        {
            Log.Exception(exception, $"[BookController] {CurrentBookNameAndChapter}, \"{Tech}\"");
            StandStill();
            UIC.ShowDeadEnd();
        }
    }

    /// <summary>Hearts and tickets can still be got. Of what the book itself hands out, nothing more comes while it waits for an answer.</summary>
    private void RefuseDeadEnd(IEnumerable<ChoiceEntry> options)
    {
        if (!AIReader.Working && options.All(option => option.Lacks is { } currency && CurrencyVariables.Skip(2).Contains(BookCurrency.Variable(currency))))
            throw new InvalidOperationException("The reader can take none of the answers.");
    }

    /// <summary>A story that comes by the same place again with nothing said and nothing changed would do so for ever.</summary>
    private void WatchSilence(AJObj node)
    {
        if (node.EType == AJType.DialogueFragment) _silentSteps.Clear();
        else if (!AIReader.Working && (!_silentSteps.Add((node, FlowPlayer.Changes)) || _silentSteps.Count > MostSilentSteps))
            throw new InvalidOperationException($"The story turns in a circle in which nobody speaks, by \"{node.Properties!.Id}\".");
    }
}
