/*
 * Shows one of three spinners with a progress bar and a percentage. ShowPopUp installs a single
 * shared pop-up, HidePopUp starts hiding it, and PostHideAct forgets it once it has gone.
 * UIMenuManager also creates pop-ups of the Waiting kind, and those aren't installed here.
 */
using System.Globalization;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>A wait that knows how far it has come.</summary>
public sealed class WaitingPopUpHandler : BaseUnit
{
    public enum AnimationType { RedCircle = 0, BlackCircle = 1, Loader = 2 }

    /// <summary>The one that was opened with <see cref="ShowPopUp"/>, while it is there.</summary>
    public static WaitingPopUpHandler? InstalledWaitingPopUp { get; private set; }

    public required SceneObject redCircle { get; init; }
    public required SceneObject blackCircle { get; init; }
    public required SceneObject loader { get; init; }
    public required Picture progressBar { get; init; }
    public required Label progressText { get; init; }

    public AnimationType animationType { get; private set; } = AnimationType.Loader;

    /// <param name="parent">Null means the pop-up layer.</param>
    public static void ShowPopUp(SceneObject? parent = null)
    {
        // While the installed pop-up lives, even if it is just being hidden, another call changes
        // nothing.
        if (InstalledWaitingPopUp.IsAlive()) return;
        InstalledWaitingPopUp = PrefabFactory.CreateBaseUnit(UIUnitsNames.Waiting, parent ?? PrefabFactory.parentPopUp) as WaitingPopUpHandler;
        // Null when the factory made nothing or a unit of another type.
        if (InstalledWaitingPopUp is not { } popUp) return;
        popUp.SetValues(AnimationType.Loader);
        popUp.Owner.MoveLast();
        popUp.Show();
    }

    public static void HidePopUp()
    {
        // The reference stays until PostHideAct clears it.
        if (InstalledWaitingPopUp.IsAlive()) InstalledWaitingPopUp.Hide();
    }

    public override Page SetValues(object? data)
    {
        // Going through text accepts the enum value itself, its name or its number: "Loader" and 2
        // both give the loader. Null or an unknown name keeps the present look, which is Loader at
        // the start.
        if (Enum.TryParse<AnimationType>(data?.ToString(), out var look)) animationType = look;
        redCircle.Active = animationType == AnimationType.RedCircle;
        blackCircle.Active = animationType == AnimationType.BlackCircle;
        loader.Active = animationType == AnimationType.Loader;
        return this;
    }

    /// <param name="progress">From 0 to 1.</param>
    public void UpdateProgress(float progress)
    {
        progressBar.Fill = progress;
        // The cast cuts instead of rounding, so 0.999 shows as 99% and the wait doesn't claim to
        // be complete too early.
        progressText.Text = string.Create(CultureInfo.InvariantCulture, $"{(int)(progress * 100)}%");
    }

    protected override void PostHideAct(Page page)
    {
        // The check keeps another waiting pop-up that closes from clearing the installed one.
        if (InstalledWaitingPopUp == this) InstalledWaitingPopUp = null;
        base.PostHideAct(page);
    }
}
