namespace Velmora.Game.Story.News;

/// <summary>Something that happened while the player read. Who hears of it stands in <see cref="ReadingNews"/>.</summary>
/// <param name="Book">The book's id in the catalog, whatever save slot is in play.</param>
/// <param name="Chapter">Counted from 1.</param>
public abstract record ReadingEvent(string Book, int Chapter);

/// <summary>A book is open: at its saved line, at the first one of a chapter, or where a new reader chooses a hero.</summary>
public sealed record BookBegun(string Book, int Chapter) : ReadingEvent(Book, Chapter);

/// <summary>The reader, or chance when the time was up, has answered a question of the story.</summary>
/// <param name="Question">Technical name of the node that asked.</param>
/// <param name="Index">Of the answer among those that were offered, counted from 0.</param>
public sealed record AnswerTaken(string Book, int Chapter, string Question, int Index, ChoiceEntry Answer) : ReadingEvent(Book, Chapter);

/// <summary>The reader has found a card of the collection.</summary>
/// <param name="IsNew">For the first time.</param>
public sealed record CardFound(string Book, int Chapter, string Card, bool IsNew) : ReadingEvent(Book, Chapter);

/// <summary>A chapter is over and entered into the player's record; its reward follows. A chapter that is merely left isn't finished.</summary>
/// <param name="IsFirstTime">The player had never finished it before, in whatever save slot.</param>
/// <param name="EndsBook">The story is over. Every chapter of a dating book is a story of its own.</param>
public sealed record ChapterFinished(string Book, int Chapter, bool IsFirstTime, bool EndsBook) : ReadingEvent(Book, Chapter);

/// <summary>The reader has left the book, and the menu is back.</summary>
/// <param name="IsChapterFinished">Read to its end, rather than left before.</param>
/// <param name="Answers">How many the reader has given in this chapter.</param>
/// <param name="StaysInMenu">False for a reader who is led on, to the puzzle for instance, and shouldn't be held up.</param>
public sealed record BookLeft(string Book, int Chapter, bool IsChapterFinished, int Answers, bool StaysInMenu) : ReadingEvent(Book, Chapter);

/// <summary>A book that was asked for could not be opened.</summary>
/// <param name="Stage">What failed: "book_load_failed", "chapter_load_failed" or "open_book_failed".</param>
public sealed record OpeningFailed(string Book, int Chapter, string Stage) : ReadingEvent(Book, Chapter);
