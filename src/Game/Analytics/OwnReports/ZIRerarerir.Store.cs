/*
 * Reports payments, the course of an offer from its showing to its closing or purchase, and
 * attempts to spend more than the player has. Methods with optional members pass a collection,
 * into which Given spreads either one member or none. Both kinds of purchase also ask for a
 * delivery, while the other events wait in the queue for a full batch or the next regular send.
 */
namespace Velmora.Game.Analytics.OwnReports;

/// <summary>Events of the store and its offers.</summary>
public static partial class ZIRerarerir
{
    private const string Monetization = "monetization";

    /// <param name="price">In the currency of the payment.</param>
    /// <param name="priceUsd">0 when unknown.</param>
    public static void TrackPurchase(
        string transactionId, string productId, string productType, float price, string currency, float priceUsd, int heartsAmount, int ticketsAmount,
        bool isSubscription, string store, string? bookId = null, int? chapterNum = null)
    {
        // Read at the moment of the purchase. Without server data, or with an experiment id of 0,
        // both experiment members are left out; an id of 7 without a variant is reported as 7 and
        // "A".
        var personal = ServerManager.JsonData?._personalization;
        (string, object?)[] experiment = personal is { yookassa_experiment_id: > 0 }
            ? [("experiment_id", personal.yookassa_experiment_id), ("experiment_variant", personal.yookassa_variant ?? "A")]
            : [];
        // When priceUsd isn't above 0, price_usd repeats price. The hearts and tickets here don't
        // touch the session's totals, which change only through TrackCurrencyChange.
        TrackEvent("purchase", Monetization, [
            ("transaction_id", transactionId),
            ("product_id", productId),
            ("product_type", productType),
            ("price", price),
            ("currency", currency),
            ("price_usd", priceUsd > 0 ? priceUsd : price),
            ("hearts_amount", heartsAmount),
            ("tickets_amount", ticketsAmount),
            ("is_subscription", isSubscription ? 1 : 0),
            ("store", store),
            .. Given("book_id", bookId),
            .. Given("chapter_num", chapterNum),
            .. experiment,
        ]);
        // A payment shouldn't wait for ten events to gather. During a running delivery or the
        // pause after a failed one this does nothing, and the event stays in the queue.
        SendSoon();
    }

    /// <param name="valueRatio">How much more the offer gives than the store does for its price; 0 when nothing is said of it.</param>
    public static void TrackOfferShown(string offerId, string offerType, float price, string currency, float valueRatio) =>
        TrackEvent("offer_shown", Monetization, [
            ("offer_id", offerId),
            ("offer_type", offerType),
            ("price", price),
            ("currency", currency),
            .. Given("value_x", valueRatio > 0 ? Math.Round((double)valueRatio, 2) : null),
        ]);

    public static void TrackOfferClosed(string offerId, string offerType, int secondsViewed) =>
        TrackEvent("offer_closed", Monetization, ("offer_id", offerId), ("offer_type", offerType), ("seconds_viewed", secondsViewed));

    /// <summary>
    /// Carries no transaction id; offer_id and offer_type are what it shares with offer_shown and
    /// offer_closed.
    /// </summary>
    public static void TrackOfferPurchased(string offerId, string offerType, float price, string currency, int secondsToDecision)
    {
        TrackEvent("offer_purchased", Monetization,
            ("offer_id", offerId),
            ("offer_type", offerType),
            ("price", price),
            ("currency", currency),
            ("seconds_to_decision", secondsToDecision));
        // Comes after TrackEvent, so that the purchase is already in the queue when the batch is
        // taken.
        SendSoon();
    }

    /// <param name="context">What the player wanted it for.</param>
    public static void TrackNotEnoughCurrency(
        string currencyType, int currentBalance, int requiredAmount, string context, string? bookId = null, int? chapterNum = null) =>
        TrackEvent("not_enough_currency", Monetization, [
            ("currency_type", currencyType),
            ("current_balance", currentBalance),
            ("required_amount", requiredAmount),
            ("shortage", requiredAmount - currentBalance),
            ("context", context),
            .. Given("book_id", bookId),
            .. Given("chapter_num", chapterNum),
        ]);
}
