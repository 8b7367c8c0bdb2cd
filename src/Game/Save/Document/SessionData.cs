namespace Velmora.Game.Save.Document;

/// <summary>One run of the game.</summary>
public sealed class SessionData
{
    public DateTime StartDateTime;
    public float DurationInSeconds;
}
