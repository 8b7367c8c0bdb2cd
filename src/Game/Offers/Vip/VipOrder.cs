namespace Velmora.Game.Offers.Vip;

/// <summary>A subscription that was paid for on one of the servers' pages.</summary>
/// <param name="until">When its days end, as the server counts them; in seconds since 1970.</param>
public sealed record VipOrder(string id, int days, long until);
