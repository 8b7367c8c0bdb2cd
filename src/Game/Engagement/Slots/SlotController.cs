using System.Collections;

namespace Velmora.Game.Engagement.Slots;

/// <summary>One reel: an endless strip of the three symbols, of which two fit into its window.</summary>
public sealed class SlotController : Component
{
    private const int Symbols = 3;
    private const float SecondsOfTurn = 0.22f;

    private float _position = Chance.Range(0, Symbols);

    /// <summary>In the order of <see cref="SlotSymbol"/>.</summary>
    public required SceneObject[] Strip { get; init; }

    /// <summary>A symbol has passed.</summary>
    public Signal Ticked { get; } = new();

    /// <summary>Turns so many times and stops at a symbol.</summary>
    public IEnumerator ToReel(SlotSymbol symbol, int turns)
    {
        var start = _position;
        var way = turns * Symbols + ((int)symbol - start + Symbols) % Symbols;
        var duration = 0.4f + turns * SecondsOfTurn;
        for (var t = 0f; t < duration; t += Clock.Delta)
        {
            // Fast for most of the way, and then it runs out.
            var left = 1 - t / duration;
            MoveTo(start + way * (1 - left * left));
            yield return null;
        }

        MoveTo(start + way);
    }

    protected override void OnCreated() => MoveTo(_position);

    private void MoveTo(float position)
    {
        if (MathF.Floor(position) > MathF.Floor(_position)) Ticked.Raise();
        _position = position;
        var cell = Rect.Height / 2;
        for (var i = 0; i < Symbols; i++)
        {
            // The strip runs downwards; what has left below comes again above.
            var place = ((i - position) % Symbols + Symbols + 1.5f) % Symbols - 1.5f;
            Strip[i].Rect.AnchoredPosition = new(0, place * cell);
        }
    }
}
