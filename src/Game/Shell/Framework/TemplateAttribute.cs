namespace Velmora.Game.Shell.Framework;

/// <summary>
/// Marks a static class whose <c>Build</c> method returns a new, detached copy of a screen's object tree. T is the component
/// on its root.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TemplateAttribute<T>(UIUnitsNames unit = UIUnitsNames.None, string name = "") : TemplateAttribute(typeof(T), unit, name);

public abstract class TemplateAttribute(Type component, UIUnitsNames unit, string name) : Attribute
{
    public Type Component { get; } = component;

    public UIUnitsNames Unit { get; } = unit;

    /// <summary>What the template is found by; the unit's name when none is given.</summary>
    public string Name { get; } = name.Length > 0 ? name : unit.ToString();
}
