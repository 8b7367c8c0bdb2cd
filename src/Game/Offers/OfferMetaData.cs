namespace Velmora.Game.Offers;

/// <summary>Which offer it is. Two are the same when name and type are.</summary>
public sealed class OfferMetaData : IEquatable<OfferMetaData>
{
    public OfferName OfferName;
    public OfferType OfferType;

    /// <summary>Smaller comes first; an offer without a level takes no part in the choice.</summary>
    public int? OfferPriorityLevel;

    public bool Equals(OfferMetaData? other) => other is not null && (OfferName, OfferType) == (other.OfferName, other.OfferType);

    public override bool Equals(object? other) => Equals(other as OfferMetaData);

    public override int GetHashCode() => HashCode.Combine(OfferName, OfferType);

    public override string ToString() => $"{OfferName} ({OfferType})";
}
