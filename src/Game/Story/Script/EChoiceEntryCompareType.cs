namespace Velmora.Game.Story.Script;

/// <summary>In the order of <see cref="StoryScript.Comparisons"/>.</summary>
public enum EChoiceEntryCompareType
{
    Equal = 0,
    NonEqual = 1,
    LessOrEqual = 2,
    Less = 3,
    MoreOrEqual = 4,
    More = 5,
}
