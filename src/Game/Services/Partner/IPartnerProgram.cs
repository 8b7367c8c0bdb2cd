namespace Velmora.Game.Services.Partner;

/// <summary>The partner programme, which rewards players for what they do in the game.</summary>
public interface IPartnerProgram
{
    void CurrencyEarned(string currency, int amount, string source, int balance);

    void CurrencySpent(string currency, int amount, string sink, int balance);

    void AdShown(string placement, string format, string network);

    void AdCompleted(string placement, bool rewarded);

    void AdRevenue(double revenue, string currency, string format, string network, string placement);

    /// <param name="kind">What the player gets on with, as "puzzle".</param>
    void Progression(string kind, int level, int cost);

    /// <param name="level">A chapter, as in "harbor:ch3".</param>
    void LevelStart(string level);

    /// <param name="win">Finished rather than left.</param>
    void LevelEnd(string level, bool win, int stars, float seconds);

    /// <summary>A new player has come one step further.</summary>
    void TutorialStep(int number, string name, bool skipped);

    /// <param name="days">How long a subscription runs; 0 for everything else.</param>
    /// <param name="receipt">What the store has signed; may be empty.</param>
    void Purchase(string product, double amount, string currency, string transaction, int days, PaymentSource source, string receipt);

    /// <summary>What was bought was an offer.</summary>
    void OfferPurchase(string offer, double amount, string transaction);

    void OfferShown(string id, string name, float price, string currency, string kind);

    void OfferDismissed(string id);

    void OfferClicked(string id);
}
