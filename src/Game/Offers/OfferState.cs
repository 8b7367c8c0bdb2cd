/*
 * Stages of a journal entry, which OfferJournalManager sets and saves.
 */
namespace Velmora.Game.Offers;

public enum OfferState
{
    None = 0,
    Active = 1,
    Expired = 2,
    Purchased = 3,
    Paused = 4,
}
