using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>A few looks of the hero, one of them chosen: side by side, or one at a time.</summary>
internal sealed class Variants : Component
{
    private const float SelectedScale = 0.71f;
    private const float OtherScale = 0.45f;
    private const float GrowthSpeed = 12;
    private const float AppearanceSpeed = 8;

    private int _count;

    /// <summary>Each in a box of its own.</summary>
    public required IReadOnlyList<Portrait> Portraits { get; init; }

    /// <summary>Only the chosen one is seen.</summary>
    public bool ShowsOne { get; init; }

    public int Selected { get; private set; }

    public Signal<int> Picked { get; } = new();

    public void Show(int count, int selected = 0)
    {
        _count = Math.Min(count, Portraits.Count);
        Owner.Need<FadeGroup>().Opacity = 0;
        for (var i = 0; i < Portraits.Count; i++) Box(i).Active = i < _count;
        Select(selected);
        Grow(1);
    }

    public void Select(int index)
    {
        Selected = index;
        // Hidden, not inactive: its pictures are still being decoded.
        if (ShowsOne)
            for (var i = 0; i < Portraits.Count; i++) Box(i).Need<FadeGroup>().Opacity = i == index ? 1 : 0;
        Picked.Raise(index);
    }

    /// <summary>Goes to the next or the last one, and around.</summary>
    public void Move(int step) => Select((Selected + step + _count) % _count);

    protected override void OnCreated()
    {
        if (ShowsOne) return;
        for (var i = 0; i < Portraits.Count; i++)
        {
            var index = i;
            Box(i).With(new PointerArea()).Clicked.Add(_ =>
            {
                SoundC.Play(GameSoundE.M_DefaultClick);
                Select(index);
            });
        }
    }

    protected override void OnUpdate()
    {
        Grow(Clock.Delta * GrowthSpeed);
        // All at once, rather than one after the other as workers get ready.
        if (!Portraits.Any(portrait => portrait.IsChanging)) Owner.Need<FadeGroup>().Opacity += Clock.Delta * AppearanceSpeed;
    }

    private SceneObject Box(int index) => Portraits[index].Owner.Parent!;

    private void Grow(float share)
    {
        if (ShowsOne) return;
        for (var i = 0; i < _count; i++)
        {
            var (figure, target) = (Portraits[i].Rect, i == Selected ? SelectedScale : OtherScale);
            var scale = float.Lerp(figure.Scale.Y, target, Math.Min(share, 1));
            if (Math.Abs(scale - target) < 0.002f) scale = target;
            if (scale == figure.Scale.Y) continue;
            figure.Scale = new Vector3(-scale, scale, 1);
            Box(i).Need<LayoutElement>().PreferredWidth = figure.Width * scale;
            Box(i).DrawOrder = i == Selected ? 1 : 0;
        }
    }
}
