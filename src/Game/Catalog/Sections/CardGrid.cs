using System.Numerics;

namespace Velmora.Game.Catalog.Sections;

/// <summary>
/// Cards in cells of one size that scroll with what is around them. A card is built when its cell comes into view for the first time,
/// and sleeps while it is out of it, so a thousand of them cost no more than those that are seen.
/// </summary>
/// <param name="view">What scrolls the grid.</param>
/// <param name="build">Makes the card of an item, with its number in the list.</param>
public sealed class CardGrid<T>(ScrollView view, Func<T, int, SceneObject> build) : Component where T : class
{
    /// <summary>So far beyond the edge a card is already there.</summary>
    private const float Ahead = 80;

    private static readonly Vector2 Corner = new(0, 1);

    private readonly Dictionary<T, SceneObject> _cards = [];
    private readonly LayoutElement _size = new();
    private IReadOnlyList<T> _items = [];
    private HashSet<T> _awake = [];
    private Matrix3x2? _seenAt;

    /// <summary>Size of a card. A change counts from the next <see cref="Show"/>.</summary>
    public required Vector2 Cell { get; set; }

    /// <summary>0 for a single row.</summary>
    public required int Columns { get; set; }

    public IReadOnlyList<T> Items => _items;

    /// <summary>The cards that have been built so far.</summary>
    public IEnumerable<SceneObject> Cards => _cards.Values;

    /// <summary>Cards of items that stay are kept, wherever they go. An item that has changed must come as a new one.</summary>
    public void Show(IReadOnlyList<T> items)
    {
        _items = items;
        foreach (var gone in _cards.Keys.Except(items).ToArray())
        {
            _cards.Remove(gone, out var card);
            card!.Destroy();
            _awake.Remove(gone);
        }

        for (var i = 0; i < items.Count; i++)
            if (_cards.TryGetValue(items[i], out var card)) card.Rect.Take(PlaceOf(i));
        _size.PreferredWidth = Length(CellsInRow, Cell.X);
        _size.PreferredHeight = Length((items.Count + CellsInRow - 1) / CellsInRow, Cell.Y);
        _seenAt = null;
        if (IsRunning) OnLateUpdate();
    }

    protected override void OnCreated() => Owner.Add(_size);

    protected override void OnLateUpdate()
    {
        var here = Rect.ToScreen;
        if (_seenAt == here) return;
        _seenAt = here;
        var seen = (view.Viewport ?? view.Owner).Rect.CornersIn(Rect);
        var (left, bottom, right, top) = (seen[0].X - Ahead, seen[0].Y - Ahead, seen[2].X + Ahead, seen[2].Y + Ahead);
        var (width, height, area) = (Cell.X + SectionScreen.Gap, Cell.Y + SectionScreen.Gap, Rect.Local);
        // All columns of a grid fit on the screen; a single row goes beyond it.
        var (first, last) = Columns == 0
            ? ((int)MathF.Floor((left - area.X) / width), (int)MathF.Floor((right - area.X) / width))
            : ((int)MathF.Floor((area.Top - top) / height) * Columns, ((int)MathF.Floor((area.Top - bottom) / height) + 1) * Columns - 1);
        Wake(Math.Clamp(first, 0, _items.Count)..Math.Clamp(last + 1, 0, _items.Count));
    }

    private int CellsInRow => Columns == 0 ? Math.Max(1, _items.Count) : Columns;

    private static float Length(int cells, float size) => Math.Max(0, cells * (size + SectionScreen.Gap) - SectionScreen.Gap);

    private void Wake(Range seen)
    {
        var awake = new HashSet<T>();
        for (var i = seen.Start.Value; i < seen.End.Value; i++)
        {
            var item = _items[i];
            awake.Add(item);
            if (_cards.TryGetValue(item, out var card)) card.Active = true;
            else
            {
                _cards[item] = card = build(item, i);
                card.Rect.Take(PlaceOf(i));
                Owner.Add(card);
            }
        }

        foreach (var item in _awake)
            if (!awake.Contains(item)) _cards[item].Active = false;
        _awake = awake;
    }

    private Place PlaceOf(int index) =>
        new(Corner, Corner, Corner, new(index % CellsInRow * (Cell.X + SectionScreen.Gap), -(index / CellsInRow) * (Cell.Y + SectionScreen.Gap)), Cell);
}
