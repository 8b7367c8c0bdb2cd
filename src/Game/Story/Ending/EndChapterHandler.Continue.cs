using System.Collections;

namespace Velmora.Game.Story.Ending;

public sealed partial class EndChapterHandler
{
    private int _quotedTickets;
    private bool _waitingForVip;

    /// <summary>Tickets for the chapter that "continue" opens.</summary>
    public int NextChapterCost() => _end is { Next: { } next } ? Math.Max(0, StoryPrices.ChapterOf(_end.Book, next)) : 0;

    public void RefreshContinuePrice()
    {
        if (this.IsAlive() && !_leavingChapter && !_waitingForVip) QuoteContinue(NextChapterCost());
    }

    private void SetUpContinue()
    {
        continueButton.Owner.Active = true;
        continueButton.SetValues(new ButtonTemplateConfig(OnClickedToContinue, Localiz.G("PreBookContinueButton"), NextChapterCost(), EShopSection.Tickets));
        StoryPrices.Changed.Add(RefreshContinuePrice);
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
        _waitingForVip = false;
        if (_leavingChapter) yield break;

        RefreshContinuePrice();
        if (VipServerSync.StoreStatus == StoreCheck.Unavailable && NextChapterCost() > 0)
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("VipCheckRetry"), Localiz.G("NoConnectionTitle")));
        else ContinueAtCurrentPrice();
    }

    private void ContinueAtCurrentPrice()
    {
        _quotedTickets = NextChapterCost();
        QuoteContinue(_quotedTickets);
        if (_quotedTickets > SLS.ResourcesR3.TicketsR3.Value)
        {
            StoreHandler.CreateStorePopUp(EShopSection.Tickets, PurchaseSourceEnum.EndWindow, _quotedTickets);
            return;
        }

        _leavingChapter = true;
        UIManager.Instance!.LoadBook(_end!.Book, FinishContinue);
    }

    /// <summary>Takes the tickets only once the chapter is open, and never more than were asked for.</summary>
    private void FinishContinue(bool opened)
    {
        if (opened)
        {
            var tickets = Math.Min(_quotedTickets, NextChapterCost());
            if (tickets > 0) StoreHandler.UseCurrencies(EShopSection.Tickets, -tickets);
        }

        if (!this.IsAlive()) return;
        _leavingChapter = opened;
        if (opened) Hide();
        else RefreshContinuePrice();
    }

    private void QuoteContinue(int tickets) => continueButton.SetCaptionAndPrice(Localiz.G("PreBookContinueButton"), tickets, false);
}
