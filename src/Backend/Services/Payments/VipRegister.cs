namespace Velmora.Backend.Services.Payments;

/// <summary>Knows for each device until when its player subscribes. Each payment counts once.</summary>
internal sealed class VipRegister(Players players, ServerCalendar calendar)
{
    public long UntilOf(string device) => players.Read<VipSubscription>(device).Until;

    /// <summary>Adds what was paid for behind the time that is left.</summary>
    public long Extend(string device, string payment, string product) => players.Change(device, (VipSubscription vip) =>
    {
        if (vip.Payments.Contains(payment)) return vip.Until;
        vip.Payments.Add(payment);
        return vip.Until = EndOf(product, vip.Until);
    });

    /// <summary>Somebody else has counted a payment.</summary>
    public void Note(string device, long until) => players.Change(device, (VipSubscription vip) => vip.Until = Math.Max(vip.Until, until));

    /// <param name="begin">In seconds since 1970; what is over by now counts as now.</param>
    public long EndOf(string product, long begin)
    {
        var days = product.EndsWith("weekly", StringComparison.Ordinal) ? 7 : product.EndsWith("annual", StringComparison.Ordinal) ? 365 : 30;
        return Math.Max(calendar.Now.ToUnixTimeSeconds(), begin) + (long)TimeSpan.FromDays(days).TotalSeconds;
    }

    private sealed class VipSubscription
    {
        /// <summary>In seconds since 1970.</summary>
        public long Until { get; set; }

        public List<string> Payments { get; init; } = [];
    }
}
