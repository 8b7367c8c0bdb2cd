using System.Numerics;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>A button with a picture for each state, whose caption moves with the press.</summary>
public sealed class Button3States : Component
{
    private const float ReleasedSeconds = 0.15f;

    private Vector2 _textStart;

    public Sprite? IdleState { get; set; }
    public Sprite? PressedState { get; set; }
    public Sprite? ReleasedState { get; set; }

    /// <summary>How far the caption moves down while pressed, and up just after.</summary>
    public float InnerElementsOffset { get; set; } = 5;

    /// <summary>The child named "Text", when there is one.</summary>
    public Placement? TextRTF { get; private set; }

    public float ReleasedTimer { get; private set; }

    protected override void OnFirstUpdate()
    {
        var pointer = Get<PointerArea>() ?? Owner.With(new PointerArea());
        pointer.Pressed.Add(_ => Press());
        pointer.Released.Add(_ => Release());
        TextRTF = Owner.Find("Text")?.Rect;
        _textStart = TextRTF?.AnchoredPosition ?? default;
    }

    protected override void OnEnabled() => ShowState(IdleState, 0);

    protected override void OnUpdate()
    {
        if (ReleasedTimer <= 0) return;
        ReleasedTimer -= Clock.Delta;
        if (ReleasedTimer <= 0) ShowState(IdleState, 0);
    }

    private void Press()
    {
        ReleasedTimer = 0;
        ShowState(PressedState, -InnerElementsOffset);
    }

    private void Release()
    {
        ReleasedTimer = ReleasedSeconds;
        ShowState(ReleasedState, InnerElementsOffset);
    }

    private void ShowState(Sprite? sprite, float textShift)
    {
        if (Get<Picture>() is { } picture) picture.Sprite = sprite;
        if (TextRTF is not null) TextRTF.AnchoredPosition = _textStart + new Vector2(0, textShift);
    }
}
