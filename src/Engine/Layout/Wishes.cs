using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>
/// What one object asks of the layout around it, worked out when somebody asks and kept until the object is marked. The
/// height depends on the width, as text wraps.
/// </summary>
internal sealed class Wishes(SceneObject owner)
{
    private LayoutParts? _parts;
    private Answer? _answer;
    private float _askedAt;
    private Wish? _height;
    private bool _askedAtOtherWidths;

    /// <summary>As they were when the object was last marked.</summary>
    public LayoutParts Parts => _parts ??= LayoutParts.Of(owner);

    /// <summary>The layout group around the object takes notice of it.</summary>
    public bool TakesPart => owner.Active && !owner.Destroyed && Told.TakesPart;

    public Wish Width => Told.Width;

    /// <summary>A fitter decides the width, also where the group around it leaves widths alone.</summary>
    public bool FitsWidth => Told.FitsWidth;

    public bool FitsHeight => Told.FitsHeight;

    private Answer Told => _answer ??= FindAnswer();

    public Wish HeightAt(float width)
    {
        if (_height is { } known && _askedAt == width) return known;
        _askedAtOtherWidths |= _height is not null;
        _askedAt = width;
        var height = FindHeight(width);
        _height = height;
        return height;
    }

    public void Forget()
    {
        _parts = null;
        _answer = null;
        _height = null;
        _askedAtOtherWidths = false;
    }

    /// <summary>Looks again; true when somebody was told something else before.</summary>
    public bool Changed()
    {
        var (answer, height, several) = (_answer, _height, _askedAtOtherWidths);
        Forget();
        if (answer is null) return false;
        if (several || answer != Told) return true;
        return height is { } told && told != HeightAt(_askedAt);
    }

    private Answer FindAnswer()
    {
        var element = Parts.Element;
        var fitter = Parts.Fitter;
        var aspect = Parts.Aspect;
        var contents = Parts.Group?.WidthWish() ?? default;
        if (aspect is { Mode: AspectMode.HeightControlsWidth }) contents = Wish.Exactly(owner.Rect.Height * aspect.Ratio);
        else if (element?.PreferredWidth is null)
        {
            foreach (var component in owner.ComponentList)
                if (component is Graphic { Enabled: true } graphic) contents = contents with { Preferred = MathF.Max(contents.Preferred, graphic.PreferredSize.X) };
        }

        return new Answer(
            element is not { Ignored: true },
            fitter is { Width: true } || aspect is { Mode: AspectMode.HeightControlsWidth },
            fitter is { Height: true } || aspect is { Mode: AspectMode.WidthControlsHeight },
            Decide(element?.MinWidth, element?.PreferredWidth, element?.FlexibleWidth, contents));
    }

    private Wish FindHeight(float width)
    {
        var element = Parts.Element;
        var contents = Parts.Group?.HeightWish(width) ?? default;
        if (element?.PreferredHeight is null)
        {
            if (Parts.Aspect is { Mode: AspectMode.WidthControlsHeight } aspect) contents = Wish.Exactly(width / aspect.Ratio);
            else
            {
                foreach (var component in owner.ComponentList)
                    if (component is Graphic { Enabled: true } graphic) contents = contents with { Preferred = MathF.Max(contents.Preferred, graphic.PreferredHeightAt(width)) };
            }
        }

        return Decide(element?.MinHeight, element?.PreferredHeight, element?.FlexibleHeight, contents);
    }

    private static Wish Decide(float? least, float? preferred, float? flexible, Wish contents)
    {
        var atLeast = least ?? contents.Least;
        return new(atLeast, MathF.Max(atLeast, preferred ?? contents.Preferred), flexible ?? contents.Flexible);
    }

    private readonly record struct Answer(bool TakesPart, bool FitsWidth, bool FitsHeight, Wish Width);
}
