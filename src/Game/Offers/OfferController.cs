using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Velmora.Game.Story.Ending;

namespace Velmora.Game.Offers;

/// <summary>Decides which offer the player sees, and when.</summary>
public static class OfferController
{
    /// <summary>After a chapter, the player first sees what it has brought.</summary>
    private const float RespiteAfterChapter = 3;

    private static DateTime _lastOfferShownTime;

    /// <summary>The catalog stands, and a banner may lie above it.</summary>
    private static bool _hasRoomForBanner;

    /// <summary>What the banner is for; null when there is none.</summary>
    private static OfferEntry? _onBanner;

    /// <summary>The player can take the offer, and has a use for it: whoever reads for free needs no tickets.</summary>
    public static bool IsOffered([NotNullWhen(true)] InAppData? offer) =>
        offer is not null && (offer.GetOfferType() == OfferType.Free || Purchaser.Sells(offer))
        && !(ShopInfo.GetVIPSubscriptionState() && offer.GetReward() is { Tickets: > 0 } reward && reward == new Reward(Tickets: reward.Tickets));

    /// <summary>Something has happened at which an offer may appear. True when a new one was shown.</summary>
    /// <param name="missing">What the player is short of, if anything: an offer without it would be paid for in vain.</param>
    public static bool TryActivateOffer(TriggerEvent trigger, EShopSection? missing = null)
    {
        if (!IsTriggerAllowedByPersonalization(trigger) || !IsMinIntervalPassed()) return false;
        OfferJournalManager.UpdateOfferState();
        var journal = OfferJournalManager.OfferEntries;
        var offered = Purchaser.GetInAppDataByShopSection(EShopSection.Offers).FindAll(offer => IsOffered(offer) && Helps(offer, missing));
        var offers = OfferChoice.Suitable(offered, GameDataProvider.OfPlayer(), trigger);
        var best = OfferChoice.Best(offers, journal);

        var (active, paused) = (OfferJournalManager.GetActiveOffer(), OfferJournalManager.GetPausedOffer());
        if ((active ?? paused) is { } running && IsOffered(Purchaser.GetOfferInAppData(running)))
        {
            if (best is null || running.HasBetterOrEqualPriorityThan(best.GetOfferMetaData()!))
            {
                if (active is null) OfferJournalManager.ResumeOffer(running);
                RefreshBanner(running);
                return false;
            }

            if (active is not null) OfferJournalManager.PauseOffer(active);
        }
        else best ??= OfferChoice.LeastShown(offers, journal);

        if (best is null) RefreshBanner(null);
        else ShowNewOffer(best);
        return best is not null;
    }

    /// <summary>An offer may come over the page at the end of a chapter, unless something else has come before it or the player has gone on.</summary>
    public static void ConsiderAfter(ChapterFinished chapter)
    {
        CoroutineRunner.StartRoutine(Later());

        IEnumerator Later()
        {
            yield return Wait.RealSeconds(RespiteAfterChapter);
            if (!Greetings.IsPeaceTime && !Greetings.HasAskedToday && Overlays.Top?.Get<EndChapterHandler>() is { HasLeft: false })
                TryActivateOffer(chapter.EndsBook ? TriggerEvent.BookComplete : TriggerEvent.ChapterComplete);
        }
    }

    /// <summary>
    /// An offer may come when the menu has room for one. Some wait for one moment alone, such as a purchase, so it isn't forgotten when more
    /// happens until then.
    /// </summary>
    public static void ConsiderInMenu(TriggerEvent trigger)
    {
        var waiting = ThisPlayer.Now.OfferTriggers;
        if (!waiting.Contains(trigger)) waiting.Add(trigger);
        Greetings.Add(Greeting.Offer, () =>
        {
            while (waiting is [var next, ..])
            {
                waiting.RemoveAt(0);
                if (TryActivateOffer(next)) return;
            }
        });
    }

    public static void ShowOfferPopUp(InAppData offer) => OfferPopUpHandler.CreateOfferPopUpHandler()?.SetValues(offer).Show();

    /// <summary>Shows the running offer above the catalog; null takes the banner away.</summary>
    public static void RefreshBanner(OfferEntry? entry)
    {
        if (!UIManager.IsExist) return;
        _hasRoomForBanner = true;
        _onBanner = WhenOffered(entry);
        var strip = UIManager.Instance!.offerBannersParent.Owner;
        strip.DestroyChildren();
        strip.Active = _onBanner is not null;
        if (_onBanner is null) return;
        if (_onBanner.OfferMetaData!.OfferType == OfferType.Free) ActionBannersView.ShowBanner(_onBanner);
        else OfferBannerHandler.CreateOfferBanner()?.SetValues(Purchaser.GetOfferInAppData(_onBanner)).Show();
    }

    /// <summary>What the player can take is another thing than before, and so may be the banner.</summary>
    public static void FollowStore()
    {
        if (_hasRoomForBanner && WhenOffered(OfferJournalManager.GetActiveOffer()) is var running && running != _onBanner) RefreshBanner(running);
    }

    internal static void ShowNewOffer(InAppData offer)
    {
        var entry = OfferJournalManager.AddOffer(offer);
        _lastOfferShownTime = GlobalTime.UtcNow;
        Greetings.NoteQuestion();
        Log.Info($"[OfferController] {entry.OfferMetaData} is shown.");
        if (entry.OfferMetaData!.OfferType == OfferType.Free) ActionBannersView.ShowPopUp(entry);
        else ShowOfferPopUp(offer);
        RefreshBanner(entry);
    }

    /// <summary>Free offers lower the prices instead.</summary>
    private static bool Helps(InAppData offer, EShopSection? missing) =>
        missing is not { } currency || offer.GetOfferType() == OfferType.Free || offer.GetCurrencyAmount(currency) > 0;

    private static OfferEntry? WhenOffered(OfferEntry? entry) => entry is not null && IsOffered(Purchaser.GetOfferInAppData(entry)) ? entry : null;

    private static bool IsTriggerAllowedByPersonalization(TriggerEvent trigger)
    {
        var name = trigger switch
        {
            TriggerEvent.None or TriggerEvent.BonusStorePack => null,
            TriggerEvent.NotEnoughHearts or TriggerEvent.NotEnoughTickets or TriggerEvent.NotEnoughPuzzleCoins => nameof(TriggerEvent.InsufficientFunds),
            TriggerEvent.ExitReadingState => nameof(TriggerEvent.ChapterComplete),
            _ => trigger.ToString(),
        };
        return name is null || ServerManager.JsonData?.IsOfferTriggerEnabled(name) != false;
    }

    private static bool IsMinIntervalPassed() =>
        (GlobalTime.UtcNow - _lastOfferShownTime).TotalSeconds >= (ServerManager.JsonData?.GetMinOfferInterval() ?? 0);
}
