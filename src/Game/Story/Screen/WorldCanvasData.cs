using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>
/// Fits the two sheets of the reading screen below the top menu, once, and tells how much room the text has. It stands on
/// their common parent.
/// </summary>
public sealed class WorldCanvasData : Component
{
    private const float WidestColumn = 450;
    private const float ColumnMargin = 50;

    /// <summary>Height of the box that holds text and choices; 0 until it is known.</summary>
    public static float WrapperBoxHeight { get; private set; }

    protected override void OnFirstUpdate()
    {
        var picture = Owner.Child("TopAndCharacter").Rect;
        var text = Owner.Child("TextAndChoices");
        var size = new Vector2(picture.Height * Engine.Screen.Aspect, picture.Height);
        foreach (var sheet in new[] { picture, text.Rect })
        {
            (sheet.AnchorMin, sheet.AnchorMax) = (Vector2.Zero, Vector2.Zero);
            sheet.LocalPosition = Vector2.Zero;
            sheet.SetSize(size);
        }

        var box = text.Children[0];
        box.Rect.OffsetMax = new(0, -TopMenuHeight * size.Y);
        WrapperBoxHeight = box.Rect.Height;
        foreach (var name in new[] { "Root", "WindowsAndNotifications" })
        {
            if (box.Find(name)?.Rect is not { } column) continue;
            (column.AnchorMin, column.AnchorMax) = (new(0.5f, 0), new(0.5f, 1));
            column.AnchoredPosition = Vector2.Zero;
            column.SizeDelta = new(Math.Min(box.Rect.Width - ColumnMargin, WidestColumn), 0);
        }

        // Very tall screens would show the picture's edges.
        if (Engine.Screen.Aspect <= 0.5f) Owner.Child("TopAndCharacter").Find("LocationBackground")!.Rect.Scale *= 0.5625f / Engine.Screen.Aspect + 0.0125f;
    }

    /// <summary>The top menu and the device's own strip above it, as a share of the main canvas.</summary>
    private static float TopMenuHeight
    {
        get
        {
            var safeArea = World.FindComponent<SafeAreaUI>()?.Owner;
            if (safeArea?.Find("TopMenuPanel") is not { } menu || !UIManager.IsExist) return 0;
            return (menu.Rect.Height + SafeAreaUI.safeOffset) / UIManager.Instance!.CanvasRect.Height;
        }
    }
}
