namespace Velmora.Game.Catalog.Taste;

/// <summary>Which recommended books come first for a player who prefers heroines, heroes, or to choose.</summary>
public static class TasteRecommendationPolicy
{
    private const string Choice = "choice";

    /// <summary>So many books of a language are drawn to the front.</summary>
    private const int Promoted = 2;

    /// <summary>Players who take part in the test of the first screen keep the server's order while it runs.</summary>
    public static bool CanApply(string firstScreenVariant, int firstScreenChatPct) =>
        firstScreenChatPct < 1 || firstScreenVariant is not ("A" or "B");

    /// <param name="preference">"female", "male" or "choice"; any other leaves the order as it is.</param>
    /// <param name="gender">The same words for the hero of a book.</param>
    /// <param name="languageRank">Books of different ranks are never mixed.</param>
    public static List<string> Sort(IEnumerable<string> ids, string preference, Func<string, string> gender, Func<string, int> languageRank)
    {
        if (preference is not ("female" or "male" or Choice)) return [.. ids];
        return [.. ids.GroupBy(languageRank).OrderBy(group => group.Key).SelectMany(SortGroup)];

        IEnumerable<string> SortGroup(IEnumerable<string> group)
        {
            var rest = group.ToList();
            var first = rest.Where(id => gender(id) == preference).Concat(rest.Where(id => preference != Choice && gender(id) == Choice)).Take(Promoted).ToList();
            foreach (var id in first) rest.Remove(id);
            return first.Concat(rest);
        }
    }
}
