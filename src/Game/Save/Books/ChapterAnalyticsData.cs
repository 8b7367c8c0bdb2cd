/*
 * Accumulates reading seconds and keeps earned and spent tallies per currency for one chapter,
 * with Copy giving a duplicate whose tallies change independently.
 */
using System.Globalization;

namespace Velmora.Game.Save.Books;

/// <summary>Time and money spent in the chapter being read.</summary>
public sealed class ChapterAnalyticsData
{
    public string? UniqueID;
    public string? Identifier;
    public string? Identifier2;

    /// <summary>Seconds.</summary>
    public float Duration;

    public Dictionary<string, int>? EarnedCurrencies;
    public Dictionary<string, int>? SpentCurrencies;

    public ChapterAnalyticsData()
    {
    }

    public ChapterAnalyticsData(string bookId, string bookVer, int chapterN, List<string> curs)
    {
        UniqueID = bookId;
        // Book "a1", chapter 3, version "7" gives "a1-3-v7" here and "a1_3" below, whatever the
        // player's locale.
        Identifier = string.Create(CultureInfo.InvariantCulture, $"{bookId}-{chapterN}-v{bookVer}");
        Identifier2 = string.Create(CultureInfo.InvariantCulture, $"{bookId}_{chapterN}");
        // A currency name that occurs twice in the list makes ToDictionary throw.
        EarnedCurrencies = curs.ToDictionary(name => name, _ => 0);
        SpentCurrencies = curs.ToDictionary(name => name, _ => 0);
    }

    public void AddTimer(float td) => Duration += td;

    /// <summary>
    /// Replaces the flow object in the save; the duration and tallies here keep their values.
    /// </summary>
    public void RestartChapter() => SLS.Data.BaseResourceFlow = new BaseResourceFlow();

    public ChapterAnalyticsData? Copy()
    {
        // The parameterless constructor leaves both tallies null, and copying a null dictionary
        // would throw.
        if (EarnedCurrencies is null || SpentCurrencies is null) return null;
        return new ChapterAnalyticsData
        {
            UniqueID = UniqueID,
            Identifier = Identifier,
            Identifier2 = Identifier2,
            Duration = Duration,
            EarnedCurrencies = new Dictionary<string, int>(EarnedCurrencies),
            SpentCurrencies = new Dictionary<string, int>(SpentCurrencies),
        };
    }
}
