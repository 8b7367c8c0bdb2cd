using System.Collections;
using System.Numerics;

namespace Velmora.Game.Puzzle.Board;

/// <summary>How a cell looks, and how it turns.</summary>
public sealed class CellLampsHandler : Component
{
    private const float StepDuration = 0.1f;
    private const float DegreesOfStep = 60;
    private const float ShakeDuration = 0.3f;
    private const float DegreesOfShake = 5;

    private Cell _cell = null!;
    private int _steps;
    private bool _isTurning;

    /// <summary>One for each side, clockwise from the top.</summary>
    public required Picture[] _lampImages { get; init; }

    /// <summary>Turns with all lamps on it.</summary>
    public required Picture _cellTypeImage { get; init; }

    /// <summary>Covers the place where the wires meet.</summary>
    public required Picture _hub { get; init; }

    public void InitValues(Cell cell)
    {
        _cell = cell;
        _cellTypeImage.Sprite = Find(CogmereRunner.Installed!.CellTypeSprites, SpriteNameFormatter.GetCelTypeSpriteName(cell));
        _hub.Sprite = Find(CogmereRunner.Installed.CellTypeSprites, cell.IsRotatable ? "hub_turn" : "hub");
        _hub.SetActive(!cell.IsGate && cell.LampList.Count > 0);
        foreach (var image in _lampImages) image.SetInactive();
        foreach (var lamp in cell.LampList)
        {
            lamp.Image = _lampImages[(int)lamp.ClockDirection / 2];
            lamp.Image.SetActive();
            UpdateLampColor(LampConnectionState.NotConnected, lamp);
        }
    }

    /// <summary>Changes what a lamp shows; nothing for none.</summary>
    public static void UpdateLampColor(LampConnectionState state, Lamp? lamp)
    {
        if (lamp?.Image is not { } image || (lamp.LampConnectionState == state && image.Sprite is not null)) return;
        var hasMet = state == LampConnectionState.PartiallyConnected && lamp.LampConnectionState == LampConnectionState.NotConnected;
        lamp.LampConnectionState = state;
        image.Sprite = GetLampSprite(state, lamp);
        if (hasMet) image.StartRoutine(Flash(lamp, image));
    }

    public static Sprite? GetLampSprite(LampConnectionState state, Lamp lamp) =>
        Find(CogmereRunner.Installed!.LampSprites, SpriteNameFormatter.GetLampSpriteName(lamp.IsGateLamp, lamp.LampColor, (int)state));

    /// <summary>Turns a cell that can be turned by one step to the right.</summary>
    /// <param name="toShuffle">The turn has no consequences.</param>
    public IEnumerator SmoothRotationCoroutine(bool toShuffle)
    {
        if (!_cell.IsRotatable)
        {
            if (!toShuffle) yield return Shake();
            yield break;
        }

        // Taps may come faster than the cell turns: each has its turn.
        while (_isTurning) yield return null;
        _isTurning = true;
        try
        {
            yield return SmoothRotateTransform(-DegreesOfStep * (_steps + 1), StepDuration);
            // The turn before has won the level, and this one would spoil the picture.
            if (!toShuffle && CellUtils.IsMatchState)
            {
                _cellTypeImage.Rect.Rotation = -DegreesOfStep * _steps;
                yield break;
            }

            _steps++;
            _cell.UpdateRotationZ();
        }
        finally
        {
            _isTurning = false;
        }

        CogmereRunner.Installed?.PlaySwap();
        if (toShuffle) yield break;
        CellUtils.FinishSwapOrRotation(_cell);
    }

    /// <summary>Turns a new cell away from where it belongs.</summary>
    public IEnumerator RotateCellOnInit()
    {
        for (var turns = Chance.Range(2, 6); turns > 0; turns--) yield return SmoothRotationCoroutine(true);
    }

    /// <summary>A lamp that has just met its like flares up.</summary>
    private static IEnumerator Flash(Lamp lamp, Picture image)
    {
        image.Sprite = GetLampSprite(LampConnectionState.FullyLit, lamp);
        yield return Wait.Seconds(0.25f);
        image.Sprite = GetLampSprite(lamp.LampConnectionState, lamp);
    }

    /// <summary>Says that the cell can't be turned.</summary>
    private IEnumerator Shake()
    {
        var body = _cellTypeImage.Rect;
        for (var elapsed = 0f; elapsed < ShakeDuration; elapsed += Clock.UnscaledDelta)
        {
            var share = elapsed / ShakeDuration;
            body.Rotation = DegreesOfShake * (1 - share) * MathF.Sin(4 * MathF.PI * share);
            yield return null;
        }

        body.Rotation = 0;
    }

    private IEnumerator SmoothRotateTransform(float target, float duration)
    {
        var body = _cellTypeImage.Rect;
        var start = body.Rotation;
        for (var elapsed = 0f; elapsed < duration; elapsed += Clock.UnscaledDelta)
        {
            var share = elapsed / duration;
            body.Rotation = float.Lerp(start, target, share);
            // Between two steps the corners would reach over the neighbours.
            body.Scale = new Vector3(1 - 0.13f * MathF.Sin(MathF.PI * share));
            yield return null;
        }

        body.Rotation = target;
        body.Scale = Vector3.One;
    }

    private static Sprite? Find(IReadOnlyList<Sprite> sprites, string name) => sprites.FirstOrDefault(sprite => sprite.Name == name);
}
