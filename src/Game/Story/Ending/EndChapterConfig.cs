namespace Velmora.Game.Story.Ending;

/// <summary>What has come to its end.</summary>
/// <param name="isEndBook">The whole book, not only a chapter.</param>
public sealed record EndChapterConfig(BookController? bookController, string bookID, bool isEndBook);
