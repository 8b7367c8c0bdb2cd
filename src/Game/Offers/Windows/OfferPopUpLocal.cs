using System.Globalization;

namespace Velmora.Game.Offers.Windows;

/// <summary>What an offer says in words and figures.</summary>
public static partial class OfferPopUpLocal
{
    /// <summary>As in "1d 5h", "5h 07m" or "7m 05s".</summary>
    public static string FormatTimer(int seconds)
    {
        var left = TimeSpan.FromSeconds(Math.Max(0, seconds));
        return left switch
        {
            { TotalDays: >= 1 } => Localiz.G("offer_timer_dh", left.Days, left.Hours),
            { TotalHours: >= 1 } => Localiz.G("offer_timer_hm", left.Hours, left.Minutes),
            _ => Localiz.G("offer_timer_ms", left.Minutes, left.Seconds),
        };
    }

    public static string BadgeLabel(float ratio) => Localiz.G("offer_value_badge", FormatRatio(ratio, LocalizController.CurrentLanguage));

    /// <summary>Rounded down, so that no offer promises more than it gives: "×2.5", or "+35%" when it is less than twice as much.</summary>
    internal static string FormatRatio(float ratio, Language language)
    {
        if (ratio < 2) return FormattableString.Invariant($"+{MathF.Floor(MathF.Round((ratio - 1) * 100, 3))}%");
        var number = (MathF.Floor(ratio * 10) / 10).ToString("0.#", CultureInfo.InvariantCulture);
        return "×" + (language is Language.English or Language.Japanese ? number : number.Replace('.', ','));
    }
}
