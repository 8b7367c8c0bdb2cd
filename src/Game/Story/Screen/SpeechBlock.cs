namespace Velmora.Game.Story.Screen;

/// <summary>A text that types itself, on the smallest plate that holds it.</summary>
internal sealed class SpeechBlock : Component
{
    private const float CharactersPerSecond = 150;

    private float _typed;

    public required Label Text { get; init; }

    /// <summary>From the smallest to the largest.</summary>
    public required IReadOnlyList<Picture> Plates { get; init; }

    public bool IsTyping => IsRunning && Text.VisibleCharacters < Text.CharacterCount;

    /// <summary>Which plate a text of some length needs.</summary>
    /// <param name="limits">Lengths from which the next larger plate is taken.</param>
    /// <param name="filling">The share of a limit that a text may really use.</param>
    public static int PlateFor(int length, IReadOnlyList<int> limits, float filling)
    {
        var plate = 0;
        while (plate < limits.Count && length >= MathF.Round(limits[plate] * filling)) plate++;
        return limits.Count == 0 ? 3 : plate;
    }

    /// <param name="plate">
    /// Counted from 0; the largest one when there aren't so many. A larger one is taken rather than letters smaller than those of
    /// the line before.
    /// </param>
    /// <param name="offset">Room that the plate's art needs at its lower end.</param>
    /// <param name="typed">How many characters are there at once.</param>
    public void Show(string text, int plate, float offset, int typed)
    {
        Text.Text = text;
        var needed = Text.PreferredHeightAt(Text.Rect.Width) + offset;
        while (plate < Plates.Count - 1 && Plates[plate].Rect.Height < needed) plate++;
        var chosen = Plates[Math.Min(plate, Plates.Count - 1)];
        foreach (var other in Plates) other.Owner.Active = other == chosen;
        Text.Rect.Take(chosen.Rect.Given);
        Text.Rect.OffsetMin += new System.Numerics.Vector2(0, offset);
        _typed = typed;
        Text.VisibleCharacters = typed;
    }

    public void Finish() => Text.VisibleCharacters = int.MaxValue;

    protected override void OnUpdate()
    {
        if (!IsTyping) return;
        // Whole characters only, but no part of one is lost: at any frame rate a text takes the same time.
        _typed += Clock.Delta * CharactersPerSecond;
        Text.VisibleCharacters = _typed < Text.CharacterCount ? (int)_typed : int.MaxValue;
    }
}
