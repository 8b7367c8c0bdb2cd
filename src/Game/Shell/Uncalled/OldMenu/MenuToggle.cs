namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>A tab of the older menu.</summary>
public sealed class MenuToggle : Component
{
    /// <summary>The page that it opens.</summary>
    public required UIUnitsNames menu { get; init; }

    public Toggle toggle => Owner.Need<Toggle>();

    public void Init() => toggle.Changed.Add(OnValueChanged);

    public void OnValueChanged(bool state)
    {
        if (toggle.Mark is { } mark) mark.Owner.Active = state;
        if (state) UIMenuManager.Instance!.SwitchMenuTo(menu);
    }
}
