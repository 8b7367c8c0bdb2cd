using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>What the keys go to: a text field or a web page.</summary>
internal interface IKeyTarget
{
    SceneObject Owner { get; }

    bool IsRunning { get; }

    /// <summary>Where the window of an input method may appear.</summary>
    Area? CaretOnScreen { get; }

    void TakeText(string text);

    /// <summary>Shows what an input method has so far; the text follows when it is done.</summary>
    void Compose(string text);

    /// <summary>False when the key is left to the game.</summary>
    bool TakeKey(Key key, bool shift, bool control);

    void Unfocus();
}
