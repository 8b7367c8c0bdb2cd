namespace Velmora.Game.Offers.Vip;

/// <summary>What a subscription brings, in words. What isn't offered to this player isn't named.</summary>
internal static class VipPerks
{
    private const int Monday = 1;

    /// <summary>Everything but reading and the free choices, which have their own places.</summary>
    /// <param name="forHelp">In whole sentences, for somebody who asks.</param>
    public static IEnumerable<string> Others(bool forHelp)
    {
        yield return Localiz.G(forHelp ? "VipHelpSlots" : "VipPerkSlots");
        yield return Localiz.G(forHelp ? "VipHelpChapterReward" : "VipPerkDouble");
        if (VipCalendarHandler.IsFeatureEnabled()) yield return Localiz.G(forHelp ? "VipHelpCalendar" : "VipPerkCalendar");
        if (ChatRouting.ShowWorldVipPerks()) yield return Localiz.G("vip_perk_chat_world");
        if (ChatRouting.ShowWorldVipSeriesPerk()) yield return Localiz.G("vip_perk_series_world");
    }

    /// <summary>Null when no day of the week has free choices.</summary>
    public static string? WeeklyChoices() => ServerManager.JsonData?.valuesBox?.vipFreeChoiceWeekday switch
    {
        Monday => Localiz.G("VipPerkFreeChoicesMonday"),
        >= 0 and <= 6 => Localiz.G("VipPerkFreeChoices"),
        _ => null,
    };
}
