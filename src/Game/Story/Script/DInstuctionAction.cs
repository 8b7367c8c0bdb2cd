namespace Velmora.Game.Story.Script;

/// <summary>In the order of <see cref="StoryScript.Changes"/>.</summary>
public enum DInstuctionAction
{
    Minus = 0,
    Plus = 1,
    Divide = 2,
    Equal = 3,
}
