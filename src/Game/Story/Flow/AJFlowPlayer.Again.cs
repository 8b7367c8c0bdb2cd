namespace Velmora.Game.Story.Flow;

/// <summary>What counts when a chapter is read again. All values that are kept for this lack those that are as at the book's first line.</summary>
public sealed partial class AJFlowPlayer
{
    /// <summary>What grows and shrinks. The others are truths, and the numbers of outfits and places.</summary>
    private readonly HashSet<string> _counted = [];

    /// <summary>Those that aren't as at the book's first line.</summary>
    public IReadOnlyDictionary<string, int> ChangedVariables()
    {
        var changed = new Dictionary<string, int>();
        foreach (var (name, value) in _variables)
            if (_first.GetValueOrDefault(name) != value) changed[name] = value;
        return changed;
    }

    /// <summary>What a later chapter begins with, now that an earlier one has led to the present values.</summary>
    /// <param name="before">What the earlier one had led to the last time.</param>
    /// <param name="later">What the later one began with then. What had changed on the way stays so, and numbers grow by as much as they did.</param>
    public IReadOnlyDictionary<string, int> Carry(IReadOnlyDictionary<string, int>? before, IReadOnlyDictionary<string, int>? later)
    {
        var carried = new Dictionary<string, int>();
        foreach (var (name, now) in _variables)
        {
            var (was, then) = (In(before, name), In(later, name));
            var value = _counted.Contains(name) ? Limited(name, then + now - was) : then == was ? now : then;
            if (value != _first.GetValueOrDefault(name)) carried[name] = value;
        }

        return carried;
    }

    /// <summary>Gives the variables the values to which the skipped rest of the chapter leads.</summary>
    /// <param name="start">What the story knew when the chapter began.</param>
    /// <param name="end">What it knew behind the chapter the last time; null when this is the first.</param>
    public void TakeRest(StorySnapshot? start, StorySnapshot? end)
    {
        var here = GetCurrentObjectId();
        var nodes = StoryGraph.LeadingOn(ObjectsList, here);
        var ahead = StoryGraph.ChangesFrom(nodes, here, _variables).ToLookup(change => change.Statement.Variable);
        // An ending that has been chosen may be noted with its last line.
        foreach (var notes in ahead.Where(changes => changes.Key.StartsWith("Facts.", StringComparison.Ordinal) && changes.All(change => change.Statement.Value == 1)))
            if (StoryGraph.Passes(nodes, here, notes.Select(note => note.Node))) Set(notes.Key, 1);

        if (end is null) return;
        // What can't become again what it was has been answered otherwise, and stays. Where all can, the answers are the same, and so is their end.
        var (open, isSame) = (new List<string>(), true);
        foreach (var (name, now) in _variables)
        {
            var then = In(end.GlobalVariables, name);
            if (now == then || name is BookCurrency.Keys or BookCurrency.Premium) continue;
            if (ahead[name].Any(change => change.Statement.ActionType != DInstuctionAction.Equal || change.Statement.Value == then)) open.Add(name);
            else isSame = false;
        }

        foreach (var name in open)
        {
            var (was, now, then) = (In(start?.GlobalVariables, name), _variables[name], In(end.GlobalVariables, name));
            // Nobody knows in which part of the chapter a number has changed: the larger one counts.
            Set(name, isSame || now == was || !_counted.Contains(name) ? then : Math.Max(then, now));
        }
    }
}
