/*
 * Fades out the parts listed in Covering while the button is pressed and brings them back on
 * release. Pointer events and disabling all go through Hold, which acts only when the state
 * changes.
 */
namespace Velmora.Game.Story.Screen;

/// <summary>While it is held, nothing covers the picture.</summary>
internal sealed class ViewContextButton : Component
{
    private static readonly string[] Covering = ["TextAndChoices/WrapperBox/Root", "TopAndCharacter/Root/MainHeroRolBlock", "TopAndCharacter/Root/SecondRoleBlock"];

    public bool buttonPressed { get; private set; }

    protected override void OnCreated()
    {
        var pointer = Owner.With(new PointerArea());
        pointer.Pressed.Add(_ => Hold(true));
        pointer.Released.Add(_ => Hold(false));
    }

    /// <summary>
    /// A button disabled in mid-press may get no release, and the parts would stay invisible.
    /// </summary>
    protected override void OnDisabled() => Hold(false);

    private void Hold(bool held)
    {
        if (buttonPressed == held) return;
        buttonPressed = held;
        foreach (var part in Covering)
        {
            // A part this screen lacks is skipped.
            if (UIBookInfo.Instance?.Owner.Find(part) is not { } found) continue;
            var fade = found.Get<FadeGroup>() ?? found.With(new FadeGroup());
            fade.Opacity = held ? 0 : 1;
        }
    }
}
