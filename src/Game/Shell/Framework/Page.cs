using System.Collections;
using System.Numerics;

namespace Velmora.Game.Shell.Framework;

/// <summary>
/// A screen, pop-up or block that can be shown and hidden with an animation and a sound. The "post" events follow the
/// animation; with <see cref="EntryMode.DO_NOTHING"/> they never come.
/// </summary>
public class Page : Component
{
    private const float SlideSpeed = 7;
    private const float CalmSpeed = 3;

    private SoundSource? _audioSource;
    private FadeGroup? _canvasGroup;
    private Routine? _animationCoroutine;
    private Routine? _audioCoroutine;
    private bool _wasShown;
    private bool _leavesForGood;

    /// <summary>The template that this page was made from.</summary>
    public UIUnitsNames unitName { get; set; }

    /// <summary>Hide this page while another is pushed over it.</summary>
    public bool ToHideOnNewPagePush { get; set; }

    /// <summary>Progress a second: an animation lasts 1 / speed.</summary>
    public float AnimationSpeed { get; set; } = 1;

    public SoundClip? EntryClip { get; set; }
    public SoundClip? ExitClip { get; set; }
    public EntryMode EntryMode { get; set; } = EntryMode.SLIDE;
    public DirectionEnum EntryDirection { get; set; } = DirectionEnum.LEFT;
    public EntryMode ExitMode { get; set; } = EntryMode.SLIDE;
    public DirectionEnum ExitDirection { get; set; } = DirectionEnum.LEFT;

    public Signal<Page> PreShowAction { get; } = new();
    public Signal<Page> PostShowAction { get; } = new();
    public Signal<Page> PreHideAction { get; } = new();
    public Signal<Page> PostHideAction { get; } = new();

    /// <summary>After hiding, end the layout box that holds the page.</summary>
    public bool toDestroyParentOnHide { get; set; }

    /// <summary>After hiding, end the page's own object.</summary>
    public bool toDestroyUnitOnHide { get; set; }

    /// <summary>Count among the open pages between show and hide.</summary>
    public bool ToAddRemoveUnitIntoPagesList { get; set; }

    /// <summary>Hidden since it was last shown, or on its way out.</summary>
    public bool HasLeft { get; private set; }

    /// <summary>The layout box around the page has taken the page's size.</summary>
    public Signal<Vector2> OnUpdateSizesLE { get; } = new();

    /// <summary>A page that fades needn't bring one.</summary>
    private FadeGroup CanvasGroup => _canvasGroup ??= Owner.With(new FadeGroup());

    public virtual void Show()
    {
        // Closed while it was being set up, as an offer is that has run out.
        if (_leavesForGood || !this.IsAlive()) return;
        _wasShown = true;
        HasLeft = false;
        CashLinks();
        _canvasGroup?.Interactable = true;
        PreShowAction.Raise(this);
        Owner.Active = true;
        switch (EntryMode)
        {
            case EntryMode.SLIDE:
                AnimationSpeed = SlideSpeed;
                Animate(AnimationHelper.SlideIn(Rect, EntryDirection, AnimationSpeed, PostShowAction, this), EntryClip);
                break;
            case EntryMode.ZOOM:
                AnimationSpeed = CalmSpeed;
                Animate(AnimationHelper.ZoomIn(Rect, AnimationSpeed, PostShowAction, this), EntryClip);
                break;
            case EntryMode.FADE:
                AnimationSpeed = CalmSpeed;
                Animate(AnimationHelper.FadeIn(CanvasGroup, AnimationSpeed, PostShowAction, this), EntryClip);
                break;
        }
    }

    /// <summary>Leaves with the exit animation, at the speed of the last entry. The object stays active afterwards.</summary>
    public void Hide()
    {
        _leavesForGood = !_wasShown && (toDestroyUnitOnHide || toDestroyParentOnHide);
        HasLeft = true;
        PreHideAction.Raise(this);
        CashLinks();
        // Nothing can be pressed on a page that leaves.
        _canvasGroup?.Interactable = false;
        switch (ExitMode)
        {
            case EntryMode.SLIDE:
                Animate(AnimationHelper.SlideOut(Rect, ExitDirection, AnimationSpeed, PostHideAction, this), ExitClip);
                break;
            case EntryMode.ZOOM:
                Animate(AnimationHelper.ZoomOut(Rect, AnimationSpeed, PostHideAction, this), ExitClip);
                break;
            case EntryMode.FADE:
                Animate(AnimationHelper.FadeOut(CanvasGroup, AnimationSpeed, PostHideAction, this), ExitClip);
                break;
        }
    }

    /// <summary>Gives the layout box around the page the page's size, as soon as it has one.</summary>
    public IEnumerator ToUpdateWrapperLayoutElement()
    {
        if (Owner.Parent?.Get<LayoutElement>() is not { } box) yield break;
        yield return Wait.EndOfFrame;
        while (Rect.Width <= 0 || Rect.Height <= 0) yield return null;
        box.PreferredHeight = Rect.Height;
        box.PreferredWidth = Rect.Width;
        OnUpdateSizesLE.Raise(Rect.Size);
    }

    protected override void OnCreated()
    {
        CashLinks();
        // The slot machine's template sets up its sound itself.
        if (_audioSource is null || unitName == UIUnitsNames.Slots) return;
        _audioSource.Loop = false;
        _audioSource.Enabled = false;
    }

    private void CashLinks()
    {
        _canvasGroup ??= Get<FadeGroup>();
        _audioSource ??= Get<SoundSource>();
    }

    private void Animate(IEnumerator animation, SoundClip? clip)
    {
        StopRoutine(_animationCoroutine);
        _animationCoroutine = StartRoutine(animation);
        if (clip is null || _audioSource is null) return;
        StopRoutine(_audioCoroutine);
        _audioCoroutine = StartRoutine(Play(_audioSource, clip));
    }

    private static IEnumerator Play(SoundSource source, SoundClip clip)
    {
        source.Enabled = true;
        source.PlayOnce(clip);
        yield return Wait.Seconds(clip.Length);
        source.Enabled = false;
    }
}
