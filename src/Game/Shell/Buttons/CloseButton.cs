/*
 * Builds a close button, either around a given action or around a Button that the caller wires.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Buttons;

/// <summary>The cross at the upper right corner of a panel, outside its layout.</summary>
public static class CloseButton
{
    public const string Name = "Close";

    public static SceneObject Build(Action close)
    {
        var button = new Button();
        // Wired straight to Clicked, so the action runs at the tap without waiting for an
        // animation.
        button.Clicked.Add(close);
        return Build(button);
    }

    public static SceneObject Build(Button button)
    {
        return new SceneObject(Name, Place.At(1, 1, Spacing.Touch, Spacing.Touch, 12, 12))
        {
            new LayoutElement { Ignored = true },
            Looks.Icon("UI/close"),
            button,
            new ButtonSound(GameSoundE.M_CloseOrReturnClick),
        };
    }
}
