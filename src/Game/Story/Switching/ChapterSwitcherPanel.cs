using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Velmora.Game.Story.Switching;

/// <summary>
/// A small panel at the edge of the reading screen that restarts the chapter or skips the rest of it, for hearts. It outlives the
/// books.
/// </summary>
public sealed class ChapterSwitcherPanel : Component
{
    private const float SlideSpeed = 4;
    private const float FirstLookInSeconds = 1.5f;

    private BookController? _bookController;
    private Routine? _state;
    private Routine? _slide;
    private bool _isOut;
    private bool _isBusy;

    /// <summary>What slides in and out. Its own place is the one where it is out.</summary>
    public required SceneObject _root { get; init; }

    public required Button _switchButton { get; init; }

    /// <summary>Around the two buttons that cost hearts, a tap closes the panel.</summary>
    public required Button Ground { get; init; }

    public required OnClickButtonAnimation _restartChapterButton { get; init; }
    public required OnClickButtonAnimation _skipChapterButton { get; init; }
    public required Label _restartChapterCostValue { get; init; }
    public required Label _skipChapterCostValue { get; init; }

    /// <summary>Binds the panel to the book that has just opened.</summary>
    public void Init(BookController bookController)
    {
        _bookController = bookController;
        _isBusy = false;
        ShowPrices();
        _state?.Stop();
        _state = StartRoutine(ShowWhenReading(bookController));
    }

    public void HideRoot() => _root.Active = false;

    public void ToSwitchPanel()
    {
        _isOut = !_isOut;
        _slide?.Stop();
        _slide = StartRoutine(Slide(_isOut ? 0 : _root.Rect.Width));
    }

    protected override void OnCreated()
    {
        HideRoot();
        Owner.Add(new Listener(StoryPrices.Changed, ShowPrices));
        _switchButton.Clicked.Add(ToSwitchPanel);
        Ground.Clicked.Add(ToSwitchPanel);
        _restartChapterButton.OnEndAnimation.Add(OnClickRestartChapter);
        _skipChapterButton.OnEndAnimation.Add(OnClickSkipTheChapter);
    }

    private void ShowPrices()
    {
        _restartChapterCostValue.Text = StoryPrices.RestartChapter.ToString(CultureInfo.InvariantCulture);
        _skipChapterCostValue.Text = StoryPrices.SkipChapter.ToString(CultureInfo.InvariantCulture);
    }

    private void OnClickRestartChapter()
    {
        var book = _bookController!.BookID;
        var opening = BookOpening.RestartChapter(book);
        if (!MayBuy(opening.Price)) return;
        PaidOpening.Open(book, opening, PurchaseSourceEnum.PreviewWindow, _ => _isBusy = false);
        ToSwitchPanel();
    }

    private void OnClickSkipTheChapter()
    {
        var price = StoryPrices.SkipChapter;
        if (!MayBuy(price)) return;
        StoreHandler.UseCurrencies(EShopSection.Hearts, -price, "skip_chapter");
        _bookController!.SkipChapter();
        ToSwitchPanel();
    }

    /// <summary>False when the player has too few hearts, or has just bought something: a quick second tap must not cost anything.</summary>
    private bool MayBuy(int price)
    {
        if (_isBusy || _bookController!.CurrentChapterHasBeenFinished) return false;
        if (SLS.ResourcesR3.HeartsR3.Value < price)
        {
            StoreHandler.CreateStorePopUp(EShopSection.Hearts, PurchaseSourceEnum.PreviewWindow, price);
            return false;
        }

        _isBusy = true;
        return true;
    }

    private IEnumerator ShowWhenReading(BookController reader)
    {
        HideRoot();
        while (!reader.isIntroModeFinished) yield return null;
        _isOut = false;
        _root.Active = true;
        _root.Rect.AnchoredPosition = new Vector2(_root.Rect.Width, _root.Rect.AnchoredPosition.Y);
        _skipChapterButton.Owner.Active = WasFinishedBefore(reader);

        var stats = SLS.Data.Stats;
        // It comes by itself the first time: whoever taps there reads on, and pays nothing.
        var group = _root.Need<FadeGroup>();
        group.TakesInput = stats.WasShownChapterSwitcher;
        if (stats.WasShownChapterSwitcher) yield break;
        ToSwitchPanel();
        yield return Wait.Seconds(FirstLookInSeconds);
        ToSwitchPanel();
        yield return _slide;
        group.TakesInput = true;
        stats.WasShownChapterSwitcher = true;
        SLS.Save();
    }

    private static bool WasFinishedBefore(BookController reader) =>
        SLS.Data.Stats.ReadingTrakerList.Exists(entry => entry.BookID == BookSlots.BaseId(reader.BookID) && entry.Chapter >= reader.GetCurrentChapterN());

    private IEnumerator Slide(float target)
    {
        var (start, y) = (_root.Rect.AnchoredPosition.X, _root.Rect.AnchoredPosition.Y);
        for (var t = 0f; t < 1; t += Clock.Delta * SlideSpeed)
        {
            _root.Rect.AnchoredPosition = new Vector2(float.Lerp(start, target, t * t * (3 - 2 * t)), y);
            _root.ComeInSight();
            yield return null;
        }

        _root.Rect.AnchoredPosition = new Vector2(target, y);
    }
}
