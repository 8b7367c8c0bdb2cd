/*
 * Separate from Document's type of the same name, which UserStats uses.
 */
namespace Velmora.Game.Save;

public sealed class PlayerRatingTracker
{
    public string BookID = "";
    public int ReadChaptersCount;
    public bool WasRated;
}
