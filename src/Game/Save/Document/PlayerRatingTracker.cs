/*
 * Notes a book's chapter count and whether it was rated; UserStats lists these.
 */
namespace Velmora.Game.Save.Document;

public sealed class PlayerRatingTracker
{
    public string BookID = "";
    public int ReadChaptersCount;
    public bool WasRated;
}
