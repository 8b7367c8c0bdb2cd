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

    /// <summary>Notes all that the rest of the chapter notes in any case: an ending that has been chosen may be noted with its last line.</summary>
    public void NoteRest()
    {
        foreach (var fact in StoryGraph.NotedFrom(ObjectsList, GetCurrentObjectId())) Set(fact, 1);
    }

    /// <summary>Takes over what the rest of the chapter has led to the last time. What only the part before it can change stays as it is now.</summary>
    /// <param name="start">What the chapter began with.</param>
    /// <param name="end">What it had led to.</param>
    public void TakeRest(IReadOnlyDictionary<string, int>? start, IReadOnlyDictionary<string, int>? end)
    {
        foreach (var name in StoryGraph.ChangedFrom(ObjectsList, GetCurrentObjectId()))
        {
            if (!_variables.TryGetValue(name, out var now)) continue;
            var (was, then) = (In(start, name), In(end, name));
            // People wear what the rest has dressed them in. Nobody knows in which part of the chapter a number has changed: the larger one counts.
            Set(name, now == was || name.StartsWith("Clothes.", StringComparison.Ordinal) ? then : _counted.Contains(name) ? Math.Max(then, now) : now);
        }
    }
}
