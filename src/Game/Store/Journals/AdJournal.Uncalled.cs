namespace Velmora.Game.Store.Journals;

public sealed partial class AdJournal
{
    /// <summary>Whether the last films of today came in quick succession.</summary>
    /// <param name="minSpan">Seconds between the first and the last of them.</param>
    public bool GetStateForOffers(int minCount, int minSpan)
    {
        var films = GetAdsListForThisDay();
        return films.Count >= minCount && (minCount <= 0 || (films[^1].date - films[^minCount].date).TotalSeconds <= minSpan);
    }
}
