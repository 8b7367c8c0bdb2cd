namespace Velmora.Game.Shell.Helpers;

public static partial class Extensions
{
    public static void SetActive(this SceneObject item, bool value = true) => item.Active = value;

    public static void SetInactive(this SceneObject item) => item.Active = false;

    /// <summary>Moves the upper edge to a distance below the parent's upper anchor.</summary>
    public static Placement SetTop(this Placement rect, float top)
    {
        rect.OffsetMax = rect.OffsetMax with { Y = -top };
        return rect;
    }
}
