using System.Collections;
using System.Globalization;

namespace Velmora.Game.Story.Ending;

public sealed partial class EndChapterHandler
{
    private const float DoubledPadding = 25;

    private bool _isDoubled;
    private bool _giftScheduled;

    /// <summary>The one-time gift to a player who has found a taste for reading.</summary>
    public static void GrantPlayingGift(UserStats? stats, int hearts, int tickets)
    {
        if (stats is null || stats != SLS.Data?.Stats || stats.RateGiftReceived) return;
        StoreHandler.UseCurrencies(new Reward(hearts, tickets), "rate_gift", taken: () => stats.RateGiftReceived = true, receipt: "rate_gift");
    }

    private void ShowReward(int hearts) => bonusTMP.Text = Localiz.G("EndChapterRewardTextSep").Replace("{0}", hearts.ToString(CultureInfo.InvariantCulture));

    /// <summary>Who isn't a subscriber gets the reward twice for watching a film.</summary>
    private void OfferFilm(ChapterEnd end)
    {
        adButton.Owner.Active = true;
        // A chapter that is read again has its reward in silence, so that the button has to say how much it brings.
        var caption = end.WasReadBefore ? Localiz.G("StoreWatchFilm", end.Reward) : Localiz.G("EndChapterDoubleButton");
        adButton.SetValues(new ButtonTemplateConfig(OnClickedShowAdRewardVideoToDoubleBonus, caption, isAdVideo: true));
        adButton.StepBack();
    }

    private void OnClickedShowAdRewardVideoToDoubleBonus() => AdController.CheckAdAndShowAdType(AdType.Rewarded, AdPlaycement.EndChapter, watched =>
    {
        if (!watched || _isDoubled) return;
        _isDoubled = true;
        StoreHandler.UseCurrencies(EShopSection.Hearts, _end!.Reward, "ad_reward_chapter");
        if (this.IsAlive()) ShowDoubled();
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("SocialNetworkResult"), Localiz.G("Congratulations")));
    });

    private void ShowDoubled()
    {
        adButton.Owner.Active = false;
        ShowReward(2 * _end!.Reward);
        if (bonusTMP.Owner.Parent?.Get<Row>() is { } row) row.Padding = row.Padding with { Top = DoubledPadding, Bottom = DoubledPadding };
    }

    /// <summary>Each chapter brings the next picture of the series, as long as there is one.</summary>
    private void AddNextBonusPicture(string book)
    {
        // The picture may have a long way to go.
        FitCoverImage.FitCoverBook(coverImage, book);
        TakeNextPicture(picture =>
        {
            coverImage.Sprite = picture;
            coverImage.SetActive(true);
            FitCoverImage.FitPicture(coverImage);
            // Earlier chapters may have brought none, as there was no connection, or the same as those that were read on another computer.
            if (SLS.Data.BonusPicturesList.Count < SLS.Data.Stats.ReadingTrakerList.Count) TakeNextPicture(_ => { });
        });
    }

    private void TakeNextPicture(Action<Sprite> show) => ServerFileDownloader.GetPicture(NextPicture().ToString(CultureInfo.InvariantCulture), picture =>
    {
        if (picture is null || !coverImage.IsAlive()) return;
        SLS.Data.BonusPicturesList.Add(NextPicture());
        SLS.Save();
        TriggerMediator.RefreshBadges();
        show(picture);
    });

    private static int NextPicture() => SLS.Data?.BonusPicturesList is [.., var last] ? last + 1 : 0;

    private IEnumerator OfferGift()
    {
        var stats = SLS.Data?.Stats;
        var values = ServerManager.JsonData?.valuesBox;
        var threshold = Math.Max(1, values?.rateWindowsAppearance is [var first, ..] ? first : 1);
        if (stats is null || stats.RateGiftReceived || _end is null or { WasReadBefore: true } || stats.TotalChaptersCount < threshold) yield break;

        // Whoever reads on at once finds it in the menu.
        Greetings.Add(Greeting.Thanks, ShowGift);
        yield return Wait.RealSeconds(1);
        // The player may be watching a film by now.
        while (!_leavingChapter && !IsForemost) yield return null;
        if (_leavingChapter) yield break;
        Greetings.NoteWindow();
        ShowGift();

        void ShowGift()
        {
            if (stats != SLS.Data?.Stats || stats.RateGiftReceived) return;
            var (hearts, tickets) = (values?.heartsBonusBeforeRating ?? 0, values?.ticketsBonusBeforeRating ?? 0);
            // It comes once in a lifetime, so whoever closes it has it too.
            void Take() => GrantPlayingGift(stats, hearts, tickets);
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("RecieveGratitudeText"), Localiz.G("GiftForPlayingTitle").ToUpper(CultureInfo.CurrentCulture),
            [
                new ButtonTemplateConfig(Take, Localiz.G("GetAGiftButtonText")),
            ])
            { actionToAdOnHide = Take })?.ToShowCurrencyPanel(hearts, tickets);
        }
    }
}
