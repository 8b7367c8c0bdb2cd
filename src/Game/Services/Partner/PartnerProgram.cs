/*
 * Writes each report about the player's money, adverts, progress and purchases as one line in the
 * log. Callers hand Tell a piece of code, which it runs under Guard with the current Service.
 * Unless another service has been set, that is an instance of this class, whose methods word the
 * event and pass it to Write.
 */
namespace Velmora.Game.Services.Partner;

/// <summary>On the desktop nobody takes part in the programme: what it would be told stands in the log.</summary>
public sealed class PartnerProgram : IPartnerProgram
{
    /// <summary>
    /// Tell reads this anew for each report, so a replacement gets the next one.
    /// </summary>
    public static IPartnerProgram Service { get; set; } = new PartnerProgram();

    /// <summary>Reports what the player has done. Nothing that goes wrong there reaches the caller.</summary>
    public static void Tell(Action<IPartnerProgram> report) => Guard.Run("[PartnerProgram]", () => report(Service));

    public void CurrencyEarned(string currency, int amount, string source, int balance) => Write($"{amount} {currency} earned by {source}, now {balance}");

    public void CurrencySpent(string currency, int amount, string sink, int balance) => Write($"{amount} {currency} spent on {sink}, now {balance}");

    public void AdShown(string placement, string format, string network) => Write($"film of {network} shown at {placement} ({format})");

    public void AdCompleted(string placement, bool rewarded) => Write($"film at {placement} ended, {(rewarded ? "with" : "without")} reward");

    /// <summary>
    /// The invariant culture keeps a point in the amount whatever the system's language: 0.5, not
    /// 0,5.
    /// </summary>
    public void AdRevenue(double revenue, string currency, string format, string network, string placement) =>
        Write(FormattableString.Invariant($"film of {network} at {placement} ({format}) brought {revenue} {currency}"));

    public void Progression(string kind, int level, int cost) => Write($"{kind} at level {level}");

    public void LevelStart(string level) => Write($"{level} begun");

    /// <summary>
    /// Seconds are rounded to whole ones, so 12.6 is logged as 13; the stars are left out.
    /// </summary>
    public void LevelEnd(string level, bool win, int stars, float seconds) => Write(FormattableString.Invariant($"{level} {(win ? "finished" : "left")} after {seconds:0} s"));

    public void TutorialStep(int number, string name, bool skipped) => Write($"first step {number}: {name}");

    /// <summary>
    /// The running time appears only above 0: 30 adds ", for 30 days", 0 adds nothing. Transaction
    /// and receipt stay out of the log.
    /// </summary>
    public void Purchase(string product, double amount, string currency, string transaction, int days, PaymentSource source, string receipt) =>
        Write(FormattableString.Invariant($"{product} bought for {amount} {currency} by {source}{(days > 0 ? $", for {days} days" : "")}"));

    public void OfferPurchase(string offer, double amount, string transaction) => Write(FormattableString.Invariant($"offer {offer} bought for {amount}"));

    public void OfferShown(string id, string name, float price, string currency, string kind) => Write($"offer {id} shown ({kind})");

    public void OfferDismissed(string id) => Write($"offer {id} closed");

    public void OfferClicked(string id) => Write($"offer {id} to be bought");

    /// <summary>
    /// The prefix is the same one that Tell gives to Guard.
    /// </summary>
    private static void Write(string what) => Log.Info($"[PartnerProgram] {what}");
}
