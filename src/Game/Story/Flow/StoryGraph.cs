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

    /// <summary>The graph without what leads back to an earlier moment or ends the book early; all of it where a node leads to nothing else.</summary>
    public static IReadOnlyDictionary<string, AJObj> LeadingOn(IReadOnlyDictionary<string, AJObj> nodes, string? here)
    {
        var kept = nodes.Where(known => !EndsBook(known.Value) && !LeadsBack(known.Value)).ToDictionary();
        return Ends(kept, here).Any() ? kept : nodes;

        bool LeadsBack(AJObj node) => node.EType == AJType.Jump && nodes.GetValueOrDefault(node.Properties!.Target ?? "") is { } target
            && (target.EType == AJType.FlowFragment || target.Properties!.Expression?.Contains("Checkpoint;", StringComparison.Ordinal) == true);
    }

    /// <summary>All changes of variables to which a story may still come from a node on.</summary>
    public static IEnumerable<StoryChange> ChangesFrom(
        IReadOnlyDictionary<string, AJObj> nodes, string? here, IReadOnlyDictionary<string, int> variables) =>
        from node in Ahead(nodes, here)
        where node.EType == AJType.Instruction
        from text in StoryScript.Statements(node.Properties!.Expression)
        where text.Contains('=')
        let statement = new AInstruction(text, variables)
        where !statement.BadParse
        select new StoryChange(node, statement);

    /// <summary>Whether a story comes by one of some nodes, whichever way it goes from another on.</summary>
    public static bool Passes(IReadOnlyDictionary<string, AJObj> nodes, string? here, IEnumerable<AJObj> some) => !Ends(nodes, here, without: some).Any();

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
