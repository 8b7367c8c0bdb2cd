namespace Velmora.Game.Store.Wallet;

/// <summary>How far the tickets are that come back by themselves.</summary>
/// <param name="Granted">Tickets that have come back by now.</param>
/// <param name="Start">When the wait for the next one began; the zero time when there are enough.</param>
/// <param name="SecondsLeft">Until the next one; 0 when none will come.</param>
public readonly record struct TicketRecovery(int Granted, DateTime Start, int SecondsLeft)
{
    /// <param name="start">When the present wait began, as it was saved.</param>
    /// <param name="most">With so many tickets, no more come back.</param>
    /// <param name="period">Seconds for one ticket.</param>
    public static TicketRecovery At(DateTime now, DateTime start, int tickets, int most, int period)
    {
        if (tickets >= most || period <= 0) return default;
        // A clock that was set back must not make the player wait for it to come round again.
        if (start == default || start > now) start = now;

        var periods = (long)((now - start).TotalSeconds / period);
        var granted = (int)Math.Min(periods, most - tickets);
        if (tickets + granted >= most) return new(granted, default, 0);

        start = start.AddSeconds(periods * period);
        return new(granted, start, Math.Max(1, (int)Math.Ceiling(period - (now - start).TotalSeconds)));
    }
}
