using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Sections;

/// <summary>Chips to choose one of, which move sideways when there are many.</summary>
public sealed class FilterRow : Component
{
    public const float Height = 96;

    private readonly Dictionary<string, SceneObject> _chips = [];
    private readonly SceneObject _row = new("Row", Place.Left(0))
    {
        new Row { Spacing = SectionScreen.Gap, Padding = new Padding(Spacing.Normal, 0), ExpandHeight = true },
        new SizeFitter { Width = true },
    };

    /// <summary>Raised with the id of the chip that the player taps, also of the chosen one.</summary>
    public Signal<string> Tapped { get; } = new();

    public string Chosen
    {
        set
        {
            foreach (var (id, chip) in _chips)
            {
                chip.Need<Picture>().Color = id == value ? Palette.Amber : Palette.PlumLight;
                chip.GetBelow<Label>()!.Color = id == value ? Palette.Ink : Palette.Cream;
            }
        }
    }

    public SceneObject Build(string name) => new(name)
    {
        this,
        new LayoutElement { PreferredHeight = Height },
        new ScrollView { Content = _row, Horizontal = true, Vertical = false },
        new ClipArea(),
        _row,
    };

    /// <summary>Takes the place of the chips before, unless they are the same.</summary>
    public void Show(IReadOnlyList<(string Id, string Name)> chips, string chosen)
    {
        if (!_chips.Keys.SequenceEqual(chips.Select(chip => chip.Id)))
        {
            _row.DestroyChildren();
            _chips.Clear();
            foreach (var (id, name) in chips) _row.Add(_chips[id] = ChipRow.Chip($"Chip_{id}", name, () => Tapped.Raise(id)));
        }

        foreach (var (id, name) in chips) _chips[id].GetBelow<Label>()!.Text = name;
        Chosen = chosen;
    }
}
