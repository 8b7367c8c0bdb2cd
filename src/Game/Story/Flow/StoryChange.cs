namespace Velmora.Game.Story.Flow;

/// <summary>A statement that changes a variable, and the node at which it stands.</summary>
public sealed record StoryChange(AJObj Node, AInstruction Statement);
