namespace Velmora.Game.Offers;

/// <summary>One time that an offer ran. Its times are read with <see cref="GlobalTime"/>: older entries hold the player's own.</summary>
public sealed class OfferEntry
{
    public OfferMetaData? OfferMetaData;
    public OfferState OfferState;
    public DateTime ActivationDateTime;
    public DateTime ExpirationDatetime;
    public int OfferDurationInSecond;
    public DateTime? PurchaseDateTime;

    public OfferEntry() { }

    /// <summary>The offer begins now.</summary>
    public OfferEntry(OfferConfiguration offer)
    {
        OfferMetaData = offer.BasicOfferInfo!.OfferMetaData;
        OfferState = OfferState.Active;
        var (now, local) = (GlobalTime.UtcNow, GlobalTime.CurrentLocalDateTime);
        ActivationDateTime = now;
        ExpirationDatetime = now + (offer.GetExpirationDatetime(local) - local);
        OfferDurationInSecond = (int)offer.GetDuration(local).TotalSeconds;
    }

    /// <summary>In UTC. What began while a clock was ahead is long over.</summary>
    internal DateTime End => GlobalTime.Since(ActivationDateTime) == TimeSpan.MaxValue ? default : GlobalTime.ToUtc(ExpirationDatetime);

    public int GetSecondsLeft() => (int)Math.Clamp((End - GlobalTime.UtcNow).TotalSeconds, 0, int.MaxValue);

    /// <summary>Another offer must wait: it is this one, or not more important. An offer without a level makes room for any that has one.</summary>
    public bool HasBetterOrEqualPriorityThan(OfferMetaData other) => other.Equals(OfferMetaData) || other.OfferPriorityLevel >= OfferMetaData?.OfferPriorityLevel;
}
