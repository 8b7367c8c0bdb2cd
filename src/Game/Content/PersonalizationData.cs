namespace Velmora.Game.Content;

/// <summary>What the server chose for this player.</summary>
public sealed class PersonalizationData
{
    /// <summary>Percent off the prices of premium choices.</summary>
    public int chapter_cost_discount;
}
