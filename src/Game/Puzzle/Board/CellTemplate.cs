/*
 * Builds the object tree of one cell, which Level creates once for each place in the grid. The
 * root keeps the layout size, the hit shape and the logic, while the pictures sit in a child of
 * their own. The same picture, pointer and shape instances go both into the tree and into the
 * components that drive them, so the two must stay in step.
 */
using System.Numerics;

namespace Velmora.Game.Puzzle.Board;

[Template<Cell>(name: "Cell")]
internal static class CellTemplate
{
    private static readonly Vector2 LampSize = new(160, 210);

    /// <summary>A lamp's picture reaches a little beyond the middle of the cell, which it turns around.</summary>
    private static readonly Vector2 LampPivot = new(0.5f, 48 / 210f);

    public static SceneObject Build()
    {
        var (shape, pointer) = (new CellShape { Color = Color.Clear, TakesInput = true }, new PointerArea());
        var (body, hub) = (new Picture { InBackground = true }, new Picture { InBackground = true });
        var lamps = Enumerable.Range(0, 6).Select(_ => new Picture { InBackground = true }).ToArray();

        var turning = new SceneObject("Body", Place.Stretch()) { body };
        // Lamps hang below the body, so turning the body's rectangle in CellLampsHandler carries
        // them along.
        for (var side = 0; side < lamps.Length; side++) turning.Add(Lamp(lamps[side], side));
        turning.Add(new SceneObject("Hub", Place.Center(96, 96)) { hub });
        var prompt = new SceneObject("Prompt", Place.Stretch()) { new Picture { Sprite = Getter.GetSpriteByPath("Puzzle/Cells/prompt") } };
        prompt.Active = false;

        var trigger = new CellEventTrigger { _pointer = pointer, _collider2D = shape };
        var looks = new CellLampsHandler { _lampImages = lamps, _cellTypeImage = body, _hub = hub };
        return new SceneObject("Cell", Place.Sized(CellUtils.cellWidth, CellUtils.cellHeight))
        {
            new LayoutElement { PreferredWidth = CellUtils.cellWidth, PreferredHeight = CellUtils.cellHeight },
            shape,
            pointer,
            trigger,
            looks,
            new Cell { _prompt = prompt, CellEventTrigger = trigger, CellLampsHandler = looks },
            turning,
            prompt,
        };
    }

    private static SceneObject Lamp(Picture picture, int side)
    {
        var middle = new Vector2(0.5f);
        var lamp = new SceneObject($"Lamp{side}", new Place(middle, middle, LampPivot, Vector2.Zero, LampSize)) { picture };
        // Side 2 gets -120 degrees, the four o'clock side, which agrees with CellLampsHandler
        // picking an image by ClockDirection / 2.
        lamp.Rect.Rotation = -60 * side;
        return lamp;
    }
}
