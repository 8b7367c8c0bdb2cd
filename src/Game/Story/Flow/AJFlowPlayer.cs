namespace Velmora.Game.Story.Flow;

/// <summary>
/// Walks through the graph of the open chapter. It tells each node that it reaches to <paramref name="reached"/>, which
/// decides what the node means and when to <see cref="Play"/> on.
/// </summary>
/// <param name="chapterEnded">Called when the story leaves the chapter.</param>
public sealed partial class AJFlowPlayer(BundlesController content, Action<AJObj> reached, Action chapterEnded)
{
    private static readonly Dictionary<string, AJObj> NoNodes = [];

    private readonly List<AJObj> _branches = [];
    private AJObj? _next;
    private bool _isMoving;

    /// <summary>The chapter's nodes and those that all chapters share, by id.</summary>
    public IReadOnlyDictionary<string, AJObj> ObjectsList => content.Content?.Nodes ?? NoNodes;

    /// <summary>The node reached last.</summary>
    public AJObj? CurrentObj { get; private set; }

    /// <summary>Where the story can go from <see cref="CurrentObj"/>.</summary>
    public IReadOnlyList<AJObj> CurrentObjBranches => _branches;

    public string? GetCurrentObjectId() => CurrentObj?.Properties!.Id;

    public string? GetCurrentObjectTechId() => CurrentObj?.Properties!.TechnicalName;

    public AJObj? Find(string? id) => id is null ? null : ObjectsList.GetValueOrDefault(id);

    /// <summary>Puts the story at a node.</summary>
    /// <exception cref="InvalidOperationException">The chapter has no such node.</exception>
    public void Load(string entry_id)
    {
        SetCurrentObj(Find(entry_id) ?? throw new InvalidOperationException($"The chapter has no node \"{entry_id}\"."));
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
    /// <exception cref="InvalidOperationException">That way leads nowhere.</exception>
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
        SetCurrentObj(next ?? throw new InvalidOperationException($"Way {index} of {node.EType} \"{properties.Id}\" leads nowhere."));
    }

    /// <summary>Leaves only some of the ways out, which are counted anew.</summary>
    public void KeepBranches(IReadOnlyList<AJObj> kept)
    {
        _branches.Clear();
        _branches.AddRange(kept);
    }

    private void Enter(AJObj node)
    {
        if (StoryGraph.IsAround(node, CurrentObj))
        {
            node = StoryGraph.Behind(node, ObjectsList) ?? throw new InvalidOperationException($"Nothing follows the scene \"{node.Properties!.Id}\".");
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

        var pins = StoryGraph.IsContainer(node) ? node.Properties!.InputPins : node.Properties!.OutputPins;
        if (node.EType == AJType.Condition)
        {
            foreach (var pin in pins ?? [])
                if (FirstTarget(pin) is { } outcome) _branches.Add(outcome);
            return;
        }

        foreach (var connection in pins?.FirstOrDefault()?.Connections ?? [])
        {
            if (Find(connection?.Target) is { } target) _branches.Add(target);
            else Log.Error($"[AJFlowPlayer] \"{node.Properties.Id}\" leads to \"{connection?.Target}\", which is not in the chapter.");
        }
    }

    private AJObj? FirstTarget(AJPin? pin) => Find(pin?.Connections?.FirstOrDefault()?.Target);
}
