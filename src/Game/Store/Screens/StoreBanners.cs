using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.Screens;

/// <summary>The strips above the packs: the subscription, an offer that runs, and another way to pay.</summary>
internal static class StoreBanners
{
    private const float Height = 156;
    private const float RoomForPill = 178;
    private const float Corner = 30;

    /// <summary>Height of an offer's scene for its width.</summary>
    private const float ArtShape = 240f / 1296;
    private const int SecondsADay = 86400;

    private static readonly Color Gold = new(1, 0.85f, 0.4f);

    /// <returns>How many there are.</returns>
    public static int Build(SceneObject parent)
    {
        var banners = new List<SceneObject>();
        if (ServerManager.JsonData?.valuesBox?.toEnableVipOffer == true) banners.Add(ShopInfo.GetVIPSubscriptionState() ? CreateActiveVipBanner() : CreateVipBanner());
        Guard.Run("[Store] scheduled offer banner skipped", () =>
        {
            if (CreateActiveScheduledOfferBanner() is { } offer) banners.Insert(0, offer);
        });
        if (GlobalTime.CountryCod == "RU" && !StoreHandler.UseWebShop()) banners.Insert(Math.Min(1, banners.Count), CreateWebPaymentBanner());
        foreach (var banner in banners) parent.Add(banner);
        return banners.Count;
    }

    /// <summary>The days left as the player counts them: today is one.</summary>
    internal static int GetDaysLeft(long until, long now) => (int)Math.Max(0, (until - now + SecondsADay - 1) / SecondsADay);

    private static SceneObject CreateActiveVipBanner()
    {
        var until = ShopInfo.GetVipUntilUnix();
        var end = DateTimeOffset.FromUnixTimeSeconds(until).ToLocalTime();
        var state = until <= 0
            ? Localiz.G("BannerVipActive")
            : Localiz.G("BannerVipActiveLeft", GetDaysLeft(until, GlobalTime.IntUnixEpochCurrentTime), end.ToString("dd.MM.yyyy", CultureInfo.InvariantCulture));
        return Strip("VipActiveBanner", new Color(0.16f, 0.36f, 0.28f), Gold,
            $"<b><color=#FFE08A>VIP</color></b>  <color=#BFF5D0>{state}</color>\n<color=#FFFFFF>{Localiz.G("BannerVipExtendSub")}</color>",
            "BannerExtend", Gold, new Color(0.12f, 0.26f, 0.18f), () => VipOfferModal.ShowForced("store_extend"));
    }

    private static SceneObject CreateVipBanner() => Strip("VipBanner", new Color(0.557f, 0.42f, 0.812f), Gold,
        $"<b><color=#FFE08A>{Localiz.G("BannerVipTitle")}</color></b>\n<color=#FFFFFF>{Localiz.G("BannerVipSub")}</color>",
        "BannerOpen", Gold, new Color(0.28f, 0.18f, 0.05f), () => VipOfferModal.Show("store"));

    private static SceneObject CreateWebPaymentBanner() => Strip("WebPaymentBanner", new Color(0.15f, 0.38f, 0.5f), Color.White.WithAlpha(0.22f),
        $"<b><color=#FFFFFF>{Localiz.G("BannerWebPayTitle")}</color></b>\n<color=#CFE8F2>{Localiz.G("BannerWebPaySub")}</color>",
        "BannerOpen", new Color(0.85f, 0.95f, 1), new Color(0.06f, 0.22f, 0.32f), () => AIChatWebView.ShowWebStore(UIManager.Instance!.createdPageParent, section: null, "banner"), height: 132);

    /// <summary>Null when no scheduled offer runs.</summary>
    private static SceneObject? CreateActiveScheduledOfferBanner()
    {
        if (OfferJournalManager.GetActiveOffer() is not { OfferMetaData: { OfferType: OfferType.Scheduled } offer } entry || entry.GetSecondsLeft() <= 0) return null;
        if (Purchaser.GetOfferInAppData(entry) is not { saleItemSet: { } pack } product) return null;

        var title = Localiz.G(offer.OfferName switch
        {
            OfferName.MerryXmas => "OfferEventChristmas",
            OfferName.Pumpkin => "OfferEventHalloween",
            OfferName.NewYearParty => "OfferEventNewYear",
            _ => "OfferEventSpecial",
        });
        var contents = string.Join(" + ", new[] { ("BannerHearts", pack.heartsAmount), ("BannerTickets", pack.ticketsAmount), ("BannerCoins", pack.puzzleCoinsCount) }
            .Where(part => part.Item2 > 0).Select(part => Localiz.G(part.Item1, part.Item2)));
        return Strip("ScheduledOfferBanner", new Color(0.45f, 0.16f, 0.1f), new Color(1, 0.69f, 0.25f),
            $"<b><color=#FFC26B>{title}</color> <color=#FFFFFF>· {Localiz.GetLocalPrice(product.marketID!)}</color></b>\n<color=#FFFFFF>{contents} · {GetTimeLeft(entry.GetSecondsLeft())}</color>",
            "BannerOpen", new Color(1, 0.69f, 0.25f), new Color(0.25f, 0.1f, 0.05f), () => OfferController.ShowOfferPopUp(product),
            art: Getter.GetSpriteByPath($"Offers/{offer.OfferName}/bannerBG"));
    }

    internal static string GetTimeLeft(int seconds) => seconds < SecondsADay
        ? Localiz.G("BannerHoursLeft").Replace("{0}", $"{Math.Max(1, seconds / 3600)}")
        : Localiz.G("BannerDaysLeft").Replace("{0}", $"{seconds / SecondsADay}");

    private static SceneObject Strip(
        string name, Color ground, Color outline, string text, string pillKey, Color pill, Color pillText, Action open, float height = Height, Sprite? art = null)
    {
        var (face, button, pillFace, tint) = (new Picture { Color = ground, Corner = Corner, TakesInput = true }, new Button { ShowsPress = false }, new Picture { Color = pill, Corner = 29 }, new PressTintGraphics());
        var scene = new Picture { Sprite = art };
        button.Clicked.Add(open);
        tint.Setup(new Color(0.76f, 0.76f, 0.76f), face, scene, pillFace);
        return new SceneObject(name)
        {
            new LayoutElement { MinHeight = height, PreferredHeight = height, FlexibleHeight = 0 },
            new SceneObject("Outline", Place.Stretch(Spacing.Normal - 3, 3, Spacing.Normal - 3, 3)) { new Picture { Color = outline, Corner = 33 } },
            new SceneObject("Banner", Place.Stretch(Spacing.Normal, 6, Spacing.Normal, 6))
            {
                face,
                button,
                tint,
                BuildArt(scene),
                new SceneObject("Label", Place.Stretch(28, 10, RoomForPill, 10)) { new Label { Text = text, Tags = true, Style = Styles.Body with { Size = 46 }, MinSize = 20, MaxLines = 2 } },
                new SceneObject("CtaPill", Place.At(1, 0.5f, 150, 58, -14))
                {
                    pillFace,
                    new SceneObject("CtaText", Place.Stretch(8, 4, 8, 4)) { new Label { Text = Localiz.G(pillKey), Style = Styles.Button with { Size = 30, Color = pillText }, MinSize = 18, MaxLines = 1 } },
                },
            },
        };
    }

    /// <summary>The offer's scene fills the strip, darker where the words stand.</summary>
    private static SceneObject BuildArt(Picture scene)
    {
        var width = Screen.Width - 2 * Spacing.Normal;
        var art = new SceneObject("Art", Place.Stretch())
        {
            new ClipArea { Corner = Corner },
            new SceneObject("Scene", Place.Center(width, width * ArtShape)) { scene },
            new SceneObject("LabelPad", Place.Stretch(16, 8, RoomForPill - 8, 8)) { new Picture { Color = new Color(0, 0, 0, 0.5f), Corner = Corner - 8 } },
        };
        art.Active = scene.Sprite is not null;
        return art;
    }
}
