/*
 * Chooses the next level from saved records of what was shown, and keeps those records up to date.
 * GetScheme filters the cached list by complexity, changes the chosen record in place, saves the
 * whole list and returns a copy of the level with its record. The list is built on first use by
 * CreateOrUpdateSavedSchemesList, which adds records for unknown levels and sorts them by size, an
 * order that GetScheme relies on.
 */
using Velmora.Game.Puzzle.Board;
using Velmora.Game.Puzzle.Uncalled;

namespace Velmora.Game.Puzzle.Levels;

/// <summary>Hands out the next level of a complexity, the one that the player has seen least.</summary>
public static partial class SchemesManager
{
    private const string SchemesKey = "SchemesInUse";
    private const string _scannedMaxIdKey = "SchemesScannedMaxId";

    private static List<SavedScheme>? _savedSchemesLoaded;

    public static List<SchemeSO> AllSchemes => SchemesLoader.Schemes;

    /// <summary>One record for each level, the smallest first.</summary>
    public static List<SavedScheme> savedSchemes
    {
        // Built once and then shared, so a record changed by GetScheme stays changed for later
        // calls; after setting null, the next read loads again.
        get => _savedSchemesLoaded ??= CreateOrUpdateSavedSchemesList();
        set => _savedSchemesLoaded = value;
    }

    /// <summary>Null when there is none.</summary>
    public static TupleSchemeInfo? GetScheme(ComplexityLevel complexityLevel)
    {
        if (complexityLevel == ComplexityLevel.None) complexityLevel = GetComplexity();
        var candidates = savedSchemes.FindAll(scheme => scheme.ComplexityLevel == complexityLevel);
        if (candidates.Count == 0) return null;

        // The list is sorted by size, so this finds the smallest level not yet handed out.
        var chosen = candidates.Find(scheme => !scheme.IsUsed);
        if (chosen is not null) chosen.IsUsed = true;
        else if (candidates.TrueForAll(scheme => VariantsLeft(scheme) == 0))
        {
            // No variant is left in this complexity, so the level with the fewest repeats comes,
            // on a tie the smaller one.
            chosen = candidates.MinBy(scheme => scheme.totalRotatedDisplays)!;
            chosen.totalRotatedDisplays++;
        }
        else
        {
            chosen = candidates.MaxBy(VariantsLeft)!;
            // With variations [5, 3], the first handing out only sets IsUsed, the second adds 5
            // here and the third adds 3.
            chosen.RotatedVariant.Add(chosen.TotalLampVariations.Except(chosen.RotatedVariant).First());
            // A single variant counts as a repeat as soon as it is used; other levels get theirs
            // only once the whole complexity has run out of variants, and IsDone waits for that.
            if (chosen is { RotatedVariant.Count: 1, TotalLampVariations.Count: 1 }) chosen.totalRotatedDisplays++;
        }

        Save(savedSchemes);
        return new TupleSchemeInfo(GetDeepCopy(chosen.SchemsID), chosen);
    }

    /// <summary>The lowest complexity of which the player hasn't seen everything.</summary>
    public static ComplexityLevel GetComplexity() =>
        !IsDone(ComplexityLevel.Easy) ? ComplexityLevel.Easy
        : !IsDone(ComplexityLevel.Medium) ? ComplexityLevel.Medium
        : ComplexityLevel.Hard;

    /// <summary>Reads the records and adds those of new levels.</summary>
    public static List<SavedScheme> CreateOrUpdateSavedSchemesList()
    {
        var records = LoadExistingSchemes();
        // While the highest level id is unchanged, existing records are taken as complete and no
        // search for new levels is made.
        if (records is null || Preferences.GetInt(_scannedMaxIdKey) != SchemesLoader.MaxLevelId)
        {
            records ??= [];
            var added = GetNewSchemes(records).ConvertAll(CreateNewSavedScheme);
            records.AddRange(added);
            Preferences.SetInt(_scannedMaxIdKey, SchemesLoader.MaxLevelId);
            Save(records);
        }

        return [.. records.OrderBy(scheme => scheme.CountCellsAndLamps)];
    }

    public static List<SavedScheme>? LoadExistingSchemes() => JsonMapper.ReadOrNull<Wrapper>(Preferences.GetText(SchemesKey), "[SchemesManager] records of the levels")?.Items;

    public static List<SchemeSO> GetNewSchemes(List<SavedScheme> existingSchemes) =>
        AllSchemes.FindAll(scheme => !existingSchemes.Exists(known => known.SchemsID == scheme.UniqueID));

    public static SavedScheme CreateNewSavedScheme(SchemeSO el) => new()
    {
        SchemsID = el.UniqueID,
        ComplexityLevel = el.ComplexityLevel,
        CountCellsAndLamps = el.countCellsAndLamps,
        TotalLampVariations = el.GetCellsWithLampCount(),
    };

    public static void Save(List<SavedScheme> savedSchemes) =>
        Preferences.SetText(SchemesKey, JsonMapper.Write(new Wrapper { Items = savedSchemes }));

    private static int VariantsLeft(SavedScheme scheme) => scheme.TotalLampVariations.Count - scheme.RotatedVariant.Count;

    /// <summary>
    /// A complexity without levels counts as done, so GetComplexity passes over it.
    /// </summary>
    private static bool IsDone(ComplexityLevel complexity) =>
        savedSchemes.TrueForAll(scheme => scheme.ComplexityLevel != complexity || scheme.totalRotatedDisplays > 0);

    private sealed class Wrapper
    {
        public List<SavedScheme> Items = [];
    }
}
