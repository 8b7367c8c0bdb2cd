namespace Velmora.Game.Shell.Buttons;

public static class ButtonExtensions
{
    /// <summary>Lets a button react, or pales it with all that is on it.</summary>
    public static void SetUsable(this Button button, bool usable)
    {
        button.Interactable = usable;
        (button.Get<FadeGroup>() ?? button.Owner.With(new FadeGroup())).Opacity = usable ? 1 : 0.4f;
    }
}
