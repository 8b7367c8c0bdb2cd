namespace Velmora.Game.Puzzle.Board;

/// <summary>Comparing the lamps of two cells, as they are or after turning one of them.</summary>
public sealed partial class Lamp
{
    /// <summary>A full turn.</summary>
    private const int Steps = 6;

    /// <summary>The same lamps on the same sides, in whatever order they are listed.</summary>
    public static bool AreLampListsEqualAndOrdered(IReadOnlyCollection<Lamp> first, IReadOnlyCollection<Lamp> second) =>
        first.Count == second.Count && first.OrderBy(lamp => lamp.ClockDirection).SequenceEqual(second.OrderBy(lamp => lamp.ClockDirection));

    /// <inheritdoc cref="AreLampListsEqualAndOrdered"/>
    public static bool AreLampListsEqual(IReadOnlyCollection<Lamp> list1, IReadOnlyCollection<Lamp> list2) => AreLampListsEqualAndOrdered(list1, list2);

    public static bool IsLampListCountEqual(IReadOnlyCollection<Lamp>? first, IReadOnlyCollection<Lamp>? second) => first?.Count == second?.Count;

    /// <summary>As many lamps of each colour.</summary>
    public static bool DoLampColorsMatch(IEnumerable<Lamp> first, IEnumerable<Lamp> second) =>
        first.Select(lamp => lamp.LampColor).Order().SequenceEqual(second.Select(lamp => lamp.LampColor).Order());

    /// <summary>Copies of the lamps after one turn to the right. What they show is not copied.</summary>
    public static List<Lamp> RotateNext60ZLampList(IEnumerable<Lamp> list) =>
        [.. list.Select(lamp => new Lamp(lamp.LampColor, Get60ZRotationClockDirection(lamp.ClockDirection), lamp.IsGateLamp) { Image = lamp.Image })];

    /// <summary>The lamps after one to six turns; the last are as the first were.</summary>
    public static List<List<Lamp>> GenerateRotationVariants(IEnumerable<Lamp> initialLamps)
    {
        var variants = new List<List<Lamp>>();
        for (var lamps = initialLamps; variants.Count < Steps; lamps = variants[^1]) variants.Add(RotateNext60ZLampList(lamps));
        return variants;
    }

    /// <summary>Some number of turns makes the one list the other.</summary>
    public static bool CanMatchAfterRotation(IReadOnlyCollection<Lamp>? initialLamps, IReadOnlyCollection<Lamp>? expectedLamps)
    {
        if (!IsLampListCountEqual(initialLamps, expectedLamps)) return false;
        if (initialLamps is null || expectedLamps is null) return true;
        return DoLampColorsMatch(initialLamps, expectedLamps) && CheckForRotation(expectedLamps, initialLamps);
    }

    /// <inheritdoc cref="CanMatchAfterRotation"/>
    public static bool CheckForRotation(IReadOnlyCollection<Lamp> correctLampList, IReadOnlyCollection<Lamp> checkLampList) =>
        GenerateRotationVariants(checkLampList).Exists(turned => AreLampListsEqualAndOrdered(correctLampList, turned));
}
