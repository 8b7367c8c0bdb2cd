namespace Velmora.Game.Engagement;

/// <summary>Suggests another story to a reader who leaves soon.</summary>
public static partial class AntiBouncePopup
{
    public static void TryShow(string exitedBookId, int choicesMadeThisChapter)
    {
    }
}
