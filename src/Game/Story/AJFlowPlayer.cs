namespace Velmora.Game.Story;

/// <summary>
/// Walks through the graph of the open chapter. It tells each node that it reaches to <paramref name="reached"/>, which
/// decides what the node means and when to <see cref="Play"/> on.
/// </summary>
/// <param name="chapterEnded">Called when the story leaves the chapter.</param>
public sealed partial class AJFlowPlayer(BundlesController content, Action<AJObj> reached, Action chapterEnded)
{
    private readonly Dictionary<string, AJObj> _objects = [];
    private readonly List<AJObj> _branches = [];
    private AJObj? _next;
    private bool _isMoving;

    /// <summary>The chapter's nodes and those that all chapters share, by id.</summary>
    public IReadOnlyDictionary<string, AJObj> ObjectsList => _objects;

    /// <summary>The node reached last.</summary>
    public AJObj? CurrentObj { get; private set; }

    /// <summary>Where the story can go from <see cref="CurrentObj"/>.</summary>
    public IReadOnlyList<AJObj> CurrentObjBranches => _branches;

    public string? GetCurrentObjectId() => CurrentObj?.Properties!.Id;

    public string? GetCurrentObjectTechId() => CurrentObj?.Properties!.TechnicalName;

    public AJObj? Find(string? id) => id is null ? null : _objects.GetValueOrDefault(id);

    /// <summary>Takes the nodes of the chapter that was loaded last.</summary>
    public void LoadChapterObjects()
    {
        _objects.Clear();
        if (content.CurrentChapterFlow?.Objects is not { } own || content.BaseJSONFile?.SharedObjs is not { } shared)
        {
            Log.Error($"[AJFlowPlayer] The documents of \"{content.CurrentBookUID}\" are not loaded.");
            return;
        }

        _objects.EnsureCapacity(own.Count + shared.Count);
        foreach (var node in own.Concat(shared))
        {
            if (node?.Properties is not { Id.Length: > 0 } properties)
            {
                Log.Warning("[AJFlowPlayer] A node without an id is left out.");
                continue;
            }

            // Tickets are paid before a chapter opens, not by its story.
            properties.Expression = properties.Expression?.Replace("Currency.Keys -= 1;", "");
            if (!_objects.TryAdd(properties.Id, node))
            {
                Log.Warning($"[AJFlowPlayer] \"{properties.Id}\" is there twice; the later one counts.");
                _objects[properties.Id] = node;
            }
        }
    }

    /// <summary>Puts the story at a node.</summary>
    /// <exception cref="InvalidOperationException">The chapter has no such node. The book is then being brought to a place that exists.</exception>
    public void Load(string entry_id)
    {
        if (Find(entry_id) is { } entry)
        {
            SetCurrentObj(entry);
            return;
        }

        var some = string.Join(", ", _objects.Keys.Take(10));
        Log.Error($"[AJFlowPlayer] \"{entry_id}\" is not in the chapter, which holds {some}...");
        var (book, chapter) = (content.CurrentBookUID, content.RequestedChapterN);
        BookLoadSolver.Activate(
            book, new LoadBookException(book, chapter, entry_id, LoadBookExceptionTypeE.NoAObjectInBundle, "entry_id missing in ObjectsList"));
        throw new InvalidOperationException($"The chapter has no node \"{entry_id}\".");
    }

    /// <summary>Puts the story behind a node that has had its effect already.</summary>
    public void LoadAfter(AJObj node)
    {
        Stand(node);
        Play(0);
    }

    /// <summary>Goes on to a node. Called while a node is being told, it does so right after that.</summary>
    public void SetCurrentObj(AJObj obj)
    {
        _next = obj;
        if (_isMoving) return;

        // A loop, as a chain of nodes that need no reader can be longer than the stack is deep.
        _isMoving = true;
        try
        {
            while (_next is { } next)
            {
                _next = null;
                Enter(next);
            }
        }
        finally
        {
            _isMoving = false;
            _next = null;
        }
    }

    /// <summary>Tells the current node once more.</summary>
    public void ReplayCurrentObj()
    {
        if (CurrentObj is { } node) SetCurrentObj(node);
    }

    public void ClearCurrentObj()
    {
        CurrentObj = null;
        _branches.Clear();
    }

    /// <summary>Goes on by one of the ways out; of a condition, 0 is "true" and 1 "false".</summary>
    public void Play(int index)
    {
        if (CurrentObj is not { Properties: { } properties } node)
        {
            Log.Error("[AJFlowPlayer] There is no node to go on from.");
            return;
        }

        var next = node.EType switch
        {
            AJType.Jump => Find(properties.Target),
            AJType.Condition => FirstTarget(properties.OutputPins?.ElementAtOrDefault(index)),
            _ => _branches.ElementAtOrDefault(index),
        };
        if (next is null) Log.Error($"[AJFlowPlayer] Way {index} of {node.EType} \"{properties.Id}\" leads nowhere.");
        else SetCurrentObj(next);
    }

    /// <summary>Leaves only some of the ways out, which are counted anew.</summary>
    public void KeepBranches(IReadOnlyList<AJObj> kept)
    {
        _branches.Clear();
        _branches.AddRange(kept);
    }

    private void Enter(AJObj node)
    {
        if (IsAround(node, CurrentObj))
        {
            // Back at the scene that the story was in: it goes on behind it.
            if (node.EType == AJType.Dialogue)
            {
                if (FirstTarget(node.Properties!.OutputPins?.FirstOrDefault()) is not { } behind)
                {
                    Log.Error($"[AJFlowPlayer] Nothing follows the scene \"{node.Properties.Id}\".");
                    return;
                }

                node = behind;
            }

            if (node.EType == AJType.FlowFragment)
            {
                chapterEnded();
                return;
            }
        }

        Stand(node);
        reached(node);
    }

    private void Stand(AJObj node)
    {
        CurrentObj = node;
        _branches.Clear();
        if (node.EType == AJType.Jump) return;

        var pins = IsContainer(node) ? node.Properties!.InputPins : node.Properties!.OutputPins;
        if (node.EType == AJType.Condition)
        {
            foreach (var pin in pins ?? [])
                if (FirstTarget(pin) is { } outcome) _branches.Add(outcome);
            return;
        }

        foreach (var connection in pins?.FirstOrDefault()?.Connections ?? [])
        {
            if (Find(connection.Target) is { } target) _branches.Add(target);
            else Log.Error($"[AJFlowPlayer] \"{node.Properties.Id}\" leads to \"{connection.Target}\", which is not in the chapter.");
        }
    }

    private AJObj? FirstTarget(AJPin? pin) => Find(pin?.Connections?.FirstOrDefault()?.Target);

    private static bool IsAround(AJObj container, AJObj? node) =>
        IsContainer(container) && node is not null && container.Properties!.Id == node.Properties!.Parent;

    private static bool IsContainer(AJObj node) => node.EType is AJType.FlowFragment or AJType.Dialogue;
}
