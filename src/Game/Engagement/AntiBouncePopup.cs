namespace Velmora.Game.Engagement;

/// <summary>Suggests another story to a reader who leaves soon.</summary>
public static partial class AntiBouncePopup
{
    public static void Consider(BookLeft left)
    {
        if (!left.IsChapterFinished) TryShow(left.Book, left.Answers);
    }

    public static void TryShow(string exitedBookId, int choicesMadeThisChapter)
    {
    }
}
