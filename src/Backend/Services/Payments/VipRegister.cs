namespace Velmora.Backend.Services.Payments;

/// <summary>Knows for each device until when its player subscribes. Each payment counts once.</summary>
internal sealed class VipRegister(Players players)
{
    public long UntilOf(string device) => players.Read<VipSubscription>(device).Until;

    /// <summary>Adds what was paid for behind the time that is left.</summary>
    /// <param name="begin">The time begins here at the earliest; in seconds since 1970.</param>
    public long Extend(string device, string payment, string product, long begin) => players.Change(device, (VipSubscription vip) =>
    {
        if (vip.Payments.Contains(payment)) return vip.Until;
        vip.Payments.Add(payment);
        return vip.Until = EndOf(product, Math.Max(vip.Until, begin));
    });

    /// <summary>Somebody else has counted a payment.</summary>
    public void Note(string device, long until) => players.Change(device, (VipSubscription vip) => vip.Until = Math.Max(vip.Until, until));

    /// <param name="begin">In seconds since 1970.</param>
    public static long EndOf(string product, long begin)
    {
        var days = product.EndsWith("weekly", StringComparison.Ordinal) ? 7 : product.EndsWith("annual", StringComparison.Ordinal) ? 365 : 30;
        return begin + (long)TimeSpan.FromDays(days).TotalSeconds;
    }

    private sealed class VipSubscription
    {
        /// <summary>In seconds since 1970.</summary>
        public long Until { get; set; }

        public List<string> Payments { get; init; } = [];
    }
}
