namespace Velmora.Game.Story.Flow;

/// <summary>The graph of a chapter, made once when the chapter is loaded.</summary>
public static class StoryGraph
{
    /// <summary>The chapter's nodes and those that all chapters share, by id.</summary>
    public static Dictionary<string, AJObj> Of(AJLinkerOutputChapterFlow flow, AJLinkerOutputBase shared)
    {
        List<AJObj> own = flow.Objects ?? [], common = shared.SharedObjs ?? [];
        var nodes = new Dictionary<string, AJObj>(own.Count + common.Count);
        foreach (var node in own.Concat(common))
        {
            if (node?.Properties is not { Id.Length: > 0 } properties)
            {
                Log.Warning("[StoryGraph] A node without an id is left out.");
                continue;
            }

            // Tickets are paid before a chapter opens, not by its story.
            properties.Expression = properties.Expression?.Replace("Currency.Keys -= 1;", "");
            if (!nodes.TryAdd(properties.Id, node))
            {
                Log.Warning($"[StoryGraph] \"{properties.Id}\" is there twice; the later one counts.");
                nodes[properties.Id] = node;
            }
        }

        foreach (var node in own)
            if (node?.Properties is { ExternalId.Length: > 0 } known) nodes.TryAdd(known.ExternalId, node);
        return nodes;
    }

    /// <summary>Whether a story that begins at a node can ever end. One that can't should not be begun, let alone paid for.</summary>
    public static bool HasEnd(IReadOnlyDictionary<string, AJObj> nodes, string entry) => Ends(nodes, entry).Any();

    /// <summary>Whether the whole book is over with the chapter that begins at a node, whatever the reader does in it.</summary>
    public static bool EndsBook(IReadOnlyDictionary<string, AJObj> nodes, string entry) => Ends(nodes, entry).All(EndsBook);

    /// <summary>All variables that a story may still change from a node on.</summary>
    public static IEnumerable<string> ChangedFrom(IReadOnlyDictionary<string, AJObj> nodes, string? here) =>
        ChangesFrom(nodes, here).Select(change => change.Variable).Distinct();

    /// <summary>All facts that a story will note from a node on, whichever way it goes.</summary>
    public static IEnumerable<string> NotedFrom(IReadOnlyDictionary<string, AJObj> nodes, string? here) =>
        from change in ChangesFrom(nodes, here)
        where change.Variable.StartsWith("Facts.", StringComparison.Ordinal)
        group change by change.Variable into changes
        where changes.All(change => change.Value == "true") && !Ends(nodes, here, without: changes.Select(change => change.Node)).Any()
        select changes.Key;

    private static IEnumerable<(AJObj Node, string Variable, string Value)> ChangesFrom(IReadOnlyDictionary<string, AJObj> nodes, string? here)
    {
        foreach (var node in Ahead(nodes, here).Where(node => node.EType == AJType.Instruction))
            foreach (var statement in StoryScript.Statements(node.Properties!.Expression))
                if (StoryScript.TrySplit(statement, StoryScript.Changes, out _, out var variable, out var value)) yield return (node, variable, value);
    }

    private static IEnumerable<AJObj> Ends(IReadOnlyDictionary<string, AJObj> nodes, string? entry, IEnumerable<AJObj>? without = null) =>
        Ahead(nodes, entry, without).Where(node => node.EType == AJType.FlowFragment || EndsBook(node));

    private static bool EndsBook(AJObj node) =>
        node is { EType: AJType.Instruction, Properties.Expression: { } statements } && statements.Contains("END", StringComparison.Ordinal);

    /// <summary>All nodes by which a story can come from one on. The chapter itself is among them only where it is left.</summary>
    /// <param name="without">No way leads through these.</param>
    private static IEnumerable<AJObj> Ahead(IReadOnlyDictionary<string, AJObj> nodes, string? here, IEnumerable<AJObj>? without = null)
    {
        if (here is null || !nodes.TryGetValue(here, out var first)) yield break;
        var (seen, ahead) = (new HashSet<AJObj>(without ?? []) { first }, new Stack<AJObj>([first]));
        while (ahead.TryPop(out var node))
        {
            if (node.EType != AJType.FlowFragment) yield return node;
            if (EndsBook(node)) continue;
            foreach (var next in WaysOut(node).Select(way => Find(nodes, way)).OfType<AJObj>())
            {
                var isBehind = IsAround(next, node);
                if ((isBehind ? Behind(next, nodes) : next) is not { } reached) continue;
                if (isBehind && reached.EType == AJType.FlowFragment) yield return reached;
                else if (seen.Add(reached)) ahead.Push(reached);
            }
        }
    }

    /// <summary>The node stands inside this scene or chapter, so whoever comes from there to it leaves it.</summary>
    internal static bool IsAround(AJObj container, AJObj? node) =>
        IsContainer(container) && node is not null && container.Properties!.Id == node.Properties!.Parent;

    internal static bool IsContainer(AJObj node) => node.EType is AJType.FlowFragment or AJType.Dialogue;

    /// <summary>Where the story goes on when it leaves a scene; behind the chapter there is only its end, which is the chapter itself.</summary>
    internal static AJObj? Behind(AJObj container, IReadOnlyDictionary<string, AJObj> nodes) =>
        container.EType == AJType.Dialogue ? Find(nodes, container.Properties!.OutputPins?.FirstOrDefault()?.Connections?.FirstOrDefault()) : container;

    private static AJObj? Find(IReadOnlyDictionary<string, AJObj> nodes, AJConnection? way) => nodes.GetValueOrDefault(way?.Target ?? "");

    private static IEnumerable<AJConnection?> WaysOut(AJObj node) => node.EType switch
    {
        AJType.Jump => [new AJConnection { Target = node.Properties!.Target }],
        AJType.Condition => (node.Properties!.OutputPins ?? []).Select(pin => pin?.Connections?.FirstOrDefault()),
        _ => (IsContainer(node) ? node.Properties!.InputPins : node.Properties!.OutputPins)?.FirstOrDefault()?.Connections ?? [],
    };
}
