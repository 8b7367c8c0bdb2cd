namespace Velmora.Backend.Services.Payments;

/// <summary>Knows for each device until when its player subscribes. Each payment counts once.</summary>
internal sealed class VipRegister(Players players)
{
    public long UntilOf(string device) => players.Read<VipSubscription>(device).Until;

    /// <summary>What was sold on our pages, of which the game hears from here alone.</summary>
    public IReadOnlyList<VipOrder> OrdersOf(string device) => players.Read<VipSubscription>(device).Orders;

    /// <summary>Adds what was paid for behind the time that is left.</summary>
    /// <param name="begin">The time begins here at the earliest; in seconds since 1970.</param>
    /// <param name="isOurs">It was sold on our pages.</param>
    public long Extend(string device, string payment, string product, long begin, bool isOurs = false) => players.Change(device, (VipSubscription vip) =>
    {
        if (vip.Payments.Contains(payment)) return vip.Until;
        vip.Payments.Add(payment);
        vip.Until = EndOf(product, Math.Max(vip.Until, begin));
        if (isOurs) vip.Orders.Add(new VipOrder(payment, DaysOf(product), vip.Until));
        return vip.Until;
    });

    /// <summary>Somebody else has counted a payment.</summary>
    public void Note(string device, long until) => players.Change(device, (VipSubscription vip) => vip.Until = Math.Max(vip.Until, until));

    /// <param name="begin">In seconds since 1970.</param>
    public static long EndOf(string product, long begin) => begin + (long)TimeSpan.FromDays(DaysOf(product)).TotalSeconds;

    private static int DaysOf(string product) =>
        product.EndsWith("weekly", StringComparison.Ordinal) ? 7 : product.EndsWith("annual", StringComparison.Ordinal) ? 365 : 30;

    private sealed class VipSubscription
    {
        /// <summary>In seconds since 1970.</summary>
        public long Until { get; set; }

        public List<string> Payments { get; init; } = [];

        public List<VipOrder> Orders { get; init; } = [];
    }
}

/// <param name="until">When its days end, in seconds since 1970.</param>
internal sealed record VipOrder(string id, int days, long until);
