using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>Objects by their depth in the tree, each once. Its lists are kept from frame to frame.</summary>
internal sealed class DepthQueue
{
    private readonly List<List<SceneObject>> _levels = [];
    private readonly HashSet<SceneObject> _known = [];

    public int Deepest { get; private set; } = -1;

    public void Add(SceneObject item)
    {
        if (!_known.Add(item)) return;
        var depth = 0;
        for (var above = item.Parent; above is not null; above = above.Parent) depth++;
        while (_levels.Count <= depth) _levels.Add([]);
        _levels[depth].Add(item);
        Deepest = Math.Max(Deepest, depth);
    }

    public List<SceneObject> At(int depth) => _levels[depth];

    public void Clear()
    {
        for (var depth = 0; depth <= Deepest; depth++) _levels[depth].Clear();
        _known.Clear();
        Deepest = -1;
    }
}
