using Velmora.Engine.Drawing;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Controls;

/// <summary>Caret, selection and the line under a text that an input method composes.</summary>
internal sealed class TextMarks : Graphic
{
    private const float CaretWidth = 3;

    private (int Start, int End) _selected;
    private (int Start, int End) _composed;
    private int _caret;
    private bool _showsCaret;

    public required Label Label { get; init; }

    /// <summary>Lies where the text does, and is seen while there is none. The caret stands before it, not among its letters.</summary>
    public Label? Placeholder { get; set; }

    public (int Start, int End) Selected { get => _selected; set => Set(ref _selected, value); }

    public (int Start, int End) Composed { get => _composed; set => Set(ref _composed, value); }

    public int Caret { get => _caret; set => Set(ref _caret, value); }

    public bool ShowsCaret { get => _showsCaret; set => Set(ref _showsCaret, value); }

    protected internal override void Draw(Painter painter)
    {
        foreach (var area in Lines(Selected)) painter.Fill(area, Label.Color.WithAlpha(0.25f));
        foreach (var area in Lines(Composed)) painter.Fill(area with { Height = CaretWidth }, Label.Color);
        if (!ShowsCaret) return;
        var (bottom, top) = Placeholder is { IsRunning: true } ? Placeholder.CaretAt(0) : Label.CaretAt(Caret);
        painter.Fill(new Area(bottom.X - CaretWidth / 2, bottom.Y, CaretWidth, top.Y - bottom.Y), Label.Color);
    }

    /// <summary>The area of a part of the text on each of its lines.</summary>
    private IEnumerable<Area> Lines((int Start, int End) part)
    {
        for (var at = part.Start; at < part.End;)
        {
            var (bottom, top) = Label.CaretAt(at);
            var right = bottom.X;
            while (at < part.End && Label.CaretAt(at + 1) is var end && end.Top.Y == top.Y)
            {
                right = end.Top.X;
                at++;
            }

            if (at < part.End)
            {
                // Behind the last character of a line no caret can stand: that is the start of the next.
                right += (top.Y - bottom.Y) / 3;
                at++;
            }

            yield return new Area(bottom.X, bottom.Y, right - bottom.X, top.Y - bottom.Y);
        }
    }
}
