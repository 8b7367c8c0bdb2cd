/*
 * Shows a window with the titles of the rewards and the sum for each currency, and lets the sums
 * count up. Show gets the summed bundle for the amounts and the single rewards for the texts; Fill
 * puts both on the card and returns the labels that Animate then changes frame by frame. One
 * window is live at a time, held in a static field. Closing it is also what stops the animation,
 * since Animate checks in each frame whether the card is alive.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Hub;

/// <summary>Celebrates what the hub has handed over. It is credited before, so nothing depends on this window.</summary>
public static class VezHubRewardCelebration
{
    /// <summary>What a bold answer costs, about.</summary>
    private const int MedianPremiumChoice = 30;

    /// <summary>
    /// With six titled rewards, four are listed; the amounts below still count all six.
    /// </summary>
    private const int MostTitles = 4;
    private const float PopSeconds = 0.32f;
    private const float CountSeconds = 0.55f;

    /// <summary>How the keys of a currency's names end, see <see cref="Plural.FormOf"/>.</summary>
    private static readonly string[] Forms = ["One", "Few", "Many"];

    private static SceneObject? _live;

    /// <summary>
    /// Ties a currency's two labels to its final amount, so that Animate can rewrite number and
    /// word together.
    /// </summary>
    private sealed record Counter(Label Number, Label Word, EShopSection Currency, int Amount);

    /// <summary>
    /// Runs inside a guard, so that a failure while building the window does not reach
    /// ApplyRewards, which has done the crediting by then.
    /// </summary>
    public static void Show(IReadOnlyList<(EShopSection Currency, int Amount)> bundle, HubReward[] rewards) => Guard.Run("[VezHubCelebration] The reward is credited, but not shown", () =>
    {
        if (bundle.Count == 0) return;
        Overlays.Close(_live);
        var card = new SceneObject("Card", Place.Center(Spacing.Window, 400))
        {
            new Column { Padding = new Padding(56, 56, 48, Spacing.WindowEnd), Spacing = 20, Alignment = Alignment.Top },
            new SizeFitter { Height = true },
            Looks.Ground(),
            CloseButton.Build(Close),
        };
        // Must come before Animate starts, which works on the labels made here.
        var counters = Fill(card, bundle, rewards);
        var beside = new Button();
        beside.Clicked.Add(Close);
        _live = new SceneObject("VezHubRewardCelebration", Place.Stretch()) { Looks.Shade(beside), card };
        Overlays.Open(_live);
        CoroutineRunner.StartRoutine(Animate(card, counters));
    });

    /// <summary>What the credit is good for; may be empty.</summary>
    internal static string BenefitLine(int hearts, int tickets) =>
        hearts >= 2 * MedianPremiumChoice ? Localiz.G("VezHubRewardBenefit2")
        : hearts >= MedianPremiumChoice ? Localiz.G("VezHubRewardBenefit1")
        : tickets > 0 ? Localiz.G("VezHubRewardBenefitT")
        : "";

    /// <summary>The currency's name as it follows a number.</summary>
    internal static string CurrencyWord(EShopSection currency, int n)
    {
        var word = currency switch { EShopSection.Hearts => "Heart", EShopSection.Tickets => "Ticket", _ => "Coin" };
        // Forms is indexed by the plural form, so its order must match what Plural.FormOf returns.
        // Hearts with the form at index 1 give the key "HeartFew".
        return Localiz.G(word + Forms[Plural.FormOf(n, LocalizController.CurrentLanguage.Tag())]);
    }

    private static void Close()
    {
        Overlays.Close(_live);
        _live = null;
    }

    private static List<Counter> Fill(SceneObject card, IReadOnlyList<(EShopSection Currency, int Amount)> bundle, HubReward[] rewards)
    {
        // Leaves out null entries and rewards without a title. The number that remains picks the
        // heading: one lends its own title, none gives the general text, and several share a
        // heading with a list below it.
        var titled = rewards.Where(reward => reward is { Title.Length: > 0 }).ToArray();
        if (RoundMenuButtonSkin.LoadIcon("icon_rewards") is { } sprite)
            card.Add(new SceneObject("Icon") { new LayoutElement { PreferredWidth = 240, PreferredHeight = 240 }, new Picture { Sprite = sprite, KeepAspect = true } });

        Add(titled.Length switch { 1 => titled[0].Title, 0 => Localiz.G("VezHubRewardTitle"), _ => Localiz.G("VezHubRewardTitleMany") }, Styles.Title);
        if (titled.Length > 1)
            foreach (var reward in titled.Take(MostTitles)) Add($"· {reward.Title}", Styles.Body);
        if (titled.FirstOrDefault(reward => reward.TitleText.Length > 0) is { } honoured)
            Add(Localiz.G("VezHubRewardTitleGrant").Replace("{0}", honoured.TitleText), Styles.Body with { Size = 38, Bold = true, Color = Palette.Amber });
        // Rarity is shown just when there is a single titled reward and its share is known. The
        // share is a fraction: 0.07 becomes 7 percent, while 0.004 is below 1 percent and gets the
        // text without a number.
        if (titled is [{ RarityShare: { } share }]) Add(Rarity(share * 100), Styles.Body with { Size = 32, Italic = true, Color = Palette.Sand });

        Add(Localiz.G("VezHubRewardCredited"), Styles.Small with { Size = 30 });
        // Amounts of 0 must stay out, because Animate shows at least 1 for each counter.
        var counters = bundle.Where(part => part.Amount > 0).Select(part => AddAmount(card, part.Currency, part.Amount)).ToList();
        if (BenefitLine(Of(EShopSection.Hearts), Of(EShopSection.Tickets)) is { Length: > 0 } benefit) Add(benefit, Styles.Body with { Size = 34, Italic = true, Color = Palette.Sand });

        var ok = ButtonTemplate.Build();
        ok.Need<ButtonTemplateHandler>().SetValues(new ButtonTemplateConfig(Close, Localiz.G("VezHubRewardOk")));
        card.Add(ok);
        return counters;

        // A currency that is not in the bundle yields the default tuple, and so the amount 0.
        int Of(EShopSection currency) => bundle.FirstOrDefault(part => part.Currency == currency).Amount;

        void Add(string text, TextStyle style) => card.Add(new SceneObject("Text") { new Label { Text = text, Style = style, MinSize = style.Size * 0.7f } });
    }

    private static string Rarity(float percent) => percent < 1
        ? Localiz.G("VezHubRewardRareTop")
        : Localiz.G("VezHubRewardRare").Replace("{0}", MathF.Round(percent).ToString("0", CultureInfo.InvariantCulture));

    private static Counter AddAmount(SceneObject card, EShopSection currency, int amount)
    {
        var number = new Label { Text = "+0", Style = Styles.Title with { Size = 84, Color = Palette.Amber } };
        var word = new Label { Text = CurrencyWord(currency, amount), Style = Styles.Body with { Color = Palette.Sand } };
        card.Add(new SceneObject($"Amount_{currency}")
        {
            new LayoutElement { PreferredHeight = 96 },
            new Row { Spacing = 14, Alignment = Alignment.Center },
            new SceneObject("Cur") { new LayoutElement { PreferredWidth = 84, PreferredHeight = 84 }, Looks.Icon(GoalsWindow.CurrencyIcon(currency)) },
            new SceneObject($"Num_{currency}") { number },
            new SceneObject($"Word_{currency}") { word },
        });
        return new Counter(number, word, currency, amount);
    }

    /// <summary>The card jumps in, then the numbers count up. Closing the window ends it.</summary>
    private static IEnumerator Animate(SceneObject card, List<Counter> counters)
    {
        SoundC.Play(GameSoundE.M_CalendarGetReward);
        for (var t = 0f; t < PopSeconds && card.IsAlive(); t += Clock.UnscaledDelta)
        {
            var way = t / PopSeconds;
            // Grows from 0.92 to 1.05 in the first 60 percent of the time, then settles to 1. At
            // 0.3 of the way it is 0.985, at 0.8 it is 1.025.
            var scale = way < 0.6f ? 0.92f + 0.13f * way / 0.6f : 1.05f - 0.05f * (way - 0.6f) / 0.4f;
            card.Rect.Scale = new Vector3(scale, scale, 1);
            yield return null;
        }

        // The loop ends before it draws a frame at exactly 1, so the final size is set here.
        if (card.IsAlive()) card.Rect.Scale = Vector3.One;
        // Has no time limit of its own: it leaves below, after the frame in which way reached 1
        // and the full amounts were written.
        for (var t = 0f; card.IsAlive(); t += Clock.UnscaledDelta)
        {
            var way = Math.Min(t / CountSeconds, 1);
            foreach (var counter in counters)
            {
                // The word is chosen anew for each number shown, as its plural form can change on
                // the way. With 300 coins, a tenth of the time shows +30.
                var shown = Math.Max((int)MathF.Round(counter.Amount * way), 1);
                (counter.Number.Text, counter.Word.Text) = ($"+{shown}", CurrencyWord(counter.Currency, shown));
            }

            if (way >= 1) break;
            yield return null;
        }

        if (card.IsAlive()) SoundC.Play(GameSoundE.M_CoinAddedToAccount);
    }
}
