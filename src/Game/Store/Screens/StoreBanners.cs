/*
 * Builds the strips that stand above the packs and adds them to a parent in order of importance.
 * Build collects the strips that apply at that moment, and each creator supplies texts, an icon
 * and an action to Strip, which draws the common look. A running scheduled offer comes first, with
 * its own scene as background. The texts are computed once, when a strip is built, so fresh times
 * need a new call of Build, which itself removes nothing from the parent.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.Screens;

/// <summary>The strips above the packs: the subscription, an offer that runs, and another way to pay.</summary>
internal static class StoreBanners
{
    private const float Height = 156;
    /// <summary>
    /// Used twice in Strip: as the width of the pill and as part of the label's right margin, so
    /// that the words end before the pill.
    /// </summary>
    private const float PillWidth = 210;
    private const float IconSize = 92;
    private const float Corner = 30;

    /// <summary>Height of an offer's scene for its width.</summary>
    private const float ArtShape = 240f / 1296;
    /// <summary>
    /// Taken off before GetDaysLeft rounds up. If the end lies 30 days and 20 seconds ahead,
    /// rounding up alone would say 31; less these 60 seconds it says 30.
    /// </summary>
    private const int SecondsOfError = 60;

    /// <returns>How many there are.</returns>
    public static int Build(SceneObject parent)
    {
        var banners = new List<SceneObject>();
        // One strip at most for the subscription: its state if it is active, otherwise the
        // invitation.
        if (VipOfferModal.IsOffered) banners.Add(ShopInfo.GetVIPSubscriptionState() ? CreateActiveVipBanner() : CreateVipBanner());
        // The offer is built under a guard, so that a failure there costs this strip and not the
        // others.
        Guard.Run("[Store] scheduled offer banner skipped", () =>
        {
            if (CreateActiveScheduledOfferBanner() is { } offer) banners.Insert(0, offer);
        });
        // Goes second if there is already a strip, otherwise first. With an offer and the
        // subscription present the order becomes offer, web payment, subscription; Insert would
        // throw on an index beyond the count, hence the Min.
        if (GlobalTime.CountryCod == "RU" && !StoreHandler.UseWebShop()) banners.Insert(Math.Min(1, banners.Count), CreateWebPaymentBanner());
        foreach (var banner in banners) parent.Add(banner);
        return banners.Count;
    }

    /// <summary>The days left as the player counts them: today is one. Of a server whose clock is a little ahead, a month has no 31.</summary>
    private static int GetDaysLeft(long until, long now) => (int)Math.Max(0, (until - now - SecondsOfError + GlobalTime.SecondsADay - 1) / GlobalTime.SecondsADay);

    private static SceneObject CreateActiveVipBanner()
    {
        var until = ShopInfo.GetVipUntilUnix();
        // An end of 0 or less means that no date is known, so the strip says just that the
        // subscription is active, without days or date.
        var state = until <= 0
            ? Localiz.G("BannerVipActive")
            : Localiz.G("BannerVipActiveLeft", GetDaysLeft(until, GlobalTime.IntUnixEpochCurrentTime), Localiz.Date(until));
        return Strip("VipActiveBanner", "UI/vip_crown", $"VIP · {state}", Localiz.G("BannerVipExtendSub"), "BannerExtend", () => VipOfferModal.ShowForced("store_extend"));
    }

    private static SceneObject CreateVipBanner() =>
        Strip("VipBanner", "UI/vip_crown", Localiz.G("BannerVipTitle"), Localiz.G("BannerVipSub"), "BannerOpen", () => VipOfferModal.Show("store"));

    private static SceneObject CreateWebPaymentBanner() => Strip(
        "WebPaymentBanner", "UI/globe", Localiz.G("BannerWebPayTitle"), Localiz.G("BannerWebPaySub"), "BannerOpen",
        () => AIChatWebView.ShowWebStore(UIManager.Instance!.createdPageParent, section: null, "banner"));

    /// <summary>Null when no scheduled offer runs.</summary>
    private static SceneObject? CreateActiveScheduledOfferBanner()
    {
        // Offers of another type and those whose time has run out give no strip.
        if (OfferJournalManager.GetActiveOffer() is not { OfferMetaData: { OfferType: OfferType.Scheduled } offer } entry || entry.GetSecondsLeft() <= 0) return null;
        // The offer must also still have a product in the catalogue, with a pack to read the
        // amounts from, and be on offer to this player.
        if (Purchaser.GetOfferInAppData(entry) is not { saleItemSet: { } pack } product || !OfferController.IsOffered(product)) return null;

        // Offer names without a title of their own get the general one.
        var title = Localiz.G(offer.OfferName switch
        {
            OfferName.MerryXmas => "OfferEventChristmas",
            OfferName.Pumpkin => "OfferEventHalloween",
            OfferName.NewYearParty => "OfferEventNewYear",
            _ => "OfferEventSpecial",
        });
        // Amounts of 0 are dropped before joining: 50 hearts, 0 tickets and 200 coins give two
        // parts with one plus sign between them.
        var contents = string.Join(" + ", new[] { ("BannerHearts", pack.heartsAmount), ("BannerTickets", pack.ticketsAmount), ("BannerCoins", pack.puzzleCoinsCount) }
            .Where(part => part.Item2 > 0).Select(part => Localiz.G(part.Item1, part.Item2)));
        return Strip(
            "ScheduledOfferBanner", "UI/gift", $"{title} · {Localiz.GetLocalPrice(product.marketID!)}", $"{contents} · {GetTimeLeft(entry.GetSecondsLeft())}", "BannerOpen",
            () => OfferController.ShowOfferPopUp(product), Getter.GetSpriteByPath($"Offers/{offer.OfferName}/bannerBG"));
    }

    /// <summary>
    /// Both units round down, but hours stop at 1, so the last 20 minutes read as 1 hour and not 0.
    /// One second short of two days reads as 1 day.
    /// </summary>
    internal static string GetTimeLeft(int seconds) => seconds < GlobalTime.SecondsADay
        ? Localiz.G("BannerHoursLeft").Replace("{0}", $"{Math.Max(1, seconds / 3600)}")
        : Localiz.G("BannerDaysLeft").Replace("{0}", $"{seconds / GlobalTime.SecondsADay}");

    /// <summary>
    /// The strip is a button as a whole; the pill has no button of its own. Without art the plum
    /// face remains visible as the background.
    /// </summary>
    private static SceneObject Strip(string name, string icon, string title, string text, string pillKey, Action open, Sprite? art = null)
    {
        var (face, button, tint) = (new Picture { Color = Palette.Plum, Corner = Corner, TakesInput = true }, new Button { ShowsPress = false }, new PressTintGraphics());
        var (scene, pill) = (new Picture { Sprite = art }, Looks.MainButton());
        pill.BorderScale = 0.6f;
        button.Clicked.Add(open);
        // Face, scene and pill are tinted together, so that a press shows on the whole strip and
        // not on one layer.
        tint.Setup(new Color(0.76f, 0.76f, 0.76f), face, scene, pill);
        return new SceneObject(name)
        {
            new LayoutElement { MinHeight = Height, PreferredHeight = Height, FlexibleHeight = 0 },
            new SceneObject("Outline", Place.Stretch(Spacing.Normal - 3, 3, Spacing.Normal - 3, 3)) { new Picture { Color = Palette.Line, Corner = Corner + 3 } },
            new SceneObject("Banner", Place.Stretch(Spacing.Normal, 6, Spacing.Normal, 6))
            {
                face,
                button,
                tint,
                BuildArt(scene),
                new SceneObject("Icon", Place.At(0, 0.5f, IconSize, IconSize, Spacing.Normal)) { Looks.Icon(icon) },
                new SceneObject("Label", Place.Stretch(IconSize + 2 * Spacing.Normal, Spacing.Tight, PillWidth + 2 * Spacing.Normal, Spacing.Tight))
                {
                    new Column { Alignment = Alignment.Left, ExpandWidth = true },
                    Line(title, Styles.Number with { Color = Palette.Amber }),
                    Line(text, Styles.Small with { Size = 32, Color = Palette.Cream }),
                },
                new SceneObject("CtaPill", Place.At(1, 0.5f, PillWidth, 80, -Spacing.Normal))
                {
                    pill,
                    new SceneObject("CtaText", Place.Stretch(20, 8, 20, 12)) { new Label { Text = Localiz.G(pillKey), Style = Styles.Button with { Size = 32 }, MinSize = 18, MaxLines = 1 } },
                },
            },
        };
    }

    /// <summary>
    /// The alignment is overridden here, so both lines stand left whatever style the caller passes.
    /// </summary>
    private static SceneObject Line(string text, TextStyle style) =>
        new("Line") { new LayoutElement { PreferredHeight = 52 }, new Label { Text = text, Style = style with { Alignment = Alignment.Left }, MinSize = 20, MaxLines = 1 } };

    /// <summary>The offer's scene fills the strip, dark enough for words.</summary>
    private static SceneObject BuildArt(Picture scene)
    {
        // The scene is as wide as the strip and keeps its shape. At a width of 1296 it is 240
        // high, while the margins leave the strip 144, so the clip area cuts off what stands out
        // above and below.
        var width = Screen.Width - 2 * Spacing.Normal;
        var art = new SceneObject("Art", Place.Stretch())
        {
            new ClipArea { Corner = Corner },
            new SceneObject("Scene", Place.Center(width, width * ArtShape)) { scene },
            new SceneObject("Veil", Place.Stretch()) { new Picture { Color = Palette.Night.WithAlpha(0.66f) } },
        };
        // Without a sprite the veil has to go too, or it would darken the plain face.
        art.Active = scene.Sprite is not null;
        return art;
    }
}
