namespace Velmora.Game.Save.Document;

/// <summary>
/// Amounts that have come into a document or gone out of it. A purchase or a present has an entry of its own, its receipt; all else that
/// is earned and spent on one computer is one entry. By them, two copies of a document know what only one of them was given.
/// </summary>
public sealed class WalletEntry
{
    /// <summary>When it was given, in seconds since 1970; of a computer, when something last happened there. It grows each time, whatever the clock says.</summary>
    public int Time;

    // Left out of the text where there is nothing to say: there are many receipts, and the document is written often.
    public int? Hearts;
    public int? Tickets;
    public int? Coins;
    public int? Prompts;
    public int? Lives;

    /// <summary>
    /// Of a computer: the days on which free chapters were finished there, each as its noon in UTC, in seconds since 1970. Older versions have
    /// left the moments themselves.
    /// </summary>
    public List<long>? FreeChapters;

    /// <summary>When the subscription that was paid for begins, in seconds since 1970.</summary>
    public long? VipFrom;

    public int? VipDays;

    public WalletEntry()
    {
    }

    public WalletEntry(int time, Reward amounts)
    {
        Time = time;
        Add(amounts);
    }

    public Reward Amounts() => new(Hearts ?? 0, Tickets ?? 0, Coins ?? 0, Prompts ?? 0, Lives ?? 0);

    public void Add(Reward amounts)
    {
        var sum = Amounts() + amounts;
        (Hearts, Tickets, Coins, Prompts, Lives) = (Some(sum.Hearts), Some(sum.Tickets), Some(sum.PuzzleCoins), Some(sum.Prompts), Some(sum.Lives));
    }

    /// <param name="until">When the paid time ends, in seconds since 1970.</param>
    public void PayVip(int days, long until) => (VipDays, VipFrom) = (days, until - (long)days * GlobalTime.SecondsADay);

    private static int? Some(int amount) => amount == 0 ? null : amount;
}
