namespace Velmora.Game.Shell.Framework;

/// <summary>A page that is set up with one configuration object after its creation.</summary>
public abstract class BaseUnit : Page
{
    /// <summary>Fades in and out, and is gone when it has left. Only a page that does anything else says so.</summary>
    protected BaseUnit() => (EntryMode, ExitMode, toDestroyUnitOnHide) = (EntryMode.FADE, EntryMode.FADE, true);

    /// <summary>Applies a configuration and returns the unit, so that creation, set-up and <see cref="Page.Show"/> read as one line.</summary>
    public abstract Page SetValues(object? data);

    protected override void OnCreated()
    {
        base.OnCreated();
        PostHideAction.Add(PostHideAct);
        PostShowAction.Add(PostShowAct);
    }

    protected override void OnFirstUpdate() => FontReplace.Replace(Owner);

    protected virtual void PostShowAct(Page page)
    {
        if (ToAddRemoveUnitIntoPagesList) UIManager.ToAddRemoveUnitIntoList(page, true);
    }

    protected virtual void PostHideAct(Page page)
    {
        if (toDestroyParentOnHide) page.Owner.Parent?.Destroy();
        if (toDestroyUnitOnHide) page.Owner.Destroy();
        if (ToAddRemoveUnitIntoPagesList) UIManager.ToAddRemoveUnitIntoList(page, false);
    }
}
