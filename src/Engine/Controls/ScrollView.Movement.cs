using System.Numerics;

namespace Velmora.Engine.Controls;

/// <summary>How the contents follow the finger, run out, and come back from beyond their ends.</summary>
public sealed partial class ScrollView : IDragTarget, IWheelTarget
{
    /// <summary>Share of the speed that is left after a second.</summary>
    private const float SpeedKept = 0.135f;

    /// <summary>Slower than this, in units a second, counts as standing.</summary>
    private const float Standstill = 4;

    /// <summary>Up to this speed, or this far from where the wheel leads, people hit what they aim at.</summary>
    private const float Slow = 200;

    /// <summary>How hard the contents are drawn back to their ends; with this they take about 0.1 seconds.</summary>
    private const float Pull = 20;

    private const float WheelPull = 18;

    private Vector2 _speed;
    private Vector2 _wheel;
    private Vector2 _grabbedAt;
    private Vector2 _contentAt;
    private Vector2 _lastAt;
    private bool _isDragged;

    protected internal override void OnDisabled()
    {
        _isDragged = false;
        Stop();
    }

    bool IDragTarget.Suits(Vector2 movement)
    {
        var isAcross = MathF.Abs(movement.X) > MathF.Abs(movement.Y);
        return Scrolls(isAcross);
    }

    bool IDragTarget.Touch()
    {
        var isRunning = _speed.Length() > Slow || _wheel.Length() > Slow;
        Stop();
        return isRunning;
    }

    void IDragTarget.BeginDrag(PointerEvent pointer)
    {
        _isDragged = true;
        _grabbedAt = InView(pointer.Position);
        _contentAt = _lastAt = Content.Rect.AnchoredPosition;
    }

    void IDragTarget.Drag(PointerEvent pointer)
    {
        if (!_isDragged) return;
        Move(_contentAt + InView(pointer.Position) - _grabbedAt - Content.Rect.AnchoredPosition);
        var back = WayBack();
        if (Elastic) back -= new Vector2(Stretch(back.X, View.Rect.Width), Stretch(back.Y, View.Rect.Height));
        Move(back);
    }

    void IDragTarget.EndDrag(PointerEvent pointer)
    {
        _isDragged = false;
        if (!Inertia) _speed = Vector2.Zero;
    }

    bool IWheelTarget.Suits(Vector2 steps) => Scrolls(isAcross: steps.Y == 0);

    void IWheelTarget.Turn(Vector2 steps)
    {
        _speed = Vector2.Zero;
        // An ordinary wheel also moves what can only go sideways.
        if (!Vertical && steps.X == 0) steps = new(-steps.Y, 0);
        _wheel -= steps * Sensitivity;
    }

    /// <summary>Has something to show along an axis.</summary>
    private bool Scrolls(bool isAcross) =>
        isAcross ? Horizontal && ContentArea.Width > View.Rect.Width : Vertical && ContentArea.Height > View.Rect.Height;

    private Vector2 InView(Vector2 screen) =>
        Matrix3x2.Invert(View.Rect.ToScreen, out var inverse) ? Vector2.Transform(screen, inverse) : screen;

    private void MeasureSpeed()
    {
        var now = Content.Rect.AnchoredPosition;
        if (Clock.UnscaledDelta > 0)
            _speed = Vector2.Lerp(_speed, (now - _lastAt) / Clock.UnscaledDelta, MathF.Min(1, Clock.UnscaledDelta * 10));
        _lastAt = now;
    }

    private void RunOut(float seconds)
    {
        var back = WayBack();
        var isWheeled = _wheel != Vector2.Zero;
        if (_speed == Vector2.Zero && !isWheeled && back == Vector2.Zero) return;
        if (_speed.Length() > Slow) Owner.ComeInSight();
        var x = RunOut(back.X, ref _speed.X, ref _wheel.X, seconds);
        var y = RunOut(back.Y, ref _speed.Y, ref _wheel.Y, seconds);
        Move(new(x, y));

        if (Elastic && !isWheeled) return;
        var beyond = WayBack();
        Move(beyond);
        StopAt(beyond);
    }

    /// <summary>The movement of one axis in this frame.</summary>
    private static float RunOut(float back, ref float speed, ref float wheel, float seconds)
    {
        if (back != 0)
        {
            wheel = 0;
            return Spring(back, ref speed, seconds);
        }

        speed *= MathF.Pow(SpeedKept, seconds);
        if (MathF.Abs(speed) < Standstill) speed = 0;
        var step = MathF.Abs(wheel) < 0.5f ? wheel : wheel * (1 - MathF.Exp(-WheelPull * seconds));
        wheel -= step;
        return speed * seconds + step;
    }

    /// <summary>A spring that comes to rest without swinging.</summary>
    private static float Spring(float way, ref float speed, float seconds)
    {
        if (MathF.Abs(way) < 0.5f && MathF.Abs(speed) < Standstill)
        {
            speed = 0;
            return way;
        }

        var fade = MathF.Exp(-Pull * seconds);
        var drive = speed - Pull * way;
        speed = (speed - Pull * drive * seconds) * fade;
        return way + (drive * seconds - way) * fade;
    }

    private void StopAt(Vector2 beyond)
    {
        if (beyond.X != 0) _speed.X = _wheel.X = 0;
        if (beyond.Y != 0) _speed.Y = _wheel.Y = 0;
    }

    /// <summary>How far the contents must move to lie within their ends again.</summary>
    private Vector2 WayBack()
    {
        var (view, content, pivot) = (View.Rect.Local, ContentArea, Content.Rect.Pivot);
        return new(
            Horizontal ? WayBack(view.X, view.Right, content.X, content.Right, pivot.X) : 0,
            Vertical ? WayBack(view.Y, view.Top, content.Y, content.Top, pivot.Y) : 0);
    }

    private static float WayBack(float viewStart, float viewEnd, float start, float end, float pivot)
    {
        // Contents smaller than the view rest on the side where their pivot is.
        var spare = viewEnd - viewStart - (end - start);
        if (spare > 0) (start, end) = (start - spare * pivot, end + spare * (1 - pivot));
        var way = start > viewStart ? viewStart - start : end < viewEnd ? viewEnd - end : 0;
        return MathF.Abs(way) < 0.01f ? 0 : way;
    }

    /// <summary>How far the contents follow a finger that is this far beyond the end.</summary>
    private static float Stretch(float beyond, float length) =>
        length <= 0 ? 0 : MathF.CopySign((1 - 1 / (MathF.Abs(beyond) * 0.55f / length + 1)) * length, beyond);
}
