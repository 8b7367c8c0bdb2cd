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

        return nodes;
    }

    /// <summary>Whether a story that begins at a node can ever end. One that can't should not be begun, let alone paid for.</summary>
    public static bool HasEnd(IReadOnlyDictionary<string, AJObj> nodes, string entry)
    {
        if (!nodes.TryGetValue(entry, out var first)) return false;
        var (seen, ahead) = (new HashSet<AJObj> { first }, new Stack<AJObj>([first]));
        while (ahead.TryPop(out var node))
        {
            if (node is { EType: AJType.Instruction, Properties.Expression: { } statements } && statements.Contains("END", StringComparison.Ordinal)) return true;
            foreach (var next in WaysOut(node).Select(id => nodes.GetValueOrDefault(id ?? "")).OfType<AJObj>())
            {
                // Only a jump leads back to the chapter's start; all others leave the chapter there.
                if (next.EType == AJType.FlowFragment && node.EType != AJType.Jump) return true;
                if (seen.Add(next)) ahead.Push(next);
            }
        }

        return false;
    }

    private static IEnumerable<string?> WaysOut(AJObj node) => node.EType == AJType.Jump
        ? [node.Properties!.Target]
        : (node.Properties!.InputPins ?? []).Concat(node.Properties.OutputPins ?? [])
            .SelectMany(pin => pin?.Connections ?? []).Select(way => way?.Target);
}
