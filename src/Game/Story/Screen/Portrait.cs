using System.Collections;
using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>A character in layers, before a plate in the colour of the mood.</summary>
internal sealed class Portrait : Component
{
    private static readonly Vector2 Half = new(0.5f);

    private readonly List<Picture> _layers = [];
    private List<Sprite> _shown = [];
    private Routine? _change;

    /// <summary>The plate; shared by nobody else.</summary>
    public required Picture Plate { get; init; }

    /// <summary>Parent of the layers. Its first child says where they lie.</summary>
    public required SceneObject Character { get; init; }

    /// <summary>Somebody is to be shown whose pictures are not ready.</summary>
    public bool IsChanging => _change is { IsDone: false };

    private Placement Model => Character.Children[0].Rect;

    /// <summary>
    /// Shows somebody, at once when workers have decoded the pictures. Until then the last face of the same person stays.
    /// </summary>
    /// <param name="sprites">The bottom one first.</param>
    public void Show(Sprite? plate, List<Sprite> sprites)
    {
        _change?.Stop();
        var ready = Prepare(plate, sprites);
        if (ready.IsCompleted) Draw(plate, sprites);
        else
        {
            if (_shown.FirstOrDefault() != sprites.FirstOrDefault()) Draw(null, []);
            _change = StartRoutine(Change(ready, plate, sprites));
        }
    }

    /// <summary>Lets workers decode pictures that will be shown here.</summary>
    public Task Prepare(Sprite? plate, List<Sprite> sprites)
    {
        var scale = ScaleOf(Model);
        var layers = sprites.Select(sprite => sprite.Prepare(SizeOf(sprite) * scale));
        return Task.WhenAll(plate is null ? layers : layers.Append(plate.Prepare(Plate.Rect.Size * ScaleOf(Plate.Rect))));
    }

    private static Vector2 ScaleOf(Placement rect)
    {
        var toScreen = rect.ToScreen;
        return new Vector2(MathF.Abs(toScreen.M11), MathF.Abs(toScreen.M22));
    }

    private IEnumerator Change(Task ready, Sprite? plate, List<Sprite> sprites)
    {
        yield return ready;
        Draw(plate, sprites);
    }

    /// <summary>Touches only the layers that have changed.</summary>
    private void Draw(Sprite? plate, List<Sprite> sprites)
    {
        SetPlate(plate);
        while (_layers.Count < sprites.Count) _layers.Add(AddLayer());
        for (var i = 0; i < _layers.Count; i++)
        {
            var sprite = sprites.ElementAtOrDefault(i);
            if (sprite is not null && _layers[i].Sprite != sprite)
                _layers[i].Rect.Take(new Place(Half, Half, sprite.Pivot, Model.AnchoredPosition, SizeOf(sprite)));
            _layers[i].Sprite = sprite;
            _layers[i].Owner.Active = sprite is not null;
            _layers[i].Owner.Name = sprite?.Name ?? "";
        }

        _shown = sprites;
    }

    /// <summary>As it was drawn, whatever the resolution in the bundle.</summary>
    private static Vector2 SizeOf(Sprite sprite) => sprite.Size * (100 / sprite.PixelsPerUnit);

    private void SetPlate(Sprite? plate)
    {
        Plate.Sprite = plate;
        Plate.Enabled = plate is not null;
    }

    private Picture AddLayer()
    {
        var layer = new SceneObject("");
        layer.Rect.Scale = Model.Scale;
        Character.Add(layer);
        return layer.With(new Picture());
    }
}
