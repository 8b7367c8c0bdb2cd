using Velmora.Engine.Scenes;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Controls;

/// <summary>A text that the player can edit.</summary>
public sealed partial class TextField : Component
{
    public required Label Label { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public Label? Placeholder { get; set; }

    public bool ManyLines { get; set; }

    /// <summary>0 = no limit.</summary>
    public int MaxLength { get; set; }

    public bool Interactable { get; set; } = true;

    public string Text { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Raised on every change, also by code. A change made by a listener does not raise it again.</summary>
    public Signal<string> Changed { get; } = new();

    /// <summary>The field has lost the keys, or Enter was pressed in a single line.</summary>
    public Signal<string> EditEnded { get; } = new();

    public bool HasFocus => throw new NotImplementedException();

    public void Focus() => throw new NotImplementedException();

    public void Unfocus() => throw new NotImplementedException();

    internal Area? CaretOnScreen => null;

    internal void TakeKey(Key key, bool shift, bool control) => throw new NotImplementedException();

    internal void TakeText(string text) => throw new NotImplementedException();

    internal void Compose(string text) => throw new NotImplementedException();
}
