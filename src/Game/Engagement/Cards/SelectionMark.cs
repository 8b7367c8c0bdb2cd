/*
 * Adds a selection ring to a card's tile and switches its look. AddTo builds the objects once and
 * returns the component, through which SetMark then shows, hides and colours them.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Cards;

/// <summary>The ring at a card's corner that shows whether the card is selected.</summary>
public sealed class SelectionMark : Component
{
    private const float Size = 60;

    /// <summary>
    /// Half the size as corner radius makes the white plate, 60 by 60, a circle.
    /// </summary>
    private readonly Picture _ground = new() { Corner = Size / 2 };
    private readonly Picture _check = Looks.Icon("UI/check");

    public static SelectionMark AddTo(SceneObject tile)
    {
        var mark = new SelectionMark();
        mark._check.Color = Palette.Ink;
        tile.Add(new SceneObject("SelectionMark", Place.At(1, 1, Size, Size, -16, -16))
        {
            mark,
            new Picture { Color = Color.White, Corner = Size / 2 },
            new SceneObject("Ground", Place.Stretch(4)) { mark._ground },
            new SceneObject("Check", Place.Stretch(12)) { mark._check },
        });
        return mark;
    }

    public void SetMark(bool selecting, bool selected)
    {
        // Owner is the mark's own object, not the tile, so the card stays visible when selecting
        // ends.
        Owner.Active = selecting;
        _ground.Color = selected ? Palette.Amber : Palette.PlumLight;
        _check.Enabled = selected;
    }
}
