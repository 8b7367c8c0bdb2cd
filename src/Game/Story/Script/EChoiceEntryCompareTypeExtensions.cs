/*
 * Applies a parsed comparison to two numbers, the variable's value on the left and the script's on
 * the right. More has no arm of its own and falls to the default.
 */
namespace Velmora.Game.Story.Script;

public static class EChoiceEntryCompareTypeExtensions
{
    public static bool Holds(this EChoiceEntryCompareType comparison, int left, int right) => comparison switch
    {
        EChoiceEntryCompareType.Equal => left == right,
        EChoiceEntryCompareType.NonEqual => left != right,
        EChoiceEntryCompareType.LessOrEqual => left <= right,
        EChoiceEntryCompareType.Less => left < right,
        EChoiceEntryCompareType.MoreOrEqual => left >= right,
        _ => left > right,
    };
}
