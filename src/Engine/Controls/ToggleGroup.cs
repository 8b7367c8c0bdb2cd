using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Toggles of which at most one is on. They name the group themselves.</summary>
public sealed partial class ToggleGroup : Component
{
    /// <summary>The one that is on may be switched off.</summary>
    public bool AllowsNone { get; set; }

    private readonly List<Toggle> _members = [];

    internal void Join(Toggle toggle)
    {
        if (!_members.Contains(toggle)) _members.Add(toggle);
        if (toggle.IsOn) SwitchOffOthers(toggle);
    }

    internal void Leave(Toggle toggle) => _members.Remove(toggle);

    internal bool HasOther(Toggle toggle) => _members.Exists(other => other != toggle && other.IsOn && Holds(other));

    internal void SwitchOffOthers(Toggle toggle)
    {
        foreach (var other in _members.ToArray())
            if (other != toggle && Holds(other)) other.IsOn = false;
    }

    /// <summary>A copied group still lists toggles of the original's.</summary>
    private bool Holds(Toggle toggle) => toggle.Group == this && toggle.IsRunning;
}
