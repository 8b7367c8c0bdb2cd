/*
 * Tells the kinds of ChoiceEntry apart; each constructor passes its own.
 */
namespace Velmora.Game.Story.Choices;

public enum EChoiceEntryType
{
    Normal = 0,
    WithCondition = 1,
    WithPrice = 2,
}
