namespace Velmora.Game.Identity.Uncalled;

/// <summary>Whose friends a leaderboard shows.</summary>
public enum SocialNet
{
    None = 0,
    Meta = 1,
}
