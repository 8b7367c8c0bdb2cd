namespace Velmora.Game.Shell.Community;

/// <summary>The invitation to the game's community.</summary>
public sealed class JoinUsData
{
    public bool WasJoined;
    public List<DateTime> ShownTimes = [];
    public List<DateTime> TimesFinishedChapters = [];
}
