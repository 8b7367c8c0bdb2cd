namespace Velmora.Game.Engagement.AntiBounce;

/// <summary>A story for somebody who has left another.</summary>
/// <param name="IsFinished">The other one was read to its end, rather than given up.</param>
public sealed record Suggestion(RecData Story, string LeftBook, bool IsFinished);
