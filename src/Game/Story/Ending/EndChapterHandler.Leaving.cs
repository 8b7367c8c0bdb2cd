/*
 * Slides the page's blocks in and takes the player off the page again. ShowUnits waits for
 * _wasShown, which a show action added in SetValues sets, so SetValues has to come before the page
 * is shown. GoBack, the exit button and the chat button all end in HideAndExit, where
 * _leavingChapter lets only the first call through.
 */
using System.Collections;

namespace Velmora.Game.Story.Ending;

public sealed partial class EndChapterHandler
{
    private const double ChatPatienceInSeconds = 60;
    private const string ChatSource = "chapter_end";

    /// <summary>Brings the blocks in, one after the other.</summary>
    public IEnumerator ShowUnits()
    {
        while (!_wasShown) yield return null;
        yield return Slide(discriptionPage, DirectionEnum.RIGHT);
        if (_end is { WasReadBefore: true }) bonusPage.Owner.Parent!.Active = false;
        else yield return Slide(bonusPage, DirectionEnum.LEFT);

        // Started without being waited for, so the gift routine doesn't depend on the buttons;
        // _giftScheduled keeps a second run from offering it again.
        StartRoutine(Slide(buttonsPage, _end is { WasReadBefore: true } ? DirectionEnum.LEFT : DirectionEnum.RIGHT));
        if (_giftScheduled) yield break;
        _giftScheduled = true;
        StartRoutine(OfferGift());
    }

    void IBackTarget.GoBack() => ToExit();

    private void ToExit() => HideAndExit(requestReview: true);

    private void ToOpenChat()
    {
        if (_leavingChapter) return;
        if (AIChatWebView.IsAvailable() && !ChatAgeGate.IsConfirmed)
        {
            // Whoever is too young for it stays.
            ChatAgeGate.Run(ToOpenChat, ChatSource, () => { });
            return;
        }

        HideAndExit(requestReview: false);
        var deadline = Clock.RealTime + ChatPatienceInSeconds;
        Greetings.Add(Greeting.Chat, () =>
        {
            // Checked when the greeting is run: 50 seconds after leaving the chat opens, after 70
            // nothing happens.
            if (Clock.RealTime < deadline) TriggerMediator.OpenChatTab(ChatSource);
        });
    }

    private void HideAndExit(bool requestReview)
    {
        if (_leavingChapter) return;
        _leavingChapter = true;
        Hide();
        UIManager.Instance!.ExitReadingState();
        if (requestReview && _end is { WasReadBefore: false }) RatingManager.RequestAfterChapterExit();
    }

    private static IEnumerator Slide(Page block, DirectionEnum direction)
    {
        var shown = false;
        // Added before Show, so a block that is there at once can't leave the loop below waiting.
        block.PostShowAction.Add(_ => shown = true);
        block.EntryDirection = direction;
        block.Show();
        CoroutineRunner.StartRoutine(block.ToUpdateWrapperLayoutElement());
        while (!shown) yield return null;
    }
}
