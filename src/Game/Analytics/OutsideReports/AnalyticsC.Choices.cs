namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>Reports on choices that cost hearts.</summary>
public static partial class AnalyticsC
{
    private static SerializableCustomEventParams? _activePremiumChoice;

    /// <summary>A choice with a price in hearts is on the screen; its outcome is reported later.</summary>
    /// <param name="currencies">What the player has, by variable.</param>
    public static void RegisterPremiumChoiceAnalyze(string bookId, string contentVersion, string rootTechId, IReadOnlyDictionary<string, int> currencies, int chapterN)
    {
        if (!Active) return;
        (SLS.Data.BaseResourceFlow ??= new BaseResourceFlow()).premiumChoicesTotal++;
        _activePremiumChoice = new SerializableCustomEventParams(
            ("BookID", bookId), ("BookVersion", Localiz.OptimizeBinVersionToAnalytics(contentVersion)), ("RootTechID", rootTechId));
        foreach (var (currency, amount) in currencies) _activePremiumChoice.AddParam(currency, amount);
    }

    public static bool IsWaitingForFinishPremiumChoice() => _activePremiumChoice is not null;

    /// <param name="result">Above 0 when the player took a premium option.</param>
    public static void FinishPremiumChoice(int result)
    {
        if (!Active || _activePremiumChoice is not { } choice) return;
        _activePremiumChoice = null;
        choice.AddParam("PremiumHasChosen", result);
        if (result > 0) (SLS.Data.BaseResourceFlow ??= new BaseResourceFlow()).premiumChoicesMade++;
        if (IsDebugState()) choice.AddParam("DEBUG", "DEBUG");
        choice.PrintParams();
    }
}
