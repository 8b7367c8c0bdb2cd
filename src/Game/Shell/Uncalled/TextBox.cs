/*
 * Puts a text into a box that takes part in its parent's layout. CreateTextIsideBox makes box and
 * unit, sets the text and stores both in module; SetSizeAndShow, run as a routine, then lets the
 * box grow and shows the text.
 */
using System.Collections;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>A block of text with a layout box of its own.</summary>
public sealed class TextBox : BaseUnit
{
    /// <summary>The box and this unit.</summary>
    public (LayoutElement box, BaseUnit? unit) module { get; private set; }

    public static (LayoutElement box, BaseUnit? unit) CreateTextIsideBox(string txt, SceneObject parent)
    {
        var module = PrefabFactory.CreateUnitInsideBox(UIUnitsNames.TextBlock, parent);
        // If the factory gives another unit, or none, the pair is returned as it came, without
        // text.
        if (module.unit is TextBox text)
        {
            text.SetValues(txt);
            text.module = module;
        }

        return module;
    }

    public override Page SetValues(object? data)
    {
        // Null, or data that isn't a string, empties the label.
        if (Owner.GetBelow<Label>() is { } label) label.Text = data as string ?? "";
        return this;
    }

    /// <summary>
    /// Needs module to be set by CreateTextIsideBox, as the box is null until then. Nothing is
    /// resized or shown before the next frame.
    /// </summary>
    public IEnumerator SetSizeAndShow()
    {
        yield return null;
        module.box.FlexibleHeight = 1;
        toDestroyParentOnHide = true;
        Show();
    }
}

[Template<TextBox>(UIUnitsNames.TextBlock)]
internal static class TextBoxTemplate
{
    public static SceneObject Build() => new("TextBlock", Place.Stretch())
    {
        new TextBox(),
        new Label { Style = Styles.Body, Alignment = Alignment.TopLeft },
    };
}
