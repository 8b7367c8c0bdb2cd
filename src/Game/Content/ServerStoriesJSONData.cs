namespace Velmora.Game.Content;

/// <summary>The server's book index and game configuration.</summary>
public sealed class ServerStoriesJSONData
{
    public ValuesBox? valuesBox;
    public CogmereVars? CogmereVars;
    public FactorsSchedule? FactorsSchedule;
    public ChapterMultipliersContainer? ChapterMultipliers;

    /// <summary>Part of a premium choice's price that is left for those who take it by the advertising button.</summary>
    public float CostRewardButtonChoise;

    public PersonalizationData? _personalization;

    /// <summary>The price of a premium choice for this player.</summary>
    public int ApplyChapterCostDiscount(int baseCost)
    {
        if (baseCost <= 0 || _personalization is not { chapter_cost_discount: > 0 and var discount }) return baseCost;
        return Math.Max(1, (int)MathF.Round((1 - discount / 100f) * baseCost));
    }
}
