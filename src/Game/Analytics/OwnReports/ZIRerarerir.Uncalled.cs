/*
 * Reports a premium choice that was passed over, a step of a funnel and an error, each with one
 * TrackEvent call.
 */
namespace Velmora.Game.Analytics.OwnReports;

public static partial class ZIRerarerir
{
    /// <summary>
    /// A balance equal to the cost counts as affordable.
    /// </summary>
    public static void TrackPremiumChoiceSkip(string bookId, int chapterNum, string choiceId, int premiumCost, int currentBalance) =>
        TrackEvent("premium_choice_skip", Gameplay,
            ("book_id", bookId),
            ("chapter_num", chapterNum),
            ("choice_id", choiceId),
            ("premium_cost", premiumCost),
            ("current_balance", currentBalance),
            ("could_afford", currentBalance >= premiumCost));

    public static void TrackFunnelStep(string funnelName, int stepNumber, string stepName) =>
        TrackEvent("funnel_step", "system", ("funnel_name", funnelName), ("step_number", stepNumber), ("step_name", stepName));

    /// <summary>
    /// Keeps the first 500 characters of the trace. Cut turns null into an empty text, which Given
    /// then leaves out.
    /// </summary>
    public static void TrackError(string errorType, string errorMessage, string? stackTrace = null) =>
        TrackEvent("error", "system", [("error_type", errorType), ("error_message", errorMessage), .. Given("stack_trace", Cut(stackTrace, 500))]);
}
