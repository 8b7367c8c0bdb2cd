/*
 * Runs the continue button on the page after a chapter. ShowWayOn shows it only when a new chapter
 * comes next, and requotes its price whenever StoryPrices.Changed fires. A click opens the chapter
 * at once if it is free or the store check is ready; otherwise a coroutine waits for the check,
 * then opens it or asks the reader to retry. Meanwhile _waitingForVip and _leavingChapter hold off
 * further clicks and price updates.
 */
using System.Collections;

namespace Velmora.Game.Story.Ending;

public sealed partial class EndChapterHandler
{
    private bool _waitingForVip;

    /// <summary>Tickets for the chapter that "continue" opens.</summary>
    public int NextChapterCost() => _end is { EndsBook: false } ? BookOpening.Next(_end.Book).Price : 0;

    public void RefreshContinuePrice()
    {
        if (this.IsAlive() && !_leavingChapter && !_waitingForVip) QuoteContinue(NextChapterCost());
    }

    private void ShowWayOn(ChapterEnd end)
    {
        var next = BookOpening.Next(end.Book);
        discriptionTMP.Text = Describe(end, next);
        if (next.Way != OpeningWay.NewChapter) return;
        continueButton.Owner.Active = true;
        continueButton.SetValues(new ButtonTemplateConfig(OnClickedToContinue, Localiz.G("PreBookContinueButton"), next.Price, next.Currency));
        Owner.Add(new Listener(StoryPrices.Changed, RefreshContinuePrice));
    }

    private void OnClickedToContinue()
    {
        if (_leavingChapter || _waitingForVip) return;
        if (NextChapterCost() <= 0 || VipServerSync.StoreStatus == StoreCheck.Ready)
        {
            ContinueAtCurrentPrice();
            return;
        }

        _waitingForVip = true;
        continueButton.SetCaptionAndPrice(Localiz.G("VipCheckingStatus"), 0, false);
        if (VipServerSync.StoreStatus == StoreCheck.Unavailable) VipServerSync.ForceRefresh(afterPayment: true);
        StartRoutine(ContinueAfterVipCheck());
    }

    /// <summary>A subscription bought a moment ago makes the chapter free, so its check comes first.</summary>
    private IEnumerator ContinueAfterVipCheck()
    {
        while (!_leavingChapter && !UIManager.Instance!.ActiveVipInHud && VipServerSync.StoreStatus == StoreCheck.Checking) yield return null;
        // Whoever is asked for their age may be about to leave for the chat.
        while (!_leavingChapter && !IsForemost) yield return null;
        // Cleared before RefreshContinuePrice, which does nothing while it is set and would leave
        // the checking caption on the button.
        _waitingForVip = false;
        if (_leavingChapter) yield break;

        RefreshContinuePrice();
        if (VipServerSync.StoreStatus == StoreCheck.Unavailable && NextChapterCost() > 0)
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("VipCheckRetry"), Localiz.G("NoConnectionTitle")));
        else ContinueAtCurrentPrice();
    }

    private void ContinueAtCurrentPrice()
    {
        // Asked anew, since the check may have changed the price; the button and PaidOpening get
        // the same quote.
        var next = BookOpening.Next(_end!.Book);
        QuoteContinue(next.Price);
        // Set before Open, so that a callback that comes at once can still reset it.
        _leavingChapter = true;
        PaidOpening.Open(_end.Book, next, PurchaseSourceEnum.EndWindow, FinishContinue);
    }

    /// <summary>
    /// A failed opening clears _leavingChapter first, so the refresh takes effect and the button
    /// can be clicked again.
    /// </summary>
    private void FinishContinue(bool opened)
    {
        if (!this.IsAlive()) return;
        _leavingChapter = opened;
        if (opened) Hide();
        else RefreshContinuePrice();
    }

    private void QuoteContinue(int tickets) => continueButton.SetCaptionAndPrice(Localiz.G("PreBookContinueButton"), tickets, false);
}
