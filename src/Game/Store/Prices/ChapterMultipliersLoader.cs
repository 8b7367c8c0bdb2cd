using System.Collections;
using System.Globalization;

namespace Velmora.Game.Store.Prices;

/// <summary>
/// Brings the price factors of single chapters into the configuration. The last answer of the server is kept for the next
/// start: a factor that is in use never changes while the game runs.
/// </summary>
public static class ChapterMultipliersLoader
{
    private const string CacheKey = "ChapterMultipliers_Cache";
    private const string VersionKey = "ChapterMultipliers_Version";
    private const int Timeout = 10;

    /// <param name="context">Hosts the routine.</param>
    public static void LoadMultipliers(Component context, Action? onComplete = null) => context.StartRoutine(Load(onComplete));

    private static IEnumerator Load(Action? onComplete)
    {
        if (Preferences.GetText(CacheKey) is { Length: > 0 } known && Read(known, "load from cache") is { } cached && ServerManager.JsonData is { } configuration)
        {
            configuration.ChapterMultipliers = cached;
            Log.Info("[ChapterMultipliers] Loaded from cache");
        }

        using var request = new ServerRequest("[ChapterMultipliers] list", $"{Settings.MonetizationHost}/monetization/api/chapter_multipliers.php?action=get", Timeout)
        {
            Headers = [("X-API-Key", Settings.MonetizationApiKey)],
        }.Send();
        yield return request;
        if (request is { Succeeded: true, Text: "" }) Log.Warning("[ChapterMultipliers] Empty response from server");
        else if (request.Succeeded && Read(request.Text, "parse response") is { } answer)
        {
            if (ServerManager.JsonData is { } present) Merge(present, answer);
            Keep(request.Text, answer.Version);
        }

        onComplete?.Invoke();
    }

    /// <summary>Adds what the configuration doesn't know yet: its own factors may belong to a test that this player takes part in.</summary>
    private static void Merge(ServerStoriesJSONData configuration, ChapterMultipliersContainer answer)
    {
        if (configuration.ChapterMultipliers?.ChapterMultipliers is not { } known)
        {
            configuration.ChapterMultipliers = answer;
            Log.Info($"[ChapterMultipliers] Loaded {answer.ChapterMultipliers!.Count} books with custom multipliers");
            return;
        }

        foreach (var (book, chapters) in answer.ChapterMultipliers!)
        {
            if (known.GetValueOrDefault(book) is not { } knownChapters) known[book] = chapters;
            else foreach (var (number, factors) in chapters ?? []) knownChapters.TryAdd(number, factors);
        }

        Log.Info("[ChapterMultipliers] Merged with A/B test multipliers");
    }

    private static ChapterMultipliersContainer? Read(string text, string what)
    {
        try
        {
            return JsonMapper.Read<ChapterMultipliersContainer>(text) is { ChapterMultipliers: not null } read ? read : null;
        }
        catch (FormatException exception)
        {
            Log.Warning($"[ChapterMultipliers] Failed to {what}: {exception.Message}");
            return null;
        }
    }

    private static void Keep(string text, long version)
    {
        Preferences.SetText(CacheKey, text);
        Preferences.SetText(VersionKey, version.ToString(CultureInfo.InvariantCulture));
    }
}
