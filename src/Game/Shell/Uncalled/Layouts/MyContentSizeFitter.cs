/*
 * Sets the width anew each frame: children at 0 and 120, each 100 wide, give 220.
 */
namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>As wide as its children reach, measured from their positions.</summary>
public sealed class MyContentSizeFitter : Component
{
    protected override void OnUpdate()
    {
        var children = Owner.Children;
        if (children.Count == 0)
        {
            // Min and Max below would throw on an empty list.
            Rect.SetSize(default);
            return;
        }

        var left = children.Min(child => child.Rect.LocalPosition.X);
        var right = children.Max(child => child.Rect.LocalPosition.X + child.Rect.Width);
        Rect.SetWidth(right - left);
    }
}
