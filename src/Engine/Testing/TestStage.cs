using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Testing;

/// <summary>
/// The game without a window: the same tree, a clock that the test steps, drawing to memory. Disposing it ends everything,
/// so that the next stage starts from nothing.
/// </summary>
public sealed class TestStage : IDisposable
{
    /// <summary>The stage's device time; set it to travel.</summary>
    public DateTime UtcNow { get; set; }

    /// <summary>Runs frames for some seconds of game time.</summary>
    public void Run(float seconds) => throw new NotImplementedException();

    /// <summary>Runs single frames.</summary>
    public void Frames(int count = 1) => throw new NotImplementedException();

    /// <summary>Runs frames until a condition holds; real work such as requests gets time to end. Fails after <paramref name="seconds"/> of game time.</summary>
    public void Until(Func<bool> condition, float seconds = 30, string what = "") => throw new NotImplementedException();

    /// <summary>Taps the object that shows a text, as a player would: whatever lies over it gets the tap.</summary>
    public void Tap(string text) => throw new NotImplementedException();

    public void Tap(SceneObject item) => throw new NotImplementedException();

    public void Tap(Vector2 point) => throw new NotImplementedException();

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.2f) => throw new NotImplementedException();

    public void Type(string text) => throw new NotImplementedException();

    public void Press(Controls.Key key) => throw new NotImplementedException();

    /// <summary>The visible texts, in drawing order.</summary>
    public IReadOnlyList<string> Texts => throw new NotImplementedException();

    /// <summary>Saves the screen as a picture; <paramref name="width"/> in real pixels.</summary>
    public void SavePicture(string file, int width = 1080) => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
