using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>
/// Makes a root object a sheet over the whole screen with units of its own. Sheets with a higher order are drawn over
/// lower ones and are hit first.
/// </summary>
public sealed class Canvas : Component
{
    private int _order;
    private Vector2? _reference = new Vector2(1080, 1920);

    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            Screen.RequestDraw();
        }
    }

    /// <summary>The size in canvas units that the screen is thought to have; null = one unit is one screen pixel.</summary>
    public Vector2? Reference
    {
        get => _reference;
        set
        {
            _reference = value;
            if (HasOwner) Fit();
        }
    }

    /// <summary>0 = the reference's width decides the scale, 1 = its height.</summary>
    public float Match { get; init; } = 0.5f;

    /// <summary>Screen pixels for one canvas unit.</summary>
    public float ScaleFactor => Reference is { } size
        ? MathF.Pow(2, float.Lerp(MathF.Log2(Screen.Width / size.X), MathF.Log2(Screen.Height / size.Y), Match))
        : 1;

    protected internal override void OnCreated() => Fit();

    private void Fit()
    {
        var middle = new Vector2(0.5f, 0.5f);
        Rect.Take(new Place(middle, middle, middle, Vector2.Zero, Vector2.Zero));
        Rect.Scale = new Vector3(ScaleFactor, ScaleFactor, 1);
        Rect.Fix(Screen.Size / ScaleFactor);
    }
}
