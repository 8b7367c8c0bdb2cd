using System.Collections;

namespace Velmora.Game.Story.Screen;

/// <summary>The picture of the place, which is seen alone for a moment when it changes.</summary>
internal sealed partial class UIBookInfo
{
    private const float BarePictureSeconds = 1.6f;

    private bool _isFirstPlace = true;
    private float _bareTimer;
    private long _changedInFrame;
    private Action? _afterPlace;
    private Routine? _placeChange;

    public void ChangeLocation(string? id, bool intro = false)
    {
        _placeChange?.Stop();
        _placeChange = StartRoutine(ShowPlace(BookC.BundlesC.GetLocationImage(id)));
        if (intro) return;
        if (!_isFirstPlace)
        {
            HideDialogueFragments();
            if (!AIReader.Working) _bareTimer = BarePictureSeconds;
            _changedInFrame = Clock.FrameCount;
        }

        _isFirstPlace = false;
    }

    /// <summary>Lets the story go on at once.</summary>
    public void SkipChangeLocationWaiting()
    {
        _bareTimer = 0;
        var then = _afterPlace;
        _afterPlace = null;
        then?.Invoke();
    }

    public void ShowSubchapterDivider(Action whenDark)
    {
        HideDialogueFragments();
        Divider.Show(whenDark);
    }

    /// <summary>The last place stays until a worker has decoded the new one.</summary>
    private IEnumerator ShowPlace(Sprite? sprite)
    {
        if (sprite is not null) yield return sprite.Prepare(Engine.Screen.Size);
        LocationImage.Sprite = sprite;
        LocationImage.Color = sprite is null ? Color.Black : Color.White;
    }

    private void AfterPlace(Action show)
    {
        if (_bareTimer > 0) _afterPlace = show;
        else show();
    }

    private void UpdatePlace()
    {
        if (_bareTimer <= 0) return;
        _bareTimer -= Clock.Delta;
        // The tap that brought the reader here doesn't lead on.
        var isTapped = Input.PointerReleased && Clock.FrameCount > _changedInFrame;
        if (isTapped || _bareTimer <= 0) SkipChangeLocationWaiting();
    }
}
